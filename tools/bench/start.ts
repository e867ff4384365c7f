import { type Browser, type Page, chromium } from '@playwright/test';
import { phones, signInBeforehand, touch } from '../phone';
import type { Simulator } from '@simulator/simulator';
import { buildWeb } from '../web-build';
import { findBrowser } from '../browser';
import { people } from '@simulator/seed/people';
import { run } from '../processes';
import { startSimulator } from '@simulator/start';

const times = 15;
/** About as much slower as a phone of some years is. */
const slowdown = 4;

/** An app of the same libraries with one screen that says little: less than its time is not to be had. */
async function buildEmptyApp(): Promise<string> {
  const folder = `${process.cwd()}/.cache/empty-app`;
  const command = `cd tools/bench/empty-app && expo export --platform web --output-dir ${folder}`;
  const { ok, output } = await run('sh', ['-c', command]);
  if (!ok) throw new Error(`The empty app does not build:\n${output}`);
  return folder;
}

interface Start {
  readonly simulator: Simulator;
  /** What can be read once the app is ready for people. */
  readonly text: string;
  readonly prepare?: (page: Page) => Promise<void>;
}

/** Notes when the text is on the screen, which is when the frame after the one with the text begins. */
const watchFor = (text: string) => `{
  const look = () =>
    document.body?.innerText.includes(${JSON.stringify(text)})
      ? requestAnimationFrame(() => { window.readyAt = performance.now(); })
      : requestAnimationFrame(look);
  look();
}`;

/** Milliseconds from opening the app until the text has been drawn. */
async function measure(browser: Browser, { simulator, text, prepare }: Start): Promise<number> {
  const context = await browser.newContext({ ...phones.large, ...touch, locale: 'en-US' });
  const page = await context.newPage();
  await prepare?.(page);
  // Builds for people print nothing, and the browser takes long to note where a line comes from.
  await page.addInitScript('console.log = () => {};');
  await page.addInitScript(watchFor(text));
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(simulator.url);
  const ready = await page.waitForFunction<number>('window.readyAt');
  const time = await ready.jsonValue();
  await context.close();
  return time;
}

async function main() {
  const empty = await startSimulator({ folder: await buildEmptyApp() });
  const simulator = await startSimulator({ folder: await buildWeb() });
  const starts: Readonly<Record<string, Start>> = {
    'empty app': { simulator: empty, text: 'Here it is' },
    login: { simulator, text: 'Log in' },
    home: {
      simulator,
      text: 'Front garden',
      prepare: page => signInBeforehand(page, simulator, people.demo.email, 'front_garden'),
    },
  };
  const browser = await chromium.launch(await findBrowser());
  const results = new Map(Object.keys(starts).map(name => [name, [] as number[]]));
  // Turn by turn, so that a busy moment of this machine hits all of them.
  for (let turn = 0; turn < times; turn += 1) {
    for (const [name, start] of Object.entries(starts))
      results.get(name)?.push(await measure(browser, start));
  }
  // The best time is the one that nothing else on this machine held up.
  const least = Math.min(...(results.get('empty app') ?? []));
  console.log(
    `Milliseconds until people can use the app, on a phone ${slowdown} times as slow as this machine:`,
  );
  console.table(
    Object.fromEntries(
      [...results].map(([name, found]) => {
        const time = Math.min(...found);
        return [name, { ms: Math.round(time), 'times the empty app': (time / least).toFixed(2) }];
      }),
    ),
  );
  await browser.close();
  await Promise.all([empty.close(), simulator.close()]);
}

void main();
