import { beforeEach, expect, it, vi } from 'vitest';
import { buildTavloDevice, getDevice, onDiscoverPeripheral } from './peripheral';
import { clear, write } from '@/db/core';

const heard = (bytes: readonly number[], name?: string) => ({ id: 'p', name, rssi: -60, bytes });
const rk42 = 19;

it.each([
  ['its own data', [0x4e, 0x58, rk42, 0x10, 0, 0x33, 0x22, 0x11], undefined, '112233', {}],
  [
    'what Android puts before it',
    [2, 1, 6, 9, 255, 0x4e, 0x58, rk42, 0x10, 0, 3, 2, 1],
    undefined,
    '010203',
    {},
  ],
  ['its name', [0x4e, 0x58, rk42, 0x10, 0, 3, 2, 1], 'TAVLO_A1B2C3', 'a1b2c3', {}],
  ['its name alone', [0x4e, 0x58, rk42, 0], 'tavlo_a1b2c3', 'a1b2c3', {}],
  ['a new device', [0x4e, 0x58, rk42, 0x90, 0, 3, 2, 1], undefined, '010203', { provisioned: false }],
  ['an update', [0x4e, 0x58, rk42, 0x30, 0, 3, 2, 1], undefined, '010203', { 'bootloader-mode': true }],
])('knows a device by %s', (_how, bytes, name, end, more) => {
  expect(buildTavloDevice(heard(bytes, name))).toMatchObject({
    'ble-id': 'p',
    mac_address: `0a1b2c${end}`,
    'device-model': 'device-model/rk42',
    'bootloader-mode': false,
    provisioned: true,
    ...more,
  });
});

it.each([
  ['another maker', [0x4e, 0x59, rk42, 0x10, 0, 3, 2, 1], undefined],
  ['an unknown type', [0x4e, 0x58, 0, 0x10, 0, 3, 2, 1], undefined],
  ['no address', [0x4e, 0x58, rk42, 0, 0, 3, 2, 1], 'tavlo_a1b2c3d'],
  ['half an address', [0x4e, 0x58, rk42, 0x10, 0, 3], undefined],
  ['nothing', [], 'tavlo_a1b2c3'],
])('passes over %s', (_what, bytes, name) => {
  expect(buildTavloDevice(heard(bytes, name))).toBeUndefined();
});

beforeEach(() => clear('sockets'));

it('forgets nothing of a linked device that is heard late', () => {
  vi.spyOn(console, 'log').mockReturnValue();
  const mac_address = '0a1b2c010203';
  const advertisement = heard([0x4e, 0x58, rk42, 0x10, 0, 3, 2, 1]);
  write('sockets.ble.state-machine.state', 'ble-state/scanning-for-device');
  onDiscoverPeripheral(advertisement);
  write(['sockets', 'ble', 'devices', mac_address, 'mtu'], 185);
  write('sockets.ble.state-machine.state', 'ble-state/device-connecting');
  onDiscoverPeripheral(advertisement);
  expect(getDevice({ mac_address })?.mtu).toBe(185);
});
