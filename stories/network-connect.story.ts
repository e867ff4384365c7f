/*
 * Takes new devices out of their box and through the set-up until they are online, or knowingly
 * are not. begin leads to the point where a device is found and chosen, and returns the simulated
 * one. Each test then goes on with its own way to a network and its own mishap. Most end at the
 * question for a name, which comes once the network is settled, and compare the stored record with
 * the device.
 */
import { type App, expect, show, test } from './fixtures';
import { type ConditionName, resetByHand, unbox } from '@simulator/devices/boxes';
import { button, dialog, until } from './screen';
import { enterPassword, recordOf } from './new-device';
import type { ModelName } from '@simulator/devices/models';
import type { SimulatedDevice } from '@simulator/devices/device';
import { phones } from '../tools/phone';
import { wifi } from '@simulator/wifi/networks';

const isNamed = (app: App) => until(app, 'What do you want to call it?');
const isOnWifiPage = (app: App) => until(app, 'Which Wi-Fi should it use?');

interface Begun {
  readonly kind: string | RegExp;
  readonly model: ModelName;
  readonly found?: readonly ConditionName[];
  /** The same person sets up another one. */
  readonly isNext?: boolean;
}

/** Somebody has chosen what they bought, and says that the device beside them is the one. */
async function begin(app: App, { kind, model, found = [], isNext = false }: Begun): Promise<SimulatedDevice> {
  const { page } = app;
  // The device has to exist, with its conditions, before the app looks for it.
  const device = unbox(app.simulator, model, ...found);
  await page.clock.install();
  // For a further device the same person is signed in already, so the page is only opened anew.
  if (isNext) await app.open('onboarding.core');
  else await app.openAs('new@tavlo.test', 'onboarding.core');
  await button(page, kind).click();
  // This model is asked one question more here, and is not asked further down whether it is the
  // right one.
  if (model === 'jnv') await button(page, 'No').click();
  // What has to be done at the device before it is looked for.
  if (model === 'pdg') for (let pages = 0; pages < 4; pages += 1) await button(page, 'Next').click();
  await button(page, 'Yes, it’s on').click();
  await until(app, 'We found it');
  if (model !== 'jnv') await button(page, 'Yes, this is mine').click();
  return device;
}

const timer: Begun = { kind: 'Outdoor timer', model: 'rk42' };

test('a timer joins the Wi-Fi of the house, once the password is right', async ({ app }) => {
  const device = await begin(app, timer);
  await isOnWifiPage(app);
  // Ticked before the wrong password is sent, so the end of the test also shows that the right one
  // is what was remembered.
  await app.page.getByRole('checkbox', { name: 'Remember it for my next device' }).click();
  await enterPassword(app, 'wattering-can');
  await until(app, 'It’s usually a typo in the password');
  await button(app.page, 'OK').click();
  await enterPassword(app);
  await isNamed(app);
  // The record in the cloud has to say both that the timer is online and whose it is.
  expect(recordOf(app, device)).toMatchObject({ is_connected: true, user_id: 'new' });

  // The next one needs no password any more.
  await begin(app, { kind: 'Indoor timer', model: 'rk40', isNext: true });
  await isOnWifiPage(app);
  await expect(app.page.getByRole('textbox', { name: 'Password' })).toHaveValue(wifi.home.password);
});

test('a timer whose key nobody has any more can be used after a reset', async ({ app }) => {
  const { page, simulator } = app;
  // begin is not used here, because the record has to be stored between unboxing the device and
  // opening the app.
  const device = unbox(simulator, 'rk42', 'in-use');
  const { mac_address, hardware_version } = device.state;
  // Its set-up broke off, on a phone that is lost.
  const record = { type: 'sprinkler_timer', mac_address, hardware_version } as const;
  // The record has the address of the device and belongs to the same person, but this phone holds
  // no key for it. That is what leads to the reset.
  simulator.tables.devices.put({ ...record, id: 'left', user_id: 'new' });
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await button(page, timer.kind).click();
  await button(page, 'Yes, it’s on').click();
  await button(page, 'Yes, this is mine').click();
  await until(app, 'Reset it, then continue.');
  await button(page, 'How to reset it').click();
  await until(app, 'Needs a reset');
  // The reset is done at the device before the button says so; the app goes on only with a timer
  // that can be set up again.
  resetByHand(device);
  await button(page, 'I’ve reset it').click();
  await isOnWifiPage(app);
});

test('in a network that hands out no addresses the timer gets one from its owner', async ({ app }) => {
  const { page } = app;
  const device = await begin(app, timer);
  await isOnWifiPage(app);
  await button(page, wifi.home.ssid).click();
  await page.getByRole('radio', { name: wifi.handsOutNoAddress.ssid }).click();
  await enterPassword(app, wifi.handsOutNoAddress.password);
  await until(app, `It couldn’t join “${wifi.handsOutNoAddress.ssid}”.`);
  await button(page, 'Enter an address').click();
  await until(app, 'What is your Wi-Fi called?');
  const address = page.getByRole('textbox', { name: 'Address', exact: true });
  // 300 is above 255, the most that one part of an address can hold. The message is looked for
  // after the field has lost the focus.
  await address.fill('300.1.2.3');
  await address.blur();
  await expect(page.getByText('Four numbers up to 255')).toBeVisible();
  await expect(button(page, 'Connect')).toBeDisabled();
  await address.fill('192.168.1.20');
  await button(page, 'Connect').click();
  await isNamed(app);
  expect(recordOf(app, device)?.is_connected).toBe(true);
});

test('a hub comes online, and a hose timer in its group with it', async ({ app }) => {
  const { page, simulator } = app;
  const hub = await begin(app, { kind: /^Hub/, model: 'tl1' });
  await isOnWifiPage(app);
  // A timer may do without Wi-Fi, as a test below shows, but a hub is not offered that.
  await expect(button(page, 'Continue without Wi-Fi')).toHaveCount(0);
  await enterPassword(app);
  await isNamed(app);

  const hose = await begin(app, { kind: /DP41$/, model: 'dp41', isNext: true });
  await until(app, 'Do you want to use it from anywhere?');
  await button(page, 'Yes, through my hub').click();
  await until(app, 'It’s connected to your hub');
  await button(page, 'Next').click();
  await isNamed(app);
  // The hose timer has to carry the mesh of the hub, and the line below makes sure that no second
  // one was made for the same person.
  expect(recordOf(app, hose)).toMatchObject({ is_connected: true, mesh_id: recordOf(app, hub)?.mesh_id });
  expect(simulator.tables.meshes.all.filter(({ user_id }) => user_id === 'new')).toHaveLength(1);
});

test('a controller goes online by its cable, once that is plugged in', async ({ app }) => {
  const { page, simulator } = app;
  const device = await begin(app, { kind: 'Controller', model: 'jnv', found: ['no-cable'] });
  await button(page, 'With a cable').click();
  await until(app, 'No network cable is plugged in.');
  // The missing cable is kept as a fault of the simulator, so clearing the faults plugs it in.
  simulator.faults.clear();
  await button(page, 'Try again').click();
  await until(app, 'It’s online');
  await button(page, 'Next').click();
  await isNamed(app);
  expect(recordOf(app, device)?.is_connected).toBe(true);
});

test('a monitoring system goes online by its SIM card, once that is in its place', async ({ app }) => {
  const { page, simulator } = app;
  const device = await begin(app, { kind: 'Monitoring system', model: 'pdg', found: ['no-sim'] });
  await until(app, 'No SIM card found');
  // The SIM card is put in the same way, by clearing the condition the device was unboxed with.
  simulator.faults.clear();
  await button(page, 'Try again').click();
  await isNamed(app);
  expect(recordOf(app, device)?.is_connected).toBe(true);
});

test('a timer that is switched off in the middle is found again', async ({ app }) => {
  const { page, simulator } = app;
  const device = await begin(app, timer);
  await isOnWifiPage(app);
  // Both faults together leave the timer reachable neither from the phone nor through the cloud.
  // They come after the Wi-Fi page has shown, so the set-up is well under way.
  for (const fault of ['outOfReach', 'offline'] as const) simulator.faults.add({ device: device.mac, fault });
  await enterPassword(app);
  await until(app, 'Check that its light is on.');
  simulator.faults.clear();
  await button(page, 'Try again').click();
  await isNamed(app);
});

test('a hose timer waits for the cloud, and is in one network in the end', async ({ app }) => {
  const { page, simulator } = app;
  // Added before the set-up begins, so that the first request for the network already fails.
  const heal = simulator.faults.add({ path: '/api/network_topologies*', fault: 'dropsConnection' });
  await begin(app, { kind: /DP51/, model: 'dp52' });
  await until(app, 'Check that your phone has internet.');
  heal();
  await button(page, 'Try again').click();
  await until(app, 'It’s ready for Bluetooth');
  await button(page, 'Next').click();
  await isNamed(app);
  // One attempt failed and one succeeded; together they may leave only a single network behind.
  expect(simulator.tables.network_topologies.all.filter(({ user_id }) => user_id === 'new')).toHaveLength(1);
});

test.describe('on a small phone in the dark', () => {
  // The screen size and the dark colours hold for the tests of this group alone.
  test.use({ ...phones.small, colorScheme: 'dark' });

  test('who gives up waiting, presses twice or puts the app away still gets there', async ({ app }) => {
    const { page } = app;
    await begin(app, timer);
    await isOnWifiPage(app);
    await enterPassword(app);
    await expect(dialog(page)).toContainText('Joining “Garden”');
    await app.passPhoneTime(1_000);
    await page.keyboard.press('Escape');
    await expect(dialog(page)).toBeHidden();
    // The person has left the waiting dialog, and 70 seconds are more than a join should take.
    // Whatever comes of it late must not carry them off the page.
    await app.passTime(70_000);
    await expect(page.getByText('Which Wi-Fi should it use?')).toBeVisible();

    // The password is still in its field, so Connect works at once. The second press must neither
    // start another join nor break the first.
    await button(page, 'Connect').dblclick();
    await show(page, 'hidden');
    // The joining goes on while the app is hidden, and its outcome has to be there when the app
    // shows again.
    await app.passTime(30_000);
    await show(page, 'visible');
    await isNamed(app);
  });

  test('without Wi-Fi a timer is used from nearby', async ({ app }) => {
    const { page } = app;
    const device = await begin(app, timer);
    await isOnWifiPage(app);
    await button(page, 'Continue without Wi-Fi').click();
    await expect(dialog(page)).toContainText('only be able to use it nearby');
    await button(page, 'Skip Wi-Fi').click();
    await isNamed(app);
    // Being offline does not keep the timer from belonging to its owner.
    expect(recordOf(app, device)).toMatchObject({ is_connected: false, user_id: 'new' });

    // Whoever tests a zone from too far away stays in the set-up.
    await button(page, 'Next').click();
    await until(app, 'Where’s your garden?');
    await page.getByRole('textbox', { name: 'Postal code' }).fill('93101');
    await button(page, 'Next').click();
    await until(app, 'Which numbers have a wire?');
    // The word boundaries let “1” match, but not “10” or “11”.
    await page.getByRole('checkbox', { name: /\b1\b/ }).click();
    await button(page, 'Next').click();
    await until(app, 'Does zone 1 work?');
    // The timer goes out of reach only now, as everything before needed it nearby.
    const comeBack = app.simulator.faults.add({ device: device.mac, fault: 'outOfReach' });
    await button(page, 'Test').click();
    await until(app, /can’t find your timer/);
    comeBack();
    await button(page, 'Try again').click();
    await expect(dialog(page)).toBeHidden();
    // After the successful test the same question is still there, since the person has yet to
    // answer it.
    await expect(page.getByText('Does zone 1 work?')).toBeVisible();
  });
});
