/*
 * Drives the home screen in a browser against a simulated cloud with simulated timers. A test puts
 * tables, devices or faults into the state it needs, opens the app as a user, and acts through the
 * roles and texts that people meet. It then checks the page, or what the simulator has heard and
 * stored. The order matters: a state set before opening is what the app loads first, while one set
 * afterwards is news that it has to find out.
 */
import { type StateName, showState } from '@simulator/devices/states';
import { exactButton as button, walkAway } from './screen';
import { expect, show, test } from './fixtures';
import type { Page } from '@playwright/test';
import { signInBeforehand } from '../tools/phone';

const demo = 'demo@tavlo.test';
/**
 * With exact, the whole name has to match, so a longer heading that merely contains the name does
 * not count.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('a rain delay of five days holds the garden back, until it is ended', async ({ app }) => {
  const { page, simulator } = app;
  // Reads the log afresh at each call, so one helper serves before and after a step. An empty list
  // drops every other event, and a rain delay becomes one pair such as ['front_garden', 120].
  const delays = () =>
    simulator.sockets.heard.flatMap(({ event, delay, device_id }) =>
      event === 'rain_delay' ? [[device_id, delay]] : [],
    );
  await app.openAs(demo);
  await button(page, 'Rain delay').click();
  const dialog = page.getByRole('dialog');
  // The first press already has to show 3 days. Waiting for the text after each press makes sure
  // that none is lost before the next one.
  for (const days of [3, 4, 5]) {
    await button(page, 'More').click();
    await expect(dialog).toContainText(`${days} days`);
  }
  // Five days before a Monday is a Wednesday, so the expected day rests on the date that the test
  // begins with.
  await expect(dialog).toContainText('No programs will run until Monday');
  await button(page, 'OK').click();
  await expect(dialog).toBeHidden();
  // The timer is told hours: 5 days of 24 make 120. The exact list also proves that the presses on
  // More sent nothing by themselves.
  expect(delays()).toEqual([['front_garden', 120]]);

  await button(page, 'End rain delay').click();
  await expect(button(page, 'Rain delay')).toBeVisible();
  // An end goes out as a delay of 0 under the same event. The log keeps growing, so the first pair
  // is still in it.
  expect(delays()).toEqual([
    ['front_garden', 120],
    ['front_garden', 0],
  ]);
});

test('a delay that the timer never heard of can be tried again as it was chosen', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo);
  await button(page, 'Rain delay').click();
  await button(page, 'More').click();
  await page.clock.install();
  walkAway(app);
  // The fault has to be there before OK is pressed, or the timer could answer in time. The
  // function that comes back is kept to lift the fault later.
  const speaks = simulator.faults.add({ device: simulator.device('Front garden').mac, fault: 'silent' });
  await button(page, 'OK').click();
  await expect(page.getByRole('dialog')).toContainText('Setting the rain delay');
  // Up to here the dialog still says that it is setting the delay. Within 31 seconds of the
  // phone's time it has to give up.
  await app.passPhoneTime(31_000);
  await expect(page.getByRole('dialog')).toContainText('isn’t answering');
  speaks();
  await button(page, 'OK').click();
  await app.passPhoneTime(1_000);
  await button(page, 'Rain delay').click();
  await app.passPhoneTime(1_000);
  // Three days is what the one press on More had chosen, so the choice has outlived both the
  // failure and the closing of the dialog.
  await expect(page.getByRole('dialog')).toContainText('3 days');
});

test('who presses twice has not chosen a rain delay yet', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo);
  const { x = 0, y = 0, width = 0, height = 0 } = (await button(page, 'Rain delay').boundingBox()) ?? {};
  // The mouse presses twice at one point of the screen, whatever has opened there after the first
  // press. A button of the dialog that came to lie under it would be hit by the second.
  await page.mouse.dblclick(x + width / 2, y + height / 2, { delay: 30 });
  // That something does not happen cannot be polled for: the check would pass at once, before a
  // mistaken message had time to go out.
  await page.waitForTimeout(500);
  expect(simulator.sockets.heard.map(({ event }) => event)).not.toContain('rain_delay');
});

test('another device leaves nothing of the one before', async ({ app }) => {
  const { page, simulator } = app;
  simulator.tables.users.merge('demo', { preferences: { push_notifications: true } });
  // The run, the open dialog and the name of the front garden are the three things that must not
  // survive the change to the greenhouse.
  showState(simulator, 'watering');
  await app.openAs(demo);
  await expect(page.getByTestId('runtime')).toBeVisible();
  await button(page, 'Rain delay').click();
  // The push below needs a phone that has subscribed, so the test waits for the subscription
  // before it sends one.
  await expect.poll(() => simulator.tables.mobile_push_subscriptions.all).toHaveLength(1);
  const about = { device: 'Greenhouse', text: 'watering-complete' };
  await fetch(`${simulator.url}/control/push`, { method: 'POST', body: JSON.stringify(about) });
  await page.getByRole('button', { name: 'Greenhouse has finished watering.' }).click();

  await expect(heading(page, 'Greenhouse')).toBeVisible();
  await expect(page.getByText('84%')).toBeVisible();
  // A count of 0 asks for more than being hidden: the old device may not even remain in the page
  // unseen.
  await expect(page.getByText('Front garden')).toHaveCount(0);
  await expect(page.getByTestId('runtime')).toHaveCount(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('who chooses a device that somebody else has removed learns that it is gone', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs(demo);
  await page.getByRole('button', { name: /Choose another device/ }).click();
  const greenhouse = page.getByRole('button', { name: /Greenhouse/ });
  await expect(greenhouse).toBeVisible();
  await expect(page.getByRole('button', { name: /Front garden/ }).last()).toContainText('On Home');
  // The record goes only after the list is on the screen, so the person presses an entry that was
  // true when it was loaded.
  simulator.tables.devices.remove('greenhouse');
  await greenhouse.click();
  await expect(page.getByRole('dialog')).toContainText('Greenhouse is gone');
});

test('people read first what their garden needs', async ({ app }) => {
  const { page, simulator } = app;
  // A state without a third text has no button to check, as with the low battery.
  const states: readonly (readonly [StateName, string, string?])[] = [
    ['switched-off', 'Watering is off', 'Turn watering on'],
    ['offline', 'Your timer is offline', 'Connect with Bluetooth'],
    ['sleeping', 'Your timer is asleep', 'Connect with Bluetooth'],
    ['low-battery', 'Time for new batteries'],
    ['no-device', 'Let’s get your garden watered', 'Add a timer'],
  ];
  for (const [state, title, wayOut] of states) {
    // Without the reset, each state would be laid over the one before.
    simulator.reset();
    // The inner call runs first, being an argument, so the state is in place before the sign-in is
    // prepared, and its result is passed on.
    await signInBeforehand(page, simulator, demo, showState(simulator, state));
    await app.open();
    await expect(heading(page, title)).toBeVisible();
    // The way out has to be on the screen without scrolling; being somewhere on the page is not
    // enough.
    if (wayOut !== undefined) await expect(button(page, wayOut)).toBeInViewport();
  }
});

test('who has a new router reads that the hub of their hose timer needs it', async ({ app }) => {
  const { page, simulator } = app;
  simulator.faults.add({ device: simulator.device('greenhouse').mac, fault: 'outOfReach' });
  // The hub is put offline, not the hose timer, and yet the page is opened on the greenhouse. Its
  // owner has to read about the hub as the cause.
  showState(simulator, 'offline', { device: 'garden_hub' });
  await app.openAs(demo, '', 'greenhouse');
  await expect(heading(page, 'Your timer is offline')).toBeVisible();
  await expect(page.getByText('Check that its hub has power and Wi-Fi.')).toBeVisible();
});

test('who has a hose timer with empty batteries is sent there, not to a hub that is online', async ({
  app,
}) => {
  const { page, simulator } = app;
  simulator.faults.add({ device: simulator.device('greenhouse').mac, fault: 'outOfReach' });
  // Here the timer itself is offline and its hub is left alone, so the advice has to differ from
  // that of the test above.
  await app.openAs(demo, '', showState(simulator, 'offline', { device: 'greenhouse' }));
  await expect(heading(page, 'Your timer is offline')).toBeVisible();
  await expect(page.getByText('go to it and connect with Bluetooth')).toBeVisible();
});

test('nobody reads that a timer waters as planned which is off and out of reach', async ({ app }) => {
  const { page, simulator } = app;
  for (const [state, device, title] of [
    ['offline', 'front_garden', 'Your timer is offline'],
    ['offline', 'greenhouse', 'Your timer is offline'],
    ['sleeping', 'back_garden', 'Your timer is asleep'],
  ] as const) {
    simulator.reset();
    simulator.faults.add({ device: simulator.device(device).mac, fault: 'outOfReach' });
    // Two states are laid on one device: being switched off first, then being offline or asleep.
    // The heading comes from the second and the sentence about the programs from the first, so
    // both have to hold together.
    showState(simulator, 'switched-off', { device });
    await signInBeforehand(page, simulator, demo, showState(simulator, state, { device }));
    await app.open();
    await expect(heading(page, title)).toBeVisible();
    await expect(page.getByText('Your programs won’t run until you turn watering on again.')).toBeVisible();
    await expect(page.getByText('as planned')).toBeHidden();
  }
});

test('a timer that was switched off waters again at the press of a button', async ({ app }) => {
  const { page, simulator } = app;
  showState(simulator, 'switched-off');
  await app.openAs(demo);
  await button(page, 'Turn watering on').click();
  await expect(heading(page, 'Watering is off')).toBeHidden();
  // The mode is read once, without polling, so the heading has to be gone before this line.
  expect(simulator.device('Front garden').state.status.run_mode).toBe('auto');
});

test('a phone that is offline calls no timer online, and goes on where it was', async ({ app }) => {
  const { page, simulator } = app;
  const connection = (name: string) => page.getByRole('button', { name });
  await app.openAs(demo);
  await expect(connection('Online, Connected to Wi-Fi')).toBeVisible();
  // A connection must have carried something before it is cut, or the test would only see an app
  // that never got online.
  await expect.poll(() => simulator.sockets.heard).not.toEqual([]);
  // The network goes first and the sockets after it; the other way round, the app could reconnect
  // in between.
  await page.context().setOffline(true);
  simulator.sockets.closeAll();
  await connection('No connection, Your phone has no connection').click();
  await expect(page.getByRole('dialog', { name: 'Your phone has no connection' })).toBeVisible();
  await expect(connection('Online, Connected to Wi-Fi')).toHaveCount(0);
  await button(page, 'Cancel').click();
  await page.context().setOffline(false);
  await expect(connection('Online, Connected to Wi-Fi')).toBeVisible({ timeout: 15_000 });
});

test('at midnight tomorrow becomes today, and the new day is asked for', async ({ app }) => {
  const { page, simulator } = app;
  const programs = simulator.tables.sprinkler_timer_programs;
  // Every program now waters each day at six, so there is a run tomorrow on whatever weekday the
  // test takes place.
  for (const { id = '' } of programs.all) {
    programs.merge(id, { frequency: { type: 'days', days: [0, 1, 2, 3, 4, 5, 6] }, start_times: ['06:00'] });
  }
  await app.setTime(new Date().setHours(23, 50, 0, 0));
  await app.openAs(demo);
  await expect(page.getByText('Tomorrow, 6:00 AM').first()).toBeVisible();
  const days = () => app.asked().filter(request => request.includes('/device_assets/')).length;
  // Time that runs ahead of an answer would make it late.
  await page.waitForLoadState('networkidle');
  // Counted once the first load is over, so that only requests made after midnight can raise the
  // number.
  const before = days();
  // From 23:50, ten minutes lead exactly to midnight. The same run at 6:00 AM then has to change
  // from “Tomorrow” to “Today”.
  await app.passTime(10 * 60_000);
  await expect(page.getByText('Today, 6:00 AM').first()).toBeVisible();
  await expect.poll(days).toBeGreaterThan(before);
});

test('who comes back to the app after hours sees the garden as it is now', async ({ app }) => {
  const { page, simulator } = app;
  showState(simulator, 'watering');
  await page.clock.install();
  await app.openAs(demo);
  await expect(page.getByTestId('runtime')).toBeVisible();
  await show(page, 'hidden');
  // The phone hears nothing meanwhile.
  simulator.faults.add({ device: simulator.device('Front garden').mac, fault: 'silent' });
  // Both clocks move by 7,200,000 ms, which is two hours. If only one did, the phone and the timer
  // would disagree about what is still running.
  simulator.clock.advance(7_200_000);
  await page.clock.fastForward(7_200_000);
  await show(page, 'visible');
  await expect(button(page, 'Water now')).toBeVisible();
  await expect(page.getByTestId('runtime')).toHaveCount(0);
});

test('an admin account is only led out, also when it has no device', async ({ app }) => {
  const { page, simulator } = app;
  simulator.tables.users.merge('new', { roles: ['admin'] });
  await app.openAs('new@tavlo.test');
  // The roles come with this answer, so the tabs are pressed only after the app has asked for the
  // account.
  await expect.poll(() => app.asked()).toContain('GET /api/users/new');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByRole('dialog')).toContainText('This is an admin account');
  await button(page, 'OK').click();
  await expect(button(page, 'Log in')).toBeVisible();
});
