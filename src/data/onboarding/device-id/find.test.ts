/*
 * Runs the device search against the simulator and checks how it tells people's own timers from a
 * stranger's. The account's devices aren't loaded beforehand, so the search has to learn from the
 * cloud whose timer it hears. Each test begins a pass of its own and ends it afterwards.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest';
import { beginPass, endPass } from '../pass';
import type { FindOutcome } from './find';
import { findDevice } from './find';
import { runUntil } from '@/data/testing/set-up';
import { startApp } from '@/data/testing/app';
import { unbox } from '@simulator/devices/boxes';
import { write } from '@/db/core';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  // The phone has loaded none of the devices: they lie on a later page.
  await startApp(simulator);
  write('system.os', 'android');
  beginPass({ flow: 'onboarding/rk42-flow', 'devices-onboarded': [] });
});
afterEach(endPass);

async function find(): Promise<FindOutcome['outcome'] | undefined> {
  let found: FindOutcome | undefined;
  // Not awaited: the search waits on timers and the simulator, which the next line keeps running
  // until an outcome is there.
  void findDevice(new AbortController().signal).then(outcome => (found = outcome));
  await runUntil(simulator, () => found !== undefined);
  return found?.outcome;
}

it('asks nobody to reset their own timer, however many they have, but a stranger’s', async () => {
  const own = simulator.device('front_garden').mac;
  for (const { mac } of simulator.devices) {
    if (mac !== own) simulator.faults.add({ device: mac, fault: 'outOfReach' });
  }
  expect(await find()).toBe('not-found');
  // The own timer is still heard; one stranger's beside it is enough to change the outcome.
  unbox(simulator, 'rk42', 'of-others');
  expect(await find()).toBe('in-use');
});
