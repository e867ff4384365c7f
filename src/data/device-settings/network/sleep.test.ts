/*
 * Checks that awake times and sleep plans translate into each other, and that a moved time keeps
 * its length.
 */
import { awakeTimes, planOf, sleepPlans, withWake } from './sleep';
import { expect, test } from 'vitest';

test('the times that a device is online say how often it is', () => {
  expect(sleepPlans.map(plan => planOf(awakeTimes(plan)))).toEqual(sleepPlans);
});

test('a time begins when people want it to, lasts as before, and may end on the next day', () => {
  const twice = awakeTimes('twice-daily');
  // 1430 plus 30 minutes gives 1460, past the day's 1440 and not wrapped to 20.
  expect(withWake(twice, 1, 23 * 60 + 50)).toEqual([
    { time_to_wake_mins_from_midnight: 0, time_to_sleep_mins_from_midnight: 30 },
    { time_to_wake_mins_from_midnight: 1430, time_to_sleep_mins_from_midnight: 1460 },
  ]);
  const [late] = withWake(awakeTimes('half-day'), 0, 600);
  expect(late?.time_to_sleep_mins_from_midnight).toBe(1320);
});
