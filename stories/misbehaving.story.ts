/*
 * Breaks the links between phone, cloud and timer at chosen moments and checks that the app still
 * tells the truth and that people can still water and stop. Most tests compare two sides: what the
 * page shows, and what the simulated timer does, which isWatering reads directly. A fault is
 * mostly added after the app has opened, so that it hits a working connection. Where the app waits
 * for long, the page’s clock is installed first and then moved by hand.
 */
import { type App, expect, test } from './fixtures';
import { exactButton as button, dialog, walkAway } from './screen';
import type { Page } from '@playwright/test';
import { showState } from '@simulator/devices/states';

const front = 'front_garden';
/**
 * A timer waters exactly as long as its state holds a run. This asks the simulated timer, never
 * the page.
 */
const isWatering = ({ simulator }: App) => simulator.device(front).state.run !== undefined;

/** Opens the app in the midst of a run by hand. */
async function openRun(app: App): Promise<Page> {
  // The run exists before the app opens. Waiting for Stop means that whoever calls this can press
  // it, or break the connection, at once.
  showState(app.simulator, 'watering-by-hand');
  await app.openAs('demo@tavlo.test');
  await expect(button(app.page, 'Stop')).toBeVisible();
  return app.page;
}

test('each press on Stop goes out, however often the timer has not answered', async ({ app }) => {
  const { simulator } = app;
  const page = await openRun(app);
  walkAway(app);
  const heal = simulator.faults.add({ device: simulator.device(front).mac, fault: 'silent' });
  // Counts what has reached the cloud. A stop is in this log even while the silent timer gives no
  // answer to it.
  const stops = () => simulator.sockets.heard.filter(({ event }) => event === 'stop_watering').length;
  await page.clock.install();
  await button(page, 'Stop').click();
  await expect.poll(stops).toBe(1);
  await app.passPhoneTime(31_000);
  await expect(dialog(page)).toContainText('Front garden isn’t answering');
  await button(page, 'OK').click();
  await app.passPhoneTime(1_000);
  // The water still runs, so the failed attempt must leave the button in place for another one.
  await expect(button(page, 'Stop')).toBeVisible();

  await button(page, 'Stop').click();
  // More than one, not exactly two: the app may send the same command again while it waits for an
  // answer.
  await expect.poll(stops).toBeGreaterThan(1);
  await app.passPhoneTime(31_000);
  // The timer recovers only after the second attempt has failed as well, so it is “Try again” that
  // has to bring the stop through.
  heal();
  await button(page, 'Try again').click();
  await expect.poll(() => isWatering(app)).toBe(false);
  await app.passPhoneTime(2_000);
  await expect(button(page, 'Water now')).toBeVisible();
});

test('a timer that was switched off shows so, though all its answers got lost', async ({ app }) => {
  const { page, simulator } = app;
  const timer = simulator.device(front);
  await page.clock.install();
  await app.openAs('demo@tavlo.test', `my-tavlo.device-detail?id=${front}`);
  const off = page.getByRole('radio', { name: 'Off' }).last();
  walkAway(app);
  // The timer obeys and only its answers are lost. A hundred of them are more than the app should
  // use up by asking again within the test.
  const heal = simulator.faults.add({ device: timer.mac, fault: 'losesNextAnswer', times: 100 });
  await off.click();
  // This shows that the timer is off in truth, before the app gives up and says that it isn’t
  // answering.
  await expect.poll(() => timer.state.usual_mode).toBe('off');
  await app.passPhoneTime(45_000);
  await expect(dialog(page)).toContainText('Front garden isn’t answering');
  await button(page, 'OK').click();
  // Without an answer the app may not claim the new mode, although the timer has it.
  await expect(off).not.toBeChecked();
  heal();
  // Each round gives the phone 5 more seconds and then looks for at most one. The rounds repeat
  // until the app has asked again and heard that the timer is off.
  await expect(async () => {
    await app.passPhoneTime(5_000);
    await expect(off).toBeChecked({ timeout: 1_000 });
  }).toPass();
});

test('“Auto” turns a timer on that the app takes for on already', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', `my-tavlo.device-detail?id=${front}`);
  const auto = page.getByRole('radio', { name: 'Auto' }).last();
  await expect(auto).toBeChecked();
  // The change is made at the timer after “Auto” has been seen checked. The press below is thus on
  // a choice that already looks made, and it has to go out nevertheless.
  simulator.device(front).change({ usual_mode: 'off' });
  await auto.click();
  await expect.poll(() => simulator.device(front).state.usual_mode).toBe('auto');
});

test('Stop reaches the timer although the connection has died without a word', async ({ app }) => {
  const page = await openRun(app);
  // The socket dies without being closed, so the app gets no event that tells it so. It has to
  // notice from the missing answer and find another way within the 10 seconds below.
  app.simulator.faults.add({ path: '/socket', fault: 'diesUnclosed' });
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app), { timeout: 10_000 }).toBe(false);
  await expect(button(page, 'Water now')).toBeVisible();
  await expect(dialog(page)).toBeHidden();
});

test('a timer that has just lost its way to the cloud is stopped by the phone beside it', async ({ app }) => {
  const page = await openRun(app);
  // The fault has to come after the app believes in the cloud; otherwise it might choose another
  // way from the start.
  await expect(button(page, 'Online, Connected to Wi-Fi')).toBeVisible();
  app.simulator.faults.add({ device: app.simulator.device(front).mac, fault: 'offline' });
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app), { timeout: 15_000 }).toBe(false);
  await expect(button(page, 'Water now')).toBeVisible();
  await expect(dialog(page)).toBeHidden();
});

test('who has lost the internet beside the timer waters and stops all the same', async ({ app }) => {
  const { page, simulator } = app;
  let isOut = false;
  // The route must be set before the page opens. It reads isOut whenever a new socket is opened,
  // so the first one goes through and later ones are closed. A socket that is open already is not
  // touched by it.
  await page.routeWebSocket(/[/]socket$/, socket => void (isOut ? socket.close() : socket.connectToServer()));
  showState(simulator, 'watering-by-hand');
  await app.openAs('demo@tavlo.test');
  await expect(button(page, 'Online, Connected to Wi-Fi')).toBeVisible();
  isOut = true;
  simulator.faults.add({ path: '/api/*', fault: 'dropsConnection' });
  // This comes last, when new sockets and requests fail already. Closed any earlier, the
  // connection could come back.
  simulator.sockets.closeAll();
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app), { timeout: 10_000 }).toBe(false);
  await button(page, 'Water now').click();
  await button(page, 'Zone 3: Roses').click();
  await button(page, 'More zones').click();
  await button(page, 'Water 1 zone, 10 minutes').click();
  // Starting is checked as well as stopping, since both have to work without the cloud.
  await expect.poll(() => isWatering(app), { timeout: 10_000 }).toBe(true);
  await expect(page.getByTestId('zone')).toHaveText('Zone 3: Roses');
});

test('an app that starts while the cloud is down leads to the timer beside people', async ({ app }) => {
  const page = await openRun(app);
  app.simulator.faults.add({ path: '/api/*', fault: 'answers', status: 503 });
  // The session began while the cloud was well. Only the reload makes the app start with nothing
  // but 503 as an answer.
  await page.reload();
  await button(page, 'Connect with Bluetooth').click();
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app), { timeout: 10_000 }).toBe(false);
});

test('who only looks on sees the water although the connection died soon after the start', async ({
  app,
}) => {
  const { page, simulator } = app;
  await page.clock.install();
  await app.openAs('demo@tavlo.test');
  await expect(button(page, 'Online, Connected to Wi-Fi')).toBeVisible();
  // Lets the messages of the start go by, so that the connection dies afterwards and not in the
  // middle of them.
  await expect.poll(() => simulator.sockets.heard.length).toBeGreaterThan(2);
  simulator.faults.add({ path: '/socket', fault: 'diesUnclosed' });
  // The water starts after the socket has died, so the news cannot come over it. Nobody presses
  // anything; within 41 seconds the app has to find out by itself.
  showState(simulator, 'watering');
  await app.passPhoneTime(41_000);
  await expect(button(page, 'Stop')).toBeVisible();
});

test('who puts the phone away before the answer comes finds on return that the water runs', async ({
  app,
}) => {
  const { simulator } = app;
  const { page } = app;
  await app.openAs('demo@tavlo.test');
  await button(page, 'Water now').click();
  await button(page, 'Zone 3: Roses').click();
  await button(page, 'More zones').click();
  await page.clock.install();
  // With the simulator’s time standing still, the command is heard but not yet carried out. That
  // leaves room to kill the socket between the question and its answer.
  simulator.clock.speed = 0;
  await button(page, 'Water 1 zone, 10 minutes').click();
  const asked = () => simulator.sockets.heard.filter(({ event }) => event === 'change_mode').length;
  await expect.poll(asked).toBe(1);
  simulator.faults.add({ path: '/socket', fault: 'diesUnclosed' });
  // Time goes on, the timer starts to water, and its answer has no connection left to travel on.
  simulator.clock.speed = 1;
  await expect.poll(() => isWatering(app)).toBe(true);
  // Five minutes in one leap, as for a phone that slept; timers that are due fire at most once.
  await page.clock.fastForward('05:00');
  await expect(page.getByTestId('zone')).toHaveText('Zone 3: Roses');
  await expect(page.getByText('isn’t answering')).toBeHidden();
  // The app must learn of the run by looking, not by sending the command a second time.
  expect(asked()).toBe(1);
});

/** What the dial and the timer say of the seconds that are left to the zone. */
async function secondsLeft({ page, simulator }: App): Promise<readonly [shown: number, real: number]> {
  // “7:05” becomes 7 and 5, and thus 425 seconds.
  const [minutes = 0, seconds = 0] = (await page.getByTestId('runtime').innerText()).split(':').map(Number);
  const [step] = simulator.device(front).state.run?.steps ?? [];
  // The end is in milliseconds of the simulator’s clock. Without a run it counts as 0, which gives
  // a hugely negative number and lets the comparison fail.
  return [minutes * 60 + seconds, ((step?.end ?? 0) - simulator.clock.now()) / 1000];
}

async function expectAgreement(app: App): Promise<void> {
  const [shown, real] = await secondsLeft(app);
  // The two values are read one after the other and the dial shows whole seconds, so they may
  // differ a little: 425 against 423.1 passes, 425 against 422 does not.
  expect(Math.abs(shown - real)).toBeLessThan(2.5);
}

test('a program that is changed while it runs changes nothing of what the timer waters now', async ({
  app,
}) => {
  const { page, simulator } = app;
  showState(simulator, 'watering', { second: 200 });
  const change = (run_times: readonly { readonly station: number; readonly run_time: number }[]) => {
    // The table changes before the message is sent, so the message carries the new times and a
    // look-up at the cloud gives the same.
    simulator.tables.sprinkler_timer_programs.merge('front_garden_a', { run_times });
    const program = simulator.tables.sprinkler_timer_programs.find('front_garden_a');
    simulator.device(front).say({ event: 'program_changed', program });
  };
  await app.openAs('demo@tavlo.test');
  await expect(page.getByTestId('zone')).toHaveText('Zone 1: Front lawn');
  for (const minutes of [1, 90]) {
    // The new plan no longer contains zone 1, which is being watered, and gives zone 6 first 1 and
    // then 90 minutes. Neither may show in the current run.
    change([{ station: 6, run_time: minutes }]);
    // The checks below expect no change and would pass before the message has arrived; the pause
    // gives it time.
    await page.waitForTimeout(300);
    await expect(page.getByTestId('zone')).toHaveText('Zone 1: Front lawn');
    await expect(page.getByText('Next: Side lawn')).toBeVisible();
    await expectAgreement(app);
  }
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app)).toBe(false);
});

for (const minutes of [4, -4]) {
  test(`a phone whose clock is ${minutes} minutes wrong shows a run to its last second`, async ({ app }) => {
    const { page, simulator } = app;
    const stations = [{ station: 3, run_time: 10 }];
    simulator.device(front).obey({ event: 'change_mode', mode: 'manual', stations });
    // Eight of ten minutes are over, so 2 are left. A phone 4 minutes fast would by its own clock
    // take the run for finished 2 minutes ago, and one 4 minutes slow would show 6 minutes.
    simulator.clock.advance(8 * 60_000);
    await page.clock.install({ time: simulator.clock.now() + minutes * 60_000 });
    await app.openAs('demo@tavlo.test');
    await expect(page.getByTestId('zone')).toHaveText('Zone 3: Roses');
    await expectAgreement(app);
    await expect(button(page, 'Stop')).toBeVisible();
    // Three more minutes lead one minute past the end.
    simulator.clock.advance(3 * 60_000);
    await expect(button(page, 'Water now')).toBeVisible();
  });
}

test('a phone whose clock is a day ahead says when the garden waters next, and how long a test goes on', async ({
  app,
}) => {
  const { page, simulator } = app;
  // 86,400,000 ms are one day. By the phone’s own date the next run would lie in the past, so
  // “Today” has to come from the timer’s time.
  await page.clock.install({ time: simulator.clock.now() + 86_400_000 });
  await app.openAs('demo@tavlo.test');
  await expect(page.getByText('Today, 7:00 PM')).toBeVisible();
  await app.open('zones.zone-details?device_id=front_garden&station=3');
  await page.getByTestId('test').click();
  await button(page, 'Water now').click();
  // The test lasts ten minutes, and some seconds may have gone before the text is read.
  await expect(page.getByTestId('stop-test')).toContainText(/Stop (10:00|9:\d\d)/);
});

test('the end of a run that got lost is looked up', async ({ app }) => {
  const { page, simulator } = app;
  // A run time of 0.1 minutes is 6 seconds, of which 5 are left after the advance below.
  simulator
    .device(front)
    .obey({ event: 'change_mode', mode: 'manual', stations: [{ station: 3, run_time: 0.1 }] });
  simulator.clock.advance(1_000);
  await app.openAs('demo@tavlo.test');
  await expect(button(page, 'Stop')).toBeVisible();
  // The questions of the start have to be through first, or their answers would use up the three
  // losses meant for the end of the run.
  await expect.poll(() => simulator.sockets.heard.at(-1)?.event).toBe('get_smart_accessories');
  simulator.faults.add({ device: simulator.device(front).mac, fault: 'losesNextAnswer', times: 3 });
  await expect(button(page, 'Water now')).toBeVisible({ timeout: 20_000 });
});

test('one failed request opens no other garden, and a timer whose hub is on the last page can water', async ({
  app,
}) => {
  const { page, simulator } = app;
  const { devices } = simulator.tables;
  const demo = devices.all;
  devices.removeWhere(() => true);
  // The 290 others go in first and the real devices after them, so these stand at the end of a
  // long list.
  for (let number = 1; number <= 290; number += 1) {
    devices.put({ id: `other_${number}`, type: 'sprinkler_timer', name: `Other ${number}`, user_id: 'demo' });
  }
  for (const device of demo) devices.put(device);
  // Only the first request for the greenhouse fails. The app has to ask again instead of turning
  // to another device.
  simulator.faults.add({ path: '/api/devices/greenhouse', fault: 'answers', status: 500, times: 1 });
  await app.openAs('demo@tavlo.test', '', 'greenhouse');
  await expect(page.getByText('Greenhouse').first()).toBeVisible();
  await button(page, 'Water now').click();
  await dialog(page).getByRole('button', { name: 'Water now' }).click();
  await expect.poll(() => simulator.device('greenhouse').state.run).toBeDefined();
  const others = simulator.sockets.heard.filter(({ device_id }) => device_id !== 'greenhouse');
  // Not one message may have gone to another device, so no other garden was opened even for a
  // moment.
  expect(others).toEqual([]);
});

test('who waters with a timer that somebody removes meanwhile is told, and led to another one', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test');
  await button(page, 'Water now').click();
  await button(page, 'Zone 3: Roses').click();
  await button(page, 'More zones').click();
  // The timer vanishes after the zone was chosen and before the command goes out, while the app
  // still takes it for present.
  simulator.tables.devices.removeWhere(({ id }) => id === front);
  await page.clock.install();
  await button(page, 'Water 1 zone, 10 minutes').click();
  await expect(dialog(page)).toContainText('Turning the water on');
  await app.passPhoneTime(31_000);
  // After the same wait as for a silent timer the app has to give the real reason, and then move
  // on to a device that is left.
  await expect(dialog(page)).toContainText('Front garden is gone');
  await button(page, 'OK').click();
  await app.passPhoneTime(1_000);
  await expect(page.getByRole('heading', { name: 'Back garden' })).toBeVisible();
  await expect(button(page, 'Water now')).toBeVisible();
});

test('the water can be stopped by whoever looks at the shop when it begins', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test');
  await page.getByRole('tab', { name: 'Shop' }).click();
  await expect(page.getByText('Shop by category')).toBeVisible();
  // The run begins while the shop is on the screen, so Stop has to appear there, without a visit
  // to the home tab.
  showState(simulator, 'watering');
  await button(page, 'Stop').click();
  await expect.poll(() => isWatering(app)).toBe(false);
  await expect(button(page, 'Stop')).toBeHidden();
});
