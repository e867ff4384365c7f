import { type Browser, type BrowserContext, type Page, chromium } from '@playwright/test';
import { type EngineStart, checkLacking, measureStarts } from '../../phones/engine/start';
import { type Pocket, newPocket } from '../../phones/pocket';
import { buildPhones, scriptIn } from '../phone-build';
import { phones, signInBeforehand, touch } from '../phone';
import { Phone } from '../../phones/phone';
import type { Simulator } from '@simulator/simulator';
import { buildWeb } from '../web-build';
import { countWork } from '../opening';
import { findBrowser } from '../browser';
import { loadLayout } from '../../phones/layout';
import { people } from '@simulator/seed/people';
import { readFile } from 'node:fs/promises';
import { run } from '../processes';
import { startSimulator } from '@simulator/start';
import vm from 'node:vm';

const turns = 11;
/** About as much slower as a phone of some years is. */
const slowdown = 4;

/** An app of the same libraries with one screen that says little: less than its time is not to be had. */
async function buildEmptyApp(...options: readonly string[]): Promise<string> {
  const folder = `${process.cwd()}/.cache/empty-app`;
  const command = `cd tools/bench/empty-app && expo export ${options.join(' ')} --output-dir ${folder}`;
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

const phone = { ...phones.large, ...touch, locale: 'en-US' } as const;

/** Milliseconds from opening the app until the text has been drawn. */
async function open(context: BrowserContext, { simulator, text }: Start, stayMs = 0): Promise<number> {
  const page = await context.newPage();
  // Builds for people print nothing, and the browser takes long to note where a line comes from.
  await page.addInitScript('console.log = () => {};');
  await page.addInitScript(watchFor(text));
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(simulator.url);
  const ready = await page.waitForFunction<number>('window.readyAt');
  const time = await ready.jsonValue();
  await page.waitForTimeout(stayMs);
  await page.close();
  return time;
}

async function prepare(context: BrowserContext, start: Start): Promise<BrowserContext> {
  const page = await context.newPage();
  await start.prepare?.(page);
  await page.close();
  return context;
}

/**
 * A browser that has compiled the app, as phones get it: it does so when it opens for the second time what it has
 * kept, a moment after the start.
 */
async function compile(start: Start): Promise<BrowserContext> {
  const options = { ...(await findBrowser()), ...phone };
  const context = await prepare(await chromium.launchPersistentContext('', options), start);
  for (let times = 0; times < 3; times += 1) await open(context, start, 2_000);
  return context;
}

const median = (numbers: readonly number[]) =>
  numbers.toSorted((one, other) => one - other)[Math.floor(numbers.length / 2)] ?? NaN;

const daysOfTwoYears = 700;

/** What a phone keeps of someone who has opened the app before, and has looked at two years of watering. */
async function fillPocket(folder: string, hasHistory = false): Promise<Pocket> {
  const simulator = await startSimulator();
  const script = await readFile(await scriptIn(folder, 'android'), 'utf8');
  await loadLayout();
  const phone = new Phone({ platform: 'android', bundle: new vm.Script(script), simulator, timeShift: 0 });
  phone.start();
  await phone.logIn(people.demo.email);
  await phone.until('Lawns');
  if (hasHistory) {
    await phone.press('Account', 'Watering history');
    const days = () => phone.pocket.stores.get('mmkv-db-instance-device-assets')?.kept.size ?? 0;
    await phone.until(() => days() > daysOfTwoYears);
  }
  phone.close();
  await simulator.close();
  return phone.pocket;
}

/** The same in a browser. */
async function fillBrowser(browser: Browser, { url }: Simulator, signIn: Start['prepare']) {
  const page = await browser.newPage();
  await signIn?.(page);
  await page.goto(`${url}/my-tavlo.watering-history`);
  const days = "Object.keys(localStorage).filter(key => key.includes('device-assets')).length";
  await page.waitForFunction(`${days} > ${daysOfTwoYears}`, undefined, { timeout: 120_000 });
  const kept = await page.evaluate<Record<string, string>>('({ ...localStorage })');
  await page.close();
  return kept;
}

/** In the phones' own engine, without a network: how long it takes until that is drawn. */
async function measureInEngine(engine: string): Promise<void> {
  await checkLacking(engine);
  const empty = await buildEmptyApp('--platform', 'android', '--no-bytecode', '--no-minify');
  const folder = await buildPhones();
  const starts: Readonly<Record<string, EngineStart>> = {
    'empty app': { folder: empty, pocket: newPocket(), text: 'Here it is' },
    login: { folder, pocket: newPocket(), text: 'Log in' },
    home: { folder, pocket: await fillPocket(folder), text: 'Lawns' },
    'with history': { folder, pocket: await fillPocket(folder, true), text: 'Lawns' },
  };
  const times = await measureStarts(engine, Object.values(starts));
  for (const [index, name] of Object.keys(starts).entries()) {
    console.log(`${name.padEnd(12)} ${times[index]} ms`);
  }
}

async function main() {
  const { HERMES: engine } = process.env;
  if (engine !== undefined) return measureInEngine(engine);
  const empty = await startSimulator({ folder: await buildEmptyApp('--platform', 'web') });
  const simulator = await startSimulator({ folder: await buildWeb() });
  const signIn = (page: Page) => signInBeforehand(page, simulator, people.demo.email, 'front_garden');
  const browser = await chromium.launch(await findBrowser());
  const kept = await fillBrowser(browser, simulator, signIn);
  const bringHistory = async (page: Page) => {
    await signIn(page);
    await page.evaluate(years => void Object.assign(localStorage, years), kept);
  };
  const starts: Readonly<Record<string, Start>> = {
    'empty app': { simulator: empty, text: 'Here it is' },
    login: { simulator, text: 'Log in' },
    home: { simulator, text: 'Front garden', prepare: signIn },
    'with history': { simulator, text: 'Front garden', prepare: bringHistory },
  };
  const newPhone = async (start: Start) => prepare(await browser.newContext(phone), start);

  const compiled = new Map<string, BrowserContext>();
  for (const [name, start] of Object.entries(starts)) compiled.set(name, await compile(start));
  const ways: Readonly<Record<string, (name: string, start: Start) => Promise<number>>> = {
    compiled: (name, start) => open(compiled.get(name)!, start),
    'for the first time': async (_name, start) => {
      const context = await newPhone(start);
      const time = await open(context, start);
      await context.close();
      return time;
    },
  };

  console.log(`Until people can use the app, on a phone ${slowdown} times as slow as this machine:`);
  const rows: Record<string, Record<string, string>> = {};
  for (const [way, measure] of Object.entries(ways)) {
    const times = new Map(Object.keys(starts).map(name => [name, [] as number[]]));
    // Turn by turn, each held against the empty app of the same turn: a busy moment of this machine hits all.
    for (let turn = 0; turn < turns; turn += 1) {
      for (const [name, start] of Object.entries(starts)) times.get(name)?.push(await measure(name, start));
    }
    const least = times.get('empty app') ?? [];
    for (const [name, found] of times) {
      const ratio = median(found.map((time, turn) => time / (least[turn] ?? NaN)));
      rows[name] = { ...rows[name], [way]: `${Math.round(median(found))} ms, ${ratio.toFixed(2)} times` };
    }
  }
  console.table(rows);

  console.log('What it does until then, which does not hang on the machine:');
  const work: Record<string, object> = {};
  for (const [name, start] of Object.entries(starts)) {
    const context = await newPhone(start);
    work[name] = await countWork(await context.newPage(), start.simulator.url, start.text);
    await context.close();
  }
  console.table(work);

  await Promise.all([...compiled.values()].map(context => context.close()));
  await browser.close();
  await Promise.all([empty.close(), simulator.close()]);
}

void main();
