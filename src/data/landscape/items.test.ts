/*
 * Checks that the limits for full and dry soil stay 0.01 apart, and that a stored value out of
 * range is first pulled to its own limit: 0.9 counts as 0.3, giving 0.31.
 */
import { expect, it } from 'vitest';
import { rangeOf } from './items';

it.each([
  ['efficiency', {}, [0.4, 1]],
  ['field_capacity', {}, [0.1, 0.5]],
  ['field_capacity', { permanent_wilting_point: 0.25 }, [0.26, 0.5]],
  ['permanent_wilting_point', { field_capacity: 0.12 }, [0.02, 0.11]],
  ['permanent_wilting_point', { field_capacity: 0.4 }, [0.02, 0.3]],
  // What was stored before there were limits leaves room to mend it.
  ['field_capacity', { permanent_wilting_point: 0.9 }, [0.31, 0.5]],
  ['permanent_wilting_point', { field_capacity: 0 }, [0.02, 0.09]],
] as const)('%s beside %j lies within %j', (figure, others, range) => {
  const found = rangeOf(figure, others);
  // Rounding removes floating-point remainders of adding or subtracting 0.01.
  expect(found.map(end => Number(end.toFixed(6)))).toEqual(range);
});
