/*
 * Checks `placeOf` for one dialog called "name", against what is showing and what the stack holds.
 */
import { expect, it } from 'vitest';
import { placeOf } from './place';

// Only the first entry of the stack is the wanted one: "name" showing over ['picker', 'name'] is
// already leaving.
it.each<[string, string | undefined, string[], ReturnType<typeof placeOf>]>([
  ['asked for', 'name', ['name'], 'open'],
  ['not yet on show', undefined, ['name'], 'waiting'],
  ['under another one', 'picker', ['picker', 'name'], 'waiting'],
  ['about to be covered', 'name', ['picker', 'name'], 'leaving'],
  ['about to make way', 'name', ['saving'], 'leaving'],
  ['just closed', 'name', [], 'closed'],
  ['another', 'saving', ['saving'], 'closed'],
])('a dialog that is %s', (_case, showing, stack, place) => {
  expect(placeOf('name', showing, stack)).toBe(place);
});
