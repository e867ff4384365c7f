/*
 * Checks in which order and at which moment a Clock runs its timers, with fake timers in place of
 * real time, so that no test has to wait.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Clock } from './clock';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a clock that stands still runs what falls due in its order, each at its own moment', () => {
  const clock = new Clock({ speed: 0, now: 1_000 });
  const seen: string[] = [];
  const note = (name: string) => () => void seen.push(`${name} ${clock.now()}`);

  clock.after(300, note('late'));
  const stop = clock.every(100, note('tick'));
  const cancel = clock.after(50, note('cancelled'));
  cancel();

  vi.advanceTimersByTime(10_000);
  expect(seen).toEqual([]);

  clock.advance(250);
  stop();
  // The stopped tick at 1300 stays away, while the single timer for 1300 still runs.
  clock.advance(1_000);
  expect(seen).toEqual(['tick 1100', 'tick 1200', 'late 1300']);
  expect(clock.now()).toBe(2_250);
});

test('a fast clock brings forward what waits, also when its speed changes on the way', () => {
  const clock = new Clock({ speed: 1, now: 0 });
  const ring = vi.fn();
  clock.after(60_000, ring);

  vi.advanceTimersByTime(30_000);
  clock.speed = 60;
  // Of 60,000 ms half are left, which at speed 60 take 500 real ms: 499 are too few, 501 enough.
  vi.advanceTimersByTime(499);
  expect(ring).not.toHaveBeenCalled();
  vi.advanceTimersByTime(2);
  expect(ring).toHaveBeenCalledOnce();
});
