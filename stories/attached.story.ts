/*
 * Drives the app's pages with Playwright against a simulator and compares up to three accounts of
 * one controller: what the screen says, the row in the cloud's table and the state of the
 * simulated device. One story attaches pumps, rain sensors and flow meters while a controller is
 * set up; the others change them from the detail page of back_garden, also while saving fails or
 * the device is offline. The screen numbers these parts from 1 and the data from 0, so pump 2 is
 * pump_id 1. A fault lasts until the function that add returned is called.
 */
import { button, dialog, press, question, until } from './screen';
import { expect, test } from './fixtures';
import type { Page } from '@playwright/test';
import type { SimulatedDevice } from '@simulator/devices/device';
import { recordOf } from './new-device';
import { unbox } from '@simulator/devices/boxes';

/**
 * The space after the number matters: `^1 ` finds zone 1 but not 10 or 12. Hidden matches are
 * dropped, and of several visible ones the last is taken.
 */
const zone = (page: Page, station: number) =>
  page
    .getByRole('checkbox', { name: new RegExp(`^${station} `) })
    .filter({ visible: true })
    .last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter({ visible: true });

/**
 * A click toggles, so the outcome depends on what was chosen before: the same call adds a free
 * zone and takes away one that was already chosen.
 */
async function choose(page: Page, ...stations: readonly number[]): Promise<void> {
  for (const station of stations) await zone(page, station).click();
}

test('a new controller learns of its pumps, rain sensors and flow meters in one go', async ({ app }) => {
  const { page, simulator } = app;
  const device = unbox(simulator, 'jnv');
  await page.clock.install();
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await press(page, 'Controller', 'No', 'Yes, it’s on');
  await until(app, 'We found it');
  await press(page, 'Not at all', 'Use Bluetooth only');
  await until(app, 'What do you want to call it?');
  await press(page, 'Next');
  await until(app, 'Where’s your garden?');
  await page.getByRole('textbox', { name: 'Postal code' }).fill('93101');
  await press(page, 'Next');
  await until(app, 'Which numbers have a wire?');
  await choose(page, 1, 2, 3, 4, 5, 6);
  await press(page, 'Next');

  await until(app, 'Is a pump wired to it?');
  await press(page, 'Yes');
  await question(page, 'Which zones need pump 1?');
  await choose(page, 1, 2, 3);
  await press(page, 'Next');
  await question(page, 'Which zones need pump 2?');
  // Zone 3 is in both choices and ends with pump_ids [0, 1], as a zone may need two pumps. Zone 6
  // is in neither, so the next question has to name it.
  await choose(page, 3, 4, 5);
  await press(page, 'Next');
  await question(page, 'These zones have no pump');
  await expect(page.getByText('Zone 6', { exact: true }).filter({ visible: true })).toBeVisible();
  await press(page, 'Continue');
  await question(page, 'Each pump and its zones');
  await press(page, 'Pump delays');
  await question(page, 'How much time do your pumps need?');
  await button(page, /^To start/).click();
  // The dial of pump 2 goes up to the next minute.
  await dialog(page).getByRole('slider').press('ArrowUp');
  await press(page, 'Done');
  // Just one pump's delay has moved: the data expected below has 60 seconds for pump_id 1 and
  // still 15 for pump_id 0.
  await expect(button(page, /^To start/)).toContainText('1 min');
  await press(page, 'Next');

  await until(app, 'Is a rain sensor wired to it?');
  await press(page, 'Yes');
  await question(page, 'Which zones does rain sensor 1 pause?');
  await choose(page, 1, 2);
  await press(page, 'Next');
  await question(page, 'Which zones does rain sensor 2 pause?');
  // A zone listens to one rain sensor at most. Zones 1 and 2 went to the first, so "Choose all"
  // gives the second sensor zones 3 to 6 and leaves those two alone.
  await expect(zone(page, 1)).toBeDisabled();
  await press(page, 'Choose all', 'Next');
  await question(page, 'Each rain sensor and its zones');
  await press(page, 'Next');

  await until(app, 'Which flow meters does it have?');
  await press(page, 'Flow meter 1');
  await page.getByRole('radio', { name: 'RW-100' }).click();
  await press(page, 'Next');
  await question(page, 'Which zones does flow meter 1 measure?');
  // A meter has to measure at least one zone before it can be finished. Unlike rain sensors,
  // meters may share zones: zone 1 gets [0, 1] and zone 6 gets [0, 2].
  await expect(button(page, 'Done')).toBeDisabled();
  await press(page, 'Choose all', 'Done', 'Flow meter 2');
  await page.getByRole('radio', { name: 'BL-2' }).filter({ visible: true }).click();
  await press(page, 'Next');
  await choose(page, 1);
  await press(page, 'Done', 'Flow meter 3');
  await page.getByRole('radio', { name: 'Another model' }).filter({ visible: true }).click();
  // The decimal comma is deliberate: "2,5" has to be understood as 2.5. Next stays disabled while
  // the offset is empty, yet a typed 0 counts as an answer, so the form must tell zero from
  // nothing.
  await field(page, 'K value').fill('2,5');
  await expect(button(page, 'Next')).toBeDisabled();
  await field(page, 'Offset').fill('0');
  await press(page, 'Next');
  await choose(page, 6);
  await press(page, 'Done');
  await expect(button(page, /^Flow meter 3/)).toContainText('K value 2.5, offset 0');
  // Added after the last choice, so that the first attempt to save is the one that gets the 503.
  // The choices must survive it, because after heal() the story presses "Try again" without
  // entering anything anew.
  const heal = simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'answers', status: 503 });
  await press(page, 'Next');
  await until(app, 'Try again');
  heal();
  await press(page, 'Try again');

  const meters = [
    { flow_sensor_id: 0, k_value: 0.261, offset: 0.28 },
    { flow_sensor_id: 1, k_value: 1.192, offset: 0.94 },
    { flow_sensor_id: 2, k_value: 2.5, offset: 0 },
  ];
  // Zone 6 has no pump_ids at all. The record is compared with toEqual further down, where an
  // empty list in its place would fail.
  const zones = [
    { station: 1, pump_ids: [0], rain_sensor_ids: [0], flow_sensor_ids: [0, 1] },
    { station: 2, pump_ids: [0], rain_sensor_ids: [0], flow_sensor_ids: [0] },
    { station: 3, pump_ids: [0, 1], rain_sensor_ids: [1], flow_sensor_ids: [0] },
    { station: 4, pump_ids: [1], rain_sensor_ids: [1], flow_sensor_ids: [0] },
    { station: 5, pump_ids: [1], rain_sensor_ids: [1], flow_sensor_ids: [0] },
    { station: 6, rain_sensor_ids: [1], flow_sensor_ids: [0, 2] },
  ];
  const pumps = [
    { pump_id: 0, pump_start_delay_sec: 15 },
    { pump_id: 1, pump_start_delay_sec: 60 },
  ];
  // This is the one place that waits for the device. Its zones and pumps are read once right
  // after, so they must have arrived by the time it has three meters.
  await expect.poll(() => device.state.flow_sensors).toHaveLength(3);
  expect(device.state).toMatchObject({ zones, pumps });
  for (const [index, { k_value, offset }] of device.state.flow_sensors.entries()) {
    // Figures are compared to four decimals, so 0.26100001 on the device counts as 0.261. A
    // missing figure becomes NaN and fails.
    expect([k_value, offset].map(figure => Number(figure?.toFixed(4)))).toEqual([
      meters[index]?.k_value,
      meters[index]?.offset,
    ]);
  }
  const record = recordOf(app, device);
  expect([record?.zones, record?.pumps]).toEqual([zones, pumps]);
  // The record also keeps brand and model for meters picked from the list. The third was entered
  // by its figures, and toEqual makes sure that it carries neither.
  expect(record?.flow_sensors).toEqual([
    { ...meters[0], brand: 'Rillwell', model: 'RW-100' },
    { ...meters[1], brand: 'Brookline', model: 'BL-2' },
    meters[2],
  ]);
});

/** What a device knows of its pumps, sensors and meters. */
const attachedTo = ({ pumps, flow_sensors, zones = [] }: Partial<SimulatedDevice['state']> = {}) => ({
  pumps,
  flow_sensors,
  zones: zones.map(zone => [zone.pump_ids, zone.rain_sensor_ids, zone.flow_sensor_ids]),
});

const detail = 'my-tavlo.device-detail?id=back_garden';

test('what hangs on a controller is changed from its page, while another timer is in use', async ({
  app,
}) => {
  const { page, simulator } = app;
  const controller = simulator.tables.devices.find('back_garden')!;
  const device = simulator.devices.find(({ mac }) => mac === controller.mac_address)!;
  // Taken before the first click and in the order of simulator.devices, so that the index in the
  // last loop pairs each device with its earlier state.
  const before = simulator.devices.map(({ state }) => state);
  // The page belongs to back_garden while front_garden is handed over as the timer in use. Changes
  // have to follow the id in the address, not the current timer.
  await app.openAs('demo@tavlo.test', detail, 'front_garden');
  await press(page, /^Pumps/, /^Pump 2/);
  await question(page, 'Which zones need pump 2?');
  // Both directions of the toggle in one go: zone 12 loses pump 2 and ends with [], zone 1 gains
  // it and ends with [0, 1].
  await choose(page, 12, 1);
  await press(page, 'Done', 'Done');
  await expect(button(page, /^Pumps/)).toBeVisible();
  await press(page, /^Pump delays/);
  // Removing a delay stores 0 seconds rather than dropping the figure, as the expected pumps show;
  // first() picks the delay of pump 1.
  await page.getByRole('button', { name: 'Remove To start' }).first().click();
  // Who goes back has set it, too.
  await press(page, 'Back', /^Flow meters/, /^Remove Flow meter 1/, 'Delete', /^Flow meter 2/);
  await page.getByRole('radio', { name: 'RW-75' }).click();
  await press(page, 'Next');
  await choose(page, 4);
  await press(page, 'Done', 'Done');
  await expect(button(page, /^Flow meters/)).toContainText('Flow meter 2');

  const { zones = [], pumps = [] } = controller;
  // Worked out from the row as it was, so names and rain sensors have to come through unchanged.
  // Deleting meter 1 doesn't renumber the other, which keeps flow_sensor_id 1 and is linked to
  // zone 4 alone. toMatchObject wants arrays of equal length, so a leftover meter would fail here.
  const expected = {
    pumps: [{ ...pumps[0], pump_start_delay_sec: 0 }, pumps[1]],
    flow_sensors: [{ flow_sensor_id: 1, k_value: 0.153, offset: 0.31 }],
    zones: zones.map(({ station, name, rain_sensor_ids, pump_ids }) => ({
      station,
      name,
      rain_sensor_ids,
      pump_ids: station === 1 ? [0, 1] : station === 12 ? [] : pump_ids,
      flow_sensor_ids: station === 4 ? [1] : [],
    })),
  };
  expect(simulator.tables.devices.find('back_garden')).toMatchObject(expected);
  expect(device.state).toMatchObject(expected);
  for (const [index, other] of simulator.devices.entries()) {
    if (other !== device) expect(attachedTo(other.state)).toEqual(attachedTo(before[index]));
  }
});

test('a change that the cloud does not take stays on the screen until it does', async ({ app }) => {
  const { page, simulator } = app;
  const sensorsOf = (station: number) =>
    simulator.tables.devices.find('back_garden')?.zones?.find(one => one.station === station)
      ?.rain_sensor_ids;
  await app.openAs('demo@tavlo.test', detail, 'front_garden');
  const heal = simulator.faults.add({ path: '/api/devices/*', method: 'PUT', fault: 'answers', status: 503 });
  await press(page, /^Rain sensors/, /^Rain sensor 1/);
  // Zone 2 was on this sensor, so the click takes it off, and the label later reads "Zones 1,
  // 3-12".
  await choose(page, 2);
  await press(page, 'Done', 'Done');
  await expect(dialog(page)).toContainText('Not saved yet');
  await press(page, 'Not now');
  await question(page, 'Each rain sensor and its zones');
  await expect(button(page, /^Rain sensor 1/)).toContainText('Zones 1, 3-12');
  // At this point screen and cloud differ on purpose: the screen shows the new choice while the
  // row still has sensor 0 for zone 2. The next "Done" sends it again.
  expect(sensorsOf(2)).toEqual([0]);
  heal();
  await press(page, 'Done');
  await expect(button(page, /^Rain sensors/)).toBeVisible();
  expect([sensorsOf(1), sensorsOf(2)]).toEqual([[0], []]);
});

test('a controller out of reach can be told later; people read that before', async ({ app }) => {
  const { page, simulator } = app;
  const { mac } = simulator.device('back_garden');
  const heal = simulator.faults.add({ device: mac, fault: 'offline', ms: 0 });
  await app.openAs('demo@tavlo.test', detail, 'front_garden');
  await press(page, /^Pumps/);
  await expect(dialog(page)).toContainText('once it’s connected again');
  // "Choose none" leaves pump 1 without a zone, and a pump without zones is dropped altogether:
  // once the device is reachable, its list holds pump_id 1 alone.
  await press(page, 'Continue', /^Pump 1/, 'Choose all', 'Choose none', 'Done', 'Done');
  await expect(button(page, /^Pumps/)).toContainText('Pump 2');
  // The app already shows the new state, but the device can't have heard of it and still has both
  // pumps until heal() is called.
  expect(simulator.device('back_garden').state.pumps).toHaveLength(2);
  heal();
  await expect.poll(() => simulator.device('back_garden').state.pumps).toMatchObject([{ pump_id: 1 }]);
  await press(page, /^Winter break/);
  await question(page, 'Winter break');
});
