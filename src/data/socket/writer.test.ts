/*
 * Sends device commands with the Bluetooth, TCP and WebSocket modules mocked, and checks by which
 * way each one leaves and with what content. The code between, from the senders through `writeTo`
 * to the choice of ways, runs for real. A test steers that choice through the Bluetooth state in
 * the store and through what the mocks return. `beforeEach` goes back to a state without a link,
 * where commands go through the cloud.
 */
import * as tcp from '@/lib/tcp/rk41-gen1';
import * as websocket from '@/lib/websocket/core';
import { beforeEach, expect, it, vi } from 'vitest';
import { clear, write } from '@/db/core';
import {
  getBatteryInfo,
  getNetworkStatus,
  rainDelay,
  setActivePrograms,
  setDateTime,
  setProgram,
  setServerHostName,
  setTime,
  stopWatering,
  waterStations,
} from './writer';
import { getSocketForDevice } from '@/lib/ble/core';
import { publishAppState } from '@/lib/app-state';
import { writeTo } from './write';

vi.mock('@/lib/ble/core');
vi.mock('@/lib/tcp/rk41-gen1');
vi.mock('@/lib/websocket/core');

const ble = vi.fn();
const [overCloud, overTcp] = [vi.mocked(websocket.send), vi.mocked(tcp.write)];
const sent = () => overCloud.mock.lastCall?.[0];

beforeEach(() => {
  // The times expected below follow from this one: 10:00 UTC is 19:00 in Tokyo, the zone of
  // `front`, which is 9 × 3,600 = 32,400 seconds ahead.
  vi.useFakeTimers({ now: Date.parse('2026-06-01T10:00:00Z') });
  vi.spyOn(console, 'log').mockReturnValue();
  // This drops implementations as well as calls, so the socket for `front` has to be set after it.
  vi.resetAllMocks();
  vi.mocked(getSocketForDevice).mockImplementation(id => (id === 'front' ? ble : undefined));
  write([
    [
      'records.devices',
      {
        front: { id: 'front', user_id: 'me', mac_address: 'aa01', timezone: { timezone_id: 'Asia/Tokyo' } },
        back: { id: 'back', user_id: 'me', mac_address: 'aa02' },
      },
    ],
    ['common', { session: { user_id: 'me' }, 'active-device-id': 'front' }],
    ['sockets', {}],
  ]);
});

it.each([
  ['nothing linked', undefined, undefined, 'front', overCloud],
  ['Bluetooth ready', 'device-ready', undefined, 'front', ble],
  ['Bluetooth syncing', 'syncing', undefined, 'front', ble],
  ['Bluetooth still connecting', 'device-connecting', undefined, 'front', overCloud],
  ['Bluetooth ready for another device', 'device-ready', undefined, 'back', overCloud],
  ['Bluetooth and its own access point', 'device-ready', 'front', 'front', ble],
  ['its own access point', undefined, 'front', 'front', overTcp],
  ['the access point of another device', undefined, 'front', 'back', overCloud],
] as const)('takes the most direct way: %s', async (_what, state, accessPoint, deviceId, way) => {
  if (state !== undefined) {
    write('sockets.ble.state-machine', { state: `ble-state/${state}`, mac_address: 'aa01' });
  }
  vi.mocked(tcp.connectedDeviceId).mockReturnValue(accessPoint);
  await writeTo(deviceId, { event: 'skip_active_station' });
  const calls = [ble, overTcp, overCloud].map(one => one.mock.calls.length);
  // Skipping a station doesn't end all watering, so `waysFor` leaves one way. Counting the calls
  // of all three also catches a second copy by another way.
  expect(calls).toEqual([ble, overTcp, overCloud].map(one => (one === way ? 1 : 0)));
  expect(way).toHaveBeenCalledWith({ event: 'skip_active_station', device_id: deviceId });
});

// Each row gives what the Bluetooth write does, whether the cloud takes the command, and what
// `writeTo` must resolve with: true once one way succeeds, false when none does.
it.each([
  ['Bluetooth hangs', () => new Promise<never>(() => {}), true, true],
  ['Bluetooth fails', () => Promise.reject(new Error('gone')), true, true],
  ['the cloud is out of reach', () => Promise.resolve(), false, true],
  ['all fail', () => Promise.reject(new Error('gone')), false, false],
])('stops the water by every way at once: %s', async (_what, writeBle, isCloudThere, isSent) => {
  write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'aa01' });
  ble.mockImplementation(writeBle);
  overCloud.mockResolvedValue(isCloudThere);
  // Without a signal `writeToAny` holds nothing back. With one, the row where Bluetooth hangs
  // would wait for a timer that nobody moves on here.
  expect(await writeTo('front', { event: 'stop_watering' })).toBe(isSent);
  const device_id = 'front';
  expect(ble).toHaveBeenLastCalledWith({ event: 'stop_watering', device_id });
  // The cloud is given the stop as manual mode without stations, while Bluetooth gets the command
  // as it is.
  expect(overCloud).toHaveBeenLastCalledWith({
    event: 'change_mode',
    mode: 'manual',
    stations: [],
    device_id,
  });
});

// The number says when the cloud's copy is due. At 0 the failed first write wins the race in
// `writeToAny`. Otherwise `directMs` has to pass, even if Bluetooth took the command, because the
// signal that would tell of an answer is never aborted.
it.each([
  ['at once when Bluetooth fails', () => Promise.reject(new Error('gone')), 0],
  ['soon when Bluetooth hangs', () => new Promise<never>(() => {}), 2_000],
  ['soon when no answer comes', () => Promise.resolve(), 2_000],
])('stops the water through the cloud, too, %s', async (_what, writeBle, afterMs) => {
  write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'aa01' });
  ble.mockImplementation(writeBle);
  vi.useFakeTimers();
  void writeTo('front', { event: 'stop_watering' }, new AbortController().signal);
  // For 2,000 this stops at 1,000, when the cloud must have got nothing yet; for 0 it just lets
  // pending promises run.
  await vi.advanceTimersByTimeAsync(afterMs / 2);
  expect(overCloud).toHaveBeenCalledTimes(afterMs === 0 ? 1 : 0);
  await vi.advanceTimersByTimeAsync(afterMs / 2);
  expect(overCloud).toHaveBeenCalledTimes(1);
  vi.useRealTimers();
});

it('stops the water through the cloud, too, before the phone lets an app that was put away stand still', async () => {
  write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'aa01' });
  void writeTo('front', { event: 'stop_watering' }, new AbortController().signal);
  publishAppState('background');
  // No time passes, so it is the news of the background that releases the copy, not `directMs`.
  await vi.advanceTimersByTimeAsync(0);
  expect(overCloud).toHaveBeenCalledTimes(1);
});

it('sends nothing without a device, nor by another way than the one that is there', async () => {
  clear('common.active-device-id');
  await expect(stopWatering(undefined)).rejects.toThrow('no-socket');
  // `aa02` is the address of `back`, for which the mock has no socket. The command must then fail
  // rather than go through the cloud.
  write('sockets.ble.state-machine', { state: 'ble-state/device-ready', mac_address: 'aa02' });
  await expect(rainDelay('back', 0)).rejects.toThrow('no-socket');
  expect(overCloud).not.toHaveBeenCalled();
});

const program = {
  id: 'p',
  device_id: 'front',
  program: 'b',
  budget: 50,
  program_end_date: null,
  name: 'Lawn',
};

// Each row pairs a call with the command that the cloud must get, without the `device_id` that
// `writeTo` adds. Fields of the app's own, such as `added-at` or a program's `id`, must not go
// along. `setTime` sends two commands, of which `sent` sees the second.
it.each([
  [
    () =>
      waterStations('front', [{ station: 3, run_time: 0.5, 'added-at': 1 } as { station: 3; run_time: 0.5 }]),
    { event: 'change_mode', mode: 'manual', stations: [{ station: 3, run_time: 0.5 }] },
  ],
  [() => rainDelay('front', 0), { event: 'rain_delay', delay: 0 }],
  [() => getNetworkStatus('front'), { event: 'get_network_status', network_interface: 'wifi_interface' }],
  [() => setProgram('front', program), { event: 'set_program', program: 'b', budget: 50, name: 'Lawn' }],
  [
    () => setActivePrograms('front', [program, { program: '' }]),
    { event: 'set_active_programs', programs: ['b'] },
  ],
  [() => setDateTime(), { event: 'set_date_time', current_time_iso8601: '2026-06-01T19:00:00.000+09:00' }],
  [
    () => setTime(),
    { event: 'set_epoch_time', time_sec_epoch_utc: 1_780_308_000, timezone_offset_sec: 32_400 },
  ],
  [
    () => setServerHostName({ host: 'gate.test' }),
    { event: 'set_server_host_name', server_host_name: 'gate.test' },
  ],
])('%s', async (write, command) => {
  await write();
  expect(sent()).toEqual({ ...command, device_id: 'front' });
});

it('puts no program without a slot on a device', async () => {
  // `writer` builds the command before it calls `writeTo`, so an error in building rejects with
  // nothing sent.
  await expect(setProgram('front', { name: 'Saved' })).rejects.toThrow('no slot');
  expect(overCloud).not.toHaveBeenCalled();
});

// Undefined stands for a device without a battery, where `getBatteryInfo` returns before it sends
// anything.
it.each([
  ['RK42-0001', undefined],
  ['DP41-0001', 'get_device_health'],
  ['DP52-0001', 'get_battery_status'],
])('asks a %s for its battery in its own way', async (hardware_version, event) => {
  await getBatteryInfo({ id: 'back', hardware_version });
  expect(sent()).toEqual(event === undefined ? undefined : { event, device_id: 'back' });
});
