import { expect, it } from 'vitest';
import { gradeToStr, rainfallKey, rainfallTypes, slopeTypes } from './landscape-description';

it('finds the choice back by the value that it wrote', () => {
  const found = Object.values(rainfallTypes).map(({ landscape }) =>
    rainfallKey(landscape.rainfall_efficiency ?? NaN),
  );
  expect(found).toEqual(Object.keys(rainfallTypes));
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
