/*
 * Checks average, evenness and rate on the same cups, including empty and dry ones, where a
 * division by zero has to be avoided.
 */
import { expect, it } from 'vitest';
import { getApplicationRate, getAverageLowQuarter, getDistributionUniformity } from '.';

// Of nine cups the lowest two count: (1 + 2) / 2 = 1.5, which is 30 percent of the mean 5. With a
// mean of 8, 1 / 8 is 12.5 percent and becomes 13.
it.each([
  ['four cups', [10, 20, 30, 40], 5, 10, 40, 1.126],
  ['a half is rounded up', [1, 7, 12, 12], 5, 1, 13, 0.36],
  ['twice the time is half the rate', [10, 20, 30, 40], 10, 10, 40, 0.563],
  ['every cup the same', [8, 8, 8], 5, 8, 100, 0.36],
  ['a dry corner', [0, 20, 20, 20], 5, 0, 0, 0.676],
  ['nothing in any cup', [0, 0], 5, 0, 100, 0],
  ['no cups', [], 5, 0, 100, 0],
  ['no test', [10], 0, 10, 100, 0],
  ['the lowest two of nine', [9, 8, 7, 6, 5, 4, 3, 2, 1], 5, 1.5, 30, 0.225],
])('the measures of %s', (_, volumes, minutes, lowQuarter, uniformity, rate) => {
  expect(getAverageLowQuarter(volumes)).toBe(lowQuarter);
  expect(getDistributionUniformity(volumes)).toBe(uniformity);
  const zone = { station: 1, catch_cup_volumes: volumes, catch_cup_run_time: minutes };
  expect(getApplicationRate(zone)).toBeCloseTo(rate, 2);
});
