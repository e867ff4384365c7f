/*
 * Checks how a controller waters: zone after zone, with pumps, rain sensors, broken valves and
 * flow, and what it says meanwhile. Most tests send a command with `ask`, move the clock with
 * `pass` and compare three views: the lines in `said`, the status in the cloud's record and the
 * entries in its books. One test takes its cases from the protocol's own table of commands. The
 * last one uses the app's garden, to see that two devices don't disturb each other.
 */
import { type DeviceCommand, commands } from '@/lib/protocol/commands';
import { describe, expect, test } from 'vitest';
import { feelRain, waterNow } from './watering';
import { garden } from './testing';
import { startForApp } from '../testing';

const water = (...minutes: readonly (readonly [station: number, run_time: number])[]): DeviceCommand => ({
  event: 'change_mode',
  mode: 'manual',
  stations: minutes.map(([station, run_time]) => ({ station, run_time })),
});
/**
 * Out of numerical order on purpose, as the order given is the one that counts. From 12:00 the
 * zones begin at 12:00:00, 12:10:00 and 12:10:30, and the run ends at 12:15:30.
 */
const threeZones = water([3, 10], [1, 0.5], [4, 5]);

test('asked to water, it does so zone by zone and tells of each', () => {
  const { said, ask, pass, record, watered } = garden('2026-06-01T12:00');
  ask(threeZones);
  // Nothing is said in the same moment: answers need the clock to move, even though they are then
  // stamped 12:00:00.
  expect(said).toEqual([]);
  pass(1);
  expect(record()?.status).toMatchObject({
    run_mode: 'manual',
    watering_status: { program: 'manual', current_station: 3, pump_status: 'watering_in_progress' },
  });
  pass(20);
  expect(said).toEqual([
    '12:00:00 change_mode manual',
    '12:00:00 watering_in_progress_notification 3',
    '12:10:00 watering_in_progress 1',
    '12:10:30 watering_in_progress 4',
    '12:15:30 change_mode auto',
    '12:15:30 watering_complete',
    '12:15:30 device_idle',
  ]);
  expect(watered()).toEqual([
    ['manual', 3, 10],
    ['manual', 1, 0.5],
    ['manual', 4, 5],
  ]);
  expect(record()?.status).toMatchObject({ run_mode: 'auto', watering_status: null });
});

describe('while it waters', () => {
  // Each command arrives four minutes into zone 3, so the books begin with 4 of its 10 minutes. In
  // the wish for nothing, station 9 doesn't exist on a controller with four zones and station 2
  // has no minutes, which leaves nothing to water.
  test.for<[string, DeviceCommand, string[], unknown[][]]>([
    [
      'a skip leads to the next zone',
      { event: 'skip_active_station' },
      ['skip_active_station', 'watering_in_progress 1'],
      [
        ['manual', 3, 4],
        ['manual', 1, 0.5],
        ['manual', 4, 5],
      ],
    ],
    [
      'a stop ends all',
      { event: 'stop_watering' },
      ['change_mode auto', 'watering_complete', 'device_idle'],
      [['manual', 3, 4]],
    ],
    [
      'another wish takes its place',
      water([2, 3]),
      ['change_mode manual', 'watering_in_progress_notification 2'],
      [
        ['manual', 3, 4],
        ['manual', 2, 3],
      ],
    ],
    [
      'a wish for nothing is a stop',
      water([9, 10], [2, 0]),
      ['change_mode auto', 'watering_complete', 'device_idle'],
      [['manual', 3, 4]],
    ],
    [
      'it can be switched off',
      { event: 'change_mode', mode: 'off' },
      ['change_mode off', 'watering_complete', 'device_idle'],
      [['manual', 3, 4]],
    ],
    [
      'a rain delay ends it',
      { event: 'rain_delay', delay: 12 },
      ['rain_delay 12', 'change_mode auto', 'watering_complete', 'device_idle'],
      [['manual', 3, 4]],
    ],
  ])('%s', ([, command, answers, inBooks]) => {
    const { said, ask, pass, watered } = garden('2026-06-01T12:00');
    ask(threeZones);
    pass(4);
    // Empties the array in place, because the link goes on writing to this very one.
    said.length = 0;
    ask(command);
    // Six seconds let the answers come, but are too short for the half minute of zone 1 to end
    // after a skip.
    pass(0.1);
    expect(said).toEqual(answers.map(answer => `12:04:00 ${answer}`));
    // Lets whatever is still running come to its end, so that the books are complete.
    pass(60);
    expect(watered()).toEqual(inBooks);
  });
});

test('a pump needs time before each zone, and a pause between two', () => {
  // Pumps of one zone start together, so the longest delay counts: 90 seconds for zone 1. Zone 2
  // is not the first, so its pump needs 30 + 15 = 45 seconds, from 12:03:30 to 12:04:15. Zone 3
  // has no pump and begins at once.
  const { said, ask, pass, record } = garden('2026-06-01T12:00', [], {
    zones: [{ station: 1, pump_ids: [0, 1] }, { station: 2, pump_ids: [1] }, { station: 3 }],
    pumps: [
      { pump_id: 0, pump_start_delay_sec: 90 },
      { pump_id: 1, pump_start_delay_sec: 30, pump_interzone_delay_sec: 15 },
    ],
  });
  ask(water([1, 2], [2, 2], [3, 2]));
  pass(1);
  expect(record()?.status?.watering_status).toMatchObject({
    pump_status: 'pump_delay',
    total_run_time_sec: 90,
  });
  pass(20);
  // Leaves out the change of mode at the start and the three closing lines.
  expect(said.slice(1, -3)).toEqual([
    '12:00:00 watering_in_progress_notification 1 pump',
    '12:01:30 watering_in_progress 1',
    '12:03:30 watering_in_progress 2 pump',
    '12:04:15 watering_in_progress 2',
    '12:06:15 watering_in_progress 3',
  ]);
});

test('a wet rain sensor holds back its zones of a program, while their time runs on', () => {
  const run_times = [
    { station: 1, run_time: 10 },
    { station: 2, run_time: 10 },
  ];
  const daily = { type: 'interval', interval: 1 } as const;
  const { device, pass, record, watered, ask } = garden(
    '2026-06-01T05:59',
    [{ start_times: ['06:00'], run_times, frequency: daily }],
    { zones: [{ station: 1, rain_sensor_ids: [0] }, { station: 2 }] },
  );
  const isHeld = () => record()?.status?.watering_status?.rain_sensor_hold;
  // Reaches 06:03, so zone 1 has had three minutes when the rain comes.
  pass(4);
  feelRain(device, ['raining']);
  expect(isHeld()).toBe(true);
  pass(5);
  // At 06:08 the sensor is dry and wet again within the same moment. The hold ends and returns
  // with no time between, which must not add an entry to the books.
  feelRain(device, ['dry']);
  expect(isHeld()).toBe(false);
  feelRain(device, ['raining']);
  // Zone 1 still uses up its ten minutes while held, so zone 2, which has no sensor, begins at
  // 06:10 and gets its full time.
  pass(30);
  // The sensor is still wet, but a run by hand isn't held back by it.
  ask(water([1, 1]));
  pass(2);
  expect(watered()).toEqual([
    ['a', 1, 3],
    ['a', 2, 10],
    ['manual', 1, 1],
  ]);
});

test('a valve that does not open is told and left out, until it opens again', () => {
  const { device, said, ask, pass, record, simulator } = garden('2026-06-01T12:00');
  // The device finds this out only when the station's turn comes, at 12:10:00, and goes on to zone
  // 4 without spending the half minute.
  device.change({ broken: [1] });
  ask(threeZones);
  pass(11);
  expect(said.slice(2)).toEqual(['12:10:00 fault_status 1', '12:10:00 watering_in_progress 4']);
  expect(record()?.status?.alerts).toMatchObject([{ alert: 'station_fault', stations: [1] }]);
  expect(simulator.tables.event_logs.all).toMatchObject([{ message_type: 'st_station_fault' }]);
  // A mended valve isn't noticed by itself either: the fault stays until the next run tries the
  // station and finds it open.
  device.change({ broken: [] });
  ask(water([1, 1]));
  pass(1);
  expect(said).toContain('12:11:00 no_fault_status');
  expect(record()?.status).toMatchObject({ alerts: [], station_faults: [] });
});

test('it tells how much water flows, once or for a while', () => {
  const { device, ask, pass } = garden('2026-06-01T12:00', [], {
    zones: [{ station: 1, flow_data: { flow_rate_gpm: 6 } }],
  });
  const flows: unknown[] = [];
  device.connect({
    drop: () => {},
    send: event => {
      // The link carries all that the device says, so other events are passed over.
      if (event.event !== 'flow_sensor_state_changed') return;
      flows.push([event.cycle_run_time_sec, event.flow_rate_gpm, event.cycle_volume_gal]);
    },
  });
  ask({ event: 'get_instantaneous_flow' });
  ask(water([1, 2]));
  pass(1);
  // Asked 60 seconds into the zone, it tells every 10 seconds for 20 seconds, thus at 70 and 80.
  // At 6 gallons a minute that is about 7 and 8 gallons.
  ask({ event: 'get_flow_sensor_data', send_data_duration_sec: 20, send_data_interval_milli_sec: 10_000 });
  pass(3);
  expect(flows).toEqual([
    [0, 0, 0],
    [70, 6, 6.98],
    [80, 6, 7.98],
  ]);
});

/**
 * Commands that expect no answer are left out. A new one with `answers` in the table is tested
 * without a change here.
 */
const questions = Object.entries(commands).flatMap(([event, row]) =>
  'answers' in row ? [[event, row.answers] as const] : [],
);

test.for(questions)('%s gets an answer', ([event, answers]) => {
  const { said, ask, pass } = garden('2026-06-01T12:00', [], { hardware_version: 'PDG-0001' });
  // One set of fields serves all the commands, whichever of them each one reads; hence the cast
  // below.
  const details = {
    mode: 'auto',
    delay: 1,
    network_interface: 'wifi_interface',
    send_data_duration_sec: 5,
    send_data_interval_milli_sec: 1_000,
  };
  ask({ event, ...details } as unknown as DeviceCommand);
  pass(1);
  // The second word of a line is the event's name. One of the listed answers is enough, and other
  // events may come along.
  expect(said.map(line => line.split(' ')[1])).toContainEqual(expect.toBeOneOf([...answers]));
});

test('a run leaves no entry of no length, however slow the machine', () => {
  const { device, pass, watered, simulator } = garden('2026-06-01T12:00');
  const task = { program: 'manual', stations: [{ station: 1, run_time: 10 }] };
  // The start lies 40 ms back, as if the machine had been slow. An entry for that bit alone would
  // be rounded to 0 minutes; the books must show one entry of ten.
  waterNow(device, [task], simulator.clock.now() - 40);
  pass(11);
  expect(watered()).toEqual([['manual', 1, 10]]);
});

test('two devices water side by side', async () => {
  const simulator = await startForApp();
  const [front, back] = ['Front garden', 'Back garden'].map(name => simulator.device(name));
  const stationOf = (device: typeof front) => device?.state.status.watering_status?.current_station;
  front?.obey(water([1, 5], [2, 5]));
  back?.obey(water([4, 8]));
  // After six minutes the front garden is past the five of station 1 and at station 2, while the
  // back garden is still within its eight.
  simulator.clock.advance(6 * 60_000);
  expect([stationOf(front), stationOf(back)]).toEqual([2, 4]);
  front?.obey({ event: 'stop_watering' });
  simulator.clock.advance(1_000);
  expect([stationOf(front), stationOf(back)]).toEqual([undefined, 4]);
  await simulator.close();
});
