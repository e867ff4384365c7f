/*
 * Tells how the app reaches a timer over Bluetooth when the cloud, the network, the phone or the
 * timer itself lets it down. Many stories take the same path: standBeside cuts front_garden off
 * from the cloud and opens the app, connect makes the link, waterRoses starts a run, and
 * expectAgreement and stop compare the screen with the simulated device. The last two need a run
 * that has already started. Faults hold until the function returned by add is called, so a story
 * that ignores it keeps the fault to its end.
 */
import { type App, expect, show, test } from './fixtures';
import { exactButton as button, dialog, until } from './screen';
import type { Page } from '@playwright/test';
import { phones } from '../tools/phone';
import { resetByHand } from '@simulator/devices/boxes';

const front = 'front_garden';

/**
 * Read from the signature of faults.add, so that the list of faults is kept in the simulator
 * alone.
 */
type Fault = Parameters<App['simulator']['faults']['add']>[0]['fault'];

const mac = ({ simulator }: App) => simulator.device(front).mac;
/** Whatever it is, it has been so for a while. */
const suffer = (app: App, fault: Fault) =>
  app.simulator.faults.add({ device: mac(app), fault, ms: 0 } as Parameters<
    App['simulator']['faults']['add']
  >[0]);

/** The timer has lost the cloud, and the person stands beside it. */
async function standBeside(app: App): Promise<() => void> {
  // The fault comes before the app opens, so the app meets the timer offline from the start.
  // Callers that want the cloud back call the returned function themselves.
  const heal = suffer(app, 'offline');
  await app.openAs('demo@tavlo.test');
  await expect(button(app.page, 'Connect with Bluetooth')).toBeVisible();
  return heal;
}

async function expectLink(page: Page): Promise<void> {
  // The pattern is tied to the end of the name because other words can stand before it, as in
  // "Bluetooth, Connected with Bluetooth". "Connecting…" doesn't match, so a search still under
  // way isn't taken for a link.
  await expect(button(page, /Connected with Bluetooth$/)).toBeVisible({ timeout: 10_000 });
  await expect(dialog(page)).toBeHidden();
}

async function connect({ page }: App): Promise<void> {
  await button(page, 'Connect with Bluetooth').click();
  await expectLink(page);
}

async function waterRoses({ page }: App): Promise<void> {
  await button(page, 'Water now').click();
  await button(page, 'Zone 3: Roses').click();
  // Depends on where the dial starts: five steps down have to arrive at 5 minutes, which the label
  // of the button clicked below must name.
  for (let less = 0; less < 5; less += 1) await dialog(page).getByRole('slider').press('ArrowDown');
  await button(page, 'More zones').click();
  await expect(dialog(page)).toBeHidden();
  await button(page, /^Water .*5 minutes/).click();
  await expect(page.getByTestId('runtime')).toBeVisible();
}

/** The station that the timer waters, and for how many more seconds. */
function atDevice({ simulator }: App) {
  // Without a run the list is empty and the whole function yields undefined, which is what stop()
  // waits for. With one, the first step is taken as the one being watered.
  const [step] = simulator.device(front).state.run?.steps ?? [];
  // Both times are in milliseconds on the simulator's clock, so a step that ends 300,000 ms from
  // now gives 300 seconds.
  return step && { station: step.station, left: (step.end - simulator.clock.now()) / 1000 };
}

/** The dial says what the timer does; it counts whole seconds. */
async function expectAgreement(app: App): Promise<void> {
  await expect(app.page.getByTestId('zone')).toContainText('Roses');
  expect(atDevice(app)?.station).toBe(3);
  // Text and device are read at slightly different moments, so the pair is read afresh on each
  // try. "4:58" becomes 4 × 60 + 58 = 298; with 299.4 seconds left at the device the gap is 1.4,
  // which is within the 2.1 allowed.
  await expect(async () => {
    const shown = await app.page.getByTestId('runtime').innerText();
    const [minutes = 0, seconds = 0] = shown.split(':').map(Number);
    expect(Math.abs(minutes * 60 + seconds - (atDevice(app)?.left ?? 0))).toBeLessThan(2.1);
  }).toPass({ timeout: 10_000 });
}

async function stop(app: App): Promise<void> {
  await button(app.page, 'Stop').click();
  // The device comes first: the water must really be off, not just gone from the dial. The dial
  // then has to leave the page, as hiding it wouldn't satisfy a count of 0.
  await expect.poll(() => atDevice(app)).toBeUndefined();
  await expect(app.page.getByTestId('runtime')).toHaveCount(0);
}

for (const [name, phone] of Object.entries({
  'a large phone': phones.large,
  'a 320-point phone in the dark': { ...phones.small, colorScheme: 'dark' as const },
})) {
  test.describe(`on ${name}`, () => {
    // Set inside describe, so each phone applies to its own group and not to the stories further
    // down.
    test.use(phone);

    test('beside a timer without a cloud someone waters the roses for 5 minutes, and stops them', async ({
      app,
    }) => {
      await standBeside(app);
      await connect(app);
      await waterRoses(app);
      // Rounding allows for the seconds that have passed since the start: 296 seconds left are
      // 4.93 minutes, which still gives 5.
      expect(Math.round((atDevice(app)?.left ?? 0) / 60)).toBe(5);
      await expectAgreement(app);
      await stop(app);
    });
  });
}

test('the water can be stopped by the cloud when Bluetooth is silent', async ({ app }) => {
  const heal = await standBeside(app);
  await connect(app);
  heal();
  await waterRoses(app);
  // The timer goes deaf after the run has started, with the link still up and the cloud restored.
  // Stopping then has to find its way through the cloud.
  suffer(app, 'deaf');
  await stop(app);
});

test('a link that gets lost in the middle of a run is back by itself', async ({ app }) => {
  await standBeside(app);
  await connect(app);
  await waterRoses(app);
  // With the cloud gone as well, this takes away the last way to the timer. After comeBack()
  // nothing is clicked, so the link has to return by the app's own doing, and the run must still
  // be the same.
  const comeBack = suffer(app, 'outOfReach');
  await expect(button(app.page, 'Offline, No Wi-Fi connection')).toBeVisible();
  comeBack();
  await expectLink(app.page);
  await expectAgreement(app);
  await stop(app);
});

test('without a network the app starts all the same, and waters the garden that it knows', async ({
  app,
}) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', '', front);
  // The app has to have loaded the garden once before the network goes, since after the reload it
  // can show just what it has kept.
  await expect(button(page, 'Online, Connected to Wi-Fi')).toBeVisible();
  const healTimer = suffer(app, 'offline');
  const healPhone = simulator.faults.add({ path: '*', fault: 'dropsConnection' });
  await page.reload();
  await expect(page.getByRole('alert')).toContainText('Check your internet connection');
  await connect(app);
  await waterRoses(app);
  await expectAgreement(app);

  healPhone();
  healTimer();
  // The link outlives the return of the network and has to be ended by hand. The check that
  // follows shows that this doesn't end the run.
  await button(page, /Connected with Bluetooth$/).click();
  await button(page, 'Disconnect Bluetooth').click();
  await expect(button(page, 'Online, Connected to Wi-Fi')).toBeVisible();
  await expectAgreement(app);
  await stop(app);
});

test('who waits long for a weak network can turn to the timer beside them', async ({ app }) => {
  const { page, simulator } = app;
  await app.openAs('demo@tavlo.test', '', front);
  await expect(button(page, 'Online, Connected to Wi-Fi')).toBeVisible();
  suffer(app, 'offline');
  // Added after the first visit, so the reload is what meets answers that come a minute late. The
  // clock is installed before that reload to cover the app's waiting from its beginning.
  simulator.faults.add({ path: '/api/*', fault: 'answersLate', ms: 60_000 });
  await page.clock.install();
  await page.reload();
  await until(app, 'Connect with Bluetooth');
  await button(page, 'Connect with Bluetooth').click();
  // The cloud gets its time to answer first.
  await expect(button(page, /Connected with Bluetooth$/)).toBeVisible({ timeout: 20_000 });
  await waterRoses(app);
  await stop(app);
});

test('who tests a zone is told on the spot when the timer can’t be found', async ({ app }) => {
  const { page } = app;
  suffer(app, 'offline');
  // Both ways are closed, by cloud and by radio, so the search is bound to fail. Lifting this one
  // alone is enough for "Try again", because the cloud isn't needed.
  const comeBack = suffer(app, 'outOfReach');
  await page.clock.install();
  await app.openAs('demo@tavlo.test', '', front);
  await page.getByRole('tab', { name: 'Zones' }).click();
  await button(page, /Roses/).click();
  await button(page, 'Test').click();
  await expect(dialog(page)).toContainText('Looking for your timer');
  await until(app, 'can’t find your timer');
  comeBack();
  await button(page, 'Try again').click();
  await expect(dialog(page)).toBeHidden({ timeout: 10_000 });
  // The successful retry closes the dialog, and the zone is then tested with a fresh request.
  // Station 3 is expected after "Water now" has been pressed.
  await button(page, 'Test').click();
  await button(page, 'Water now').click();
  await expect.poll(() => atDevice(app)?.station).toBe(3);
});

test('the app lets go of the timer when it is put away for long, and finds it again', async ({ app }) => {
  const { page, simulator } = app;
  await standBeside(app);
  await connect(app);
  await waterRoses(app);
  await page.clock.install();
  await show(page, 'hidden');
  // After 21 seconds out of sight the app must have given up the radio. The run isn't touched by
  // that: it goes on at the timer, which the last check relies on.
  await app.passPhoneTime(21_000);
  await expect.poll(() => simulator.radios.isTaken(simulator.device(front))).toBe(false);
  // The clock has to run again before the app is shown, since the dial that is compared at the end
  // counts down with it.
  await page.clock.resume();
  await show(page, 'visible');
  await expectLink(page);
  await expectAgreement(app);
});

test('beside a timer, a phone without a network says that only Bluetooth leads there', async ({ app }) => {
  const { page } = app;
  // Routing catches only sockets opened afterwards, so it has to be in place before the app
  // starts. The timer itself has no fault here: it is the phone that lacks a connection.
  await page.routeWebSocket(/\/socket$/, socket => socket.close());
  await app.openAs('demo@tavlo.test', '', front);
  await button(page, /^No connection/).click();
  await button(page, 'Connect with Bluetooth').click();
  await expect(button(page, 'Bluetooth, Connected with Bluetooth')).toBeVisible();
  await page.getByRole('tab', { name: 'Programs' }).click();
  await expect(page.getByText(/^Bluetooth · /)).toBeVisible();
});

test('when the cloud is back, people go on by Bluetooth until they end it', async ({ app }) => {
  const { page } = app;
  const heal = await standBeside(app);
  await connect(app);
  heal();
  await waterRoses(app);
  await expectAgreement(app);
  // With the cloud restored since before the run, the button still names Bluetooth: the app
  // doesn't switch over by itself. Only after "Disconnect Bluetooth" does it say Wi-Fi, with the
  // run unbroken.
  await button(page, /Connected with Bluetooth$/).click();
  await button(page, 'Disconnect Bluetooth').click();
  await expect(button(page, 'Online, Connected to Wi-Fi')).toBeVisible();
  await expectAgreement(app);
  await stop(app);
});

/**
 * Takes the fault first and the app later, so that the table below can be written down before a
 * test has an app. These faults belong to the phone, whereas suffer ties its faults to the timer's
 * MAC address.
 */
const ofPhone = (fault: 'bluetoothOff' | 'refusesBluetooth' | 'locationOff') => (app: App) =>
  app.simulator.faults.add({ phone: true, fault });

/**
 * Each row holds the words for the title, a function that causes the trouble and returns its cure,
 * and a part of the message people read. Without `as const` the rows would lose their fixed
 * positions, and the second entry could no longer be called.
 */
const troubles = [
  ['Bluetooth is off', ofPhone('bluetoothOff'), 'Turn on Bluetooth'],
  ['the app may not use Bluetooth', ofPhone('refusesBluetooth'), 'Allow it in your phone’s settings'],
  ['the phone hides where it is', ofPhone('locationOff'), 'needs location turned on'],
  ['the timer has another key', (app: App) => suffer(app, 'wrongKey'), 'isn’t answering this phone'],
] as const;

for (const [what, befall, words] of troubles) {
  test(`people are told that ${what}, and go on once that is mended`, async ({ app }) => {
    await standBeside(app);
    const mend = befall(app);
    await button(app.page, 'Connect with Bluetooth').click();
    await expect(dialog(app.page)).toContainText(words, { timeout: 20_000 });
    mend();
    await button(app.page, 'Try again').click();
    await expectLink(app.page);
  });
}

test('who gives an offline timer another Wi-Fi reads what keeps the phone from it, and gets there once that is mended', async ({
  app,
}) => {
  const { page } = app;
  await standBeside(app);
  // With a new router many people reset their timer first.
  resetByHand(app.simulator.device(front));
  const mend = ofPhone('bluetoothOff')(app);
  await button(page, 'Wi-Fi settings').click();
  // The phone's own trouble is told before the question about the reset, as nothing can be asked
  // of the timer while Bluetooth is off.
  await expect(dialog(page)).toContainText('Turn on Bluetooth');
  mend();
  await button(page, 'Try again').click();
  await expect(dialog(page)).toContainText('Did you reset it?');
  await button(page, 'Yes, I did').click();
  await until(app, 'Which Wi-Fi should it use?');
});

test('a neighbor whom the timer doesn’t answer resets it as the app says, and its owner loses nothing', async ({
  app,
}) => {
  const { page, simulator } = app;
  const { state } = simulator.device(front);
  // Noted before the reset, to be compared with the timer's programs at the end.
  const planned = Object.keys(state.programs);
  suffer(app, 'offline');
  const mend = suffer(app, 'wrongKey');
  await app.openAs('kim@tavlo.test');
  await button(page, 'Connect with Bluetooth').click();
  // Set up anew it would be the neighbor's.
  await expect(dialog(page)).toContainText('reset it and try once more', { timeout: 20_000 });
  mend();
  resetByHand(simulator.device(front));
  await button(page, 'Try again').click();
  await button(page, 'Yes, I did').click();
  await expectLink(page);
  expect(Object.keys(simulator.device(front).state.programs)).toEqual(planned);
  // The neighbor's link must not make the timer theirs: the row still names demo as its user,
  // though kim did the reset and confirmed it.
  expect(simulator.tables.devices.all.find(({ id }) => id === front)?.user_id).toBe('demo');
});

test('who comes back from the settings, where Bluetooth was allowed, is linked at once', async ({ app }) => {
  const { page, simulator } = app;
  await standBeside(app);
  const allow = simulator.faults.add({ phone: true, fault: 'refusesBluetooth' });
  await button(page, 'Connect with Bluetooth').click();
  await expect(button(page, 'Open settings')).toBeVisible();
  await show(page, 'hidden');
  // Permission is given while the app is hidden, as it would be in the phone's settings. Coming
  // back into view has to be enough to connect, so no "Try again" is pressed.
  allow();
  await show(page, 'visible');
  await expectLink(page);
});

test('who turns to another timer while the phone still looks for one gets that one, and hears no more of the first', async ({
  app,
}) => {
  const { page } = app;
  suffer(app, 'offline');
  suffer(app, 'outOfReach');
  await app.openAs('demo@tavlo.test', '', 'back_garden');
  const turnTo = async (name: string) => {
    await page.getByRole('button', { name: /Choose another device/ }).click();
    await page
      .getByRole('button', { name: new RegExp(name) })
      .last()
      .click();
  };
  await turnTo('Front garden');
  // Waits until the search is really under way. Without this the second turn could come before the
  // first had begun, and there would be nothing to call off.
  await expect(button(page, /Connecting…/)).toBeVisible();
  await turnTo('Back garden');
  await expect(button(page, 'Online, Connected to Wi-Fi')).toBeVisible();
  await expect(dialog(page)).toBeHidden();
});

test('a program that the timer didn’t take in over Bluetooth is on its way there, and the cloud brings it', async ({
  app,
}) => {
  const { page, simulator } = app;
  const heal = await standBeside(app);
  await connect(app);
  heal();
  // The order matters: the link is made while the timer still answers, and then it falls silent.
  // With the cloud healed, the change can reach the device by that way alone.
  suffer(app, 'deaf');
  await page.getByRole('tab', { name: 'Programs' }).click();
  await page.getByRole('switch', { name: 'Flowers and herbs' }).click();
  await expect(page.getByText('On its way to the timer')).toBeVisible({ timeout: 20_000 });
  await expect(dialog(page)).toBeHidden();
  await expect.poll(() => simulator.device(front).state.programs.b?.enabled).toBe(false);
});

test('a link brings the timer what others have planned meanwhile, and undoes nothing of theirs', async ({
  app,
}) => {
  const { devices, sprinkler_timer_programs: programs } = app.simulator.tables;
  await standBeside(app);
  // Changed in the cloud after the app has opened and while the timer is cut off, so the timer
  // can't know of it. The link has to bring 22:15 to the device's program a.
  programs.merge('front_garden_a', { start_times: ['22:15'] });
  await connect(app);
  const planned = () => app.simulator.device(front).state.programs.a?.start_times;
  await expect.poll(planned).toEqual(['22:15']);
  devices.merge(front, { name: 'Rose garden' });
  await waterRoses(app);
  // The timer is still without a cloud, so station 3 can get into the row only through the phone.
  // Waiting for it makes sure that the phone has written there before the name is checked, which
  // that writing must not set back.
  await expect.poll(() => devices.find(front)?.status?.watering_status?.current_station).toBe(3);
  expect(devices.find(front)?.name).toBe('Rose garden');
});

test('a timer that says it was reset gets its key only once its owner has said so, too', async ({ app }) => {
  const { page, simulator } = app;
  await standBeside(app);
  const timer = simulator.device(front);
  // Kept from before the reset, because the timer must get this same key back and not a new one.
  const key = timer.state.network_key;
  resetByHand(timer);
  await button(page, 'Connect with Bluetooth').click();
  await expect(dialog(page)).toContainText('Front garden says it was reset. Did you reset it?');
  await dialog(page).getByRole('button', { name: 'Cancel' }).click();
  expect(timer.state.network_key).toBeUndefined();
  await button(page, 'Connect with Bluetooth').click();
  await dialog(page).getByRole('button', { name: 'Yes, I did' }).click();
  await expectLink(page);
  expect(timer.state.network_key).toBe(key);
});
