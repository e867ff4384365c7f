/*
 * These stories open the calendar against a simulated cloud and garden and read what it says of
 * days and zones. Where a story needs a special state, it changes the simulator's tables, faults
 * or clock, then picks a day and checks the zone reports below it. Days are radio buttons whose
 * accessible names carry date, weather and watering, so finding a day by a pattern already checks
 * its content. The reports tell apart three answers: a run with its time, a definite "No
 * watering", and a dash where nothing is known.
 */
import { expect, show, test } from './fixtures';
import type { Page } from '@playwright/test';
import { exactButton as button } from './screen';
import { phones } from '../tools/phone';

const demo = 'demo@tavlo.test';
/**
 * A pattern matches anywhere in the accessible name, so callers anchor it with ^ when the date
 * itself matters.
 */
const day = (page: Page, name: RegExp) => page.getByRole('radio', { name });
const zone = (page: Page, station: number) => page.getByTestId(`zone-report-${station}`);

test.describe('on the smallest phone', () => {
  test.use(phones.small);

  test('every day can be pressed, says what is on it, and shows it', async ({ app }) => {
    const { page } = app;
    await app.openAs(demo, 'calendar.core');
    // Both ends are anchored, so one word more or less in what the day says fails the story.
    const today = day(
      page,
      /^Wednesday, June 16, Today, Sunny, Watered: Flowers and herbs, Planned: Hedge and pots$/,
    );
    await expect(today).toBeChecked();
    const days = page.getByRole('radio');
    await expect(days).toHaveCount(30);
    // The smaller side of each day has to reach 44 pixels. A day that isn't rendered has no box,
    // and the zeros then fail the check instead of skipping it.
    for (const one of await days.all()) {
      const { width = 0, height = 0 } = (await one.boundingBox()) ?? {};
      expect(Math.min(width, height)).toBeGreaterThanOrEqual(44);
    }

    await day(page, /^Monday, June 14, .*Watered: Lawns, Hedge and pots$/).click();
    await expect(today).not.toBeChecked();
    await expect(page.getByText('Monday, June 14, 2027')).toBeVisible();
    // Time and duration are separate pieces of text that run together when read, hence "AM14".
    await expect(zone(page, 1)).toContainText('5:30 AM14 min');
    await expect(zone(page, 1)).toContainText(/Watering\+0\.\d\d\sin/);
  });
});

test.describe('ten time zones away from the garden', () => {
  test.use({ timezoneId: 'Pacific/Honolulu' });

  test('people see the days of the garden, and what runs there joins them', async ({ app }) => {
    const { page, simulator } = app;
    // There it is the evening before.
    await app.openAs(demo, 'calendar.core');
    // A second day that called itself Today would fail here too, because the expectation needs a
    // single match.
    await expect(day(page, /Today/)).toHaveAccessibleName(/^Wednesday, June 16/);
    await expect(zone(page, 3)).toContainText('6:15 AM8 min');

    // The run time is in minutes: 0.05 × 60 gives the 3 seconds that the report shows. The last
    // digit of the start is left open because the clock runs on from ten.
    simulator
      .device('front_garden')
      .obey({ event: 'change_mode', mode: 'manual', stations: [{ station: 2, run_time: 0.05 }] });
    await expect(zone(page, 2)).toContainText(/10:0\d\sAM3\ss/);
  });
});

test('of a program that only newer apps can read nobody reads that it doesn’t water', async ({ app }) => {
  const { page, simulator } = app;
  // The double cast gets a frequency past the type checker that the type doesn't list.
  const frequency = { type: 'lunar' } as unknown as { type: 'odd' };
  simulator.tables.sprinkler_timer_programs.merge('front_garden_a', { frequency });
  await app.openAs(demo, 'calendar.core');
  await day(page, /^Thursday, June 17/).click();
  // The program covers zones 1-2, so zone 1 must admit that it doesn't know, while zone 3 still
  // gets a definite answer.
  await expect(zone(page, 1)).toContainText('can’t tell when your program waters');
  await expect(zone(page, 3)).toContainText('No watering');
  await page.getByRole('tab', { name: 'Zones' }).click();
  await page.getByTestId('ZoneCard-1').click();
  await expect(page.getByText('Unknown').last()).toBeVisible();
  await app.open('programs.core');
  await expect(page.getByTestId('program-slot').first()).toContainText(/AM\s*Zones 1-2/);
});

test('a timer that has gone offline today is known not to have watered a zone before that', async ({
  app,
}) => {
  const { page, simulator } = app;
  simulator.faults.add({ device: simulator.device('front_garden').mac, fault: 'offline' });
  const known = { is_connected: false, last_connected_at: '2027-05-01T10:00:00Z' };
  simulator.tables.devices.merge('front_garden', known);
  await app.openAs(demo, 'calendar.core');
  // Today's runs can't be known while the timer is offline, so the report shows a dash and not "No
  // watering".
  await expect(zone(page, 1)).toContainText('Run times–');
  await day(page, /^Monday, June 14/).click();
  await expect(zone(page, 3)).toContainText('No watering');
});

test('months lead on to each other, and what was seen once is there again', async ({ app }) => {
  const { page, simulator } = app;
  const month = (name: string) => page.getByRole('heading', { name });
  await app.openAs(demo, 'calendar.core');
  // The loop below steps back twice from the 30th, and in April the 30th is the selected day
  // again.
  await day(page, /^Wednesday, June 30/).click();
  for (const name of ['May 2027', 'April 2027']) {
    await button(page, 'Previous month').click();
    await expect(month(name)).toBeVisible();
    // Counting days with a weather word waits until the whole month has loaded. That has to be
    // finished before the requests are counted below, or late ones would look like repeated
    // loading.
    await expect(day(page, /Sunny|cloudy|Cloudy|Windy|Rain/)).toHaveCount(name.startsWith('May') ? 31 : 30);
  }
  await expect(page.getByText('Friday, April 30, 2027')).toBeVisible();
  // The length now marks where the list of requests stood, so that slicing from it leaves what was
  // asked on the way forward.
  const asked = simulator.requests.length;
  await button(page, 'Next month').click();
  await expect(day(page, /Sunny|cloudy|Cloudy|Windy|Rain/)).toHaveCount(31);
  await button(page, 'Next month').click();
  await expect(month('June 2027')).toBeVisible();
  await button(page, 'Next month').click();
  await expect(day(page, /Planned: .*Hedge and pots/)).toHaveCount(31);
  // Today's file changes as long as the day goes on.
  const days = simulator.requests.slice(asked).filter(({ path }) => /\d-\d\d$/.test(path));
  // A path ending in 2027-05-03 would remain here and fail the story, while one ending in
  // 2027-06-16 is let through.
  expect(days.filter(({ path }) => !path.endsWith('06-16'))).toEqual([]);
});

test('without a network people learn that a month is not all there', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo, 'calendar.core');
  await expect(day(page, /^Tuesday, June 1, .*Watered/)).toBeVisible();
  // Adding a fault returns the function that lifts it, which the story calls once the alert has
  // been seen.
  const mend = simulator.faults.add({
    path: '/api/device_assets/*',
    fault: 'answers',
    status: 503,
  });
  await button(page, 'Previous month').click();
  await expect(page.getByRole('alert')).toContainText('the whole month');
  mend();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Calendar' }).click();
  // The calendar is back at June after the change of tabs, so it takes another press to reach May,
  // now with its data.
  await button(page, 'Previous month').click();
  await expect(day(page, /^Saturday, May 1, .*Watered/)).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('at midnight the calendar goes on to the new day', async ({ app }) => {
  const { page } = app;
  await app.openAs(demo, 'calendar.core');
  await expect(day(page, /^Wednesday, June 16, Today/)).toBeChecked();
  // Months count from zero in a Date, so 5 is June.
  await app.setTime(new Date(2027, 5, 16, 23, 59, 50));
  await page.reload();
  await expect(day(page, /^Wednesday, June 16, Today/)).toBeChecked();
  // Ten seconds are left of June 16, so 70 seconds lead to 00:01:00 on June 17. The selection has
  // to move along with Today.
  await app.passTime(70_000);
  await expect(day(page, /^Thursday, June 17, Today/)).toBeChecked();
  await expect(page.getByText('Thursday, June 17, 2027')).toBeVisible();
});

test('a run that was recorded without its minutes takes nothing away', async ({ app }) => {
  const { page, simulator } = app;
  const { clock, tables } = simulator;
  // The run has no run_time, which its type demands; the cast further down lets it into the table
  // anyway. It began an hour before ten.
  const run = { station: 4, program: 'a', start_time: clock.iso(-3_600_000) };
  tables.watering_events.put({ id: 'cut off', device_id: 'front_garden', irrigation: [run as never] });
  await app.openAs(demo, 'calendar.core');
  // Missing minutes count as 0, and the run keeps its start time. Zone 1 shows that the rest of
  // the day is still readable.
  await expect(zone(page, 4)).toContainText('9:00 AM0 min');
  await expect(zone(page, 1)).toContainText('No watering');
});

test('what ran while people were away is there when they come back', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo, 'calendar.core');
  await expect(zone(page, 3)).toContainText('6:15 AM8 min');
  await expect(zone(page, 2)).toContainText('No watering');
  // The app has got ready, too.
  const looks = () => app.asked().filter(request => request.includes('device_assets/front')).length;
  // Waiting for a second request keeps the loading at the start from picking up the run that is
  // added below.
  await expect.poll(looks).toBeGreaterThan(1);
  // The run is recorded while the page is hidden, so the app can learn of it only by looking again
  // on its return. Half an hour before ten gives 9:30.
  await show(page, 'hidden');
  const run = { station: 2, program: 'a', start_time: simulator.clock.iso(-1_800_000), run_time: 12 };
  simulator.tables.watering_events.put({ id: 'away', device_id: 'front_garden', irrigation: [run] });
  await show(page, 'visible');
  await expect(zone(page, 2)).toContainText('9:30 AM12 min');
});

test('what is missing of a month comes with a press, once the cloud gives it', async ({ app }) => {
  const { page, simulator } = app;
  const heal = simulator.faults.add({ path: '/assets/days/*', fault: 'answers', status: 503 });
  await app.openAs(demo, 'calendar.core');
  const notice = page.getByText('We couldn’t load the whole month');
  await expect(notice).toBeVisible();
  await expect(zone(page, 1)).toContainText('Run times–');
  heal();
  // Once the data has come, the dash turns into "No watering": unknown and dry stay two different
  // answers.
  await button(page, 'Try again').click();
  await expect(notice).toBeHidden();
  await expect(zone(page, 1)).toContainText('No watering');
});
