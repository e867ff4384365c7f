/*
 * Checks how a stored number becomes the text of a field and how typed text becomes a number
 * again, and whether typed text lies within a range. The unit pairs convert according to the user
 * record in the store, so that record is written anew before each test. A test that needs other
 * units or a certain locale writes them itself before it converts.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { isWithin, numberToText, textToNumber } from './number-text';
import type { UnitKey } from '@/locales/units';
import { write } from '@/db/core';

const measureIn = (units: 'imperial' | 'metric') =>
  write('records.user', { id: 'kim', preferences: { units } });

beforeEach(() => measureIn('metric'));

describe('what is typed', () => {
  it.each<[string, UnitKey | undefined, number | undefined]>([
    ['21,5', undefined, 21.5],
    ['-3', 'units/f:c', 26.6],
    ['10', 'units/in', 10],
    ['', 'units/f:c', undefined],
    ['wet', 'units/f:c', undefined],
  ])('"%s" in %s is stored as %s', (text, unit, stored) => {
    const number = textToNumber(text, unit);
    // Typed as Celsius, -3 is stored as -3 × 1.8 + 32 = 26.6. Rounding to six decimals keeps
    // floating-point noise out of the exact comparison.
    expect(number === undefined ? undefined : Number(number.toFixed(6))).toBe(stored);
  });
});

describe('what is shown', () => {
  it.each<[number | undefined, UnitKey | undefined, number | undefined, string]>([
    [70.7, 'units/f:c', undefined, '21.5'],
    [70, 'units/f:c', undefined, '21.11'],
    [70, 'units/f:c', 0, '21'],
    [0, undefined, undefined, '0'],
    [undefined, 'units/f:c', undefined, ''],
    [Number.NaN, undefined, undefined, ''],
  ])('%s in %s with %s decimals is "%s"', (stored, unit, precision, text) => {
    expect(numberToText(stored, unit, precision)).toBe(text);
  });

  it('is the stored number for who measures like the records do', () => {
    measureIn('imperial');
    expect(numberToText(70.7, 'units/f:c')).toBe('70.7');
  });
});

// The ends are texts too: "0,2" is read as 0.2 and falls below 0.25, while two empty ends leave
// the range open, so that 850 passes.
it.each([
  ['0.25', ['0.25', '6.35'], true],
  ['0,2', ['0.25', '6.35'], false],
  ['7', ['40', '100'], false],
  ['85', ['40', '100'], true],
  ['850', ['40', '100'], false],
  ['850', ['', ''], true],
])('what was typed as "%s" lies within %j: %s', (text, range, expected) => {
  expect(isWithin(text, range)).toBe(expected);
});

it.each([
  ['de_DE', '2,5'],
  ['en_US', '2.5'],
])('in %s, 2.5 is shown and read as "%s"', (locale, text) => {
  write('system.locale-state', { locale });
  // With one text as both ends, the last check holds only because the ends themselves count as
  // inside.
  expect([numberToText(2.5), textToNumber(text), isWithin(text, [text, text])]).toEqual([text, 2.5, true]);
});
