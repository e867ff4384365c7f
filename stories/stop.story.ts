/*
 * Plays through the ways in which water that runs, or is about to, has to be stoppable: behind
 * saves that hang, over dead connections, during maintenance and from other screens. A story
 * typically brings the simulator into a state, opens the app, adds faults and presses what a
 * person would press. It then polls the simulated device, since what counts is whether its run has
 * ended and not only what the screen says. Faults mostly come after the app has opened, because
 * earlier ones would hit its loading as well.
 */
import { type App, expect, show, test } from './fixtures';
import { exactButton as button, dialog, press, walkAway } from './screen';
import type { Page } from '@playwright/test';
import { showState } from '@simulator/devices/states';
import { unbox } from '@simulator/devices/boxes';

const front = 'front_garden';
/**
 * Reads the device's state afresh at every call, which is why stories pass it to expect.poll
 * inside a function. It looks at the front garden only; stories about the back garden read that
 * device's run themselves.
 */
const isWatering = ({ simulator }: App) => simulator.device(front).state.run !== undefined;

/**
 * Derived from the parameter of faults.add: of its union, the members with a device are kept and
 * their fault names taken. A fault that the simulator adds for devices is thus accepted here
 * without a change.
 */
type DeviceFault = Extract<Parameters<App['simulator']['faults']['add']>[0], { device: string }>['fault'];
const suffer = ({ simulator }: App, fault: DeviceFault, ms?: number) =>
  simulator.faults.add({ device: simulator.device(front).mac, fault, ms });

/** Opens home in the midst of a run by hand. */
async function openRun(app: App): Promise<Page> {
  // The run has to exist before the app opens, so that it is there from the first load on. The two
  // expectations below then hold the story back until the app shows both the run and its
  // connection; a fault added after that hits an app that is fully up.
  showState(app.simulator, 'watering-by-hand');
  await app.openAs('demo@tavlo.test');
  await expect(button(app.page, 'Stop')).toBeVisible();
  await expect(button(app.page, 'Online, Connected to Wi-Fi')).toBeVisible();
  return app.page;
}

/**
 * With PUT as the default only saves are held up, while reads under the same path are still
 * answered. It hands back what faults.add returns, which a later story calls to lift the fault
 * before trying again.
 */
const hangs = ({ simulator }: App, path: string, method = 'PUT') =>
  simulator.faults.add({ path, method, fault: 'answersLate', ms: 80_000 });

test('a save that hangs neither hides the water nor holds people back for long', async ({ app }) => {
  const { page } = app;
  // Installed before the app opens, because timers that a page has set earlier would go on by real
  // time.
  await page.clock.install();
  await app.openAs('demo@tavlo.test', `zones.smart-attributes?device_id=${front}&station=4`);
  await button(page, /^Soil/).click();
  hangs(app, '/api/devices/*');
  await page.getByRole('radio', { name: 'Clay. ' }).click();
  showState(app.simulator, 'watering-by-hand');
  await button(page, 'Back').click();
  // One second is enough for the dialog to say that it is saving, and the 6 seconds further down
  // bring "Continue". That makes about 7 of the 80 seconds for which the save hangs, so it can't
  // be an answer that frees people.
  await app.passPhoneTime(1_000);
  await expect(dialog(page)).toContainText('Saving');
  await button(page, 'Stop watering').click();
  await expect.poll(() => isWatering(app)).toBe(false);

  await app.passPhoneTime(6_000);
  await button(page, 'Continue').click();
  // The new choice has to show although its save has had no answer yet.
  await expect(button(page, /^Soil/)).toContainText('Clay');
  // The same save holds up nobody twice.
  await page.clock.resume();
  await button(page, 'Back').click();
  await expect(page.getByText('Next watering')).toBeVisible();
});

test('a save that hangs does not keep people logged in', async ({ app }) => {
  const { page } = app;
  await page.clock.install();
  await app.openAs('demo@tavlo.test', 'my-tavlo.tavlo-account.core');
  hangs(app, '/api/users/*');
  await page.getByLabel('First name').last().fill('Kim');
  await button(page, 'Log out').click();
  // Looked for inside the dialog, because the button that opened it has the same name and a click
  // fails when its locator matches two elements.
  await dialog(page).getByRole('button', { name: 'Log out' }).click();
  await app.passPhoneTime(6_500);
  await button(page, 'Log out without saving').click();
  await expect(page.getByLabel('Password').last()).toBeVisible();
});

test('the phone beside a timer stops it while the cloud has not noticed yet that it is gone', async ({
  app,
}) => {
  const page = await openRun(app);
  // The fault lasts 15 minutes and the poll below waits 15 seconds, so the water can't have ended
  // because the timer came back online in the meantime.
  suffer(app, 'offline', 900_000);
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app), { timeout: 15_000 }).toBe(false);
  await expect(dialog(page)).toBeHidden();
  await expect(button(page, 'Water now')).toBeVisible();
});

test('"Water now" reaches such a timer as well, and waters once', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test');
  await button(page, 'Water now').click();
  await button(page, 'Zone 3: Roses').click();
  await button(page, 'More zones').click();
  suffer(app, 'offline', 900_000);
  await button(page, 'Water 1 zone, 10 minutes').click();
  await expect.poll(() => isWatering(app), { timeout: 15_000 }).toBe(true);
  // Noted as soon as the water runs, to be compared by value after the dialog has gone. If the run
  // were over by then, run?.steps would be undefined and the comparison would fail instead of
  // throwing.
  const { run } = simulator.device(front).state;
  await expect(page.getByTestId('zone')).toHaveText('Zone 3: Roses');
  await expect(dialog(page)).toBeHidden();
  expect(simulator.device(front).state.run?.steps).toEqual(run?.steps);
});

test('no water begins after Stop, though the connection had died before the start', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', `zones.zone-details?device_id=${front}&station=3`);
  // Waits for the last message that the app sends while it loads, so that the connection dies
  // after loading and not in its midst. While nothing has been heard, at(-1) is undefined and the
  // poll simply goes on.
  await expect.poll(() => simulator.sockets.heard.at(-1)?.event).toBe('get_smart_accessories');
  simulator.faults.add({ path: '/socket', fault: 'diesUnclosed' });
  await page.getByTestId('test').click();
  await button(page, 'Water now').click();
  await expect(dialog(page)).toContainText('Turning the water on');
  // Aimed at a spot beside the dialog, to get it out of the way of the stop button on the page
  // behind it.
  await page.mouse.click(20, 20);
  await page.getByTestId('stop-test').click();
  // A function and not a list, so that each poll sees the messages that have arrived since the
  // last one.
  const events = () => simulator.sockets.heard.map(({ event }) => event);
  await expect.poll(events, { timeout: 15_000 }).toContain('stop_watering');
  // The start would come right after it.
  await expect(dialog(page)).toBeHidden();
  // Checks the message as well as the water: a start that was sent but not yet carried out would
  // leave isWatering false. With both in one array, a failure shows the two values together.
  expect([events().includes('change_mode'), isWatering(app)]).toEqual([false, false]);
});

test('the water of a test ends as people leave, however long their answer takes to be saved', async ({
  app,
}) => {
  const { page } = app;
  await app.openAs('demo@tavlo.test', `zones.smart-attributes?device_id=${front}&station=4`);
  await button(page, /^Number of sprinklers/).click();
  await page.getByTestId('start-test').click();
  await expect.poll(() => isWatering(app)).toBe(true);
  await expect(dialog(page)).toBeHidden();
  await button(page, 'More').click();
  // Added only once the water runs, so that the save which "Done" sets off is the one that hangs.
  // The stop has to go out without waiting for it.
  hangs(app, '/api/devices/*');
  await button(page, 'Done').click();
  await expect.poll(() => isWatering(app)).toBe(false);
});

test('maintenance of the cloud keeps nobody from the water that runs', async ({ app }) => {
  const { page, simulator } = app;
  await openRun(app);
  // The body may be left out, as for the bare 503 that every path under /api gets below.
  const answers = (path: string, status: number, body?: object) =>
    simulator.faults.add({ path, fault: 'answers', status, body });
  answers('/status/*', 200, { status: 'maintenance' });
  answers('/api/*', 503);
  // For the page ten minutes have gone by at once. Going hidden and then visible makes it look
  // like an app that people come back to after that time, which is when it has to find out about
  // the maintenance.
  await page.clock.install({ time: Date.now() + 600_000 });
  await show(page, 'hidden');
  await show(page, 'visible');
  await expect(dialog(page)).toContainText('maintenance');
  await button(page, 'Home').click();
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app)).toBe(false);

  // The first half had an app that was loaded before the maintenance began. Now it has to start in
  // the midst of it, with a new run, since the former one was just stopped.
  showState(simulator, 'watering-by-hand');
  await page.reload();
  await expect(dialog(page)).toContainText('maintenance');
  await button(page, 'Connect with Bluetooth').click();
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app), { timeout: 15_000 }).toBe(false);
});

test('the water of another timer can be stopped while its records are still on their way', async ({
  app,
}) => {
  const { page, simulator } = app;
  showState(simulator, 'watering', { device: 'back_garden' });
  await app.openAs('demo@tavlo.test', '', front);
  await button(page, /Choose another device/).click();
  // The lookahead leaves out the button "Stop Back garden", which contains the same name. A label
  // that begins with "Back garden" matches; one that begins with "Stop" doesn't.
  await expect(button(page, /^(?!Stop).*Back garden/)).toBeVisible();
  // Added once the list is on the screen, so that only what is loaded from here on is late. The
  // answers take 25 seconds and the press on Stop below may take 10, so Stop has to be there
  // before the records are.
  simulator.faults.add({ path: '/api/*', fault: 'answersLate', ms: 25_000 });
  await button(page, /^(?!Stop).*Back garden/).click();
  await button(page, 'Stop').click({ timeout: 10_000 });
  await expect.poll(() => simulator.device('back_garden').state.run).toBeUndefined();
});

test('a timer that fell asleep while it waters is stopped by the phone beside it', async ({ app }) => {
  const { page, simulator } = app;
  showState(simulator, 'watering', { device: 'back_garden' });
  showState(simulator, 'sleeping');
  await app.openAs('demo@tavlo.test', '', 'back_garden');
  await button(page, 'Stop').click();
  await expect.poll(() => simulator.device('back_garden').state.run, { timeout: 15_000 }).toBeUndefined();
});

test('the water of another timer stops after two presses', async ({ app }) => {
  const { page, simulator } = app;
  showState(simulator, 'watering', { device: 'back_garden' });
  await app.openAs('demo@tavlo.test', '', front);
  await button(page, /Choose another device/).click();
  await button(page, 'Stop Back garden').click();
  await expect.poll(() => simulator.device('back_garden').state.run).toBeUndefined();
  await expect(button(page, 'Stop Back garden')).toBeHidden();
});

/**
 * Each row has a route and, if need be, the device in use. In rows with a route alone, inUse is
 * undefined.
 */
const elsewhere = [
  ['programs.core'],
  ['my-tavlo.tavlo-account.core'],
  [`zones.smart-attributes.soil-type?device_id=${front}&station=4`],
  [`my-tavlo.device-detail.update-firmware?device-id=${front}`],
  ['onboarding.getting-started'],
  // The home of the flood sensors.
  ['', 'laundry'],
] as const;

test('two presses stop the water from anywhere', async ({ app }) => {
  const { page, simulator } = app;
  // All routes share one test, so every round needs a new run, the last one having been stopped. A
  // route that fails ends the test before the remaining ones are tried.
  for (const [route, inUse] of elsewhere) {
    showState(simulator, 'watering-by-hand');
    await app.openAs('demo@tavlo.test', route, inUse);
    await button(page, 'Front garden is watering. Show it.').click();
    await button(page, 'Stop').click();
    await expect.poll(() => isWatering(app)).toBe(false);
  }
});

test('two presses stop the water from the midst of a chat, too', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', 'my-tavlo.help');
  await button(page, 'Chat with support').click();
  await button(page, 'Chat now').click();
  await page.getByRole('textbox', { name: 'Message' }).fill('Zone 5 is dry.');
  // The water begins only after the message has been typed, so people leave the chat with an
  // unsent text. The last expectation wants that text back.
  showState(simulator, 'watering-by-hand');
  await button(page, 'Front garden is watering. Show it.').click();
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app)).toBe(false);
  await button(page, /^Chat with support/).click();
  await expect(page.getByRole('textbox', { name: 'Message' })).toHaveValue('Zone 5 is dry.');
});

test('the water can be stopped while another timer is being connected', async ({ app }) => {
  const { page, simulator } = app;
  // A silent timer keeps the connecting from coming to an end, so its dialog has to be there
  // before the stop and still be there after it.
  unbox(simulator, 'rk42', 'silent');
  await app.openAs('demo@tavlo.test', 'onboarding.core');
  await press(page, 'Outdoor timer', 'Yes, it’s on', 'Yes, this is mine');
  await expect(dialog(page)).toContainText('Connecting to it');
  showState(simulator, 'watering-by-hand');
  await button(page, 'Stop watering').click();
  await expect.poll(() => isWatering(app)).toBe(false);
  await expect(dialog(page).last()).toContainText('Connecting to it');
});

/**
 * Each row has the words for the title, the route and the test id of the button that starts the
 * water. Unlike the rows of elsewhere, each becomes a test of its own, so one failure doesn't hide
 * the others.
 */
const tests = [
  ['zone', 'zones.zone-details', 'test'],
  ['number of sprinklers', 'zones.smart-attributes.head-count', 'start-test'],
  ['measuring cups', 'zones.smart-attributes.catch-cup.catch-cup-test', 'start-test'],
  ['flow', 'zones.recalibrate-flow', 'start-test'],
] as const;

for (const [what, route, start] of tests) {
  test(`the water of a test ends as people leave: ${what}`, async ({ app }) => {
    const { page, simulator } = app;
    const isOn = () => simulator.device('back_garden').state.run !== undefined;
    await app.openAs('demo@tavlo.test', `${route}?device_id=back_garden&station=4`, 'back_garden');
    await page.getByTestId(start).last().click();
    // On this page the button only opens a dialog, and the water starts from there.
    if (start === 'test') await button(page, 'Water now').click();
    await expect(dialog(page)).toContainText('Turning the water on');
    // They don't wait for the timer.
    await page.mouse.click(20, 200);
    await button(page, 'Back').click();
    await expect.poll(() => simulator.sockets.heard.map(({ event }) => event)).toContain('stop_watering');
    await expect.poll(isOn).toBe(false);
    await expect(dialog(page)).toBeHidden();
    // The poll above also passes if the water has not begun yet. The extra second gives a late
    // start time to show itself before the last check.
    await page.waitForTimeout(1_000);
    expect(isOn()).toBe(false);
  });
}

for (const [when, ms] of [
  ['that is being turned on', 0],
  ['that the app has given up on', 31_000],
] as const) {
  test(`water ${when} can be stopped though the answer gets lost`, async ({ app }) => {
    const { page } = app;
    await app.openAs('demo@tavlo.test', `zones.zone-details?device_id=${front}&station=3`);
    await page.getByTestId('test').click();
    walkAway(app);
    // The device does start its run, but its answer takes 120 seconds. That is more than the 31
    // which pass at most, so in both cases Stop is pressed while the app has heard nothing.
    suffer(app, 'answersLate', 120_000);
    await page.clock.install();
    await button(page, 'Water now').click();
    await expect.poll(() => isWatering(app)).toBe(true);
    await app.passPhoneTime(ms);
    // With 0 no time is skipped, and the dialog may still be turning the water on; only after 31
    // seconds is it expected to have given up.
    if (ms > 0) await expect(dialog(page)).toContainText('isn’t answering');
    await button(page, 'Stop watering').click();
    await expect.poll(() => isWatering(app)).toBe(false);
  });
}

test('a dialog that waits for a slow cloud lets people stop the water and go on, and tells them later what failed', async ({
  app,
}) => {
  const { page, simulator } = app;
  await page.clock.install();
  await app.openAs('demo@tavlo.test', 'my-tavlo.tavlo-account.core');
  await page.getByText('Change password').click();
  const fields = dialog(page).getByRole('textbox');
  // Has to come before the loop, because all() takes the fields that are there at that moment and
  // doesn't wait for more.
  await expect(fields).toHaveCount(2);
  for (const field of await fields.all()) await field.fill('blue-Garden-12');
  showState(simulator, 'watering-by-hand');
  const heal = hangs(app, '/api/users/*');
  await button(page, 'Save').click();
  await app.passPhoneTime(2_000);
  await button(page, 'Stop watering').click();
  await expect.poll(() => isWatering(app)).toBe(false);
  // With the 2 seconds from before, about 67 have passed, still fewer than the 80 of the hang. So
  // it is the app that gives up, and not an answer that ends the wait.
  await page.clock.fastForward(65_000);
  await expect(dialog(page)).toContainText('Unless you try again, nothing will change');
  heal();
  await page.clock.resume();
  const saves = () => simulator.requests.filter(({ method }) => method === 'PUT').length;
  // The save that hung is in the simulator's list too, so the next try is measured against the
  // count so far.
  const before = saves();
  await button(page, 'Try again').click();
  await expect.poll(saves).toBe(before + 1);
  await expect(dialog(page)).toBeHidden();
});

test('home leads to Stop for as long as nobody knows whether its timer waters', async ({ app }) => {
  const { page } = app;
  await page.clock.install();
  await app.openAs('demo@tavlo.test');
  walkAway(app);
  suffer(app, 'answersLate', 3_600_000);
  await button(page, 'Water now').click();
  await button(page, 'Zone 3: Roses').click();
  await button(page, 'More zones').click();
  await button(page, 'Water 1 zone, 10 minutes').click();
  await expect.poll(() => isWatering(app)).toBe(true);
  await app.passPhoneTime(60_000);
  await expect(dialog(page)).toContainText('isn’t answering');
  await button(page, 'OK').click();
  await app.open('home.core');
  // "OK" has closed the dialog without settling whether the start got through, and the answer is
  // still an hour away. The drop must lead to Stop on that doubt alone.
  await page.getByTestId('water-drop').last().click();
  await button(page, 'Stop').last().click();
  await expect.poll(() => isWatering(app)).toBe(false);
});
