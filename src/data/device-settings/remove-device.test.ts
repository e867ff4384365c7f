import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { read, readDevice } from '@/db/core';
import { startDeviceSession, stopDeviceSession, switchDevice } from '@/data/active-device';
import { fetch } from '@/data/fetch';
import { removeDevice } from './remove-device';
import { showState } from '@simulator/devices/states';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());
vi.mock('@/lib/navigation');

const id = 'front_garden';
const mac = '0a1b2c000001';
/** It goes on, whatever the cloud knows of it. */
const stateNow = () => {
  const { run, usual_mode } = simulator.devices.find(one => one.mac === mac)!.state;
  return { isWatering: run !== undefined, usual_mode };
};
const visit = new AbortController().signal;

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  simulator.clock.speed = 1;
  await startApp(simulator);
  startDeviceSession();
  showState(simulator, 'watering-by-hand');
  await fetch('devices');
  await switchDevice(readDevice('back_garden'));
});
afterEach(stopDeviceSession);

it('a timer that is removed waters no more', async () => {
  expect(await removeDevice(readDevice(id), visit)).toBe(true);
  expect(stateNow()).toEqual({ isWatering: false, usual_mode: 'off' });
  expect(read(['records', 'devices', id])).toBeUndefined();
});

it('a timer that the cloud keeps goes on with its programs', async () => {
  simulator.faults.add({ path: `/api/devices/${id}`, method: 'DELETE', fault: 'answers', status: 500 });
  await expect(removeDevice(readDevice(id), visit)).rejects.toThrow('keeps');
  await vi.waitFor(() => expect(stateNow().usual_mode).toBe('auto'));
});

it('nobody removes a timer that they can not stop without knowing it', async () => {
  for (const fault of ['offline', 'outOfReach'] as const) simulator.faults.add({ device: mac, fault });
  await fetch('device', id);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const removed = removeDevice(readDevice(id), visit);
  for (let second = 0; second < 40; second += 1) {
    await vi.advanceTimersByTimeAsync(1_000);
    await new Promise(resolve => setImmediate(resolve));
  }
  vi.useRealTimers();
  expect([await removed, read(['records', 'devices', id])?.id]).toEqual([false, id]);
  expect(await removeDevice(readDevice(id), visit, true)).toBe(true);
  // The cloud tells a timer nothing when it is removed.
  expect(stateNow()).toEqual({ isWatering: true, usual_mode: 'auto' });
});
