/*
 * Checks which device takes the place of an active one that is gone. Each case fills the store
 * with devices, asks once while the active id is still set, then deletes that device and asks
 * again. The choice must show in the store, in activeDevice and in what the phone keeps.
 */
import { activeDevice, activeDeviceOrAlternative } from './alternative';
import { beforeEach, expect, it } from 'vitest';
import {
  clear,
  deleteDeviceFromDb,
  destroyAllMmkvInstances,
  readActiveDeviceId,
  readMmkv,
  write,
} from '@/db/core';
import type { DeviceRecord } from '@/schema/device';

beforeEach(() => {
  destroyAllMmkvInstances();
  clear('records', 'common');
  write('common.session', { user_id: 'me', nebix_api_key: 'key' });
});

const timer = (id: string, rest: Partial<DeviceRecord> = {}): DeviceRecord => ({
  id,
  name: id,
  type: 'sprinkler_timer',
  zones: [{ station: 1 }],
  ...rest,
});
const flood: DeviceRecord = { id: 'flood', name: 'Kitchen', type: 'flood_sensor', user_id: 'me' };

// The nameless timer belongs to the person but counts as unfinished, so the flood sensor wins. A
// nameless sensor still counts because it was online once.
it.each<[string, DeviceRecord[], string | undefined]>([
  ['itself', [timer('mine', { user_id: 'me' }), timer('active')], 'active'],
  [
    'the person’s own timer',
    [flood, timer('shared', { is_connected: true }), timer('mine', { user_id: 'me' })],
    'mine',
  ],
  ['a shared timer that is online', [flood, timer('off'), timer('on', { is_connected: true })], 'on'],
  ['a flood sensor', [flood, timer('nameless', { user_id: 'me', name: undefined })], 'flood'],
  [
    'a flood sensor that has no room yet',
    [{ ...flood, name: undefined, last_connected_at: '2027-06-16T10:00:00Z' }],
    'flood',
  ],
  ['nothing', [], undefined],
])('the active device or its place goes to %s', (_what, devices, id) => {
  write('common.active-device-id', 'active');
  write('records.devices', Object.fromEntries(devices.map(device => [device.id, device])));
  // It may just not have been fetched yet.
  expect(activeDeviceOrAlternative()?.id).toBe(id === 'active' ? id : undefined);
  // Only deletion clears the active id; a missing record alone must not bring in a substitute.
  if (id !== 'active') deleteDeviceFromDb({ id: 'active' });
  expect(activeDeviceOrAlternative()?.id).toBe(id);
  expect([readActiveDeviceId(), activeDevice().id]).toEqual([id, id]);
  if (id !== 'active')
    expect(readMmkv('common', 'active-device-id', 'string'), 'for the next start').toBe(id);
});
