/*
 * Sends events of devices the app doesn't hold through the websocket handler, and counts the
 * requests until their records arrive.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { clear, read } from '@/db/core';
import { handleWebsocketEvent } from './take-in';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
  // With a record still there, the event would go to its handler and nothing would be fetched.
  clear('records', 'fetch');
});

// A group closes at 20 ids: 120 timers make 120 / 20 = 6 list requests, three share one, and a
// lone timer is fetched by id.
it.each([
  [1, 1],
  [3, 1],
  [120, 6],
])('%i timers that start at once take no more than %i questions', async (count, most) => {
  const ids = Array.from({ length: count }, (_, number) => `timer${number}`);
  for (const id of ids)
    simulator.tables.devices.put({ id, type: 'sprinkler_timer', user_id: 'demo', name: id });
  const before = simulator.requests.length;
  for (const device_id of ids)
    handleWebsocketEvent({ payload: { device_id, event: 'watering_in_progress', current_station: 1 } });
  await vi.waitFor(
    () => expect(Object.keys(read('records.devices', {}))).toEqual(expect.arrayContaining(ids)),
    {
      timeout: 10_000,
    },
  );
  expect(simulator.requests.length - before).toBeLessThanOrEqual(most);
});
