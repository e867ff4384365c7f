/*
 * Checks what home tells about a device: the body it shows, the icon and the word for its
 * connection, its next wake time, and the steps of a rain delay. The functions look into shared
 * app state as well as at the device they are given. Records, navigation and sockets are therefore
 * cleared before each test, the user is set again, and the clock is held at one moment from which
 * the cases count their minutes.
 */
import {
  type Condition,
  type Situation,
  conditionFor,
  conditionText,
} from '@/data/watering-status/condition';
import { type HomeBody, bodyFor } from './body';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, write } from '@/db/core';
import { connectionIcon, connectionState } from './connection';
import type { BleState } from '@/schema/ble';
import type { DeviceRecord } from '@/schema/device';
import { nextWakeTime } from './wake-time';
import { noteBootloader } from '@/data/device/stuck';
import { stepDays } from './rain-delay';

const now = Date.parse('2024-05-01T12:00:00Z');

beforeEach(() => {
  clear('records', 'navigation', 'sockets');
  write('common.session', { user_id: 'me' });
  vi.useFakeTimers({ now });
});

describe('what home shows', () => {
  // Where several things are true at once, these cases fix which one wins: watering goes before
  // switched off, an empty battery or a broken update before out of reach, and out of reach before
  // switched off.
  it.each<[string, Condition, Situation]>([
    ['a timer at rest', 'ready', {}],
    ['one that waters', 'watering', { isWatering: true }],
    ['one that waters although it is switched off', 'watering', { isWatering: true, isOff: true }],
    ['one that is switched off', 'switched-off', { isOff: true }],
    ['one that was off when it was last seen', 'offline', { isOff: true, isOutOfReach: true }],
    ['one that an update has left without software', 'stuck', { isStuck: true, isOutOfReach: true }],
    ['one that fell asleep while it watered', 'watering', { isAsleep: true, isWatering: true }],
    ['the same, reached by Bluetooth', 'watering', { isAsleep: true, isWatering: true, isLinkedByBle: true }],
    ['an empty battery', 'low-battery', { isLowBattery: true, isOutOfReach: true, isOff: true }],
    ['no mobile network', 'no-signal', { isOutOfReach: true, isOnMobileNetwork: true }],
    ['none yet', 'getting-ready', { isOutOfReach: true, isOnMobileNetwork: true, isNew: true }],
  ])('%s: %s', (_case, condition, situation) => {
    expect(conditionFor(situation)).toBe(condition);
  });

  // Counts back from the held clock, so a negative number gives a moment ahead: -1 is 12:01 UTC.
  const minutesAgo = (minutes: number) => new Date(now - minutes * 60_000).toISOString();
  const controller: DeviceRecord = {
    id: 'd',
    name: 'Lawn',
    type: 'sprinkler_timer',
    user_id: 'me',
    hardware_version: 'JNV-0001',
    network_interface: 'cellular',
    zones: [{ station: 1 }],
  };
  // Ten minutes of watering that began four minutes ago, so the run is still going on at the held
  // time.
  const run = {
    program: 'manual',
    stations: [{ station: 1, run_time: 10 }],
    current_station: 1,
    started_watering_station_at: minutesAgo(4),
  };

  // A cellular controller is getting ready 20 hours after it was created, but no longer after 48,
  // nor once it has been connected. The cases leave open where between 20 and 48 hours the limit
  // lies.
  it.each<[HomeBody, Partial<DeviceRecord>]>([
    ['getting-ready', { created_at: minutesAgo(20 * 60) }],
    ['no-signal', { created_at: minutesAgo(48 * 60) }],
    ['no-signal', { created_at: minutesAgo(20 * 60), last_connected_at: minutesAgo(19 * 60) }],
    ['offline', { created_at: minutesAgo(20 * 60), network_interface: 'wifi' }],
    ['ready', { last_connected_at: minutesAgo(3) }],
    ['watering', { is_connected: true, status: { watering_status: run } }],
    ['switched-off', { is_connected: true, status: { run_mode: 'off' } }],
    // Nobody has to add the zone of a single outlet, or to say where it is.
    ['ready', { is_connected: true, zones: [], num_stations: 1 }],
    // Its set-up broke off, perhaps on another phone.
    ['no-timers', { name: undefined, network_interface: 'wifi' }],
  ])('%s, for %j', (body, changes) => {
    const device = { ...controller, ...changes };
    // The device has to be stored as well as passed on, because bodyFor also looks for a sprinkler
    // timer through getDevice.
    write('records.devices', { d: device });
    expect(bodyFor(device)).toBe(body);
  });

  it('offers a first timer to who has none', () => {
    // No device is stored here, so none is found, and that goes before being switched off. Only a
    // device that waters would still show its condition.
    expect(bodyFor({ id: '', status: { run_mode: 'off' } })).toBe('no-timers');
  });

  it('knows of an update that broke off, also after a new start, until the timer was met again', () => {
    const device = { ...controller, mac_address: '0a1b2c', last_connected_at: minutesAgo(30) };
    write('records.devices', { d: device });
    noteBootloader(device, true);
    expect([bodyFor(device), conditionText(device)]).toEqual(['stuck', 'firmware-update-required.title']);
    // The note was taken at the held time of 12:00, so a connection at 12:01 comes after it and
    // ends the stuck state, though the note is still there.
    expect(bodyFor({ ...device, last_connected_at: minutesAgo(-1) })).toBe('ready');
    noteBootloader(device, false);
    expect([bodyFor(device), conditionText(device)]).toEqual(['no-signal', 'disconnected']);
  });

  it('returns from the tips when another device has none', () => {
    write('records.devices', { d: { ...controller, is_connected: true } });
    write('navigation.tab', 'for-you');
    // The tab stays on the tips for both countries. Where hasForYou finds none, bodyFor falls back
    // to the condition.
    const at = (country: string) => bodyFor({ ...controller, is_connected: true, address: { country } });
    expect([at('US'), at('DE')]).toEqual(['for-you', 'ready']);
  });
});

describe('how the device is reached', () => {
  const mac_address = '0a1b2c';
  // The link carries the address that the devices below have, too, which makes it theirs.
  const link = (state: BleState) => write('sockets.ble.state-machine', { state, mac_address });
  const online = { is_connected: true };

  // Links are given as functions because the table is built before beforeEach clears the sockets;
  // one written at once would be gone. The first two devices are online as well, which shows that
  // Bluetooth goes before the cloud.
  it.each<[string, string, Partial<DeviceRecord>, (() => void)?]>([
    ['bluetooth', 'RK42-0001', online, () => link('ble-state/device-ready')],
    ['bluetooth-connect', 'RK42-0001', online, () => link('ble-state/device-connecting')],
    ['ethernet', 'JNV-0001', { ...online, network_interface: 'ethernet' }],
    ['ethernet-cable-off', 'JNV-0001', { network_interface: 'ethernet' }],
    ['signal-cellular-3', 'JNV-0001', { ...online, network_interface: 'cellular' }],
    ['signal-cellular-connected-no-internet-4-bar', 'JNV-0001', { network_interface: 'cellular' }],
    ['wifi', 'RK42-0001', online],
    ['wifi-off', 'RK42-0001', {}],
    ['bluetooth-off', 'DP52-0001', {}],
    ['bluetooth-off', 'DP41-0001', {}],
    ['bluetooth-off', 'PDG-0001', {}],
  ])('%s: %s with %j', (icon, hardware_version, changes, prepare) => {
    prepare?.();
    expect(connectionIcon({ id: 'd', user_id: 'me', mac_address, hardware_version, ...changes })).toBe(icon);
  });

  // The Bluetooth link is there in all three cases. The word becomes 'online' only where the
  // device is connected to the cloud and the phone's own websocket is, too.
  it.each([
    ['bluetooth', 'bluetooth', 'only Bluetooth leads to it', {}, 'connected'],
    ['bluetooth', 'bluetooth', 'the phone has no network', online, 'disconnected'],
    ['online', 'connected', 'the cloud does, too', online, 'connected'],
  ] as const)('in a word: %s, %s, where %s', (state, text, _where, changes, cloud) => {
    link('ble-state/device-ready');
    write('sockets.websocket.core-websocket.connection-state', cloud);
    const device = { id: 'd', user_id: 'me', mac_address, hardware_version: 'RK42-0001', ...changes };
    expect([connectionState(device), conditionText(device)]).toEqual([state, text]);
  });
});

// Wakes are minutes from midnight, in no fixed order: 360 is 06:00 and 1080 is 18:00. At 06:00:30
// the wake of 06:00 is already past, so 1080 is next; after 18:00 it goes on with the first of the
// next day.
it.each([
  ['05:00', [1080, 360], 360],
  ['06:00', [1080, 360], 1080],
  ['18:01', [1080, 360], 360],
  ['23:59', [720], 720],
  ['08:00', [1080, 360, 540], 1080],
  ['08:00', [], undefined],
])('at %s a device that wakes at %j does so next at %s', (time, wakes, next) => {
  const sleep_settings = wakes.map(minutes => ({ time_to_wake_mins_from_midnight: minutes }));
  const device = {
    id: 'd',
    timezone: { timezone_id: 'Europe/Berlin' },
    cellular_settings: { sleep_settings },
  };
  // The offset is Berlin's summer time, so the times in the table are those of the device's own
  // clock, wherever the test runs.
  expect(nextWakeTime(device, Date.parse(`2024-05-01T${time}:30+02:00`))).toBe(next);
});

it('the days of a rain delay go round', () => {
  // The choices form a ring in which 32 and 2 are neighbours.
  expect([stepDays(32, 1), stepDays(2, -1), stepDays(10, -1)]).toEqual([2, 32, 9]);
});
