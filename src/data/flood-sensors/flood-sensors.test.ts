/*
 * Checks how flood sensors are fetched, grouped, judged and put into words. The tests of loading
 * go through a simulator that answers the app's requests, and a websocket event can set off such a
 * request as well. The others write records into the store or hand a sensor or an event directly
 * to the function, and compare text keys and looks, not translated words.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { clear, write } from '@/db/core';
import {
  fetchFloodSensors,
  findFloodSensors,
  problemsOf,
  readSensorEvent,
  readingsOf,
  sensorState,
  sensorTitle,
  sensorsByPlace,
  sensorsToSeeTo,
} from './';
import type { DeviceRecord } from '@/schema/device';
import type { EventLog } from '@/schema/records';
import { handleWebsocketEvent } from '@/data/events/take-in';
import { startApp } from '@/data/testing/app';

/**
 * Hoisted code runs before the static imports, so the simulator is up by the time the app's
 * modules load. That is also why it is imported dynamically here.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

// The records are cleared after the app has started, so that a test finds only the sensors that it
// loads or writes itself.
beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  clear('records', 'fetch');
});

const dry = { flood_alarm_status: 'ok', temp_alarm_status: 'ok' } as const;
/**
 * Without a status the sensor is dry and connected. An empty status object stands for one that has
 * never reported.
 */
const sensor = (
  id: string,
  location_name: string | undefined,
  status: object = dry,
  is_connected = true,
) => ({
  id,
  type: 'flood_sensor' as const,
  location_name,
  is_connected,
  status,
});

it('knows every sensor, not only the first page of them', async () => {
  for (let number = 0; number < 45; number++) {
    const id = `sensor${number}`;
    simulator.tables.devices.put({ ...sensor(id, 'Hall'), user_id: 'demo', name: id });
  }
  await fetchFloodSensors();
  // The 45 put above, and two that the simulator holds after its reset.
  expect(findFloodSensors()).toHaveLength(47);
});

it('asks for a sensor that it has not loaded as soon as that tells something, until the cloud answers', async () => {
  // Only these two are faked: the wait for a retry can be skipped, while setInterval below still
  // runs in real time.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const path = '/api/devices/cellar';
  // The first request fails and the next one gets through, so the sensor can only arrive by a
  // retry.
  simulator.faults.add({ path, fault: 'answers', status: 500, times: 1 });
  const event = { device_id: 'cellar', event: 'fs_status_update', flood_alarm_status: 'alarm' };
  const before = simulator.requests.length;
  // Five events in a row may lead to one request only, as the count after them shows.
  for (let times = 0; times < 5; times++) handleWebsocketEvent({ payload: event });
  await vi.waitFor(() => expect(simulator.requests).toHaveLength(before + 1));
  const asked = () => simulator.requests.filter(request => request.path === path);
  // The answer itself is real, and takes its moment.
  for (let times = 0; times < 50 && asked().length < 2; times++) {
    // Each round skips half a second of fake time and then really waits 20 ms for the answer. The
    // loop ends with the second request, or after 50 rounds.
    await vi.advanceTimersByTimeAsync(500);
    await new Promise(resolve => setInterval(resolve, 20));
  }
  vi.useRealTimers();
  await vi.waitFor(() => expect(findFloodSensors().map(({ id }) => id)).toEqual(['cellar']));
  expect(asked()).toHaveLength(2);
});

it('puts the room with water first, and sensors without a room together', () => {
  const wet = { ...dry, flood_alarm_status: 'alarm', last_flood_alarm_at: '2027-01-02T10:00:00Z' };
  const cold = { ...dry, temp_alarm_status: 'low_temp_alarm', last_temp_alarm_at: '2027-01-02T11:00:00Z' };
  write('records.devices', {
    a: sensor('a', 'Attic'),
    b: sensor('b', undefined),
    c: sensor('c', ''),
    d: sensor('d', 'Kitchen', wet),
    e: sensor('e', 'Attic', cold, false),
  });
  // Attic and Kitchen both have an alarm and keep their order by name. The nameless group would
  // sort first by name, but comes last because it is calm; undefined and '' both fall into it.
  expect(sensorsByPlace().map(({ name, sensors }) => [name, sensors.map(({ id }) => id)])).toEqual([
    ['Attic', ['a', 'e']],
    ['Kitchen', ['d']],
    ['', ['b', 'c']],
  ]);
  // The cold of 11:00 is newer than the water of 10:00, so e precedes d. The dry, connected
  // sensors have no problems and are left out.
  expect(sensorsToSeeTo().map(one => [one.id, problemsOf(one)])).toEqual([
    ['e', ['flood-sensor.alert.low-temp-alert', 'disconnected']],
    ['d', ['flood-sensor.alert.water-detected']],
  ]);
});

it('calls dry only what is said to be dry', () => {
  // Nothing reported gives one problem, not two: a missing temperature is only named when the
  // water is known. Unknown words such as 'wet' or 'sensor_fault' count as alarms.
  const states = [
    dry,
    {},
    { ...dry, flood_alarm_status: 'wet' },
    { ...dry, temp_alarm_status: 'sensor_fault' },
  ];
  const sensors = states.map(status => sensor('a', 'Attic', status) as DeviceRecord);
  expect(sensors.map(one => [sensorState(one).text, problemsOf(one)])).toEqual([
    ['flood-sensor.alert.no-water-detected', []],
    ['flood-sensor.alert.silent', ['flood-sensor.alert.silent']],
    ['flood-sensor.alert.water-detected', ['flood-sensor.alert.water-detected']],
    ['flood-sensor.alert.temp-alert', ['flood-sensor.alert.temp-alert']],
  ]);
});

it('takes nothing for dry once the sensor is out of reach', () => {
  write('records.devices', {});
  const looks = (is_connected: boolean, status: object) =>
    readingsOf(sensor('a', 'Attic', status, is_connected) as DeviceRecord).map(({ look }) => look);
  // Out of reach, an 'ok' is no longer believed and turns into a warning, while an alarm stays an
  // alarm. In the last case only the temperature was 'ok', hence the mixed pair.
  expect([
    looks(true, dry),
    looks(false, dry),
    looks(false, { ...dry, flood_alarm_status: 'alarm' }),
  ]).toEqual([
    ['leaf', 'leaf'],
    ['warning', 'warning'],
    ['alarm', 'warning'],
  ]);
});

// A field missing from fs_alarm_change is taken as 'ok', and a type that isn't known becomes a
// warning.
it.each<[string, EventLog['data'], string, string]>([
  ['fs_alarm_change', { flood_alarm_status: 'alarm', temp_alarm_status: 'ok' }, 'water-detected', 'alarm'],
  ['fs_alarm_change', { temp_alarm_status: 'high_temp_alarm' }, 'no-water-detected', 'alarm'],
  ['fs_alarm_change', {}, 'no-water-detected', 'leaf'],
  ['connection_status_change', { is_connected: false }, 'device-disconnected', 'alarm'],
  ['connection_status_change', { is_connected: true }, 'device-connected', 'leaf'],
  ['low_battery', { percent: 9 }, 'low-battery', 'warning'],
  ['battery_ok', { percent: 90 }, 'battery-good', 'leaf'],
  ['st_station_fault', {}, 'unknown-alert', 'warning'],
])('reads %s with %j', (message_type, data, text, look) => {
  const event = readSensorEvent({ message_type, data });
  // Only the first text is compared, which for fs_alarm_change is the one about water. So high
  // heat reads 'no-water-detected' and still looks like an alarm.
  expect([event.texts[0], event.look]).toEqual([`flood-sensor.alert.${text}`, look]);
});

it.each([
  ['retail', 'Cellar · Boiler'],
  ['pro', 'Cellar · Boiler · 4 Hill Road'],
] as const)('names a sensor so that people of the %s edition know where to go', (variant, title) => {
  // The edition alone decides whether the street is added; the sensor is the same in both cases.
  write('system.variant', variant);
  const address = { street: '4 Hill Road' };
  expect(sensorTitle({ ...sensor('cellar', 'Boiler'), name: 'Cellar', address })).toBe(title);
});
