import { beforeEach, expect, test } from 'vitest';
import { clear, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { settingsOf } from './rows';

const device = { id: 'd', user_id: 'me', mac_address: 'm' } satisfies DeviceRecord;

beforeEach(() => {
  clear('records', 'config', 'sockets');
  write('common.session', { user_id: 'me' });
});

const rowsOf = (record: Partial<DeviceRecord>) =>
  settingsOf({ ...device, ...record }).map(({ section, settings }) => `${section}: ${settings.join(' ')}`);

const weather = 'weather: weather-delays watering-restrictions weather-adjustments';
const season = 'season: system-on-off';
const people = 'people: device-sharing';

test.each<[string, string, readonly string[]]>([
  [
    'an outdoor timer',
    'RK42-0001',
    [
      'mode: run-mode',
      'at-device: ui-lockout ui-lights',
      weather,
      season,
      people,
      'connection: update-firmware update-wifi reset-connection',
    ],
  ],
  [
    'an indoor timer',
    'RK40-0001',
    ['mode: run-mode', weather, season, people, 'connection: update-firmware update-wifi reset-connection'],
  ],
  [
    'a timer without Bluetooth',
    'RK41-0001',
    ['mode: run-mode', weather, season, people, 'connection: update-firmware update-wifi reset-connection'],
  ],
  [
    'a controller',
    'JNV-0001',
    [
      'mode: run-mode',
      weather,
      `${season} master-valve-pump-start flow-meters rain-sensors`,
      people,
      'connection: update-firmware update-wifi configure-ethernet configure-cellular reset-connection',
    ],
  ],
  [
    'a hose timer in a mesh',
    'DP41-0001',
    [
      'mode: run-mode',
      'at-device: preset-runtime',
      weather,
      season,
      people,
      'connection: update-firmware move-to-device-group reset-connection led-blink-codes',
    ],
  ],
  [
    'a hose timer behind a hub',
    'DP52-0001',
    [
      'mode: run-mode',
      'at-device: preset-runtime',
      weather,
      season,
      people,
      'connection: update-firmware reset-connection',
    ],
  ],
  ['a hub', 'TL1G2-0001', ['connection: update-firmware update-wifi reset-connection']],
  ['a flood sensor', 'WD1-0001', ['alarms: flood-alerts temp-alerts set-alert-temps auto-shut-off']],
])('%s has its own settings', (_name, hardware_version, rows) => {
  expect(rowsOf({ hardware_version })).toEqual(rows);
});

test('a monitoring system says when it sleeps only while it goes online by its mobile network', () => {
  const rows = (network: Partial<DeviceRecord>) =>
    rowsOf({ hardware_version: 'PDG-0001', ...network }).at(-1);
  expect(rows({ network_interface: 'cellular' })).toBe(
    'connection: update-firmware configure-cellular configure-cellular-power reset-connection',
  );
  expect(rows({})).toBe('connection: update-firmware configure-cellular reset-connection');
});

test('professionals take notes, developers see more, and who may only look sets nothing', () => {
  const timer = { hardware_version: 'RK42-0001' };
  const added = (rows: readonly string[]) => rows.join(' ');
  const usual = added(rowsOf(timer));
  write([
    ['config.env', 'dev'],
    ['system.variant', 'pro'],
  ]);
  expect(added(rowsOf(timer))).toBe(
    usual.replace(season, `notes: notes ${season}`).replace(/$/, ' enable-debug-output'),
  );
  const guest = (control_device: boolean) => {
    write('records.device_authorizations', {
      a: { id: 'a', device_id: 'd', user_id: 'me', abilities: { control_device } },
    });
    return rowsOf({ ...timer, user_id: 'owner' });
  };
  expect(guest(true)).not.toEqual([]);
  expect(guest(false)).toEqual([]);
});
