/*
 * Checks which sign wins when several things hold at once: alarms and lost contact before
 * warnings, warnings before the kind of connection. The Bluetooth and cloud lookups are mocked to
 * read one shared link object, while the rest of statusSign's logic runs as it is. Each row names
 * just what differs from a device that is online through the cloud.
 */
import { afterEach, expect, it, vi } from 'vitest';
import type { DeviceRecord } from '@/schema/device';
import { statusSign } from './status-sign';

/**
 * Vitest lifts vi.mock above the imports, so what its factories use has to be lifted as well.
 */
const link = vi.hoisted(() => ({ bluetooth: false, cloud: true, known: true }));

// Reads link at each call, so a test changes the answer by changing the object.
vi.mock('@/lib/ble/state-machine', () => ({ isDeviceReady: () => link.bluetooth }));
vi.mock('@/data/device/connectivity', () => ({
  isCloudConnected: () => link.cloud,
  isCloudLinkKnown: () => link.known,
}));

// Puts the defaults back into the same object that the mocks read. Without this, cloud: false from
// one row would carry over to the next.
afterEach(() => Object.assign(link, { bluetooth: false, cloud: true, known: true }));

/**
 * At 12 percent the battery calls for a warning, seen in the last row; in the rows with cold or
 * lost contact, red outranks it.
 */
const low = { battery: { percent: 12 }, device_model: 'device-model/dp41' };
const offline = { cloud: false };
/**
 * Bluetooth alone is enough to keep a device without cloud from counting as out of reach.
 */
const linked = { bluetooth: true, cloud: false };

/**
 * Differs from offline in known: false, which turns a red sign into none, though an alarm still
 * shows.
 */
const unknown = { cloud: false, known: false };

it.each<[string, Partial<typeof link>, Partial<DeviceRecord>, string | undefined]>([
  ['behind a hub that isn’t loaded yet', unknown, {}, undefined],
  ['flooded behind such a hub', unknown, { status: { flood_alarm_status: 'alarm' } }, 'red-alert'],
  ['online', {}, {}, 'green-check'],
  ['a flood sensor that has told nothing', {}, { type: 'flood_sensor' }, 'yellow-warning'],
  ['online, one alarm told to be over', {}, { status: { temp_alarm_status: 'ok' } }, 'green-check'],
  ['flooded, though online', {}, { status: { flood_alarm_status: 'alarm' } }, 'red-alert'],
  [
    'too cold and low on battery',
    {},
    { ...low, status: { temp_alarm_status: 'low_temp_alarm' } },
    'red-alert',
  ],
  ['out of reach', offline, {}, 'red-alert'],
  ['out of reach and low on battery', offline, low, 'red-alert'],
  ['near, over Bluetooth alone', linked, {}, 'bluetooth'],
  ['online and linked over Bluetooth', { bluetooth: true }, {}, 'bluetooth'],
  ['linked over Bluetooth and low on battery', linked, low, 'yellow-warning'],
])('%s', (_, links, fields, sign) => {
  Object.assign(link, links);
  expect(statusSign({ id: 'd', mac_address: '0a1b2c000001', ...fields })).toBe(sign);
});
