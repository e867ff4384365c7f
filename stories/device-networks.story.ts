/*
 * Devices that have lost their network get a new one here: by Bluetooth, through the timer's own
 * Wi-Fi, by cable or by SIM card. A story takes the old network away or unpacks a new system,
 * walks through the pages, and compares the device with its record in the cloud. Faults stand for
 * what goes wrong, and clearing them for people putting it right. until waits for words on the
 * page, so the page's clock is installed before the app opens.
 */
import { type App, expect, test } from './fixtures';
import { button, until } from './screen';
import { enterPassword } from './new-device';
import { newNetworkKey } from '@simulator/seed/groups';
import { unbox } from '@simulator/devices/boxes';
import { wifi } from '@simulator/wifi/networks';

/** Its router is gone. */
function losesNetwork({ simulator }: App, name: string) {
  const device = simulator.device(name);
  // This drops every fault, so one that a story needs has to be added after this call.
  simulator.faults.clear();
  device.change({ uplinks: {}, wifi_name: 'Old house' });
  device.moved();
  return device;
}

for (const [kind, name, hardware_version] of [
  ['the timer in use', 'Front garden', 'RK42-0001'],
  ['another timer', 'Allotment', 'RK41G2-0001'],
  ['an indoor timer', 'Allotment', 'RK40-0001'],
  ['a controller', 'Back garden', 'JNV-0001'],
  ['a hub', 'Garden hub', 'TL1G2-0001'],
] as const) {
  test(`from its page ${kind} moves to a new router, once the password is right`, async ({ app }) => {
    const { page, simulator } = app;
    const device = losesNetwork(app, name);
    // The Wi-Fi names of all other devices are noted first and compared at the end, so a password
    // sent to the wrong device would show up.
    const others = simulator.devices.filter(one => one !== device).map(({ state }) => state.wifi_name);
    await page.clock.install();
    // The device and its record have to agree on the hardware, so the version is written to both.
    // The record is found by its MAC address.
    device.change({ hardware_version });
    const record = simulator.tables.devices.all.find(({ mac_address }) => mac_address === device.mac);
    simulator.tables.devices.merge(record?.id ?? '', { hardware_version });
    await app.openAs('demo@tavlo.test', `my-tavlo.device-detail?id=${record?.id}`, 'front_garden');
    await button(page, /^Wi-Fi/).click();
    await until(app, 'Which Wi-Fi should it use?');
    await until(app, wifi.home.ssid);
    // The first password is wrong and has to lead to a hint and another try. The second call gives
    // none of its own and gets through.
    await enterPassword(app, 'wattering-can');
    await until(app, 'It’s usually a typo in the password');
    await button(page, 'OK').click();
    await enterPassword(app);
    await until(app, 'Connection');
    await expect(button(page, /^Wi-Fi/)).toContainText(wifi.home.ssid);
    // The cloud has to see the device as connected, too; the page alone could be ahead of it.
    expect(simulator.tables.devices.find(record?.id ?? '')?.is_connected).toBe(true);
    expect(simulator.devices.filter(one => one !== device).map(({ state }) => state.wifi_name)).toEqual(
      others,
    );
  });
}

test.describe('a timer without Bluetooth', () => {
  /** The phone has no internet while it is in the timer's Wi-Fi. */
  async function begin(app: App) {
    // The fault below comes after losesNetwork, which would have cleared it.
    const timer = losesNetwork(app, 'Orchard');
    app.simulator.faults.add({ phone: true, fault: 'noMobileData' });
    timer.change({ is_wifi_open: true });
    await app.page.clock.install();
    await app.openAs('lou@tavlo.test', 'my-tavlo.device-detail?id=orchard', 'orchard');
    await button(app.page, /^Wi-Fi/).click();
    return timer;
  }

  test('is told its new Wi-Fi in its own, also when another one is nearer', async ({ app }) => {
    const { page, simulator } = app;
    const timer = await begin(app);
    // A second timer of the same kind stands by with a stronger signal. Choosing by signal alone
    // would set up the wrong one.
    const nearer = unbox(simulator, 'rk41g1');
    nearer.note({ rssi: -20 });
    await button(page, 'Next').click();
    await until(app, 'Which Wi-Fi should it use?');
    await until(app, wifi.home.ssid);
    await enterPassword(app, 'wattering-can');
    await until(app, 'It’s usually a typo in the password');
    await button(page, 'OK').click();
    await enterPassword(app);
    await until(app, 'Connection');
    // The phone has to have left the timer's Wi-Fi at the end, or it would stay without internet.
    expect(simulator.ownWifi.timer).toBeUndefined();
    expect(simulator.tables.devices.find('orchard')?.is_connected).toBe(true);
    // The nearer timer has no Wi-Fi name, so it was never given the password.
    expect([timer, nearer].map(({ state }) => state.wifi_name)).toEqual([wifi.home.ssid, undefined]);
  });

  test('is not mixed up with the one whose Wi-Fi people have joined', async ({ app }) => {
    const { page, simulator } = app;
    const timer = await begin(app);
    // The phone can't join a Wi-Fi by itself here, so the story joins in its place, first the
    // wrong timer and then the right one.
    simulator.faults.add({ phone: true, fault: 'joinsNoWifi' });
    await button(page, 'Next').click();
    await until(app, 'Join the timer’s Wi-Fi');
    simulator.ownWifi.join(unbox(simulator, 'rk41g1'));
    await button(page, 'I’ve joined it').click();
    await until(app, 'Your phone joined another timer, not Orchard.');
    simulator.ownWifi.join(timer);
    await button(page, 'Try again').click();
    await until(app, 'Which Wi-Fi should it use?');
    // Going back before a network is chosen must also let go of the timer's Wi-Fi.
    await button(page, 'Back').click();
    await until(app, 'Connection');
    await expect.poll(() => simulator.ownWifi.timer).toBeUndefined();
  });
});

test('a controller moves to its cable; where one is missing, or nothing answers, people read so', async ({
  app,
}) => {
  const { page, simulator } = app;
  const device = losesNetwork(app, 'Back garden');
  // The old fault goes before the new one comes, so each message on the page has a single cause.
  const fails = (fault: 'noCable' | 'silent') => {
    simulator.faults.clear();
    simulator.faults.add({ device: device.mac, fault });
  };
  // This has to follow losesNetwork, which clears the faults.
  fails('noCable');
  await page.clock.install();
  await app.openAs('demo@tavlo.test', 'my-tavlo.device-detail?id=back_garden', 'front_garden');
  await button(page, 'Network cable').click();
  await until(app, 'No network cable is plugged in.');
  fails('silent');
  await button(page, 'Try again').click();
  await until(app, 'Check that its light is on.');
  simulator.faults.clear();
  await button(page, 'Try again').click();
  await until(app, 'It’s online by cable');
  await button(page, 'Done').click();
  await until(app, 'Connection');
  await expect(button(page, /^Network cable/)).toContainText('In use');
  // The record changes a little after the page, hence the polling.
  await expect.poll(() => simulator.tables.devices.find('back_garden')?.network_interface).toBe('ethernet');
});

test('a monitoring system goes online by its SIM card, when people want it to', async ({ app }) => {
  const { page, simulator } = app;
  const system = unbox(simulator, 'pdg', 'no-sim');
  // The same key goes to the system and to its record, which makes the unpacked system one that
  // already belongs to the account.
  const ble_network_key = newNetworkKey();
  system.change({ network_key: ble_network_key });
  const { mac_address, hardware_version } = system.state;
  const record = { id: 'meadow', name: 'Meadow', type: 'sprinkler_timer', user_id: 'demo' } as const;
  simulator.tables.devices.put({ ...record, mac_address, hardware_version, ble_network_key });
  await page.clock.install();
  await app.openAs('demo@tavlo.test', 'my-tavlo.device-detail?id=meadow', 'front_garden');
  await button(page, 'Cellular').click();
  await until(app, 'Is its SIM card in?');
  await button(page, 'Connect').click();
  await until(app, 'No SIM card found');
  // Clearing the faults amounts to putting the card in, and the same attempt then succeeds.
  simulator.faults.clear();
  await button(page, 'Try again').click();
  await until(app, 'It’s online');
  await button(page, 'Done').click();
  await until(app, 'When it’s online');
  await button(page, 'When it’s online').click();
  await page.getByRole('radio', { name: /^Twice a day/ }).click();
  await button(page, 'Back').click();
  await expect(button(page, 'When it’s online')).toContainText('Twice a day');
  const wakes = () =>
    simulator.tables.devices
      .find('meadow')
      ?.cellular_settings?.sleep_settings?.map(time => time.time_to_wake_mins_from_midnight);
  // Twice a day means 0 and 720 minutes from midnight, which is midnight and noon, as 12 × 60 is
  // 720.
  await expect.poll(wakes).toEqual([0, 720]);
});
