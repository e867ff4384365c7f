/*
 * Drives `open` and `close` against a mocked phone, whose link and app state the tests swap
 * through `phone`. Whether the phone answers MTU requests is remembered across tests, so the test
 * that expects a rejection must be the first to get as far as that request.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { close, open } from './connection';
import { getDevice } from './peripheral';
import { getState } from './state-machine';
import { minMtu } from '@/lib/protocol/ble';
import { publishAppState } from '../app-state';
import { write } from '@/db/core';

/**
 * Hoisted because the mock factories below run before the imports. They look up its fields at each
 * call, so a test can replace them later.
 */
const phone = vi.hoisted(() => ({ connect: async () => {}, appState: 'active' }));
vi.mock('@/platform/bluetooth', async original => ({
  ...(await original<object>()),
  connectPeripheral: () => phone.connect(),
  // Slower than the last test's first second, yet within the five that `central` allows.
  disconnectPeripheral: () => new Promise(resolve => setTimeout(resolve, 1_500)),
  retrieveServices: async () => {},
  startNotifications: async () => {},
  // Never settles, so only the five-second limit in `central` ends it, with a `TimedOut`.
  requestMtu: () => new Promise(() => {}),
}));
vi.mock('@/platform/app-state', () => ({ appState: () => phone.appState }));

const device = { mac_address: 'aa01', 'ble-id': 'p1', provisioned: true, mtu: 185 };

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  write([
    [['sockets', 'ble', 'devices', 'aa01'], device],
    ['sockets.ble.state-machine', { state: 'ble-state/device-found', mac_address: 'aa01' }],
  ]);
});

it('begins with short packets, and gets nowhere without a key', async () => {
  await expect(open(device, {}, new AbortController().signal)).rejects.toThrow('No network key');
  // The stored 185 was overwritten before the phone was asked to connect, so it is gone although
  // the link failed.
  expect(getDevice(device)?.mtu).toBe(minMtu);
});

it('waits for a far device while nobody sees the app, and not much longer once somebody does', async () => {
  vi.useFakeTimers();
  phone.connect = () => new Promise(() => {});
  phone.appState = 'background';
  const ended = vi.fn();
  open(device, {}, new AbortController().signal).catch(ended);
  await vi.advanceTimersByTimeAsync(3_600_000);
  expect(ended).not.toHaveBeenCalled();
  // Only now does the 15-second limit start; in the background the hour passed without any timer.
  publishAppState('active');
  await vi.advanceTimersByTimeAsync(15_000);
  expect(ended).toHaveBeenCalledOnce();
});

/** Links to the device while nothing gets in the way. Tells how that ended. */
async function link() {
  vi.useFakeTimers();
  phone.connect = async () => {};
  phone.appState = 'active';
  // Lets the link get past the network step without a key.
  const found = { ...device, 'bootloader-mode': true };
  write([
    [['sockets', 'ble', 'devices', 'aa01'], found],
    ['sockets.ble.state-machine', { state: 'ble-state/device-found', mac_address: 'aa01' }],
  ]);
  // Settling handles a rejection that comes while the clock is being advanced.
  const outcome = Promise.allSettled([open(found, {}, new AbortController().signal)]);
  // Covers the pause of 500 ms and the 5,000 ms limit: an unanswered request rejects at 5.5
  // seconds.
  await vi.advanceTimersByTimeAsync(6_000);
  const [{ status }] = await outcome;
  return [status, getState()];
}

it('asks for longer packets no more once the phone has left that unanswered', async () => {
  // The state is ready even here, because that transition comes before the MTU request.
  expect(await link()).toEqual(['rejected', 'ble-state/device-ready']);
  expect(await link()).toEqual(['fulfilled', 'ble-state/device-ready']);
});

it('is over for everybody only once the phone has let go', async () => {
  await link();
  const isOver = vi.fn();
  void close();
  // Joins the close already under way, so it too waits the full 1.5 seconds.
  void close().then(isOver);
  await vi.advanceTimersByTimeAsync(1_000);
  expect(isOver).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1_000);
  expect(isOver).toHaveBeenCalledOnce();
  expect(getState()).toBe('ble-state/device-disconnected');
});
