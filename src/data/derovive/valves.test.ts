/*
 * Checks, on records written anew before each test, how locations yield one flat list of valves
 * and how the settings for a valve are found or, where there are none, made up from its location.
 */
import { beforeEach, expect, it } from 'vitest';
import {
  getDeroviveConfig,
  getDeroviveDevice,
  getDeroviveDevices,
  isDeroviveDeviceSetup,
  isDeviceInDeroviveConfiguration,
} from './valves';
import { write } from '@/db/core';

const valves = (...uids: string[]) => uids.map(uid => ({ uid, name: `Valve ${uid}`, motor_state: 'open' }));
const cellar = {
  derovive_location_id: 'l1',
  derovive_location_name: 'Home',
  derovive_device_id: 'v1',
  derovive_device_name: 'Valve v1',
  devices: [{ device_id: 'flood', flood_alert: true }],
};

beforeEach(() => {
  write('common.session', { user_id: 'me' });
  // The record l1 carries an inner location that must not show up in its valves. l3 has no list of
  // devices, which has to count as an empty one.
  write('records.derovive_locations', {
    l1: { uid: 'l1', name: 'Home', user_id: 'me', location: 'inner', devices: valves('v1', 'v2') },
    l2: { uid: 'l2', name: 'Barn', user_id: 'me', devices: valves('v3') },
    l3: { uid: 'l3' },
  });
  // Here c0 has no settings for valves and the entry for v0 has no devices: a search through all
  // settings must get past both.
  write('records.derovive_configs', {
    c0: { id: 'c0', user_id: 'you' },
    c1: {
      id: 'c1',
      user_id: 'me',
      derovive_device_config: [
        { derovive_device_id: 'v0' },
        cellar,
        { ...cellar, derovive_device_id: 'v2', devices: [] },
      ],
    },
  });
});

it('lists the valves of all locations as devices', () => {
  expect(getDeroviveDevices().map(valve => valve.id)).toEqual(['v1', 'v2', 'v3']);
  expect(getDeroviveDevice('v2')).toEqual({
    uid: 'v2',
    id: 'v2',
    name: 'Valve v2',
    motor_state: 'open',
    type: 'derovive_device',
    user_id: 'me',
    location: { uid: 'l1', name: 'Home', user_id: 'me' },
  });
});

it('gives what is set up for a valve, or a new entry for it', () => {
  // Both calls return the very object that is stored; a copy made at each call would fail here.
  expect(getDeroviveConfig('v1', 'me')).toBe(getDeroviveConfig('v1', 'me'));
  expect(getDeroviveConfig('v1', 'me')).toEqual(cellar);
  expect(getDeroviveConfig('v3', 'me')).toEqual({
    derovive_location_id: 'l2',
    derovive_location_name: 'Barn',
    derovive_device_id: 'v3',
    derovive_device_name: 'Valve v3',
    devices: [],
  });
  // An entry alone is not enough: v2 has one with an empty list, v3 has none, and neither counts
  // as set up.
  expect(['v1', 'v2', 'v3'].map(id => isDeroviveDeviceSetup(id))).toEqual([true, false, false]);
  expect(['flood', 'other'].map(isDeviceInDeroviveConfiguration)).toEqual([true, false]);
});
