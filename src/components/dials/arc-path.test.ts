/*
 * Pins the exact path text for arcs around the origin, with 0 degrees at the top and angles
 * growing clockwise.
 */
import { expect, it } from 'vitest';
import { arcPath } from './arc-path';

// Columns are radius, from, to and path. The whole turn is cut to 359.9 degrees, so x ends at 100
// · sin(359.9°), rounded to -0.17. NaN fails the span > 0 check and gives an empty path, like an
// end before its start.
it.each([
  ['a quarter', 120, 0, 90, 'M 0 -120 A 120 120 0 0 1 120 0'],
  ['exactly half goes the short way', 100, 0, 180, 'M 0 -100 A 100 100 0 0 1 0 100'],
  ['more than half goes the long way', 100, 0, 270, 'M 0 -100 A 100 100 0 1 1 -100 0'],
  ['a piece in the middle', 100, 90, 180, 'M 100 0 A 100 100 0 0 1 0 100'],
  ['a whole turn stops before its start', 100, 0, 360, 'M 0 -100 A 100 100 0 1 1 -0.17 -100'],
  ['nothing yet', 100, 90, 90, ''],
  ['an end before its start', 100, 90, 30, ''],
  ['no figures at all', 100, 0, Number.NaN, ''],
])('%s', (_, radius, from, to, path) => expect(arcPath(radius, from, to)).toBe(path));
