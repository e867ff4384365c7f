/*
 * Runs the search for missing hubs over a filled store and compares the type and parameters of
 * what it asks `fetch` for.
 */
import { expect, it, vi } from 'vitest';
import { fetch } from '@/data/fetch';
import { fetchMissingDeviceHubs } from './missing-hubs';
import { write } from '@/db/core';

vi.mock('@/data/fetch');

const hub = { id: 'hub', device_model: 'device-model/tl1g1', mac_address: 'AA' } as const;
const member = (id: string, topic?: string) =>
  ({ id, device_model: 'device-model/dp41', device_gateway_topic: topic }) as const;

// In the first row BB is named twice but asked for once, and AA is left out because that hub is
// loaded. A member without a topic names no hub.
it.each([
  [
    'BB|CC',
    [hub, member('one', 'BB-1'), member('two', 'CC'), member('three', 'BB-2'), member('four', 'AA-1')],
  ],
  [undefined, [hub, member('one', 'AA-1'), member('two')]],
  [undefined, []],
])('asks for the hubs %s', async (mac_address, devices) => {
  vi.mocked(fetch).mockClear();
  write('records.devices', Object.fromEntries(devices.map(device => [device.id, device])));
  await fetchMissingDeviceHubs();
  const asked = vi.mocked(fetch).mock.calls.map(([type, params]) => [type, params]);
  expect(asked).toEqual(mac_address === undefined ? [] : [['devices', { mac_address }]]);
});
