import { askToUpdateModal, isOffered, offerUpdate } from './offer';
import { beforeEach, expect, it, vi } from 'vitest';
import { clear, read, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { checkForFirmwareUpdate } from './run';

vi.mock('./run');

const mac_address = '0a1b2c000004';
const hose = {
  id: 'd',
  type: 'sprinkler_timer',
  user_id: 'me',
  mac_address,
  hardware_version: 'DP41-0001',
} as const;

const link = () => write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address });
const check = () => write('common.checked-firmware-on-homescreen', true);
const getStuck = () =>
  write(['sockets', 'ble', 'devices', mac_address], { mac_address, 'ble-id': 'p', 'bootloader-mode': true });
const update = () => write('common.firmware-update.d', { state: 'installing' });

beforeEach(() => {
  clear('sockets', 'common', 'records');
  write('common.session', { user_id: 'me' });
});

it.each<[string, readonly (() => void)[], Partial<DeviceRecord>, boolean]>([
  ['one that the phone is linked to', [link], {}, true],
  ['one that is far away', [], {}, false],
  ['one that was just asked about', [link, check], {}, false],
  ['one that is stuck', [getStuck, check], {}, true],
  ['one that gets it already', [getStuck, update], {}, false],
  ['one that is stuck, and somebody else’s', [getStuck], { user_id: 'owner' }, false],
  ['one in the Wi-Fi', [], { hardware_version: 'RK42-0001', is_connected: true }, false],
])('home offers new software for %s', (_name, happen, more, isExpected) => {
  for (const one of happen) one();
  expect(isOffered({ ...hose, ...more })).toBe(isExpected);
});

it('home offers it later to who has gone on, or is busy with another dialog', async () => {
  write('records.devices.d', hose);
  link();
  const left = new AbortController();
  vi.mocked(checkForFirmwareUpdate).mockImplementationOnce(async () => {
    left.abort();
    return {};
  });
  await offerUpdate(hose, left.signal);
  const { signal } = new AbortController();
  vi.mocked(checkForFirmwareUpdate).mockResolvedValue({});
  write('common.modal-stack', ['name']);
  await offerUpdate(hose, signal);
  expect(read('common.modal-stack')).toEqual(['name']);
  clear('common.modal-stack');
  await offerUpdate(hose, signal);
  expect(read('common.modal-stack')).toEqual([askToUpdateModal]);
  clear('common.modal-stack');
  await offerUpdate(hose, signal);
  expect(read('common.modal-stack')).toBeUndefined();
});
