/*
 * Measures how the list of zones opens and scrolls in the web build, on a browser slowed down to
 * be like a phone. One simulator serves all turns, and its garden is filled before the first page
 * asks for it. Each turn signs in within a new browser context and times the press on the tab; the
 * last turn also scrolls the list and counts frames.
 */
import { type Browser, type Page, chromium } from '@playwright/test';
import { countFrames, inWords } from '../frames';
import { phones, signInBeforehand, touch } from '../phone';
import type { Simulator } from '@simulator/simulator';
import { buildWeb } from '../web-build';
import { findBrowser } from '../browser';
import { people } from '@simulator/seed/people';
import { startSimulator } from '@simulator/start';

const slowdown = 4;
const times = 8;
const zones = 48;
const scrollMs = 3_000;

/** A controller with as many zones as there can be, of all that grows in the demo garden. */
function fillGarden({ tables }: Simulator, deviceId: string): void {
  // The known zones repeat under new numbers: with 5 known ones, the sixth is a copy of the first
  // with station 6. Without any, a zone has its station only.
  const known = tables.devices.find(deviceId)?.zones ?? [];
  tables.devices.merge(deviceId, {
    num_stations: zones,
    zones: Array.from({ length: zones }, (_, i) => ({ ...known[i % known.length], station: i + 1 })),
  });
}

async function openHome(browser: Browser, simulator: Simulator): Promise<Page> {
  const context = await browser.newContext({ ...phones.large, ...touch, locale: 'en-US' });
  const page = await context.newPage();
  await signInBeforehand(page, simulator, people.demo.email, 'back_garden');
  await page.goto(simulator.url, { waitUntil: 'networkidle' });
  const session = await context.newCDPSession(page);
  // Slowed down only now, so that signing in and loading run at full speed and just the steps
  // after them are measured.
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

/** Milliseconds from the press on the tab until the first zones are drawn. */
const openList = (page: Page): Promise<number> =>
  page.evaluate<number>(`new Promise(resolve => {
    const start = performance.now();
    const look = () =>
      document.querySelector('[data-testid="ZoneCard-4"]')
        ? requestAnimationFrame(() => resolve(performance.now() - start))
        : requestAnimationFrame(look);
    look();
    [...document.querySelectorAll('[role=tab]')].find(tab => tab.innerText.includes('Zones')).click();
  })`);

async function scroll(page: Page): Promise<readonly number[]> {
  const session = await page.context().newCDPSession(page);
  // Not awaited yet: the count has to run while the gesture does. 4,000 pixels at 1,500 a second
  // take about 2.7 seconds, which fits into the 3 seconds counted.
  const frames = countFrames(page, scrollMs);
  await session.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 600,
    yDistance: -4_000,
    speed: 1_500,
    gestureSourceType: 'touch',
  });
  if (!(await page.getByTestId(`ZoneCard-${zones / 2}`).isVisible()))
    throw new Error('The list did not move');
  return frames;
}

async function main() {
  const simulator = await startSimulator({ folder: await buildWeb() });
  fillGarden(simulator, 'back_garden');
  const browser = await chromium.launch(await findBrowser());
  const opened: number[] = [];
  for (let turn = 0; turn < times; turn += 1) {
    const page = await openHome(browser, simulator);
    opened.push(await openList(page));
    if (turn === times - 1) {
      // Gives the work of opening the list time to end, so that it does not count as scrolling.
      await page.waitForTimeout(1_000);
      console.log(`${zones} zones, on a phone ${slowdown} times as slow as this machine:`);
      // The shortest time is the one that other work on this machine disturbed least.
      console.log(`open after ${Math.round(Math.min(...opened))} ms`);
      console.log(`scroll at ${inWords(await scroll(page))}`);
    }
    await page.context().close();
  }
  await browser.close();
  await simulator.close();
}

void main();
