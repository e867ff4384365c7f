import { type App, expect, test } from './fixtures';
import type { Page } from '@playwright/test';
import { unbox } from '@simulator/devices/boxes';
import { wifi } from '@simulator/wifi/networks';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

/** Lets time run, for the phone and the garden alike, until people read that. */
const until = ({ page, simulator }: App, text: string | RegExp) =>
  expect(async () => {
    simulator.clock.advance(500);
    await page.clock.runFor(500);
    await expect(page.getByText(text).filter({ visible: true }).last()).toBeVisible({ timeout: 50 });
  }).toPass({ intervals: [10] });

/** Its router is gone. */
function losesNetwork({ simulator }: App, name: string) {
  const device = simulator.device(name);
  simulator.faults.clear();
  device.change({ uplinks: {}, wifi_name: 'Old house' });
  device.moved();
  return device;
}

async function enterPassword({ page }: App, password: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
  await button(page, 'Connect').click();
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
    const others = simulator.devices.filter(one => one !== device).map(({ state }) => state.wifi_name);
    await page.clock.install();
    device.change({ hardware_version });
    const record = simulator.tables.devices.all.find(({ mac_address }) => mac_address === device.mac);
    simulator.tables.devices.merge(record?.id ?? '', { hardware_version });
    await app.openAs('demo@tavlo.test', `my-tavlo.device-detail?id=${record?.id}`, 'front_garden');
    await button(page, /^Wi-Fi/).click();
    await until(app, 'Which Wi-Fi may it use?');
    await until(app, wifi.home.ssid);
    await enterPassword(app, 'wattering-can');
    await until(app, 'Most often the password has a typo');
    await button(page, 'OK').click();
    await enterPassword(app, wifi.home.password);
    await until(app, 'Connection');
    await expect(button(page, /^Wi-Fi/)).toContainText(wifi.home.ssid);
    expect(simulator.tables.devices.find(record?.id ?? '')?.is_connected).toBe(true);
    expect(simulator.devices.filter(one => one !== device).map(({ state }) => state.wifi_name)).toEqual(
      others,
    );
  });
}

test.describe('a timer without Bluetooth', () => {
  /** The phone has no internet while it is in the timer's Wi-Fi. */
  async function begin(app: App) {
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
    const nearer = unbox(simulator, 'rk41g1');
    nearer.note({ rssi: -20 });
    await button(page, 'Next').click();
    await until(app, 'Which Wi-Fi may it use?');
    await until(app, wifi.home.ssid);
    await enterPassword(app, 'wattering-can');
    await until(app, 'Most often the password has a typo');
    await button(page, 'OK').click();
    await enterPassword(app, wifi.home.password);
    await until(app, 'Connection');
    expect(simulator.ownWifi.timer).toBeUndefined();
    expect(simulator.tables.devices.find('orchard')?.is_connected).toBe(true);
    expect([timer, nearer].map(({ state }) => state.wifi_name)).toEqual([wifi.home.ssid, undefined]);
  });

  test('is not mixed up with the one whose Wi-Fi people have joined', async ({ app }) => {
    const { page, simulator } = app;
    const timer = await begin(app);
    simulator.faults.add({ phone: true, fault: 'joinsNoWifi' });
    await button(page, 'Next').click();
    await until(app, 'Join the timer’s Wi-Fi');
    simulator.ownWifi.join(unbox(simulator, 'rk41g1'));
    await button(page, 'I’ve joined it').click();
    await until(app, 'Your phone has joined another timer, not Orchard.');
    simulator.ownWifi.join(timer);
    await button(page, 'Try again').click();
    await until(app, 'Which Wi-Fi may it use?');
    await button(page, 'Back').click();
    await until(app, 'Connection');
    await expect.poll(() => simulator.ownWifi.timer).toBeUndefined();
  });
});
