/*
 * Runs the weather stations, the firmware and the geocoding of one started simulator over its own
 * HTTP address, and partly on its tables and devices directly. All tests share that simulator, so
 * each begins with a reset. The clock starts with speed 0, and the test that needs time to pass
 * moves it with `advance`.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import type { Simulator } from '../simulator';
import { keepFirmware } from './firmware';
import { person } from '../testing';
import { startSimulator } from '../start';

let simulator: Simulator & { close: () => Promise<void> };
beforeAll(async () => {
  simulator = await startSimulator({ clock: { speed: 0 } });
});
// Two tests publish version 43 for the same build, and one of them first expects that nothing new
// is there, so what a test has published must not reach the next.
beforeEach(() => simulator.reset());
afterAll(() => simulator.close());

const get = async (path: string) => (await person(simulator, 'demo@tavlo.test').ask(`GET ${path}`)).answer;

test('a device goes by the nearest weather station until another one is chosen', async () => {
  const near = (await get('weather_stations?location=34.4208%2C%20-119.6982')) as {
    id: string;
    station_id: string;
    personal_weather_station: boolean;
  }[];
  const before = simulator.tables.devices.find('front_garden')?.weather_station_id;
  // `find` takes the first station that isn't a personal one, so this relies on the list coming
  // nearest first.
  expect(before).toBe(near.find(station => !station.personal_weather_station)?.id);
  expect(await get(`weather_stations/${before}`)).toMatchObject({ id: before });

  const wanted = near.at(-1);
  // A station is chosen by its `station_id`, while the device keeps its `id`. The old
  // `weather_station_id` is sent along to show that it doesn't win over the choice.
  const device = { set_weather_station: wanted?.station_id, weather_station_id: before };
  const { ask } = person(simulator, 'demo@tavlo.test');
  expect((await ask('PUT devices/front_garden', { device })).answer).toMatchObject({
    weather_station_id: wanted?.id,
  });
  // GeoJSON puts the longitude first. No station is named here, so the move alone must undo the
  // earlier choice.
  const moved = { location: { type: 'Point', coordinates: [13.4, 52.5] } };
  const { answer } = await ask('PUT devices/front_garden', { device: moved });
  expect(answer).not.toMatchObject({ weather_station_id: wanted?.id });
});

test('new firmware is offered to those devices that don’t have it yet', async () => {
  expect(await get('device_updates/front_garden')).toEqual({ up_to_date: true });
  // Build and number become `rk42-0001` and `0043`, which gives the record the id
  // `rk42_0001_0043`.
  keepFirmware(simulator.world, 'RK42-0001', 43);
  const update = (await get('device_updates/front_garden')) as { url: string; firmware_file_size: number };
  expect(update).toMatchObject({ firmware_version: '0043' });
  const image = await (await fetch(update.url)).arrayBuffer();
  expect(image.byteLength).toBe(update.firmware_file_size);
  expect(await get('firmware_versions?hardware_version=rk42-0001')).toHaveLength(4);
  expect(await get('device_updates/hardware_version/dp41-0001')).toMatchObject({ firmware_version: '0028' });
});

test('a device takes new firmware from the cloud, and is what it was until it has restarted', () => {
  const device = simulator.device('front_garden');
  const said: unknown[] = [];
  device.connect({ send: event => said.push(event), drop: () => {} });
  keepFirmware(simulator.world, 'RK42-0001', 43);
  const url = String(simulator.tables.firmware_versions.find('rk42_0001_0043')?.url);
  const release = { firmware_version: '0043', url, firmware_file: 'rk42_0001_0043.bin' };
  device.obey({ event: 'update_firmware', ...release, firmware_file_size: 4_090 });
  // By now the image is fully loaded but not yet running, so the question that follows must still
  // be answered with 0042.
  simulator.clock.advance(7_000);
  expect(said.at(-1)).toEqual({ event: 'firmware_update_progress', offset: 4_090, size: 4_090 });
  device.obey({ event: 'get_device_info' });
  simulator.clock.advance(5_000);
  device.obey({ event: 'get_device_info' });
  // Progress messages are in `said` too; without them just the two answers remain, from before and
  // after the restart.
  const told = said.filter(event => (event as { event: string }).event === 'device_info');
  expect(told).toMatchObject([{ fw_version: '0042' }, { fw_version: '0043' }]);
  expect(simulator.tables.devices.find('front_garden')).toMatchObject({ firmware_version: '0043' });
});

test('a position has an address, where somebody lives', async () => {
  const at = async (position: string) =>
    (await fetch(`${simulator.url}/geocoding?address=${position}&timestamp=1&key=x`)).json();
  const { status, results } = await at('34.42,-119.7');
  expect([status, results[0].address_components]).toEqual([
    'OK',
    expect.arrayContaining([{ types: ['postal_code'], long_name: '93101', short_name: '93101' }]),
  ]);
  expect(await at('0,0')).toEqual({ status: 'ZERO_RESULTS', results: [] });
});
