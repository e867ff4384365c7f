/*
 * Lets the phone learn over Bluetooth that the battery of a simulated offline timer is low, then
 * checks that the value reaches both the phone's store and the simulator's tables.
 */
import { afterAll, expect, it, vi } from 'vitest';
import { setBleSocket, startDeviceSession, stopDeviceSession } from '@/data/active-device';
import { batteryPercent } from '@/data/device';
import { fetch } from '@/data/fetch';
import { readDevice } from '@/db/core';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

it('a battery that runs low without a hub is known as long as people look, and to the cloud', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  await startApp(simulator);
  const timer = simulator.device('greenhouse');
  simulator.faults.add({ device: timer.mac, fault: 'offline' });
  timer.change({ battery: { mv: 2_060 } });
  await fetch('device', 'greenhouse');
  startDeviceSession();
  await setBleSocket(readDevice('greenhouse'));
  // An unknown level counts as 100, so the wait goes on until a real one is there.
  const isLow = () => batteryPercent(readDevice('greenhouse')) ?? 100;
  await vi.waitFor(() => expect(isLow()).toBeLessThan(15));
  await vi.waitFor(() => expect(simulator.tables.devices.find('greenhouse')?.battery?.mv).toBe(2_060));
  // Fetching the device again must not bring back an older, higher level.
  await fetch('device', 'greenhouse');
  expect(isLow()).toBeLessThan(15);
  await stopDeviceSession();
});
