/*
 * Checks `programSign` with letters in either case, objects and undefined. A row without an icon
 * compares the colour alone, as `toMatchObject` ignores properties that it isn't given.
 */
import { type ProgramRef, programSign } from './program-sign';
import { expect, it } from 'vitest';

it.each<[ProgramRef, string, string?]>([
  ['a', 'program-a'],
  [{ program: 'D' }, 'program-d'],
  ['e', 'program-smart', 'lightbulb'],
  ['Manual', 'program-manual', 'hand-back-right'],
  [undefined, 'program-manual', 'hand-back-right'],
  [{ program: 'manual' }, 'program-manual', 'hand-back-right'],
  ['H', 'transparent'],
  [{ program: null }, 'transparent'],
  [{}, 'transparent'],
])('%j is %s', (program, color, icon) => {
  expect(programSign(program)).toMatchObject({ color, ...(icon !== undefined && { icon }) });
});
