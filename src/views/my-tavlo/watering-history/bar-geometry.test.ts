/*
 * Pins down the numbers of the chart's layout: round axis tops, widths of groups and bars, and
 * short labels.
 */
import { axisLabel, barsIn, getYScale, groupWidth } from './bar-geometry';
import { expect, it } from 'vitest';

it.each([
  [0, 5],
  [0.3, 0.5],
  [8, 10],
  [48, 50],
  [60, 100],
  [2_250, 2_500],
])('has room for %d below %d', (largest, top) => {
  // Compared loosely, because fractional powers of ten are inexact.
  expect(getYScale(largest)).toBeCloseTo(top);
});

it('shares the room among the bars, and scrolls where it is too small', () => {
  // 349 / 12 is below the minimum of 30; 349 / 4 is rounded down to 87.
  expect([groupWidth(349, 12, 30), groupWidth(349, 4, 30), groupWidth(349, 0, 30)]).toEqual([30, 87, 349]);
  expect([barsIn(30, 2), barsIn(87, 2)]).toEqual([
    { bar: 12, offset: 2 },
    { bar: 15, offset: 27.5 },
  ]);
  expect([2_500, 1_500, 12.5, 0].map(axisLabel)).toEqual(['2.5k', '1.5k', '12.5', '0']);
});
