/*
 * Plays how people plan, save, switch and delete programs, and checks both the page and the tables
 * of the simulated cloud. openPrograms signs in with the demo account and goes to the Programs
 * tab; from there small helpers find rows by test id and buttons by their exact name. What a story
 * sets in the simulator before the app opens is what the app starts with; what it sets later plays
 * somebody else's change or a failing cloud. Results are read back through programOf or straight
 * from the tables, and changes lists the writes that were sent.
 */
import { exactButton as button, dialog } from './screen';
import { expect, test } from './fixtures';
import type { App } from './fixtures';
import type { Page } from '@playwright/test';
import { addTimers } from '@simulator/seed/crowd';
import { phones } from '../tools/phone';

const demo = 'demo@tavlo.test';
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const row = (page: Page, id: string) => page.getByTestId(id);
/**
 * Rows that are hidden do not count. The name matches as a part of the text, so 'Bed 4' would also
 * find 'Bed 48'.
 */
const zone = (page: Page, name: string) =>
  row(page, 'zone-run-time').filter({ hasText: name, visible: true });

/**
 * A slot of null finds the first program of the device that has no place on it.
 */
const programOf = ({ simulator }: App, device: string, slot: string | null) =>
  simulator.tables.sprinkler_timer_programs.all.find(
    ({ device_id, program }) => device_id === device && program === slot,
  );

/**
 * Reads are left out, so an empty list means that no program was created, changed or deleted
 * through the app.
 */
const changes = (app: App) => app.asked().filter(request => /^(?:POST|PUT|DELETE) .*programs/.test(request));

/**
 * Without a device id the app chooses the device; the stories that leave it out then work with the
 * front garden.
 */
async function openPrograms(app: App, deviceId?: string): Promise<Page> {
  await app.openAs(demo, '', deviceId);
  await tab(app.page, 'Programs').click();
  return app.page;
}

async function setTime(page: Page, time: string): Promise<void> {
  await page.locator('input[type=time]').fill(time);
  await dialog(page).getByRole('button', { name: 'Done' }).click();
  // The next step mostly presses something on the page beneath, which an open dialog would still
  // cover.
  await expect(dialog(page)).toBeHidden();
}

/** Sets the dial to that many minutes; it starts at 10. */
async function setMinutes(page: Page, minutes: number): Promise<void> {
  // Each press takes one minute off, so 7 needs three presses and 10 needs none. A number above 10
  // would leave the dial at 10.
  const dial = dialog(page).getByRole('slider');
  for (let at = 10; at > minutes; at--) await dial.press('ArrowDown');
  await dialog(page).getByRole('button', { name: 'Done' }).click();
  await expect(dialog(page)).toBeHidden();
}

/**
 * Settings for test.use: the empty object leaves the usual phone as it is, and the other adds the
 * dark colours to the small one.
 */
const people = {
  'on a large phone': {},
  'on a 320-point phone in the dark': { ...phones.small, colorScheme: 'dark' },
} as const;

for (const [where, phone] of Object.entries(people)) {
  test.describe(where, () => {
    test.use(phone);

    test('a program is planned on one page, and the timer waters by it', async ({ app }) => {
      const { simulator } = app;
      // Frees slot b, which is the second one on the page.
      simulator.tables.sprinkler_timer_programs.remove('front_garden_b');
      const page = await openPrograms(app);
      await row(page, 'program-slot').nth(1).click();
      await button(page, 'Start a new one').click();
      await row(page, 'add-start-time').click();
      await setTime(page, '06:30');
      await row(page, 'add-zones').click();
      await zone(page, 'Front lawn').click();
      await setMinutes(page, 10);
      await zone(page, 'Roses').click();
      await setMinutes(page, 5);
      await button(page, 'Done').click();
      await row(page, 'frequency-interval').click();
      await button(page, 'More').click();
      await expect(page.getByText('Every 2 days')).toBeVisible();
      await button(page, 'Save').click();

      await expect(row(page, 'program-slot').nth(1)).toContainText('Waters every 2 days');
      // Zones are stored by their station: Front lawn is 1 and Roses is 3, with the minutes set
      // above.
      expect(programOf(app, 'front_garden', 'b')).toMatchObject({
        name: 'Program B',
        enabled: true,
        start_times: ['06:30'],
        frequency: { type: 'interval', interval: 2 },
        run_times: [
          { station: 1, run_time: 10 },
          { station: 3, run_time: 5 },
        ],
      });
      await tab(page, 'Home').click();
      await expect(page.getByRole('heading', { name: 'Program B' })).toBeAttached();
      const timer = simulator.device('Front garden');
      // The moment is 06:30:01 on the timer's own wall clock, two days from now: the program
      // waters every 2 days, and the extra second puts the clock just past its start.
      const start = timer.wallTime.set({ hour: 6, minute: 30, second: 1, millisecond: 0 }).plus({ days: 2 });
      // The clock is moved by a span and not to a moment, hence the difference in milliseconds.
      simulator.clock.advance(start.toMillis() - timer.wallTime.toMillis());
      expect(timer.state.run).toMatchObject({ program: 'b' });
    });

    test('a few questions make the program of a tap', async ({ app }) => {
      app.simulator.tables.sprinkler_timer_programs.remove('balcony_b');
      const page = await openPrograms(app, 'balcony');
      await row(page, 'program-slot').nth(1).click();
      await button(page, 'Start a new one').click();
      await button(page, 'Step by step').click();
      await button(page, 'Next').click();
      // Without a start time the questions can't go on.
      await expect(button(page, 'Next')).toBeDisabled();
      await row(page, 'add-start-time').click();
      await setTime(page, '06:30');
      await button(page, 'Next').click();
      await button(page, 'More').click();
      await expect(page.getByText('Every 2 days')).toBeVisible();
      await button(page, 'Next').click();
      const dial = page.getByRole('slider');
      // setMinutes doesn't fit here, as the dial is on the page and not in a dialog. Five presses
      // bring it from 10 to 5.
      for (let minutes = 10; minutes > 5; minutes--) await dial.press('ArrowDown');
      await button(page, 'Next').click();
      await expect(page.getByText('5 min', { exact: true })).toBeVisible();
      // The questions are left by Back, and it is the dialog's Save that sends the program.
      await button(page, 'Back').last().click();
      await dialog(page).getByRole('button', { name: 'Save' }).click();
      await expect(row(page, 'program-slot').nth(1)).toContainText('Basic');
      expect(programOf(app, 'balcony', 'b')).toMatchObject({
        name: 'Program B',
        is_basic_program: true,
        start_times: ['06:30'],
        frequency: { type: 'interval', interval: 2, interval_hours: 0 },
        run_times: [{ station: 2, run_time: 5 }],
      });
      // One request in all: none of the steps on the way may have written anything.
      expect(changes(app)).toEqual(['POST /api/sprinkler_timer_programs']);
    });
  });
}

/** Opens the program of a slot, in which there is one. */
async function openProgram(page: Page, position: number): Promise<void> {
  // Positions count from 0, so 0 is slot a and 3 is slot d.
  await row(page, 'program-slot').nth(position).click();
  await button(page, 'Edit').click();
  await expect(dialog(page)).toBeHidden();
}

const nameField = (page: Page) => page.getByLabel('Name', { exact: true });

test('leaving without a change sends nothing, and a change is sent once', async ({ app }) => {
  const page = await openPrograms(app);
  await openProgram(page, 0);
  await button(page, 'Back').last().click();
  await expect(tab(page, 'Programs')).toBeVisible();
  await openProgram(page, 0);
  await page.getByRole('slider').press('ArrowRight');
  await expect(page.getByText('110%', { exact: true })).toBeVisible();
  // Two quick presses on Save must still lead to a single PUT, which the list below checks.
  await button(page, 'Save').dblclick();
  await expect(row(page, 'program-slot').first()).toContainText('Amount of water 110%');
  expect(changes(app)).toEqual(['PUT /api/sprinkler_timer_programs/front_garden_a']);
});

test('who stays with a program that they were called away from stays with its timer, too', async ({
  app,
}) => {
  const { simulator } = app;
  simulator.tables.users.merge('demo', { preferences: { push_notifications: true } });
  const page = await openPrograms(app);
  await openProgram(page, 0);
  await nameField(page).fill('Grass');
  // A push reaches only phones that have subscribed, so it is not sent before the subscription is
  // in the table. The preference was set before the app opened for the same reason.
  await expect.poll(() => simulator.tables.mobile_push_subscriptions.all).toHaveLength(1);
  const about = { device: 'Greenhouse', text: 'watering-complete' };
  await fetch(`${simulator.url}/control/push`, { method: 'POST', body: JSON.stringify(about) });
  await page.getByRole('button', { name: 'Greenhouse has finished watering.' }).click();
  // Cancel means staying with the edit. The program is still one of the front garden, although the
  // message was about the greenhouse.
  await button(page, 'Cancel').click();
  await page.getByTestId('save-program').click();
  await expect(row(page, 'program-slot').first()).toContainText('Grass');
  await tab(page, 'Home').click();
  await expect(page.getByRole('heading', { name: 'Front garden', exact: true })).toBeVisible();
});

test('nobody loses edits: people are asked, or find them again', async ({ app }) => {
  const { simulator } = app;
  simulator.tables.users.merge('demo', { preferences: { push_notifications: true } });
  const page = await openPrograms(app);
  await openProgram(page, 0);
  await nameField(page).fill('Meadow');
  await button(page, 'Back').last().click();
  await expect(dialog(page)).toContainText('Save your changes?');
  await button(page, 'Cancel').click();
  // Escape is another way to leave, and must lead to the same question.
  await page.keyboard.press('Escape');
  await expect(dialog(page)).toContainText('Save your changes?');

  // The phone ends the app.
  await app.open();
  // The app has started anew, so the edit can only come from what was kept on the phone.
  await tab(page, 'Programs').click();
  await expect(row(page, 'program-slot').first()).toContainText('Not saved yet');
  await row(page, 'program-slot').first().click();
  await expect(nameField(page)).toHaveValue('Meadow');

  await button(page, 'Back').last().click();
  await button(page, 'Discard').click();
  await expect(row(page, 'program-slot').first()).not.toContainText('Not saved yet');
  await openProgram(page, 0);
  // Discard throws the kept edit away, so the name from the cloud is back.
  await expect(nameField(page)).toHaveValue('Lawns');

  // Something else calls people away.
  await nameField(page).fill('Grass');
  await expect.poll(() => simulator.tables.mobile_push_subscriptions.all).toHaveLength(1);
  const about = { device: 'Greenhouse', text: 'watering-complete' };
  await fetch(`${simulator.url}/control/push`, { method: 'POST', body: JSON.stringify(about) });
  await page.getByRole('button', { name: 'Greenhouse has finished watering.' }).click();
  // The message would lead to another device, so the question comes before the edit is left.
  await expect(dialog(page)).toContainText('Save your changes?');
  await button(page, 'Discard').click();
  await expect(page.getByRole('heading', { name: 'Greenhouse', exact: true })).toBeVisible();
  // Two edits were begun and both were discarded, so nothing may have been sent.
  expect(changes(app)).toEqual([]);
});

test('a cloud that fails costs nobody a program', async ({ app }) => {
  const { simulator } = app;
  const page = await openPrograms(app);
  await openProgram(page, 0);
  await nameField(page).fill('Meadow');
  const path = '/api/sprinkler_timer_programs/*';
  // add returns the function that takes the fault away again.
  const accept = simulator.faults.add({ path, method: 'PUT', fault: 'answers', status: 500 });
  await button(page, 'Save').click();
  await expect(dialog(page)).toContainText('safe on this phone');
  await button(page, 'Not now').click();
  // The refused save must leave the typed name where it was.
  await expect(nameField(page)).toHaveValue('Meadow');

  accept();
  // Somebody else sets the start time meanwhile.
  simulator.tables.sprinkler_timer_programs.merge('front_garden_a', { start_times: ['04:45'] });
  // The save now works but takes a second and a half, which gives Back time to leave the page
  // before the answer comes.
  simulator.faults.add({ path, method: 'PUT', fault: 'answersLate', ms: 1500 });
  await button(page, 'Save').click();
  await button(page, 'Back').last().click();
  await expect(tab(page, 'Programs')).toBeVisible();
  await expect(row(page, 'program-slot').first()).toContainText('Meadow');
  await expect(row(page, 'program-slot').first()).not.toContainText('Not saved yet');
  // Only the name was edited here, so the start time that somebody else set must survive the save:
  // 'Meadow' and 04:45 stand together.
  await expect
    .poll(() => programOf(app, 'front_garden', 'a'))
    .toMatchObject({ name: 'Meadow', start_times: ['04:45'] });
});

test('new programs that the cloud can’t take yet wait side by side, in sight', async ({ app }) => {
  const page = await openPrograms(app);
  const saved = row(page, 'saved-programs');
  await saved.click();
  // Set after the app has opened, so the list is already there when the connection goes.
  const heal = app.simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  for (const name of ['Heat', 'Drought']) {
    await button(page, 'New program').click();
    // The second program has to begin empty, and not with what was typed for the one that still
    // waits.
    await expect(nameField(page)).toHaveValue('');
    await nameField(page).fill(name);
    await row(page, 'add-start-time').click();
    await setTime(page, '06:30');
    await row(page, 'frequency-even').click();
    await page.getByRole('button', { name: 'Add all' }).click();
    await setMinutes(page, 9);
    await button(page, 'Save').click();
    await expect(dialog(page)).toContainText('safe on this phone');
    await button(page, 'Not now').click();
    await button(page, 'Back').last().click();
    await expect(row(page, 'saved-program').filter({ hasText: name })).toContainText('Not saved yet');
  }
  await button(page, 'Back').last().click();
  await expect(saved).toContainText('Not saved yet');
  heal();
  // Nobody presses Save again: once the cloud is back, a walk through the list is enough for both
  // programs to arrive.
  await saved.click();
  await button(page, 'Back').last().click();
  await expect(saved).not.toContainText('Not saved yet');
  const names = app.simulator.tables.sprinkler_timer_programs.all.map(({ name }) => name);
  // The table holds other programs as well, so only the presence of these two is checked, in any
  // order.
  expect(names).toEqual(expect.arrayContaining(['Heat', 'Drought']));
});

test('a new program that waits for the cloud can be deleted, in the list and on its page', async ({
  app,
}) => {
  const { simulator } = app;
  simulator.tables.sprinkler_timer_programs.remove('front_garden_b');
  const page = await openPrograms(app);
  // Only the creation of programs fails; other requests still get through.
  const heal = simulator.faults.add({
    path: '/api/sprinkler_timer_programs',
    method: 'POST',
    fault: 'dropsConnection',
  });
  // Fills in a program and saves it without success. It begins on the empty program page, and ends
  // on the page from which that was opened.
  const makeInVain = async () => {
    await row(page, 'add-start-time').click();
    await setTime(page, '06:30');
    await row(page, 'frequency-even').click();
    await page.getByRole('button', { name: 'Add all' }).click();
    await setMinutes(page, 9);
    // Until the first try to save there is nothing that could be deleted.
    await expect(button(page, 'Delete')).toBeHidden();
    await button(page, 'Save').click();
    await button(page, 'Not now').click();
    await button(page, 'Back').last().click();
  };
  // Looks inside the dialog only, as the page of the program has a Delete of its own.
  const confirm = () => dialog(page).getByRole('button', { name: 'Delete' }).click();

  const slot = row(page, 'program-slot').nth(1);
  await slot.click();
  await button(page, 'Start a new one').click();
  await makeInVain();
  await expect(slot).toContainText('Not saved yet');
  await slot.click();
  await button(page, 'Delete').click();
  await confirm();
  await expect(slot).not.toContainText('Not saved yet');

  await row(page, 'saved-programs').click();
  await button(page, 'New program').click();
  await makeInVain();
  const waiting = row(page, 'saved-program').filter({ hasText: 'Not saved yet' });
  // The program was given no name, so the list calls it by this one.
  await button(page, 'Remove Unnamed program').click();
  await confirm();
  await expect(waiting).toBeHidden();

  heal();
  // Counted once the cloud takes programs again. If a deleted one were still waiting somewhere, it
  // would be sent now and raise the number.
  const before = simulator.tables.sprinkler_timer_programs.all.length;
  await button(page, 'Back').last().click();
  await row(page, 'saved-programs').click();
  // The list has to be on the page before the count, or the check could come too early to notice
  // anything.
  await expect(row(page, 'saved-program').first()).toBeVisible();
  expect(simulator.tables.sprinkler_timer_programs.all).toHaveLength(before);
});

test('a controller with 48 zones shows what it can do, and another one joins its program', async ({
  app,
}) => {
  const { simulator } = app;
  const zones = Array.from({ length: 48 }, (_, index) => ({ station: index + 1, name: `Bed ${index + 1}` }));
  const { tables } = simulator;
  // The other one lies on a later page of devices.
  addTimers(simulator, 17);
  // The device and its record in the cloud are separate, so both have to be told of the 48
  // stations.
  simulator.device('back_garden').change({ num_stations: 48 });
  const big = tables.devices.merge('back_garden', { num_stations: 48, zones });
  // Takes the identity out of the copy. The nursery then has the same zones and settings, but
  // keeps its own id and gets its own MAC address.
  const { id: _id, mac_address: _mac, ...other } = big;
  tables.devices.merge('nursery', { ...other, name: 'Nursery', mac_address: '0a1b2c0000ff' });
  const page = await openPrograms(app, 'back_garden');
  await openProgram(page, 3);
  await expect(page.getByRole('radio', { name: 'Every few days' })).toBeVisible();
  await expect(page.getByText('Season')).toBeVisible();
  const added = page.getByRole('button', { name: 'Add all' });
  // Waits for the second device, since its zones can only be added once it is there.
  await expect(page.getByText('Nursery')).toBeVisible();
  // A click fails when it finds several buttons, so there must be just one Add all here: the one
  // for the nursery, as the result below shows.
  await added.click();
  await setMinutes(page, 7);
  await expect(zone(page, 'Bed 48')).toHaveCount(1);
  await button(page, 'Save').click();
  await expect(tab(page, 'Programs')).toBeVisible();
  // The program's own run times stay with the two zones of its device, while the group lists both
  // devices, the nursery with all 48.
  const { run_times, group_run_times = [] } = programOf(app, 'back_garden', 'd') ?? {};
  expect(run_times).toHaveLength(2);
  expect(group_run_times.map(group => [group.device_id, group.run_times.length])).toEqual([
    ['nursery', 48],
    ['back_garden', 2],
  ]);
});

test('a program of every few days can begin today, whenever it waters next', async ({ app }) => {
  const page = await openPrograms(app, 'back_garden');
  await openProgram(page, 2);
  const begins = row(page, 'program-start-date');
  await expect(begins).not.toContainText('Today');
  // Without a day the dialog is opened and confirmed as it stands.
  const pick = async (day: string | undefined) => {
    await begins.click();
    if (day !== undefined) await page.locator('input[type=date]').fill(day);
    await dialog(page).getByRole('button', { name: 'Done' }).click();
    await expect(dialog(page)).toBeHidden();
  };
  const before = (await begins.textContent()) ?? '';
  await pick(undefined);
  await expect(begins, 'a look changes nothing').toHaveText(before);
  // Swedish dates are written as year-month-day, such as 2026-08-15, which is the form that a date
  // field takes. The page is asked because its clock and time zone decide what today is.
  const today = await page.evaluate(() => new Date().toLocaleDateString('sv'));
  await pick(today);
  await expect(begins).toContainText('Today');
  await button(page, 'Save').click();
  // The stored value may go on with a time of day, so only its beginning is compared.
  await expect
    .poll(() => programOf(app, 'back_garden', 'c')?.frequency?.interval_start_time)
    .toMatch(new RegExp(`^${today}`));
});

test('two phones plan together', async ({ app, browser }) => {
  const page = await openPrograms(app);
  await openProgram(page, 1);
  await nameField(page).fill('Herbs');
  const context = await browser.newContext();
  // The import at the top brings only the type, so the class itself is loaded here to make a
  // second phone.
  const { App: Phone } = await import('./fixtures');
  // The second phone has a browser context of its own, with separate storage, but shares the
  // simulator and so the cloud.
  const other = new Phone(await context.newPage(), app.simulator);
  const second = await openPrograms(other);
  await openProgram(second, 1);
  await second.getByRole('button', { name: 'Remove Roses' }).click();
  await button(second, 'Save').click();
  // The change from the second phone must show on the page that is open for editing, without
  // touching the name typed there.
  await expect(page.getByRole('button', { name: 'Remove Roses' })).toHaveCount(0);
  await expect(nameField(page)).toHaveValue('Herbs');
  await button(page, 'Save').click();
  await expect(row(second, 'program-slot').nth(1)).toContainText('Herbs');
  // Both edits have come together: the name from the first phone, and the zones as the second one
  // left them.
  await expect(row(second, 'program-slot').nth(1)).toContainText('Zone 4');
  await context.close();
});

test('an open edit gives no water to a zone that somebody has removed', async ({ app }) => {
  const { devices, sprinkler_timer_programs: programs } = app.simulator.tables;
  const page = await openPrograms(app);
  await openProgram(page, 0);
  await nameField(page).fill('Meadow');
  // Station 2 goes from the device and from the program, both behind the back of the open edit.
  const zones = devices.find('front_garden')?.zones?.filter(({ station }) => station !== 2);
  devices.merge('front_garden', { zones });
  const { run_times = [] } = programs.find('front_garden_a') ?? {};
  programs.merge('front_garden_a', { run_times: run_times.filter(({ station }) => station !== 2) });
  await button(page, 'Save').click();
  await expect.poll(() => programs.find('front_garden_a')?.name).toBe('Meadow');
  // The edit was begun while station 2 was still in the program; saving it must not bring that
  // back, so only station 1 is left.
  expect(programs.find('front_garden_a')?.run_times?.map(({ station }) => station)).toEqual([1]);
});

test('a program that somebody else has deleted leaves its slot when it is switched', async ({ app }) => {
  const page = await openPrograms(app);
  const lawns = page.getByRole('switch', { name: 'Lawns' });
  await expect(lawns).toBeVisible();
  // The page still shows the switch, so the press below is for a program that no longer exists.
  app.simulator.tables.sprinkler_timer_programs.remove('front_garden_a');
  await lawns.click();
  // The slot shows itself as free, and nobody has to close a dialog about it.
  await expect(row(page, 'program-slot').first()).toContainText('Tap to plan');
  await expect(dialog(page)).toBeHidden();
});

test('a saved program takes a slot, and what was there waits outside', async ({ app }) => {
  const { simulator } = app;
  const path = '/api/sprinkler_timer_programs/*';
  // Only the first PUT fails, so Try again gets through.
  simulator.faults.add({ path, method: 'PUT', fault: 'answers', status: 500, times: 1 });
  const page = await openPrograms(app);
  const slot = row(page, 'program-slot').nth(1);
  await slot.click();
  await button(page, 'Use another').click();
  await button(page, 'Quick soak').click();
  await expect(dialog(page)).toContainText('Not saved yet');
  // The exchange failed, so the old program must still be in its slot and switched on, or the
  // timer would be left without it.
  expect(programOf(app, 'front_garden', 'b')).toMatchObject({ name: 'Flowers and herbs', enabled: true });
  await button(page, 'Try again').click();
  await expect(slot).toContainText('Quick soak');
  await page.getByRole('switch', { name: 'Quick soak' }).click();
  await expect.poll(() => programOf(app, 'front_garden', 'b')?.enabled).toBe(false);

  await row(page, 'saved-programs').click();
  // Flowers and herbs is among these four now, since Quick soak took its slot.
  await expect(row(page, 'saved-program')).toHaveCount(4);
  await button(page, 'Remove Flowers and herbs').click();
  await button(page, 'Delete').click();
  await expect(row(page, 'saved-program')).toHaveCount(3);
  // With it gone, the front garden has no program left without a slot.
  expect(programOf(app, 'front_garden', null)).toBeUndefined();
});

test('who gives up the questions half-way through is back at the programs', async ({ app }) => {
  app.simulator.tables.sprinkler_timer_programs.remove('balcony_b');
  const page = await openPrograms(app, 'balcony');
  const slot = row(page, 'program-slot').nth(1);
  await slot.click();
  await button(page, 'Start a new one').click();
  await button(page, 'Step by step').click();
  await nameField(page).fill('Pots');
  // One Back for each question, from the name to the type and then out; the loop's value itself is
  // not used.
  for (const _question of ['name', 'type']) await button(page, 'Back').last().click();
  await expect(slot).toContainText('Not saved yet');
  await slot.click();
  // The half-made program is taken up again at its name, with what was typed.
  await expect(nameField(page)).toHaveValue('Pots');
  await button(page, 'Back').last().click();
  await button(page, 'Discard').click();
  await expect(slot).toContainText('Tap to plan');
  await expect(slot).not.toContainText('Not saved yet');
  expect(changes(app)).toEqual([]);
});

test('a program without a place on the timer says that it does not water', async ({ app }) => {
  const page = await openPrograms(app);
  await row(page, 'program-slot').first().click();
  await expect(dialog(page)).toContainText('program A waits in Saved programs');
  await page.keyboard.press('Escape');
  await tab(page, 'Home').click();
  await button(page, 'Water now').click();
  await button(page, 'Zone 5: Hedge').click();
  await button(page, 'More zones').click();
  await button(page, 'Save as program').click();
  // A, B and C are all taken, so the new program can only wait outside of them.
  await expect(page.getByRole('alert')).toContainText('until it replaces A, B or C.');
  await nameField(page).fill('Once more');
  await row(page, 'add-start-time').click();
  await setTime(page, '06:30');
  await row(page, 'frequency-even').click();
  await button(page, 'Save').click();
  // It is listed with its zone, but as not in use.
  await expect(row(page, 'saved-program').filter({ hasText: 'Once more' })).toContainText(
    'Not in use · Zone 5',
  );
  await button(page, 'Back').last().click();
  // The three places are still there, and the new program has not become a fourth.
  await expect(row(page, 'program-slot')).toHaveCount(3);
});

test('a program that is over and still on says when it stopped', async ({ app }) => {
  const { sprinkler_timer_programs: programs } = app.simulator.tables;
  // The day of the story lies between the two end dates, so this program is over and the next one
  // is not.
  programs.merge('balcony_a', { program_end_date: '2026-08-15T12:00:00Z' });
  programs.merge('balcony_b', { program_end_date: '2027-08-15T12:00:00Z' });
  const page = await openPrograms(app, 'balcony');
  await expect(row(page, 'program-slot').first()).toContainText('Stops on 8/15/2026');
  await expect(row(page, 'program-slot').nth(1)).not.toContainText('Stops on');
});

test('a program that waits outside of its place names the outlet that it waters', async ({ app }) => {
  // A program of null takes it out of its slot, and the device stays the same.
  app.simulator.tables.sprinkler_timer_programs.merge('balcony_b', { program: null, enabled: false });
  const page = await openPrograms(app, 'balcony');
  await row(page, 'saved-programs').click();
  await row(page, 'saved-program').filter({ hasText: 'Window boxes' }).click();
  await expect(zone(page, 'Window boxes')).toContainText('1 min 30 s');
  // The balcony has another outlet, which this program does not water and so must not show.
  await expect(zone(page, 'Planters')).toBeHidden();
});

test('a program made of picked zones gets the free place, also when the programs had not loaded', async ({
  app,
}) => {
  const { page, simulator } = app;
  simulator.tables.sprinkler_timer_programs.remove('front_garden_b');
  // Set before the app opens, so that it starts without any programs. An empty object as the body
  // gives it no list to read, either.
  const heal = simulator.faults.add({
    path: '/api/sprinkler_timer_programs*',
    fault: 'answers',
    status: 500,
    body: {},
  });
  await app.openAs(demo);
  await expect(page.getByTestId('load-programs')).toBeVisible();
  await button(page, 'Water now').click();
  await button(page, 'Zone 5: Hedge').click();
  await button(page, 'More zones').click();
  // The cloud recovers just before the save, so the app must still find out which places are free.
  heal();
  await button(page, 'Save as program').click();
  await expect(nameField(page)).toBeVisible();
  // Slot b is free. An app that took programs it had not loaded for full places would show the
  // alert about waiting here.
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a page stays as it is under people’s fingers when there is something to do below it', async ({
  app,
}) => {
  const page = await openPrograms(app);
  // A handle holds on to this very element, while a locator would look again and be content with a
  // new one in its place.
  const pressed = await row(page, 'program-slot').nth(1).elementHandle();
  await page.getByRole('switch', { name: 'Flowers and herbs' }).click();
  await expect(page.getByText('No program waters zones 3-4')).toBeVisible();
  // The element is no longer connected if the page was built anew around it; a press that had
  // begun on it would then be lost.
  expect(await pressed?.evaluate(element => element.isConnected)).toBe(true);
});
