/*
 * Checks which steps ensureConnected and connectBle take to reach a device, with the Bluetooth
 * core and the active-device functions mocked so that no real link comes about. The cases differ
 * in the device record and in the link state that they write to the store.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { clear, write } from '@/db/core';
import { connectBle, ensureConnected } from './ble-connect';
import { setBleSocket, setWebsocket, switchDevice } from '@/data/active-device';
import type { DeviceRecord } from '@/schema/device';
import { connectToDevice } from '@/lib/ble/core';

vi.mock('@/lib/ble/core');
vi.mock('@/data/active-device');

const timer: DeviceRecord = { id: 'd', mac_address: 'aa', user_id: 'me', hardware_version: 'RK42-0001' };
const system = { ...timer, hardware_version: 'PDG-0001', network_interface: 'cellular' } as const;
const online = { is_connected: true, status: { cellular_network_status: { network_operator: 'Air' } } };

beforeEach(() => {
  vi.resetAllMocks();
  vi.spyOn(console, 'log').mockReturnValue();
  clear('sockets', 'records');
  write('common', { session: { user_id: 'me' }, 'active-device-id': 'd' });
});

/**
 * Gives the names in the order of this object, not in the order of the calls.
 */
const called = () =>
  Object.entries({ setBleSocket, connectToDevice, switchDevice })
    .filter(([, step]) => vi.mocked<(device: DeviceRecord) => unknown>(step).mock.calls.length > 0)
    .map(([name]) => name);

// The online system still needs a link, since isReachable doesn't count the cloud for its model. A
// link that is coming about is awaited through connectToDevice instead of being started a second
// time.
it.each([
  ['a timer that is online', { ...timer, ...online }, undefined, []],
  ['a timer that is offline', timer, undefined, ['setBleSocket']],
  ['a linked timer', timer, 'device-ready', []],
  ['a timer whose link is being set up', timer, 'device-connecting', ['connectToDevice']],
  ['a system that only listens to Bluetooth', { ...system, ...online }, undefined, ['setBleSocket']],
] as const)('a command to %s', async (_what, device, state, steps) => {
  if (state !== undefined)
    write('sockets.ble.state-machine', { state: `ble-state/${state}`, mac_address: 'aa' });
  await ensureConnected(device);
  expect(called()).toEqual(steps);
});

it('is not sent when no link comes about', async () => {
  vi.mocked(setBleSocket).mockRejectedValue(new Error('not found'));
  await expect(ensureConnected(timer)).rejects.toThrow('not found');
  // Unlike connectBle, ensureConnected doesn't fall back to the cloud but passes the failure on.
  expect(setWebsocket).not.toHaveBeenCalled();
  // With no active device, link goes through switchDevice. The mock changes nothing, so the timer
  // is still not reachable afterwards and link throws.
  clear('common.active-device-id');
  await expect(ensureConnected(timer)).rejects.toThrow('out of reach');
  expect(switchDevice).toHaveBeenCalledWith(timer);
});

it('stays with the cloud when the connect button finds no link', async () => {
  vi.mocked(setBleSocket).mockRejectedValue(new Error('not found'));
  await connectBle(timer);
  expect(setWebsocket).toHaveBeenCalledWith(timer);
});
