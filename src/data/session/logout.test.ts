/*
 * Logs out under the worst conditions and checks that nothing of the person is left. One step
 * throws, another never ends, and a request and a timer are still under way. The first checks
 * follow `logOut` without an await, the later ones give the stragglers time to do harm.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { read, readMmkv, write, writeMmkv } from '@/db/core';
import { disconnect } from '@/lib/ble/core';
import { fetch } from '@/data/fetch';
import { logOut } from './logout';
import { logOut as noteLogOut } from '@/lib/analytics';
import { setDurableInterval } from '@/lib/durable-interval';
import { startApp } from '@/data/testing/app';
import { startOver } from '@/lib/navigation';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

vi.mock('@/lib/navigation');
vi.mock('@/lib/ble/core');
vi.mock('@/lib/analytics');

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
});

it('forgets the person at once, whatever fails or hangs on the way', async () => {
  vi.mocked(noteLogOut).mockImplementation(() => {
    throw new Error('no analytics');
  });
  // A promise that never settles: `logOut` would hang here if it waited for its steps.
  vi.mocked(disconnect).mockReturnValue(new Promise(() => {}));
  const tick = vi.fn();
  setDurableInterval('tick', tick, 5);
  writeMmkv('config', 'server-urls', { server: 'alpha' });
  write('forms.session.data.password', 'green-garden');
  // Left running on purpose, so that its answer comes after the log-out and could bring records
  // back.
  const late = fetch('devices');

  logOut();
  expect(read('common')).toEqual({ session: {}, 'network-connected': true });
  // The environment outlives the wipe because `logOut` reads it first and hands it to `init`; the
  // chosen server does not.
  expect([read('records'), read('forms'), read('config.env'), read('config.server')]).toEqual([
    undefined,
    undefined,
    'dev',
    'dev',
  ]);
  expect(startOver).toHaveBeenCalledExactlyOnceWith('session.login');

  await late;
  // Time enough for several ticks of 5 ms, had the interval survived.
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(tick).not.toHaveBeenCalled();
  expect(read('records')).toBeUndefined();
  expect([readMmkv('common', 'session'), readMmkv('config', 'server-urls')]).toEqual([undefined, undefined]);
});
