/*
 * Takes the app's Bluetooth code through one link with a simulated timer, from scanning to the
 * final stop. Each step starts from the state that the one before left in the state machine and in
 * the database, so the order of the steps matters.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { clear, read, write } from '@/db/core';
import { connectToDevice, disconnect, scan, stop, stopScan } from '@/lib/ble/core';
import { getState, isDeviceConnecting } from '@/lib/ble/state-machine';

/**
 * Hoisted code runs before the static imports, so the simulator is up when the app's modules load.
 */
const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

const near = () => Object.keys(read('sockets.ble.devices', {})).length;

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  clear('sockets');
  write('system.os', 'android');
});

it('notes the devices that are near, until it is told to stop', async () => {
  const scanned = scan(30);
  await vi.waitFor(() => expect(near()).toBe(8));
  expect(getState()).toBe('ble-state/scanning');
  await stopScan();
  expect(getState()).toBe('ble-state/scan-stopped');

  const timer = { mac_address: simulator.device('front_garden').mac };
  const linked = connectToDevice(timer, {
    'network-key': simulator.device('front_garden').state.network_key,
  });
  // Whoever asks again gets the same link.
  expect(connectToDevice(timer)).toBe(linked);
  // The scan was not awaited when it began, since the test had to act while it ran.
  await Promise.all([scanned, linked]);
  expect(await disconnect({ mac_address: 'other' })).toBe(false);
  expect(getState()).toBe('ble-state/device-ready');
  expect(simulator.radios.isTaken(simulator.device('front_garden'))).toBe(true);

  await stop();
  expect([getState(), near(), isDeviceConnecting(timer)]).toEqual(['ble-state/blm-stopped', 0, false]);
  expect(simulator.radios.isTaken(simulator.device('front_garden'))).toBe(false);
});
