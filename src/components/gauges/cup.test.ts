/*
 * Checks that volume and height convert into each other across both sections of the cup, that a
 * finger's height is held to the allowed range, and that the outline is drawn as expected.
 */
import { cup, cupPath, maxVolume, pickedVolume, radiusAtY, volumeForY, yForVolume } from './cup';
import { describe, expect, it } from 'vitest';
import fc from 'fast-check';

describe('water in a catch cup', () => {
  it('gives back the volume that its surface was worked out from', () => {
    fc.assert(
      fc.property(fc.double({ min: 0, max: maxVolume, noNaN: true }), ml => {
        expect(volumeForY(yForVolume(ml))).toBeCloseTo(ml, 6);
      }),
    );
  });

  it('stands at the bend of the wall from both sides', () => {
    // This volume fills the lower section; a trifle more is worked out from the upper one, and
    // both must meet without a jump.
    const ml = volumeForY(cup.middle.y);
    expect(yForVolume(ml)).toBeCloseTo(cup.middle.y, 6);
    expect(yForVolume(ml + 1e-9)).toBeCloseTo(cup.middle.y, 6);
  });

  it('rises faster where the cup is narrow, and reaches its wall', () => {
    // y shrinks as water rises, so the fuller height is subtracted.
    expect(yForVolume(0) - yForVolume(5)).toBeGreaterThan(yForVolume(40) - yForVolume(45));
    expect(radiusAtY(cup.rim.y)).toBe(cup.rim.radius);
    expect(radiusAtY(cup.bottom.y)).toBe(cup.bottom.radius);
  });
});

it.each([
  ['above the rim', -5, maxVolume],
  ['below the bottom', 45, 0],
  ['between two marks, the lower', yForVolume(12.9), 12],
])('a finger %s picks whole millilitres', (_, y, ml) => expect(pickedVolume(y)).toBe(ml));

it('draws the inside of the cup', () => {
  expect(cupPath(0)).toBe('M -13 0 L -8 20 L -5 38 A 5 5 0 0 0 5 38 L 8 20 L 13 0');
  // At the bottom both corners coincide, hence the repeated points; the inset turns radius 5 into
  // 4.
  expect(cupPath(38, 1)).toBe('M -4 38 L -4 38 A 4 4 0 0 0 4 38 L 4 38');
});
