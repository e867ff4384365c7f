import { expect, it, vi } from 'vitest';
import { getDevice } from './peripheral';
import { minMtu } from '@/lib/protocol/ble';
import { open } from './connection';
import { write } from '@/db/core';

vi.mock('@/platform/bluetooth', async original => ({
  ...(await original<object>()),
  connectPeripheral: async () => {},
  retrieveServices: async () => {},
}));

it('begins with short packets, and gets nowhere without a key', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  const device = { mac_address: 'aa01', 'ble-id': 'p1', mtu: 185 };
  write([
    [['sockets', 'ble', 'devices', 'aa01'], device],
    ['sockets.ble.state-machine', { state: 'ble-state/device-found', mac_address: 'aa01' }],
  ]);
  await expect(open(device, {}, new AbortController().signal)).rejects.toThrow('No network key');
  expect(getDevice(device)?.mtu).toBe(minMtu);
});
