import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { clearDurableInterval, resetIntervals, setDurableInterval } from './durable-interval';
import { read } from '@/db/core';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('runs one timer for a name, until it is cleared', () => {
  const first = vi.fn();
  const second = vi.fn();
  setDurableInterval('zone.test', first, 10);
  setDurableInterval('zone.test', second, 100);
  vi.advanceTimersByTime(250);
  expect(Object.keys(read('intervals', {}))).toEqual(['zone_DOT_test']);
  clearDurableInterval('zone.test');
  clearDurableInterval('unknown');
  vi.advanceTimersByTime(250);
  expect([first, second].map(run => run.mock.calls.length)).toEqual([0, 2]);
  expect(read('intervals')).toEqual({});
});

it('starts every interval anew when the app comes back', () => {
  const run = vi.fn();
  setDurableInterval('poll', run, 100);
  vi.advanceTimersByTime(90);
  resetIntervals();
  vi.advanceTimersByTime(90);
  expect(run).not.toHaveBeenCalled();
  vi.advanceTimersByTime(110);
  expect(run).toHaveBeenCalledTimes(2);
  clearDurableInterval('poll');
});
