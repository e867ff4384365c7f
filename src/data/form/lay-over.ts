import { isEqual, isPlainObject } from '@/util/equal';

/** The names of the fields in which the copy differs from its original. */
export const editedFields = <Item extends object>(original: Item, copy: Item): readonly (keyof Item)[] =>
  (Object.keys({ ...original, ...copy }) as (keyof Item)[]).filter(
    name => !isEqual(original[name], copy[name]),
  );

/**
 * The newest version of a record with somebody's edits on top: what they changed in their copy of the original
 * is as they made it, all the rest is the newest. A list counts as one value.
 */
export function layOver<Item extends object>(newest: Item, original: Item, copy: Item): Item {
  const result = { ...newest };
  for (const name of editedFields(original, copy)) {
    const [before, mine, theirs] = [original[name], copy[name], newest[name]];
    const isMap = isPlainObject(before) && isPlainObject(mine) && isPlainObject(theirs);
    result[name] = isMap ? layOver(theirs, before, mine) : mine;
  }
  return result;
}

const emptyLike = (value: unknown) => (typeof value === 'string' ? '' : Array.isArray(value) ? [] : null);

/** The cloud keeps what a change leaves out, so a field that was emptied is sent as an empty one. */
export function withEmptied<Item extends object>(changed: Item, newest: Item): Item {
  const emptied = (Object.keys(newest) as (keyof Item)[])
    .filter(name => changed[name] === undefined && newest[name] !== undefined && newest[name] !== null)
    .map(name => [name, emptyLike(newest[name])] as const);
  return { ...changed, ...Object.fromEntries(emptied) };
}
