/*
 * Follows the history of waterings and alerts, with stress on the difference between nothing and
 * not known. Tables are emptied, requests are made to fail or a run is played in the simulator,
 * and the screens have to show a dash, Unknown or a notice where data is lacking. Functions
 * returned by the added faults lift them again, after which a tap on the notice has to bring the
 * data.
 */
import { expect, test } from './fixtures';
import { showState } from '@simulator/devices/states';

test('a valve that fails is told at home and in the alerts, with what to check, until it is mended', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test');
  // The fault is shown once the app has been heard on a socket, so that its message can arrive.
  await expect.poll(() => simulator.sockets.heard.length).toBeGreaterThan(0);
  showState(simulator, 'fault');
  await page.getByRole('button', { name: /Herb bed has a wiring problem/ }).click();
  await page.getByRole('button', { name: /Wiring problem/ }).click();
  await expect(page.getByRole('heading', { name: 'Wiring problem' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();

  // The end of the fault is reported by the device itself. The alert then has to move from the
  // current list to the earlier ones, not vanish.
  simulator.device('front_garden').say({ event: 'no_fault_status' });
  await expect(page.getByText('No alerts')).toBeVisible();
  await page.getByRole('tab', { name: 'Earlier' }).click();
  await expect(page.getByRole('button', { name: /Wiring problem/ }).first()).toBeVisible();
});

test('people compare their water with the year before, in minutes and in gallons', async ({ app }) => {
  const { page } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.watering-history');
  const chart = page.getByRole('slider', { name: 'Watering history' });
  await expect(chart).toHaveAttribute('aria-valuetext', /^Zone 1 Front lawn: \d+ min/);
  await page.getByRole('radio', { name: 'Month' }).click();
  await expect(page.getByText('days watered').first()).toBeVisible();
  // A month that has only begun may have nothing yet to compare.
  await page.getByRole('button', { name: 'Earlier' }).click();
  await expect(page.getByText(/^[+-]?\d+%$/).first()).toBeVisible();
  await page.getByRole('button', { name: 'Show gallons' }).click();
  // The chart still shows the month, so its first bar is now a week, and \s also accepts a
  // no-break space before the unit.
  await expect(chart).toHaveAttribute('aria-valuetext', /^Week 1: \d+\sgal/);
  await page.getByRole('button', { name: /Zone 3: Roses/ }).click();
  await expect(page.getByText('8 min', { exact: true }).last()).toBeVisible();
});

test('who opens a zone while the history still loads finds all of its waterings', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.watering-history', 'front_garden');
  await page.getByRole('button', { name: /Zone 3: Roses/ }).click();
  // Collects the years whose January days were asked for: a path ending in garden/2024-01-20 gives
  // 2024. Paths that don't match give an empty list, which flatMap drops.
  const years = () =>
    new Set(simulator.requests.flatMap(({ path }) => /garden\/(\d{4})-01-\d\d$/.exec(path)?.[1] ?? []));
  const year = new Date(simulator.clock.now()).getUTCFullYear();
  // Loading must have got as far as last January before the absence of a retry button says
  // anything. Years of days take time, hence the long wait.
  await expect.poll(() => years().has(String(year - 1)), { timeout: 60_000 }).toBe(true);
  await expect(page.getByTestId('load-again').filter({ visible: true })).toBeHidden();
});

test('a timer that the cloud never hears of isn’t said to have watered nothing', async ({ app }) => {
  const { page, simulator } = app;
  // With the hub gone and the events of the greenhouse deleted, there is no source left for its
  // waterings. The app has to say so instead of showing zero.
  simulator.tables.devices.remove('garden_hub');
  simulator.tables.watering_events.removeWhere(({ device_id }) => device_id === 'greenhouse');
  await app.openAs('demo@tavlo.test', 'calendar.core', 'greenhouse');
  await expect(page.getByTestId('zone-report-1')).toContainText('Run times–');
  await page.getByRole('tab', { name: 'Zones' }).click();
  // The label is found first, then the path climbs two elements to reach the row that holds its
  // value too.
  await expect(page.getByText('Last', { exact: true }).locator('../..')).toContainText('LastUnknown');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Watering history' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Loading your watering history…')).toBeHidden();
  await expect(page.getByRole('button', { name: /Greenhouse/ }).last()).toContainText('– minUnknown');
  await page
    .getByRole('button', { name: /Greenhouse/ })
    .last()
    .click();
  await expect(page.getByRole('heading', { name: 'History' }).last()).toBeVisible();
  await expect(page.getByText('Unknown', { exact: true }).last()).toBeVisible();
  await expect(page.getByText('No watering yet')).toBeHidden();
});

test('a history that is open learns at once of a run that ends', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.watering-history', 'front_garden');
  const chart = page.getByRole('slider', { name: 'Watering history' });
  // Reads the minutes from the text the chart gives to screen readers. Without a match the result
  // is NaN, so the pattern is awaited before the first reading.
  const minutes = async () =>
    Number(/(\d+) min/.exec((await chart.getAttribute('aria-valuetext')) ?? '')?.[1]);
  await expect(chart).toHaveAttribute('aria-valuetext', /^Zone 1 Front lawn: \d+ min/);
  // Years are on their way, and what home needs, too.
  await page.waitForLoadState('networkidle');
  // Taken once the network is quiet. Days that arrive later could raise the total and be mistaken
  // for the new run.
  const before = await minutes();
  const stations = [{ station: 1, run_time: 5 }];
  simulator.device('front_garden').obey({ event: 'change_mode', mode: 'manual', stations });
  // One minute and then five more make six, which is past the end of a run of five. In between,
  // the test waits until the socket is in use, so that the end can be told live.
  simulator.clock.advance(60_000);
  await expect.poll(() => simulator.sockets.heard.length).toBeGreaterThan(0);
  simulator.clock.advance(5 * 60_000);
  // Five minutes are added, not six, because the run itself lasted five.
  await expect.poll(minutes).toBe(before + 5);
});

test('what could not be loaded is never taken for nothing, and comes with a tap', async ({ app }) => {
  const { page, simulator } = app;
  const notice = page.getByRole('button', { name: 'This hasn’t loaded yet. Tap to try again.' });
  // Makes a path answer with an error and returns the function that ends this.
  const fail = (path: string) => simulator.faults.add({ path, fault: 'answers', status: 503 });
  const percentage = page.getByText(/^[+-]?\d+%$/).first();

  // The app loads the days of two years in the background, so this one is missing from the start.
  const year = new Date(simulator.clock.now()).getUTCFullYear() - 1;
  const healDay = fail(`/assets/days/*/${year}-01-20`);
  // Reassigned for each list of alerts below, so every heal lifts the fault that was added last.
  let heal = fail('/api/device_assets/*');
  await app.openAs('demo@tavlo.test', 'my-tavlo.watering-history');
  await expect(notice).toBeVisible();
  // Rows without data show a dash. A zero here would claim that nothing was watered.
  await expect(page.getByText('– min')).toHaveCount(12);
  heal();
  await page.getByRole('radio', { name: 'Month' }).click();
  // Lifting the fault isn't enough: the data has to come with this tap, without a reload.
  await notice.click();
  await expect(notice).toBeHidden();
  await expect(page.getByText('– min')).toHaveCount(0);
  await page.getByRole('button', { name: 'Earlier' }).click();
  await expect(percentage).toBeVisible();

  // Of a year of which one file can't be had people see all the others.
  await page.getByRole('radio', { name: 'Year' }).click();
  // The broken day belongs to last year, and the notice can appear only when loading has got that
  // far.
  await expect(notice).toBeVisible({ timeout: 60_000 });
  // Both totals must stay although one day is missing. The pattern allows for thousands, as in
  // 1,234.
  await expect(page.getByText(/^\d[\d,]* ?days watered$/)).toHaveCount(2);
  healDay();

  for (const [route, event] of [
    ['my-tavlo.alerts?device-id=front_garden', 'Wiring problem'],
    ['fs-alerts.core', 'Water detected'],
  ] as const) {
    // Set before the route opens, so that its first request for events already fails.
    heal = fail('/api/event_logs*');
    await app.open(route);
    await page.getByRole('tab', { name: 'Earlier' }).click();
    await expect(notice).toBeVisible();
    heal();
    await notice.click();
    await expect(page.getByText(event).first()).toBeVisible();
  }
});

test('a zone whose waterings could not be loaded isn’t said to have had none', async ({ app }) => {
  const { page, simulator } = app;
  // Stays in force to the end: the zone has to admit that it doesn't know, instead of saying that
  // it was not watered.
  simulator.faults.add({ path: '/api/watering_events/*', fault: 'answers', status: 503 });
  await app.openAs('demo@tavlo.test', '', 'front_garden');
  await page.getByRole('tab', { name: 'Zones' }).click();
  await page.getByTestId('ZoneCard-1').click();
  await expect(page.getByText('Unknown')).toBeVisible();
});
