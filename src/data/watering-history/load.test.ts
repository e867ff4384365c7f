/*
 * Fetches a garden's watering history from the simulator and checks when months and the whole
 * history count as known: during a load, after one that was broken off, after one that lost a day,
 * and after a full one.
 */
import { afterAll, beforeEach, expect, it, vi } from 'vitest';
import { fetchWateringHistory, isHistoryKnown, isPeriodComing, isPeriodKnown } from './load';
import { now } from '@/util/time';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => (await import('@simulator/testing')).startForApp());
afterAll(() => simulator.close());

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  await startApp(simulator);
});

it('a month is known as soon as all its days are there, whatever else is still missing', async () => {
  const id = 'front_garden';
  const today = now('UTC');
  // A day in a month of its own, so that losing it leaves the other two months whole.
  const lost = today.minus({ months: 4 }).set({ day: 15 });
  const monthsKnown = () =>
    [today, today.minus({ years: 1 }), lost].map(date => isPeriodKnown(id, date, 'month'));
  // `true` forces a real fetch; otherwise a repeated load within a minute could be skipped.
  const load = () => fetchWateringHistory(id, new AbortController().signal, true);
  expect(monthsKnown()).toEqual([false, false, false]);

  const visit = new AbortController();
  const leaving = fetchWateringHistory(id, visit.signal, true);
  // Polls every millisecond to catch the moment when only the latest month is there.
  await vi.waitFor(() => expect(monthsKnown()).toEqual([true, false, false]), {
    interval: 1,
    timeout: 20_000,
  });
  visit.abort();
  await leaving;
  expect(monthsKnown()).toEqual([true, false, false]);

  // Fails once, so the next load gets the day.
  const path = `/assets/days/*/${lost.toISODate()}`;
  simulator.faults.add({ path, fault: 'answers', status: 500, times: 1 });
  const loading = load();
  const isLostComing = () => isPeriodComing(id, lost, 'month');
  expect(isLostComing()).toBe(true);
  await loading;
  expect(isLostComing(), 'people see what is there').toBe(false);
  expect([...monthsKnown(), isHistoryKnown(id)]).toEqual([true, true, false, false]);
  await load();
  expect([...monthsKnown(), isHistoryKnown(id)]).toEqual([true, true, true, true]);
});
