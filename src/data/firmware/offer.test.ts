import { beforeEach, expect, it } from 'vitest';
import { clear, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { isOffered } from './offer';

const mac_address = '0a1b2c000004';
const hose = { id: 'd', type: 'sprinkler_timer', mac_address, hardware_version: 'DP41-0001' } as const;

const link = () => write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address });
const check = () => write('common.checked-firmware-on-homescreen', true);
const getStuck = () =>
  write(['sockets', 'ble', 'devices', mac_address], { mac_address, 'ble-id': 'p', 'bootloader-mode': true });
const update = () => write('common.firmware-update.d', { state: 'installing' });

beforeEach(() => clear('sockets', 'common.checked-firmware-on-homescreen', 'common.firmware-update'));

it.each<[string, readonly (() => void)[], Partial<DeviceRecord>, boolean]>([
  ['one that the phone is linked to', [link], {}, true],
  ['one that is far away', [], {}, false],
  ['one that was just asked about', [link, check], {}, false],
  ['one that is stuck', [getStuck, check], {}, true],
  ['one that gets it already', [getStuck, update], {}, false],
  ['one in the Wi-Fi', [], { hardware_version: 'RK42-0001', is_connected: true }, false],
])('home offers new software for %s', (_name, happen, more, isExpected) => {
  for (const one of happen) one();
  expect(isOffered({ ...hose, ...more })).toBe(isExpected);
});
