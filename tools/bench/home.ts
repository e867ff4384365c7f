/*
 * Measures what the home screen costs a phone, in two ways, against a simulated cloud. For a
 * scheduled and for a watering device it reads the browser's processor time over an idle minute.
 * Then it drags the wheel of a run time with the mouse and reports the frames drawn meanwhile.
 * Each measurement opens a fresh page in a context of its own, with the simulator reset to the
 * wanted state.
 */
import { type Browser, type Page, chromium } from '@playwright/test';
import { type StateName, showState } from '@simulator/devices/states';
import { countFrames, inWords } from '../frames';
import { phones, signInBeforehand, touch } from '../phone';
import type { Simulator } from '@simulator/simulator';
import { buildWeb } from '../web-build';
import { findBrowser } from '../browser';
import { people } from '@simulator/seed/people';
import { startSimulator } from '@simulator/start';

/** About as much slower as a phone of some years is. */
const slowdown = 4;
const dragMs = 3_000;

async function openHome(browser: Browser, simulator: Simulator, state: StateName): Promise<Page> {
  // The simulator is shared by all measurements, so what an earlier one left behind must go before
  // the state is set.
  simulator.reset();
  const deviceId = showState(simulator, state);
  const context = await browser.newContext({ ...phones.large, ...touch, locale: 'en-US' });
  const page = await context.newPage();
  await signInBeforehand(page, simulator, people.demo.email, deviceId);
  await page.goto(simulator.url, { waitUntil: 'networkidle' });
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

/**
 * Milliseconds that the page is at work during a minute, by kind of work: the processor's time, which nothing else on
 * this machine makes longer.
 */
async function measureMinute(page: Page) {
  const session = await page.context().newCDPSession(page);
  // Lifts the throttle that openHome has set, since the slowdown is multiplied in below: half a
  // second of work is reported as 2,000 ms. With both, it would count twice.
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    // These are running totals in seconds, so only the difference between two readings says
    // anything. A metric that is missing counts as 0.
    const seconds = (name: string) => metrics.find(metric => metric.name === name)?.value ?? 0;
    return { scripts: seconds('ScriptDuration'), all: seconds('TaskDuration') };
  };
  const before = await read();
  await page.waitForTimeout(60_000);
  const after = await read();
  return {
    'ms in scripts': Math.round((after.scripts - before.scripts) * 1_000 * slowdown),
    'ms at work': Math.round((after.all - before.all) * 1_000 * slowdown),
  };
}

/** Turns the wheel of a run time round and round; gives the milliseconds between the frames meanwhile. */
async function turnWheel(page: Page): Promise<readonly number[]> {
  await page.getByRole('button', { name: 'Water now' }).click();
  await page.getByRole('button', { name: 'Zone 3: Roses' }).click();
  // The window has faded in by then.
  await page.waitForTimeout(1_000);
  const wheel = page.getByRole('slider');
  const box = await wheel.boundingBox();
  if (box === null) throw new Error('There is no wheel');
  // Zero turns is the top of the wheel and the angle grows clockwise: a quarter turn lies to the
  // right of the centre, at 0.42 of the width.
  const at = (turns: number) => {
    const [angle, radius] = [turns * 2 * Math.PI, 0.42 * box.width];
    return [
      box.x + box.width / 2 + radius * Math.sin(angle),
      box.y + box.height / 2 - radius * Math.cos(angle),
    ] as const;
  };
  await page.mouse.move(...at(1 / 6));
  await page.mouse.down();
  // Started but not awaited, so that the frames are counted during the drag, which lasts as long.
  const frames = countFrames(page, dragMs);
  const start = Date.now();
  // The place follows from the time gone by, not from the number of moves, so the finger makes a
  // turn every two seconds however slowly the page answers. After 3 s it has made one and a half.
  while (Date.now() - start < dragMs) await page.mouse.move(...at(1 / 6 + (Date.now() - start) / 2_000));
  await page.mouse.up();
  // The drag ends about opposite to where it began, so a text that still says this means the wheel
  // didn't follow, and its frames would tell nothing.
  if ((await wheel.getAttribute('aria-valuetext')) === '10 minutes')
    throw new Error('The wheel did not turn');
  return frames;
}

async function main() {
  const simulator = await startSimulator({ folder: await buildWeb() });
  const browser = await chromium.launch(await findBrowser());
  const minutes = new Map<StateName, Awaited<ReturnType<typeof measureMinute>>>();
  for (const state of ['scheduled', 'watering'] as const) {
    const page = await openHome(browser, simulator, state);
    minutes.set(state, await measureMinute(page));
    // Closed before the next state is opened, so that no earlier page keeps working during its
    // minute.
    await page.context().close();
  }
  console.log(`A minute of home, on a phone ${slowdown} times as slow as this machine:`);
  console.table(Object.fromEntries(minutes));

  const frames = await turnWheel(await openHome(browser, simulator, 'scheduled'));
  console.log(`The wheel under a finger: ${inWords(frames)}.`);
  await browser.close();
  await simulator.close();
}

void main();
