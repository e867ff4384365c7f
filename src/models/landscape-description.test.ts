/*
 * Checks that the values which choices write into a zone lead back to the same choices, and how
 * state names become codes. Both sides of a round trip follow the order of the table's keys.
 */
import {
  droughtKey,
  droughtSettings,
  gradeToStr,
  rainfallKey,
  rainfallTypes,
  slopeTypes,
} from './landscape-description';
import { expect, it } from 'vitest';
import { stateToStateCode } from './us-states';

it('finds the choice back by the value that it wrote', () => {
  const found = Object.values(rainfallTypes).map(({ landscape }) =>
    rainfallKey(landscape.rainfall_efficiency ?? NaN),
  );
  expect(found).toEqual(Object.keys(rainfallTypes));
  // A grade takes the last row that starts at or below it, so 40 ends at the row of 16.
  expect(
    [slopeTypes.flat.slope_grade, 7, slopeTypes.sloped.slope_grade, 40, undefined].map(gradeToStr),
  ).toEqual([
    'zone.slope.0-3-percent',
    'zone.slope.4-6-percent',
    'zone.slope.7-12-percent',
    'zone.slope.13+-percent',
    undefined,
  ]);
});

it('finds the drought by the share of water that it leaves', () => {
  const factors = Object.values(droughtSettings).map(({ landscape }) => landscape.drought_factor ?? NaN);
  expect(factors.map(droughtKey)).toEqual(Object.keys(droughtSettings));
  // Anything up to 0.5 is d4; above that only an exact factor counts, so 0.55 is none.
  expect([0.4, 0.55, 0.95].map(droughtKey)).toEqual(['d4', 'none', 'none']);
});

it.each([
  ['CA', 'CA'],
  ['new  hampshire', 'NH'],
  ['WestVirginia', 'WV'],
  ['N. Carolina', ''],
  ['District of Columbia', ''],
  [undefined, ''],
])('knows the state %s as "%s"', (state, code) => {
  expect(stateToStateCode(state)).toBe(code);
});
