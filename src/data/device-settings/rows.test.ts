/*
 * Checks which settings settingsOf lists and which actions actionsOf offers for several families
 * of devices. Persons and ways of reaching the device are crossed into nine cases, and each case
 * writes its authorization and Bluetooth state to the store before the functions read it. The way
 * may change the actions but not the settings, while the person may change both. The last tests
 * cover settings that hang on the network in use or on the app's configuration.
 */
import { beforeEach, expect, test } from 'vitest';
import { clear, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { actionsOf } from './actions';
import { settingsOf } from './rows';

/**
 * The user is the one of the session below, which makes this person the owner unless a case
 * overrides it. The address is the one that the Bluetooth state names.
 */
const device = { id: 'd', user_id: 'me', mac_address: 'm' } satisfies DeviceRecord;

beforeEach(() => {
  clear('records', 'config', 'sockets');
  write('common.session', { user_id: 'me' });
});

/**
 * One line for each card, such as 'mode: run-mode'. Cards without settings don't appear at all.
 */
const rowsOf = (record: Partial<DeviceRecord>) =>
  settingsOf({ ...device, ...record }).map(({ section, settings }) => `${section}: ${settings.join(' ')}`);

const weather = 'weather: weather-delays watering-restrictions weather-adjustments';
const season = 'season: system-on-off';
const people = 'people: device-sharing';

/** Whose device it is, as the person's authorization says. */
const persons = {
  'its owner': [{}, undefined],
  'a guest': [{ user_id: 'owner' }, { control_device: true }],
  'who may only look': [{ user_id: 'owner' }, { control_device: false }],
} as const;

/**
 * Functions rather than values, because the Bluetooth case also writes to the store and must do so
 * only when its turn comes.
 */
const ways = {
  'in the cloud': () => ({ is_connected: true }),
  'over Bluetooth': () => {
    write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'm' });
    return { is_connected: false };
  },
  'out of reach': () => ({ is_connected: false }),
} as const;

/**
 * Grouped by person, with the ways in the order above: 0 to 2 are the owner's cases, 3 to 5 the
 * guest's, 6 to 8 those of who may only look. The slices further down rely on this.
 */
const everybody = (Object.keys(persons) as (keyof typeof persons)[]).flatMap(person =>
  (Object.keys(ways) as (keyof typeof ways)[]).map(way => [person, way] as const),
);

function meet(person: keyof typeof persons, way: keyof typeof ways): Partial<DeviceRecord> {
  // Drops the authorization and the link of the case before; otherwise a Bluetooth link would leak
  // into 'out of reach'. The session stays, as it is kept under 'common'.
  clear('records', 'sockets');
  const [owner, abilities] = persons[person];
  if (abilities !== undefined) {
    const authorization = { id: 'a', device_id: 'd', user_id: 'me', abilities, heard_at: Date.now() };
    write('records.device_authorizations', { a: authorization });
  }
  return { ...owner, ...ways[way]() };
}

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
])('%s has its own settings, however it is reached, and who may only look sees how they are', (...family) => {
  const [, hardware_version, rows] = family;
  // meet runs while the argument is being built, so the store is ready by the time settingsOf
  // reads it.
  const shown = everybody.map(([person, way]) => rowsOf({ hardware_version, ...meet(person, way) }));
  // Who may only look loses two whole cards and single names from the others: an outdoor timer's
  // weather card shrinks to 'weather-delays watering-restrictions'. The patterns begin with a
  // space, so they only match names that are not the first of their row.
  const expected = {
    'its owner': rows,
    // The hubs are not theirs.
    'a guest': rows.map(row => row.replace(' move-to-device-group', '')),
    'who may only look': rows
      .filter(row => !/^(?:people|connection)/.test(row))
      .map(row => row.replace(/ (?:weather-adjustments|pump-delays|accessory-setup)/g, '')),
  };
  expect(shown).toEqual(everybody.map(([person]) => expected[person]));
});

test('the device in use is reached by Bluetooth, another one is put to use first', () => {
  // The device under test is 'd': passing 'd' as active makes it the one in use, passing 'e' makes
  // it another one.
  const shown = (hardware_version: string, active: string, place: object = { address: { city: 'Boise' } }) =>
    everybody.map(([person, way]) => {
      const met = meet(person, way);
      write('common.active-device-id', active);
      return Object.values(actionsOf({ ...device, ...place, hardware_version, ...met })).join(' ');
    });
  const [connect, disconnect] = ['connect in-use', 'disconnect in-use'];
  expect(shown('RK42-0001', 'd')).toEqual(
    everybody.map(([person, way]) => {
      if (way === 'over Bluetooth') return disconnect;
      return person === 'who may only look' ? 'in-use' : connect;
    }),
  );
  // Its network has a key, which comes with the record only for its owner.
  expect(shown('DP41-0001', 'd').slice(0, 3)).toEqual([connect, disconnect, connect]);
  // The middle three cases are the guest's: no way to connect, but a link that exists can still be
  // ended.
  expect(shown('DP41-0001', 'd').slice(3, 6)).toEqual(['in-use', disconnect, 'in-use']);
  // A timer without Bluetooth offers no connection, not even to its owner.
  expect(shown('RK41-0001', 'd').slice(0, 1)).toEqual(['in-use']);
  expect(shown('RK42-0001', 'e').slice(0, 3)).toEqual(['switch', 'disconnect switch', 'switch']);
  // A flood sensor is not offered to be put to use, and one without an address is offered its
  // set-up instead.
  expect(shown('WD1-0001', 'e').slice(0, 3)).toEqual(['', 'disconnect', '']);
  expect(shown('WD1-0001', 'e', {}).slice(0, 1)).toEqual(['set-up']);
});

test('a monitoring system says when it sleeps only while it goes online by its mobile network', () => {
  // The connection card is the last section, hence the last row.
  const rows = (network: Partial<DeviceRecord>) =>
    rowsOf({ hardware_version: 'PDG-0001', ...network }).at(-1);
  expect(rows({ network_interface: 'cellular' })).toBe(
    'connection: update-firmware configure-cellular configure-cellular-power reset-connection',
  );
  expect(rows({})).toBe('connection: update-firmware configure-cellular reset-connection');
});

test('professionals take notes, and developers see more', () => {
  const timer = { hardware_version: 'RK42-0001' };
  const added = (rows: readonly string[]) => rows.join(' ');
  // Taken before the configuration changes, so that the comparison shows just what the two entries
  // add.
  const usual = added(rowsOf(timer));
  write([
    ['config.env', 'dev'],
    ['system.variant', 'pro'],
  ]);
  // Notes get a card right before the season. The debug setting is the last rule of the last card,
  // so it lands at the very end.
  expect(added(rowsOf(timer))).toBe(
    usual.replace(season, `notes: notes ${season}`).replace(/$/, ' enable-debug-output'),
  );
});
