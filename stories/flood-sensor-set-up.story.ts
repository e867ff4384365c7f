/*
 * Plays the set-up of flood sensors from the box to the first alarm: with a hub by scanning a
 * code, without one by choosing from a list, and with a sensor that needs a reset first. Devices
 * enter the simulator through unbox, the app opens on the onboarding route, and goOn carries it
 * from screen to screen. The outcome is then compared with the simulator's tables and device
 * state. Faults, resets and new devices are placed between the presses they have to affect, so the
 * order of the steps matters.
 */
import { type App, expect, test } from './fixtures';
import { button, press, until } from './screen';
import { resetByHand, unbox } from '@simulator/devices/boxes';
import type { Page } from '@playwright/test';
import type { SimulatedDevice } from '@simulator/devices/device';
import { enterPassword } from './new-device';
import { fmtMac } from '@/util/strings';
import { showState } from '@simulator/devices/states';

/**
 * Waits for a text of the expected screen before pressing, so that Next can't hit the screen
 * before it. A text that never comes fails here, which tells where the flow got stuck.
 */
async function goOn(app: App, from: string): Promise<void> {
  await until(app, from);
  await press(app.page, 'Next');
}

/** The code on a box with a hub and sensors. */
const labelOf = (devices: readonly SimulatedDevice[]) =>
  Buffer.from(
    `00${devices.map(({ mac, state }) => (state.hardware_version.startsWith('TL') ? '0029' : '002a') + mac.slice(6)).join('')}`,
    'hex',
  ).toString('base64');

/**
 * Stands in for the camera: the app takes the scanned text from the detail of a qr-code event on
 * the window.
 */
const showCode = (page: Page, detail: string) =>
  page.evaluate(text => window.dispatchEvent(new CustomEvent('qr-code', { detail: text })), detail);

test('a hub and three flood sensors come online in one pass, and an alarm names its room', async ({
  app,
}) => {
  const { page, simulator } = app;
  const hub = unbox(simulator, 'tl1');
  const sensors = [1, 2, 3].map(() => unbox(simulator, 'wd1'));
  const ofNeighbours = unbox(simulator, 'wd1');
  // The clock replaces the page's timers, so it has to be installed before the app loads and
  // starts its own.
  await page.clock.install();
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await button(page, 'Flood sensors').click();
  await goOn(app, 'Wake them up');
  await until(app, 'Scan the code on the box');
  // A foreign code comes first. The right one follows without any press in between, so the scanner
  // has to go on listening after it has refused something.
  await showCode(page, 'https://tavlo.test');
  await expect(page.getByText('This code is for something else.')).toBeVisible();
  // The text holds a zero byte, then for each device two bytes that depend on its hardware version
  // and the MAC without its first six characters. The app has to match devices by that remainder.
  await showCode(page, labelOf([hub, ...sensors]));
  await until(app, 'Are these yours?');
  // One hub and three sensors make four. The neighbour's sensor is unboxed too but isn't in the
  // code, so it must not be offered.
  await expect(page.getByRole('checkbox')).toHaveCount(4);
  await expect(page.getByText(fmtMac(ofNeighbours.mac))).toBeHidden();
  await button(page, 'Next').click();

  await until(app, 'Which Wi-Fi should it use?');
  await enterPassword(app);
  await goOn(app, 'What do you want to call it?');
  await until(app, 'Where’s your home?');
  await page.getByRole('textbox', { name: 'Postal code' }).fill('93101');
  await button(page, 'Next').click();

  await goOn(app, 'Now for your sensors');
  await until(app, 'Put each sensor in its place');
  // The sensors must have their network key before people carry them to their rooms, so this is
  // read from the devices before the placing begins.
  expect(sensors.every(({ state }) => state.network_key !== undefined)).toBe(true);
  await goOn(app, 'Put each sensor in its place');
  for (const room of ['Kitchen', 'Basement', 'Bathroom']) {
    await goOn(app, 'Your hub hears it clearly');
    await until(app, 'Where did you put it?');
    await page.getByRole('radio', { name: room }).click();
    await button(page, 'Next').click();
    await goOn(app, 'When should it warn you?');
  }
  await until(app, 'Everything is set up');
  const saved = simulator.tables.devices.all.filter(({ user_id }) => user_id === 'new');
  expect(new Set(saved.map(({ mac_address }) => mac_address))).toEqual(
    new Set([hub, ...sensors].map(({ mac }) => mac)),
  );
  // Sets make the order of the rooms irrelevant. Leaving out the first row relies on the hub being
  // saved before its sensors.
  expect(new Set(saved.slice(1).map(({ name, is_connected }) => [name, is_connected]))).toEqual(
    new Set(['Basement', 'Bathroom', 'Kitchen'].map(room => [room, true])),
  );
  // Three sensors were placed, so a message that is sent twice or left out fails here.
  expect(simulator.sockets.heard.filter(({ event }) => event === 'fs_identify')).toHaveLength(3);

  // Whoever wants no news from their garden still wants to hear of a flood.
  await expect(page.getByText('Turn on notifications, or you won’t get flood alarms.')).toBeVisible();
  await button(page, 'Notifications').click();
  await page.getByRole('switch', { name: 'Send me notifications' }).click();
  await expect(page.getByText('you won’t get flood alarms')).toBeHidden();
  await button(page, 'Back').click();
  await expect(page.getByText('Your home is in good hands.')).toBeVisible();

  await button(page, 'See my sensors').click();
  await expect(page.getByRole('heading', { name: 'Basement' })).toBeVisible();
  showState(simulator, 'flood-alarm', { device: 'Basement' });
  // The two texts stand in separate elements, and their contents are joined without a space.
  await expect(page.getByRole('dialog')).toContainText('Water on the floorBasement');
  await button(page, 'See alerts').click();
  await button(page, /Water detected.*Basement/).click();
  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('Basement');
});

test('who has no hub reads that the sensors can’t warn them, and sets one up', async ({ app }) => {
  const { page, simulator } = app;
  // Runs before the sensors are unboxed, so the fault covers the devices that were there already
  // and leaves the new ones within reach.
  for (const { mac } of simulator.devices) simulator.faults.add({ device: mac, fault: 'outOfReach' });
  const sensors = [1, 2].map(() => unbox(simulator, 'wd1'));
  await page.clock.install();
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await button(page, 'Flood sensors').click();
  await goOn(app, 'Wake them up');
  await press(page, 'Choose from a list');
  await until(app, fmtMac(sensors[1]!.mac));
  await expect(page.getByRole('alert')).toHaveText(/Without a hub, they can’t warn you/);
  await goOn(app, 'Are these yours?');
  await goOn(app, 'Put each sensor in its place');
  for (const { mac } of sensors) {
    // Nothing makes them blink.
    await until(app, `It’s the one labeled ${fmtMac(mac)}.`);
    await press(page, ['radio', 'Kitchen'], 'Next');
    await goOn(app, 'When should it warn you?');
  }
  await until(app, 'Now they need a hub');
  // The hub is unboxed this late because the sensors must first go through all their steps without
  // one.
  unbox(simulator, 'tl1');
  await press(page, 'Set up a hub', 'Yes, it’s on');
  await until(app, 'We found it');
});

test('whatever comes between, people get a flood sensor from an earlier home', async ({ app }) => {
  const { page, simulator } = app;
  for (const { mac } of simulator.devices) simulator.faults.add({ device: mac, fault: 'outOfReach' });
  // The sensor starts as one that is in use, which is why the list asks for a reset before it can
  // be chosen.
  const [hub, sensor] = [unbox(simulator, 'tl1'), unbox(simulator, 'wd1', 'in-use')];
  // Adding a fault returns the function that takes it away again. It is called once the dialog has
  // asked for Bluetooth.
  const turnBluetoothOn = simulator.faults.add({ phone: true, fault: 'bluetoothOff' });
  await page.clock.install();
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await press(page, 'Flood sensors', 'Next', 'Choose from a list');
  await expect(page.getByRole('dialog')).toContainText('Turn on Bluetooth');
  turnBluetoothOn();
  await button(page, 'Try again').click();
  const inList = (words: string) => page.getByRole('checkbox', { name: `${fmtMac(sensor.mac)}${words}` });
  await inList(' · needs a reset').click();
  // They may be at work for others at home, who would hear of no flood any more.
  await expect(page.getByText('If they already warn someone, a reset ends that.')).toBeVisible();
  await expect(page.getByText('Hold the button under its lid')).toBeVisible();
  await expect(button(page, 'Next')).toBeDisabled();
  resetByHand(sensor);
  // Names match in part, so the empty ending finds the row by its MAC alone. The choice made
  // before the reset must still hold, without a second press.
  await expect(inList('')).toBeChecked();
  await button(page, 'Next').click();
  await until(app, 'Which Wi-Fi should it use?');
  const saved = simulator.tables.devices.all.filter(({ user_id }) => user_id === 'new');
  // The test ticks only the sensor, yet the hub has to be saved along with it.
  expect(new Set(saved.map(({ mac_address }) => mac_address))).toEqual(new Set([hub.mac, sensor.mac]));
});
