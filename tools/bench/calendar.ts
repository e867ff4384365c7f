/*
 * Measures how fast the calendar turns its months in a throttled browser, against a simulated
 * cloud whose garden is filled to 48 zones. First it turns month by month and lets each settle,
 * which gives the time until a month is drawn. Then it leafs quickly over the same months and
 * reports the frames. The order matters: the slow visits have already opened the months that the
 * quick pass crosses, so the requests noted meanwhile show what is fetched again.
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
const stations = 48;

/** A controller with as many zones as there can be, all of them watered by each of its four programs. */
function fillGarden({ tables }: Simulator, deviceId: string): void {
  const known = tables.devices.find(deviceId)?.zones ?? [];
  // The known zones are repeated in turn with a station number of their own: with 5 known, station
  // 6 is a copy of the first. With none known, a zone has its station number and nothing else.
  const zones = Array.from({ length: stations }, (_, i) => ({ ...known[i % known.length], station: i + 1 }));
  tables.devices.merge(deviceId, { num_stations: stations, zones });
  for (const { id, device_id } of tables.sprinkler_timer_programs.all) {
    if (device_id !== deviceId) continue;
    const run_times = zones.map(({ station }) => ({ station, run_time: 3 }));
    tables.sprinkler_timer_programs.merge(id, { run_times });
  }
}

async function openCalendar(browser: Browser, simulator: Simulator): Promise<Page> {
  const context = await browser.newContext({ ...phones.large, ...touch, locale: 'en-US' });
  const page = await context.newPage();
  await signInBeforehand(page, simulator, people.demo.email, 'back_garden');
  await page.goto(`${simulator.url}/calendar.core`, { waitUntil: 'networkidle' });
  const session = await context.newCDPSession(page);
  // Set after the page has loaded, so that signing in and loading run at full speed and the
  // turning alone is slowed.
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

type Way = 'previous' | 'next';

/** Milliseconds from the press on the arrow until the month beside is drawn. */
const turn = (page: Page, way: Way): Promise<number> =>
  page.evaluate<number>(`new Promise(resolve => {
    const day = () => document.querySelector('[data-testid="calendar-day"]').ariaLabel;
    const before = day();
    const start = performance.now();
    const look = () =>
      day() === before
        ? requestAnimationFrame(look)
        : requestAnimationFrame(() => resolve(performance.now() - start));
    document.querySelector('[data-testid="${way}-month"]').click();
    look();
  })`);

/** Turns so many months, a few each second, as people do who look for one. */
async function leaf(page: Page, way: Way, months: number): Promise<readonly number[]> {
  const pause = 300;
  // Not awaited here, because the frames must be counted while the clicks below go on. Both span
  // the same time: 36 months at 300 ms are 10.8 s.
  const frames = countFrames(page, months * pause);
  await page.evaluate(`new Promise(resolve => {
    let left = ${months};
    const timer = setInterval(() => {
      document.querySelector('[data-testid="${way}-month"]').click();
      if (--left === 0) resolve(clearInterval(timer));
    }, ${pause});
  })`);
  return frames;
}

/** Turns month by month and stays on each until all of it is there. */
async function visit(page: Page, way: Way, months: number): Promise<string> {
  const times: number[] = [];
  for (let month = 0; month < months; month += 1) {
    times.push(await turn(page, way));
    // Waiting for a label to be detached succeeds at once if it isn't there yet, so this pause
    // gives it time to appear first.
    await page.waitForTimeout(400);
    await page.getByLabel('Looking up the month').waitFor({ state: 'detached' });
  }
  // The fastest is set apart before the middle is taken. Of 12 times, 11 are left and the sixth of
  // them is reported; a single time would leave a middle of 0.
  const [fastest = 0, ...others] = times.toSorted((one, other) => one - other);
  const middle = others[Math.floor(others.length / 2)] ?? 0;
  return `${Math.round(middle)} ms, at best ${Math.round(fastest)} ms`;
}

async function main() {
  const simulator = await startSimulator({ folder: await buildWeb() });
  fillGarden(simulator, 'back_garden');
  const browser = await chromium.launch(await findBrowser());
  const page = await openCalendar(browser, simulator);
  console.log(`${stations} zones and four programs, on a phone ${slowdown} times as slow as this machine:`);
  console.log(`a month ahead is drawn after ${await visit(page, 'next', 12)}`);
  // From 12 months ahead, 36 steps back end two years before the month at the start, which is
  // where the leafing sets out.
  console.log(`a month further back after ${await visit(page, 'previous', 36)}`);

  // Marks where the requests of the leafing begin, so that those of the visits are left out below.
  const asked = simulator.requests.length;
  console.log(`leafing from two years ago to next year: ${inWords(await leaf(page, 'next', 36))}`);
  console.log(`and back again: ${inWords(await leaf(page, 'previous', 36))}`);
  // Requests for a day are told by a path that ends in a date, such as 2026-06-01.
  const days = simulator.requests.slice(asked).filter(({ path }) => /\d{4}-\d\d-\d\d$/.test(path));
  console.log(`${days.length} days were fetched again`);
  await browser.close();
  await simulator.close();
}

void main();
