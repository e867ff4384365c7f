/*
 * Takes the started app to the background and back against a simulator, and checks that the store
 * then holds what changed meanwhile: the device's name, its run mode and the width of the window.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { appLaunchSetup } from '@/data/app-launch';
import { onAppStateChange } from '@/data/app-state';
import { read } from '@/db/core';
import { startApp } from '@/data/testing/app';
import { stopDeviceSession } from '@/data/active-device';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(async () => {
  await stopDeviceSession();
  await simulator.close();
});

vi.mock('@/lib/navigation');
beforeEach(() => void vi.spyOn(console, 'log').mockReturnValue());

it('finds the device as it is now when people come back, and the window as they set it up', async () => {
  await startApp(simulator);
  await appLaunchSetup();
  const id = read('common.active-device-id', '');
  // The name changes in the simulator's table and the run mode at its device, neither by way of
  // the app's store.
  simulator.tables.devices.merge(id, { name: 'Orchard' });
  simulator.device(id).note({ run_mode: 'off' });
  vi.stubGlobal('innerWidth', 600);

  onAppStateChange('background');
  onAppStateChange('active');
  // The handler isn't awaited, so the test polls for the name.
  await vi.waitFor(() => expect(read(['records', 'devices', id])).toMatchObject({ name: 'Orchard' }));
  expect(read(['records', 'devices', id, 'status', 'run_mode'])).toBe('off');
  expect(read('system.dimensions.width')).toBe(600);
});
