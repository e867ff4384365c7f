/*
 * Plays the setup of new devices up to the tests of their zones, and compares what the app shows
 * with what the simulated device does. setUp brings each story to the question about the wired
 * numbers, and leadOn presses on where more questions lie before the tests. The stories then break
 * zones through device.change and judge by the page, by device.state.run, by the commands that the
 * device got or by its record in the cloud. Time runs on two clocks, that of the simulator and
 * that of the page, so whoever skips time by hand moves both by the same amount.
 */
import { type App, expect, show, test } from './fixtures';
import { breakPart, button, heading, press, until } from './screen';
import { enterPassword, recordOf } from './new-device';
import { phones, setTextSize } from '../tools/phone';
import type { DeviceRecord } from '@/schema/device';
import type { SimulatedDevice } from '@simulator/devices/device';
import { unbox } from '@simulator/devices/boxes';

/** Presses what leads on until people read that: other stories tell of what is asked before. */
const leadOn = (app: App, text: string, way: RegExp) =>
  until(app, text, {
    // The text may be there already; without the look at it first, one more press could lead past
    // the page that was wanted.
    meanwhile: async () => {
      if (await app.page.getByText(text).last().isVisible()) return;
      // A button can go between the look and the click, so the click gives up after a second.
      if (await button(app.page, way).isVisible()) await button(app.page, way).click({ timeout: 1_000 });
    },
  });

/** What comes before a device is found, and how it gets online. */
const ways = {
  rk42: { kind: 'Outdoor timer', before: [], found: 'Yes, this is mine' },
  jnv: { kind: 'Controller', before: ['No'], found: 'With Wi-Fi' },
  pdg: {
    kind: 'Monitoring system',
    before: ['Next', 'Next', 'Next', 'Next'],
    found: 'Yes, this is mine',
  },
} as const;

/** A new device is online, has its name and its place, and asks for its zones. */
async function setUp(
  app: App,
  model: keyof typeof ways,
  known: Partial<DeviceRecord> = {},
): Promise<SimulatedDevice> {
  // The order counts: the record, the permission and the page's clock must be ready before the app
  // opens.
  const { page, simulator } = app;
  const { kind, before, found } = ways[model];
  // Known zones mean that the device was in use before, so it comes second-hand. With {
  // num_stations: 3 } alone, the empty spread passes no third argument.
  const device = unbox(simulator, model, ...(known.zones === undefined ? [] : (['second-hand'] as const)));
  const record = recordOf(app, device);
  // They have had it before, and have reset it.
  if (record !== undefined) simulator.tables.devices.merge(record.id, { ...known, user_id: 'new' });
  // The record is only what the cloud holds, so the device itself has to be told how many stations
  // it has.
  device.change({ num_stations: known.num_stations ?? 6 });
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 34.4, longitude: -119.7 });
  // The page's timers can only be moved later if the clock is in place before the app starts them.
  await page.clock.install();
  await app.openAs('new@tavlo.test', 'onboarding.core');
  await button(page, kind).click();
  for (const name of before) await button(page, name).click();
  await button(page, 'Yes, it’s on').click();
  await until(app, 'We found it');
  await button(page, found).click();
  // The monitoring system goes on without this question; the others get the password of the home
  // network.
  if (model !== 'pdg') {
    await until(app, 'Which Wi-Fi should it use?');
    await enterPassword(app);
  }
  await until(app, 'What do you want to call it?');
  await button(page, 'Next').click();
  if (model === 'pdg') {
    await until(app, 'Move the map until the pin is right');
    await button(page, 'Set').click();
  } else {
    await until(app, 'Where’s your garden?');
    const postalCode = page.getByRole('textbox', { name: 'Postal code' });
    // The whole field must be in sight, also for the story with the smallest phone and large
    // texts, which comes through here.
    await expect(postalCode).toBeInViewport({ ratio: 1 });
    await postalCode.fill('93101');
    await button(page, 'Next').click();
  }
  await until(app, 'Which numbers have a wire?');
  return device;
}

/**
 * Index 0 is station 1, so Hedge is station 4 and Berries station 5, the two that go wrong below.
 */
const names = ['Front lawn', 'Roses', 'Herb bed', 'Hedge', 'Berries', 'Porch pots'];

test('six zones are tested, named and photographed in one go', async ({ app }) => {
  test.slow();
  const { page } = app;
  // It has stood there before, with its flow meter.
  const meter = { flow_sensor_id: 0, model: 'RW-75', k_value: 1, offset: 0 };
  // Each zone points to meter 0, the id given above.
  const wired = names.map((_, index) => ({ station: index + 1, flow_sensor_ids: [0] }));
  const device = await setUp(app, 'pdg', { flow_sensors: [meter], zones: wired });
  // Station 4 is to show a wiring problem and station 5 too little water.
  device.change({ broken: [4], clogged: [5] });
  await button(page, 'Next').click();

  for (const [index, name] of names.entries()) {
    const station = index + 1;
    await until(app, `Does zone ${station} work?`);
    await button(page, 'Test').click();
    if (station === 4) await until(app, 'Zone 4 has a wiring problem');
    else await until(app, station === 5 ? 'Less than' : 'This zone uses', { stepMs: 2_000 });
    await button(page, 'Next').click();
    // Only the clogged zone is held up by a dialog; after the wiring problem, Next leads straight
    // to the name.
    if (station === 5) {
      await expect(page.getByRole('dialog')).toContainText('Too little water');
      await button(page, 'Skip').click();
    }
    await until(app, `What does zone ${station} water?`);
    // The blanks around the name are on purpose: the record is compared with the bare name, so
    // they have to be cut off on the way.
    await page.getByRole('textbox', { name: 'Name' }).last().fill(` ${name} `);
    // The wait begins before the clicks, because a chooser that opens with nobody waiting is
    // missed.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Photo of the zone').click();
    await button(page, 'Choose a photo').click();
    await (await chooser).setFiles('assets/splash.png');
    await button(page, 'Next').click();
  }
  await until(app, 'How do you want to water?');
  await button(page, 'Your own programs').click();
  await until(app, 'Everything is set up');
  // 2.4 gallons a minute for 25 seconds are 2.4 × 25 / 60 = 1 gallon. The volume may be off by
  // less than 0.05, the rate by less than 0.005.
  const flow_data = {
    cycle_run_time_sec: 25,
    flow_rate_gpm: expect.closeTo(2.4),
    cycle_volume_gal: expect.closeTo(1, 1),
  };
  // Spreading false adds nothing, so stations 4 and 5 are expected without flow_data.
  expect(recordOf(app, device)?.zones).toEqual(
    wired.map((zone, index) => ({
      ...zone,
      name: names[index],
      image_url: expect.stringContaining('http'),
      smart_watering_enabled: false,
      // The app knows nothing of this one, and leaves it alone.
      remark: expect.any(String),
      ...(![4, 5].includes(zone.station) && { flow_data }),
    })),
  );
});

const ofWater: readonly string[] = ['change_mode', 'skip_active_station', 'stop_watering'];

test.describe('on the smallest phone with large texts', () => {
  test.use(phones.small);

  test('whoever tests a zone sees how to stop its water, also while they name it', async ({ app }) => {
    const { page } = app;
    await setTextSize(page, 1.3);
    const device = await setUp(app, 'rk42');
    // The word boundaries keep the 1 from matching inside a longer number such as 10.
    await press(page, ['checkbox', /\b1\b/], 'Next', 'Test');
    for (const question of ['Is zone 1 watering?', 'What does zone 1 water?']) {
      await until(app, question);
      // With the heading at the lower edge, what follows it lies out of view, and Stop must still
      // be seen whole.
      await heading(page, question).evaluate(found => found.scrollIntoView({ block: 'end' }));
      await expect(button(page, 'Stop')).toBeInViewport({ ratio: 1 });
      if (question.startsWith('Is')) await press(page, 'Next');
    }
    await expect(page.getByRole('textbox', { name: 'Name' }).last()).toBeInViewport({ ratio: 1 });
    await press(page, 'Stop');
    await expect.poll(() => device.state.run).toBeUndefined();
  });
});

test('a controller tests 48 zones in a row, and stops at any of them', async ({ app }) => {
  test.slow();
  const { page, simulator } = app;
  // It has stood there before, with all that hangs on it.
  const zones = Array.from({ length: 48 }, (_, index) => ({
    station: index + 1,
    pump_ids: [index % 2],
    rain_sensor_ids: [index % 2],
    flow_sensor_ids: [index % 3],
  }));
  // The remainders deal stations out in turn: station 4 has index 3, so it gets pump 1 and flow
  // meter 0.
  const pumps = [0, 1].map(pump_id => ({ pump_id, pump_start_delay_sec: 3, pump_interzone_delay_sec: 2 }));
  const flow_sensors = [0, 1, 2].map(flow_sensor_id => ({ flow_sensor_id, k_value: 1, offset: 0 }));
  const device = await setUp(app, 'jnv', { num_stations: 48, zones, pumps, flow_sensors });
  // setUp tells the device only its number of stations, so the rest of its hardware follows here.
  device.change({ broken: [2], zones, pumps, flow_sensors });
  const heard: string[] = [];
  const obey = device.obey.bind(device);
  // Notes the command and then hands it on, so the device still acts. Only this device is listened
  // to; commands to the other one below are not noted.
  device.obey = command => {
    // Only Stop comes by each way that there is.
    const isAgain = command.event === 'stop_watering' && heard.at(-1) === command.event;
    if (ofWater.includes(command.event) && !isAgain) heard.push(command.event);
    obey(command);
  };
  const zone = (station: number) => page.getByTestId(`zone-test-${station}`);
  await leadOn(app, 'Does each zone work?', /^(?:No|Next|No flow meters)$/);

  // Another device of the account waters its own zones at the same time.
  const other = unbox(simulator, 'rk42');
  // The copy keeps the user_id, which puts both devices in one account; id, MAC address and
  // hardware version are its own.
  const record = recordOf(app, device);
  simulator.tables.devices.put({
    ...record,
    id: 'other',
    mac_address: other.mac,
    hardware_version: 'RK42-0001',
  });
  other.change({ uplinks: device.state.uplinks });
  other.obey({ event: 'change_mode', mode: 'manual', stations: [{ station: 5, run_time: 2 }] });
  await until(app, 'Does each zone work?', { stepMs: 2_000 });
  // Station 5 runs on the other device, so a page that mixed the two up would show zone 5 as
  // watering.
  await expect(zone(5)).toContainText('Test');

  await button(page, 'Test all').click();
  await until(app, 'Works', { stepMs: 2_000 });
  // The zones go in order: 1 has passed, 2 is broken and did not hold up the row, 3 runs now, and
  // 48 has yet to come.
  await expect(zone(1)).toContainText('Works');
  await expect(zone(2)).toContainText('Problem');
  await expect(zone(3)).toContainText('Stop');
  await expect(zone(48)).toContainText('Waiting');
  // All 48 zones go out in one command.
  expect(heard).toEqual(['change_mode']);

  // Pressing the zone that runs skips it, and the device moves on to zone 4 without a stop.
  await zone(3).click();
  await until(app, /^Test again$/);
  await expect(zone(4)).toContainText('Stop');
  expect(heard).toEqual(['change_mode', 'skip_active_station']);

  await button(page, 'Stop all').click();
  await until(app, 'Test all');
  await expect(zone(4)).toContainText('Test again');
  await expect(zone(5)).toContainText('Test');
  expect(device.state.run).toBeUndefined();

  await zone(4).click();
  await until(app, 'Stop all');
  // Each try moves both clocks by two seconds. The check waits only 50 ms, so that the next try
  // comes soon and moves them again.
  await expect(async () => {
    simulator.clock.advance(2_000);
    await page.clock.fastForward(2_000);
    await expect(zone(4)).toContainText('Works', { timeout: 50 });
  }).toPass();
  // The test of zone 4 alone adds the last change_mode; a stop after it would be noted, too.
  expect(heard).toEqual(['change_mode', 'skip_active_station', 'stop_watering', 'change_mode']);
  expect(other.state.run).toBeUndefined();
});

test('whoever puts the phone away finds the tests as they went, and who leaves them leaves no water', async ({
  app,
}) => {
  test.slow();
  const { page, simulator } = app;
  const device = await setUp(app, 'jnv', { num_stations: 3 });
  device.change({ broken: [2] });
  await button(page, 'Choose all').click();
  await leadOn(app, 'Does each zone work?', /^(?:No|Next|No flow meters)$/);
  // Time passes only while the page is hidden. fastForward fires each due timer at most once, much
  // as on a phone that wakes up.
  const away = async (seconds: number) => {
    await show(page, 'hidden');
    simulator.clock.advance(seconds * 1_000);
    await page.clock.fastForward(seconds * 1_000);
    await show(page, 'visible');
  };
  const zone = (station: number) => page.getByTestId(`zone-test-${station}`);

  await button(page, 'Test all').click();
  await until(app, /^Stop$/);
  await away(300);
  await until(app, 'Clear all');
  await expect(zone(1)).toContainText('Works');
  await expect(zone(2)).toContainText('Problem');
  await expect(zone(3)).toContainText('Works');

  await zone(3).click();
  await until(app, /^Stop$/);
  // After 20 seconds the test still runs, so Back has water to stop.
  await away(20);
  await expect(zone(3)).toContainText('Stop');
  await button(page, 'Back').click();
  await expect.poll(() => device.state.run).toBeUndefined();
  await leadOn(app, 'Does each zone work?', /^(?:No|Next|No flow meters)$/);
  await expect(zone(3)).toContainText('Test again');
});

test('where the page of a test can’t be drawn, its water is stopped there, and ends as people leave', async ({
  app,
}) => {
  const { page } = app;
  // The pattern takes any function name before the text key. It has to be set before setUp opens
  // the app.
  await breakPart(app, /children:\w+\('onboarding\.zone-test\.stops-by-itself'\)/g);
  const device = await setUp(app, 'rk42');
  await press(page, ['checkbox', /\b1\b/], 'Next', 'Test');
  await until(app, 'Something went wrong');
  // Without this look, the check for no run could pass before the water had even begun.
  await expect.poll(() => device.state.run).toBeDefined();
  await button(page, 'Stop watering').click();
  await expect.poll(() => device.state.run).toBeUndefined();

  // The part is still broken, so the same error comes back, and this time leaving has to end the
  // water.
  await press(page, 'Try again', 'Test');
  await until(app, 'Something went wrong');
  await expect.poll(() => device.state.run).toBeDefined();
  await button(page, 'Back').click();
  await expect.poll(() => device.state.run).toBeUndefined();
});
