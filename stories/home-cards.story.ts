/*
 * Covers what home shows: the next waterings, a run in progress, tips, updates, faults and a lost
 * connection. Many stories first write programs or device state to the simulator and then open the
 * app, so that its first fetch finds them. Expected days and times are worked out from the current
 * date, and clocks are moved where a story depends on time passing. Several change the world while
 * the app is open and check that the cards follow.
 */
import { type App, expect, test } from './fixtures';
import { DateTime } from 'luxon';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { showState } from '@simulator/devices/states';
import { stop } from '@simulator/devices/watering';

const demo = 'demo@tavlo.test';

/**
 * Luxon counts Monday as 1 and Sunday as 7, while the programs count Sunday as 0. The remainder
 * turns 7 into 0 and leaves 1 to 6 alone.
 */
const weekday = (days: number) => DateTime.now().plus({ days }).weekday % 7;

/** The front garden with these programs and no others. */
function plan({ simulator: { tables } }: App, ...programs: readonly SprinklerTimerProgram[]): void {
  // Clears the whole table, including the programs of other devices, so that no seeded one can be
  // next.
  tables.sprinkler_timer_programs.removeWhere(() => true);
  for (const program of programs) {
    const own = { id: `program_${program.program}`, device_id: 'front_garden', enabled: true };
    // The program is spread last, so its own values win. One without run times keeps the default
    // of 10 minutes on station 1.
    tables.sprinkler_timer_programs.put({ ...own, run_times: [{ station: 1, run_time: 10 }], ...program });
  }
}

/**
 * A program for one day of the week, so inDays(1) runs tomorrow and then weekly.
 */
const inDays = (days: number) => ({ type: 'days', days: [weekday(days)] }) as const;

test('home says what is watered next, when and how long, and opens it zone by zone', async ({ app }) => {
  const { page } = app;
  // The zones are listed as 2 and then 1, yet zone 1 is expected to run first: 6:00 to 6:14, then
  // zone 2 until 6:24. Together that makes 24 minutes.
  const soon = {
    program: 'b',
    name: 'Lawns',
    frequency: inDays(1),
    start_times: ['06:00'],
    run_times: [
      { station: 2, run_time: 10 },
      { station: 1, run_time: 14 },
    ],
  };
  const late = {
    program: 'a',
    name: 'Roses',
    frequency: inDays(3),
    start_times: ['23:50'],
    run_times: [{ station: 3, run_time: 20 }],
  };
  // The later program goes in first, so that the order of the cards can't simply come from the
  // table.
  plan(app, late, soon);
  await app.openAs(demo);

  const next = page.getByTestId('next-program').first();
  for (const text of ['Lawns', 'Tomorrow, 6:00 AM', '24 minutes · 2 zones'])
    await expect(next).toContainText(text);
  await next.click();
  // Uses the English locale whatever the machine is set to, because the app is read in English
  // here.
  const day = (days: number) => DateTime.now().plus({ days }).setLocale('en-US').toFormat('EEE');
  await expect(page.getByRole('heading', { name: 'Lawns' }).last()).toBeVisible();
  await expect(page.getByText('Zone 1 · 14 minutes')).toBeVisible();
  await expect(page.getByText(`${day(1)}, 6:00 AM – 6:14 AM`)).toBeVisible();
  await expect(page.getByText(`${day(1)}, 6:14 AM – 6:24 AM`)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();

  await page.getByRole('tab', { name: 'Page 2 of 2' }).click();
  await page.getByTestId('next-program').nth(1).click();
  // Twenty minutes from 11:50 PM end at 12:10 AM, so the end has to name the following day.
  await expect(page.getByText(`${day(3)}, 11:50 PM – ${day(4)} 12:10 AM`)).toBeVisible();
});

test('a press on a card counts, also when the zone’s photo appears under the finger', async ({ app }) => {
  const { page } = app;
  // Replaced at once, since a promise runs its function while it is being made. The placeholder
  // only gives the variable a value to begin with.
  let bring = () => {};
  const asked = new Promise<void>(resolve => {
    bring = resolve;
  });
  // Holds back every photo until bring is called, so the card starts with its drawing.
  await page.route('**/assets/files/**', async route => {
    await asked;
    await route.continue();
  });
  await app.openAs(demo);
  const next = page.getByTestId('next-program').first();
  // Press and release are separate steps so that the photo can replace the drawing in between. The
  // element pressed is then gone at release, and the card still has to open.
  await next.locator('svg').hover();
  await page.mouse.down();
  bring();
  await expect(next.locator('img')).toBeVisible();
  await page.mouse.up();
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
});

test('the first card is the next watering, also once a rain delay has changed the order', async ({ app }) => {
  const { page } = app;
  const daily = (program: string, name: string, hours: number) => ({
    program,
    name,
    frequency: { type: 'days', days: [0, 1, 2, 3, 4, 5, 6] } as const,
    start_times: [DateTime.now().plus({ hours }).toFormat('HH:mm')],
  });
  // A delay of 12 hours covers the Lawns in 2 hours but not the Roses in 14. The Lawns then wait
  // for the next day, about 26 hours from now, and the Roses come first.
  plan(app, daily('a', 'Lawns', 2), daily('b', 'Roses', 14));
  await app.openAs(demo);
  const card = (name: string) => page.getByTestId('next-program').filter({ hasText: name });
  await expect(card('Lawns')).toBeInViewport();
  await page.getByRole('button', { name: 'Rain delay' }).click();
  await page.getByRole('radio', { name: '12 hours' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(card('Roses')).toBeInViewport();
  await expect(card('Lawns')).not.toBeInViewport();

  // The check of its name needs a single match, so only one choice in days may be on offer at a
  // time.
  const days = page.getByRole('radio', { name: /days$/ });
  await page.getByRole('button', { name: 'End rain delay' }).click();
  await page.getByRole('button', { name: 'Rain delay', exact: true }).click();
  await page.getByRole('button', { name: 'More' }).click();
  await expect(days).toHaveAccessibleName('3 days');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Rain delay', exact: true }).click();
  // More had raised the choice from 2 to 3 days. After Cancel, the dialog has to start from 2
  // again.
  await expect(days, 'what was called off is forgotten').toHaveAccessibleName('2 days');
});

test('programs that could not be fetched are not taken for none', async ({ app }) => {
  const { page, simulator } = app;
  const heal = simulator.faults.add({
    path: '/api/sprinkler_timer_programs*',
    fault: 'answers',
    status: 500,
  });
  await app.openAs(demo);
  const card = page.getByTestId('load-programs');
  await expect(card).toContainText('This hasn’t loaded yet.');
  // Pressed while the fault is still there: a failed second try must leave a card that can be
  // pressed again.
  await card.click();
  await expect(card).toContainText('Tap to try again.');
  heal();
  await card.click();
  await expect(page.getByTestId('next-program').first()).toBeVisible();
});

test('a program whose time has come makes way for the next one', async ({ app }) => {
  const { page } = app;
  const daily = { type: 'days', days: [0, 1, 2, 3, 4, 5, 6] } as const;
  plan(app, { program: 'a', name: 'Lawns', frequency: daily, start_times: ['12:00'] });
  // Two minutes before noon, so that the program is still to come when the app opens.
  await app.setTime(new Date().setHours(11, 58));
  await app.openAs(demo);
  await expect(page.getByText('Today, 12:00 PM')).toBeVisible();
  await expect(page.getByText('10 minutes · 1 zone')).toBeVisible();
  // Three minutes lead to 12:01, past the start. The card has to move on to tomorrow without a
  // reload.
  await app.passTime(180_000);
  await expect(page.getByText('Tomorrow, 12:00 PM')).toBeVisible();
});

test('a controller shows its run zone by zone, and people are home again when it has finished', async ({
  app,
}) => {
  const { page, simulator } = app;
  showState(simulator, 'watering', { device: 'back_garden', second: 25 * 60 });
  await app.openAs(demo, 'home.active-program-details?device_id=back_garden');
  const rows = page.getByTestId('zone-run');

  await expect(page.getByText('Zone 3: Lower lawn').last()).toBeVisible();
  // A list of patterns checks number and order too: these two zones are still to come after the
  // one that runs.
  await expect(rows).toHaveText([/^Meadow.*20 minutes/, /^Upper lawn.*18 minutes/]);
  await expect(page.getByText(/gal used · [1-9]/).last()).toBeVisible();
  // Another timer reports that it has finished. That must neither close this page nor announce the
  // end of the run shown here.
  simulator.device('front_garden').say({ event: 'watering_complete' });
  await page.getByRole('button', { name: 'Skip zone' }).last().click();
  await expect(page.getByText('Zone 12: Meadow').last()).toBeVisible();
  // The skipped Lower lawn isn't lost but is listed again, behind the Upper lawn.
  await expect(rows).toHaveText([/^Upper lawn/, /^Lower lawn/]);

  await expect(page.getByRole('dialog')).toBeHidden();
  stop(simulator.device('back_garden'));
  await expect(page.getByRole('button', { name: 'Water now' })).toBeVisible();
});

test('tips and the shop open their pages outside of the app, and never run inside it', async ({ app }) => {
  const { page, simulator } = app;
  const card = (title: string, link_url: string) => ({
    card_title: title,
    card_description: 'A tip',
    card_cta: { cta_text: title, link_url },
  });
  const cards = [
    card('Trap', ' javascript:document.body.remove()'),
    card('Tip', `${simulator.url}/for-you/check-a-zone`),
  ];
  // Answers for the cloud with two cards, one of which carries a script as its link. Had that
  // script run in the app, the page would be empty and the steps after it would fail.
  await page.route('**/for-you/cards/**', route => route.fulfill({ json: cards }));
  // Waits for the new page and clicks together, because a page that opens before anybody waits for
  // it would be missed.
  const opens = async (name: string) => {
    const [popup] = await Promise.all([
      page.waitForEvent('popup'),
      page.getByRole(name === 'Tip' ? 'button' : 'link', { name }).click(),
    ]);
    return popup.url();
  };
  await app.openAs(demo);
  await page.getByRole('tab', { name: 'Shop' }).click();
  expect(await opens('Drip watering')).toBe(`${simulator.url}/for-you/shop/drip`);

  // Moving the devices to Germany turns the Shop tab into For you after the reload. The spread
  // keeps the other parts of the address.
  for (const { id, address } of simulator.tables.devices.all) {
    simulator.tables.devices.merge(id, { address: { ...address, country: 'DE' } });
  }
  await page.reload();
  await page.getByRole('tab', { name: 'For you' }).click();
  await page.getByRole('button', { name: 'Trap' }).click();
  expect(await opens('Tip')).toBe(`${simulator.url}/for-you/check-a-zone`);
  // The app, the shop and the tip make three. A fourth would mean that the trap had opened
  // something.
  expect(page.context().pages()).toHaveLength(3);
});

test('a test build is offered until somebody skips it, and a newer one again', async ({ app }) => {
  const { page, simulator } = app;
  // The id stays the same, so a second offer takes the place of the first instead of standing
  // beside it.
  const offer = (build: number) =>
    simulator.tables.app_builds.put({
      id: 'newest',
      os: 'Android',
      environment: 'dev',
      name: 'Tavlo',
      build,
    });
  const dialog = page.getByRole('dialog', { name: 'Update App?' });
  // Waits until the network is quiet, since a dialog that hasn't had time to appear would look the
  // same as one that was skipped.
  const reopen = async () => {
    await page.reload();
    await expect(page.getByRole('button', { name: 'Water now' })).toBeVisible();
    await page.waitForLoadState('networkidle');
  };
  offer(12);
  await app.openAs(demo);
  await expect(dialog).toContainText('Build: 12');
  await dialog.getByRole('button', { name: 'Skip' }).click();
  await expect(dialog).toBeHidden();
  await reopen();
  expect(app.asked()).toContain('GET /apps/apps');
  await expect(dialog).toBeHidden();
  // Skipping holds for build 12 alone, so 13 has to be offered again.
  offer(13);
  await reopen();
  await expect(dialog).toContainText('Build: 13');
});

test('without zones "Water now" leads to them; a fault says how it goes away', async ({ app }) => {
  const { page, simulator } = app;
  const deviceId = showState(simulator, 'fault', { device: 'back_garden' });
  // Without zones there is nothing to water, so the button has to lead to the place where zones
  // are set up.
  simulator.tables.devices.merge('back_garden', { zones: [] });
  await app.openAs(demo, '', deviceId);
  await page.getByRole('button', { name: 'How to clear it' }).click();
  await expect(page.getByRole('dialog')).toContainText(
    'The alert goes away once the timer sees that all is well.',
  );
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Water now' }).click();
  await page.getByRole('dialog', { name: 'No zones yet' }).getByRole('button', { name: 'Zones' }).click();
  await expect(page.getByRole('tab', { name: 'Zones', selected: true })).toBeVisible();
});

test('home says in time that the timer has lost the cloud', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo);
  const online = page.getByRole('button', { name: /^Online/ });
  await expect(online).toBeVisible();
  // That is the last thing that a start asks for.
  await expect.poll(() => app.asked()).toContain('GET /api/network_topologies/garden_network');
  // Brings the page to the simulator's time, so that both agree on how old the last sign of the
  // timer is.
  await app.setTime(simulator.clock.now());
  // Takes effect at once and sends nothing to the app. Fourteen steps of 5 seconds then make 70
  // seconds, by which time the app must have noticed on its own.
  simulator.faults.add({ device: simulator.device('Front garden').mac, fault: 'offline', ms: 0 });
  // Step by step: the live connection stays, and says nothing of it.
  for (let second = 0; second < 70; second += 5) await app.passTime(5_000);
  await expect(online).toBeHidden();
});
