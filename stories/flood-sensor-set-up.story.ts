import { expect, test } from './fixtures';
import { resetByHand, unbox } from '@simulator/devices/boxes';
import type { Page } from '@playwright/test';
import type { SimulatedDevice } from '@simulator/devices/device';
import { fmtMac } from '@/util/strings';
import { showState } from '@simulator/devices/states';
import { wifi } from '@simulator/wifi/networks';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const question = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name }).filter({ visible: true })).toBeVisible({ timeout: 30_000 });

async function goOn(page: Page, from: string): Promise<void> {
  await question(page, from);
  await button(page, 'Next').click();
}

/** The code on a box with a hub and sensors. */
const labelOf = (devices: readonly SimulatedDevice[]) =>
  Buffer.from(
    `00${devices.map(({ mac, state }) => (state.hardware_version.startsWith('TL') ? '0029' : '002a') + mac.slice(6)).join('')}`,
    'hex',
  ).toString('base64');

const showCode = (page: Page, detail: string) =>
  page.evaluate(text => window.dispatchEvent(new CustomEvent('qr-code', { detail: text })), detail);

test('a hub and three flood sensors come online in one pass, and an alarm names its room', async ({
  app,
}) => {
  test.slow();
  const { page, simulator } = app;
  const hub = unbox(simulator, 'tl1');
  const sensors = [1, 2, 3].map(() => unbox(simulator, 'wd1'));
  const ofNeighbours = unbox(simulator, 'wd1');
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await button(page, 'Flood sensors').click();
  await goOn(page, 'Wake them up');
  await question(page, 'Scan the code on the box');
  await showCode(page, 'https://tavlo.test');
  await expect(page.getByText('This code belongs to something else.')).toBeVisible();
  await showCode(page, labelOf([hub, ...sensors]));
  await question(page, 'Are these yours?');
  await expect(page.getByRole('checkbox')).toHaveCount(4);
  await expect(page.getByText(fmtMac(ofNeighbours.mac))).toBeHidden();
  await button(page, 'Next').click();

  await question(page, 'Which Wi-Fi may it use?');
  await page.getByRole('textbox', { name: 'Password' }).fill(wifi.home.password);
  await button(page, 'Connect').click();
  await goOn(page, 'What do you call it?');
  await question(page, 'Where is the garden?');
  await page.getByRole('textbox', { name: 'Postal code' }).fill('93101');
  await button(page, 'Next').click();

  await goOn(page, 'Put each sensor in its place');
  for (const room of ['Kitchen', 'Basement', 'Bathroom']) {
    await goOn(page, 'Your hub hears it well');
    await question(page, 'Where does it stand?');
    await page.getByRole('radio', { name: room }).click();
    await button(page, 'Next').click();
    await goOn(page, 'When should it warn you?');
  }
  await question(page, 'Everything is set up');
  const saved = simulator.tables.devices.all.filter(({ user_id }) => user_id === 'new');
  expect(new Set(saved.map(({ mac_address }) => mac_address))).toEqual(
    new Set([hub, ...sensors].map(({ mac }) => mac)),
  );
  expect(new Set(saved.slice(1).map(({ name, is_connected }) => [name, is_connected]))).toEqual(
    new Set(['Basement', 'Bathroom', 'Kitchen'].map(room => [room, true])),
  );
  expect(simulator.sockets.heard.filter(({ event }) => event === 'fs_identify')).toHaveLength(3);

  await button(page, 'See my garden').click();
  await expect(page.getByRole('heading', { name: 'Basement' })).toBeVisible();
  showState(simulator, 'flood-alarm', { device: 'Basement' });
  await expect(page.getByRole('dialog')).toContainText('Water on the floorBasement');
  await button(page, 'See alerts').click();
  await button(page, /Water detected.*Basement/).click();
  await expect(page.getByLabel('Name', { exact: true })).toHaveValue('Basement');
});

test('whatever comes between, people get a flood sensor from an earlier home', async ({ app }) => {
  const { page, simulator } = app;
  for (const { mac } of simulator.devices) simulator.faults.add({ device: mac, fault: 'outOfReach' });
  const [hub, sensor] = [unbox(simulator, 'tl1'), unbox(simulator, 'wd1', 'in-use')];
  const turnBluetoothOn = simulator.faults.add({ phone: true, fault: 'bluetoothOff' });
  await app.openAs('new@tavlo.test', 'onboarding.core');
  for (const name of ['Flood sensors', 'Next', 'Choose from a list']) await button(page, name).click();
  await expect(page.getByRole('dialog')).toContainText('Turn on Bluetooth');
  turnBluetoothOn();
  await button(page, 'Try again').click();
  const inList = (words: string) => page.getByRole('checkbox', { name: `${fmtMac(sensor.mac)}${words}` });
  await inList(' · needs a reset').click();
  await expect(page.getByText('Hold the button below its lid')).toBeVisible();
  await expect(button(page, 'Next')).toBeDisabled();
  resetByHand(sensor);
  await expect(inList('')).toBeChecked();
  await button(page, 'Next').click();
  await question(page, 'Which Wi-Fi may it use?');
  const saved = simulator.tables.devices.all.filter(({ user_id }) => user_id === 'new');
  expect(new Set(saved.map(({ mac_address }) => mac_address))).toEqual(new Set([hub.mac, sensor.mac]));
});
