/*
 * Checks how each form of progress becomes an angle, including shares out of range.
 */
import { type Progress, progressDegrees } from './progress';
import { expect, it } from 'vitest';

// 30 of 120 is 0.25, so 90 degrees. 0 of 0 is NaN and gives 0, while 5 of 0 is Infinity and is cut
// to 359.9. A maxValue without completeValue is ignored in favour of percentComplete. Plain
// degrees wrap: 450 becomes 90.
it.each<[Progress, number]>([
  [{ completeValue: 30, maxValue: 120 }, 90],
  [{ completeValue: 0, maxValue: 0 }, 0],
  [{ completeValue: 5, maxValue: 0 }, 359.9],
  [{ maxValue: 120, percentComplete: 0.5 }, 180],
  [{ percentComplete: 0 }, 0],
  [{ percentComplete: 1.2 }, 359.9],
  [{ percentComplete: -0.1 }, 0],
  [{ degrees: 450 }, 90],
  [{}, 90],
])('%j is drawn to %s°', (progress, degrees) => expect(progressDegrees(progress)).toBe(degrees));
