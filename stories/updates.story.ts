/*
 * Takes simulated devices through software updates from their page, from home and during set-up,
 * with interruptions such as lost blocks, a dying battery or people who turn to another device. A
 * story usually publishes a newer version first, which gives it a check to call once the app
 * reports the end; that check compares the device's own image and version. Time is moved on by the
 * helpers, and until waits for the texts that mark each stage. Faults are added before the update
 * starts, as they strike at a certain block of it.
 */
import { type App, expect, show, test } from './fixtures';
import { exactButton as button, until } from './screen';
import { resetByHand, unbox } from '@simulator/devices/boxes';
import { enterPassword } from './new-device';
import { keepFirmware } from '@simulator/cloud/firmware';

test.use({ garden: 'home' });

/** There is new software for the device, which the answer compares with what the device has. */
function publish({ simulator }: App, name: string) {
  const { state } = simulator.device(name);
  // The version is text with leading zeros: "0042" becomes 43 here and "0043" in told.
  const version = Number(state.firmware_version) + 1;
  keepFirmware(simulator.world, state.hardware_version, version);
  const told = String(version).padStart(4, '0');
  // For a DP52-0001 that is told "0010" this gives dp52_0001_0010.bin, a name that a fault further
  // down relies on.
  const file = `${state.hardware_version.toLowerCase().replace('-', '_')}_${told}.bin`;
  const image = Buffer.from(simulator.world.files.find(file) ?? []);
  // The check is handed back because it can only hold after the update. It reads the state anew,
  // wants the image to be equal byte for byte, so that a missing or doubled block shows, and wants
  // the device out of its bootloader.
  return () => {
    const { state: now } = simulator.device(name);
    expect(image.equals(now.image ?? Buffer.alloc(0))).toBe(true);
    expect([now.firmware_version, now.is_in_bootloader ?? false]).toEqual([told, false]);
  };
}

async function openPage(app: App, name: string): Promise<void> {
  const record = app.simulator.tables.devices.all.find(device => device.name === name);
  await app.page.clock.install();
  // The front garden is the device in use, so most stories update a device other than the one that
  // home shows.
  await app.openAs('demo@tavlo.test', `my-tavlo.device-detail?id=${record?.id}`, 'front_garden');
}

/**
 * Each row has a device of the simulated garden and the hardware that it poses as, one after the
 * other, within a single test.
 */
const families = [
  ['Greenhouse', ['DP41-0001']],
  ['Balcony', ['DP52-0001', 'DP51-0001', 'DP54-0001', 'DP41G2-0001']],
  ['Back garden', ['JNV-0001', 'PDG-0001']],
  ['Front garden', ['RK42-0001', 'RK41G2-0001', 'RK40-0001', 'RK41-0001']],
  ['Garden hub', ['TL1G2-0001']],
] as const;

for (const [name, builds] of families) {
  test(`from its page ${name} gets new software, whether it is a ${builds.join(' or a ')}`, async ({
    app,
  }) => {
    const { page, simulator } = app;
    const device = simulator.device(name);
    for (const hardware_version of builds) {
      const id = simulator.tables.devices.all.find(one => one.name === name)?.id ?? '';
      // The cloud's record and the device itself both carry the hardware version and have to
      // agree. This must come before publish, which takes the name of the new file from the
      // device's state.
      simulator.tables.devices.merge(id, { hardware_version });
      device.change({ hardware_version });
      const expectUpdated = publish(app, name);
      await openPage(app, name);
      await until(app, 'Available');
      await button(page, /^Update/).click();
      await until(app, `${name} is up to date`);
      expectUpdated();
      await button(page, 'Done').click();
      await expect(button(page, /^Update/)).toContainText('Up to date');
    }
  });
}

test('a timer that nothing leads to is connected first', async ({ app }) => {
  await openPage(app, 'Allotment');
  await button(app.page, /^Update/).click();
  await until(app, 'It isn’t connected');
  await button(app.page, 'Connect it').click();
  await until(app, 'Bluetooth');
});

test('whoever looks away finds the timer up to date, whatever else the phone did', async ({ app }) => {
  const { page } = app;
  const expectUpdated = publish(app, 'Greenhouse');
  await openPage(app, 'Greenhouse');
  await button(page, /^Update/).click();
  await until(app, /^Part /);
  // The title carries the progress, as in "12% · Updating Greenhouse", and must lose its
  // percentage at the end.
  await expect(page).toHaveTitle(/^\d+% · Updating Greenhouse/);
  // Somebody calls; then people look at another device.
  await show(page, 'hidden');
  // Half a minute in steps of one second, each awaited, so that the phone and the timer can react
  // to one another in between.
  for (let seconds = 0; seconds < 30; seconds += 1) await app.passTime(1_000);
  await show(page, 'visible');
  await button(page, 'Back').click();
  // Either is right, since the update may or may not have finished during those 30 seconds.
  await expect(button(page, /^Update/)).toContainText(/%|Up to date/);
  await until(app, 'Up to date');
  expectUpdated();
  await expect(page).not.toHaveTitle(/%/);
});

/** Somebody presses a message about another timer, which then takes the place of whatever was open. */
async function turnTo(app: App, device: string): Promise<void> {
  const { page, simulator } = app;
  // A message that is sent before the app has subscribed would reach nobody.
  await expect.poll(() => simulator.tables.mobile_push_subscriptions.all).toHaveLength(1);
  const about = JSON.stringify({ device, text: 'watering-complete' });
  await fetch(`${simulator.url}/control/push`, { method: 'POST', body: about });
  // The name becomes part of a pattern, so a device whose name has special characters would need
  // escaping here.
  await button(page, new RegExp(`${device} has finished watering`)).click();
  await until(app, device);
}

test('a timer gets all of its new software while people turn to another one', async ({ app }) => {
  const { page } = app;
  const expectUpdated = publish(app, 'Balcony');
  await openPage(app, 'Balcony');
  await button(page, /^Update/).click();
  // A size in KB shows that the transfer is under way, so that turning away really interrupts
  // something.
  await until(app, / KB$/);
  await turnTo(app, 'Greenhouse');
  for (let seconds = 0; seconds < 30; seconds += 1) await app.passTime(1_000);
  expectUpdated();
  // The update has to end without taking people back to the Balcony.
  await expect(page.getByRole('heading', { name: 'Greenhouse' })).toBeVisible();
});

test('two timers are updated from one phone, one after the other', async ({ app }) => {
  const { page } = app;
  // Both are published before the app opens, and each keeps its own check for the end.
  const updated = ['Greenhouse', 'Balcony'].map(name => publish(app, name));
  await page.clock.install();
  await app.openAs('demo@tavlo.test', 'my-tavlo.devices', 'front_garden');
  const openUpdate = async (name: string) => {
    // The name can be in the document more than once, so the last visible match is pressed.
    await page.getByText(name, { exact: true }).filter({ visible: true }).last().click();
    await button(page, /^Update/).click();
  };
  await openUpdate('Greenhouse');
  await until(app, /^Part /);
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await openUpdate('Balcony');
  await until(app, 'The update hasn’t started yet');
  await expect(page.getByText('is updating another device')).toBeVisible();
  const tryAgain = button(page, 'Try again');
  // Handed to until for the time that it waits. It looks first whether the button is there,
  // because a click on a missing button would wait for it and hold up everything else.
  const meanwhile = async () => {
    if (await tryAgain.isVisible()) await tryAgain.click();
  };
  await until(app, 'Balcony is up to date', { meanwhile });
  for (const expectUpdated of updated) expectUpdated();
});

test('what gets lost on the way is sent again, without anybody’s help', async ({ app }) => {
  const expectUpdated = publish(app, 'Greenhouse');
  const { mac } = app.simulator.device('Greenhouse');
  app.simulator.faults.add({ device: mac, fault: 'losesBlock', step: 128 });
  await openPage(app, 'Greenhouse');
  await button(app.page, /^Update/).click();
  // Waits for either outcome, so that an update which broke off fails at the check below and not
  // by running out of time.
  await until(app, /is up to date|broke off/);
  expectUpdated();
});

test('a timer whose battery dies in the middle is brought back, though its owner had gone home', async ({
  app,
}) => {
  const { page, simulator } = app;
  const expectUpdated = publish(app, 'Greenhouse');
  simulator.faults.add({ device: simulator.device('Greenhouse').mac, fault: 'batteryDiesAtBlock', step: 99 });
  await openPage(app, 'Greenhouse');
  await button(page, /^Update/).click();
  await until(app, 'The update didn’t finish');
  await button(page, 'Skip for now').click();
  // Lifted before the second try, which has to get past the block where the first one ended.
  simulator.faults.clear();
  await button(page, /^Update/).click();
  await until(app, 'Greenhouse is up to date');
  expectUpdated();
});

test('with a low battery people are warned before the update, and only where there is one', async ({
  app,
}) => {
  const { page, simulator } = app;
  // The record in the cloud and the device itself get the same low charge, so that the app reads
  // 12 percent wherever it looks.
  simulator.tables.devices.merge('balcony', { battery: { mv: 2_050, percent: 12 } });
  simulator.device('Balcony').change({ battery: { mv: 2_050, percent: 12 } });
  await openPage(app, 'Balcony');
  await button(page, /^Update/).click();
  // Nothing has been published yet, so despite the low battery there must be no warning, only the
  // news that all is up to date.
  await until(app, 'Balcony is up to date');
  await button(page, 'Done').click();
  const expectUpdated = publish(app, 'Balcony');
  await button(page, /^Update/).click();
  await until(app, 'The battery is low');
  await button(page, 'Not now').click();
  await button(page, /^Update/).click();
  // "Not now" must not count as an answer for good: the warning comes again at the next try.
  await until(app, 'The battery is low');
  await button(page, 'Update anyway').click();
  await until(app, 'Balcony is up to date');
  expectUpdated();
});

test('a timer that was reset gets its new software once people say that they did that', async ({ app }) => {
  const { page, simulator } = app;
  const expectUpdated = publish(app, 'Balcony');
  // Done before the app opens, so that the app finds the reset by itself and has to ask whether
  // people did it.
  resetByHand(simulator.device('Balcony'));
  await openPage(app, 'Balcony');
  await button(page, /^Update/).click();
  await until(app, 'Balcony says it was reset');
  await button(page, 'Yes, I did').click();
  await until(app, 'Balcony is up to date');
  expectUpdated();
});

test('who may not update a timer reads why', async ({ app }) => {
  app.simulator.tables.device_authorizations.merge('front_garden_neighbour', {
    abilities: { control_device: false },
  });
  // There has to be something to install, or the page would have another reason to offer nothing.
  // The check is dropped, since no update is to take place.
  publish(app, 'Front garden');
  const page = 'my-tavlo.device-detail.update-firmware?device_id=front_garden';
  await app.openAs('kim@tavlo.test', page, 'front_garden');
  await expect(app.page.getByText('You can see Front garden, but not control it').last()).toBeVisible();
});

test('whoever would break an update off by logging out reads so', async ({ app }) => {
  const { page, simulator } = app;
  publish(app, 'Greenhouse');
  // An update that hangs at a block is still under way when the story arrives at "Log out"; one
  // that went through could be over by then.
  simulator.faults.add({ device: simulator.device('Greenhouse').mac, fault: 'hangsAtBlock', step: 99 });
  await openPage(app, 'Greenhouse');
  await button(page, /^Update/).click();
  await until(app, /^Part /);
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Profile').click();
  await button(page, 'Log out').click();
  await expect(page.getByText('If you log out now, the update stops')).toBeVisible();
});

test('home offers new software to who stands beside the timer', async ({ app }) => {
  const { page } = app;
  const expectUpdated = publish(app, 'Greenhouse');
  await page.clock.install();
  // Here the timer to be updated is also the one in use, so the way to the offer starts at home
  // and not at its page.
  await app.openAs('demo@tavlo.test', '', 'greenhouse');
  await until(app, 'Greenhouse');
  await button(page, /^Online/).click();
  await button(page, 'Connect with Bluetooth').click();
  await until(app, 'Updating Greenhouse takes a few minutes');
  await button(page, 'Update').click();
  await until(app, 'Greenhouse is up to date');
  expectUpdated();
});

for (const needs_reset of [false, true]) {
  const outcome = needs_reset ? 'reset only if it has lost its settings' : 'back to work';
  test(`a timer that got stuck in an update is rescued from home, and ${outcome}`, async ({ app }) => {
    const { page, simulator } = app;
    const device = simulator.device('Greenhouse');
    // In the other case the empty object adds nothing to the state, and the timer keeps its
    // settings through the restart.
    const lost = needs_reset ? { needs_reset, network_key: '' } : {};
    device.restart({ ...device.state, is_in_bootloader: true, ...lost });
    await page.clock.install();
    await app.openAs('demo@tavlo.test', '', 'greenhouse');
    await until(app, 'Greenhouse');
    await button(page, /^Online/).click();
    await button(page, 'Connect with Bluetooth').click();
    await until(app, 'Your timer needs an update');
    // "OK" goes straight on to the update. "Cancel" puts it off, which gives the other case its
    // longer way through home below.
    await button(page, needs_reset ? 'OK' : 'Cancel').click();
    if (!needs_reset) {
      // Home says so, too, also after a new start, and leads there.
      await app.open();
      await until(app, 'It can’t water until it’s updated.');
      await until(app, 'An update is ready');
      await button(page, 'Not now').click();
      await button(page, 'Update').click();
    }
    await until(app, needs_reset ? 'Now reset your timer' : 'Greenhouse is up to date');
    // Holds for both outcomes: even a timer that still has to be reset must have its new software
    // by now and have left the bootloader.
    expect(device.state.is_in_bootloader).toBe(false);
    await button(page, needs_reset ? 'I’ve reset it' : 'Done').click();
    await expect(page.getByRole('heading', { name: 'Greenhouse' })).toBeVisible();
  });
}

test.describe('a new timer', () => {
  // Goes as far as the step that all new timers share; what follows depends on the kind. The
  // pattern picks the button of the kind, and the clock is installed first, as the whole set-up
  // runs by it.
  async function begin(app: App, kind: RegExp, email = 'new@tavlo.test'): Promise<void> {
    await app.page.clock.install();
    await app.openAs(email, 'onboarding.core');
    await button(app.page, kind).click();
    await button(app.page, 'Yes, it’s on').click();
    await until(app, 'We found it');
    await button(app.page, 'Yes, this is mine').click();
  }

  test('gets new software in its set-up, which then goes on by itself, and once', async ({ app }) => {
    const { page, simulator } = app;
    const { mac } = unbox(simulator, 'rk42');
    // A timer fresh from its box has no name in the garden yet, so it is looked up by its mac.
    const expectUpdated = publish(app, mac);
    await begin(app, /^Outdoor timer/);
    await until(app, 'Which Wi-Fi should it use?');
    await enterPassword(app);
    await until(app, 'An update is ready');
    await button(page, 'Update').click();
    await until(app, 'What do you want to call it?');
    expectUpdated();
    await page.getByRole('textbox').first().fill('Roses');
    await button(page, 'Next').click();
    await until(app, 'Where’s your garden?');
    // Ten more seconds in which nobody presses anything. If the end of the update moved the set-up
    // on a second time, this question would be gone.
    for (let seconds = 0; seconds < 10; seconds += 1) await app.passTime(1_000);
    await expect(page.getByText('Where’s your garden?').last()).toBeVisible();
    const saved = simulator.tables.devices.all.find(({ mac_address }) => mac_address === mac);
    // The timer came with version 42, and publish added one. The cloud has to know this too, not
    // only the device that expectUpdated looks at.
    expect(saved?.firmware_version).toBe('0043');
  });

  test('gets all of its new software though people leave its set-up, which leaves them alone', async ({
    app,
  }) => {
    const { page, simulator } = app;
    const { mac } = unbox(simulator, 'dp52');
    const expectUpdated = publish(app, mac);
    await begin(app, /DP51/, 'demo@tavlo.test');
    await until(app, 'Your hub hears it clearly');
    await button(page, 'Next').click();
    await until(app, 'An update is ready');
    await button(page, 'Update').click();
    await until(app, / KB$/);
    await turnTo(app, 'Greenhouse');
    for (let seconds = 0; seconds < 30; seconds += 1) await app.passTime(1_000);
    expectUpdated();
    // The set-up goes on to its end in the background, but must not push itself in front of the
    // device that people have turned to.
    await expect(page.getByRole('heading', { name: 'Greenhouse' })).toBeVisible();
  });

  test('that fails to get it can be set up all the same', async ({ app }) => {
    const { page, simulator } = app;
    const { mac } = unbox(simulator, 'dp52');
    publish(app, mac);
    simulator.faults.add({
      path: '*dp52_0001_0010.bin',
      fault: 'answers',
      status: 200,
      body: '<h1>Sorry</h1>',
    });
    await begin(app, /DP51/);
    await until(app, 'It’s ready for Bluetooth');
    await button(page, 'Next').click();
    await until(app, 'An update is ready');
    await button(page, 'Update').click();
    await until(app, 'Your phone couldn’t download the update');
    await button(page, 'Skip for now').click();
    await until(app, 'What do you want to call it?');
  });

  test('that got stuck in an update is rescued, also when that fails at first', async ({ app }) => {
    const { page, simulator } = app;
    const device = unbox(simulator, 'dp41', 'bootloader');
    simulator.faults.add({ device: device.mac, fault: 'batteryDiesAtBlock', step: 99 });
    // The end of the pattern matters: it leaves out labels in which DP41 is followed by something
    // else.
    await begin(app, /DP41$/);
    await until(app, 'The update didn’t finish');
    simulator.faults.clear();
    await button(page, 'Try again').click();
    await until(app, 'Now reset your timer');
    // The device is really reset before the story claims so, in the order in which people would do
    // it.
    resetByHand(device);
    await button(page, 'I’ve reset it').click();
    // After the reset the set-up starts over. Its steps are pressed here one by one, because begin
    // would also open the app anew and so hide whether the set-up got here by itself.
    await until(app, 'Which one do you have?');
    await button(page, /DP41$/).click();
    await button(page, 'Yes, it’s on').click();
    await until(app, 'We found it');
    await button(page, 'Yes, this is mine').click();
    await until(app, 'What do you want to call it?');
  });
});
