import { isOwn, reuseEqual } from '@/util/equal';
import type { Keys } from './path';

/** A branch of the store as the tree functions see it. */
type Branch = Readonly<Record<string, unknown>>;

function isBranch(value: unknown): value is Branch {
  return typeof value === 'object' && value !== null;
}

/** The value below one key; own keys only, so that an id such as "constructor" finds nothing. */
export function child(value: unknown, key: string | number): unknown {
  if (!isBranch(value)) return undefined;
  const below = value[key];
  return isOwn(value, key, below) ? below : undefined;
}

export function getIn(value: unknown, keys: Keys): unknown {
  let current = value;
  for (let level = 0; level < keys.length; level++) current = child(current, keys[level]!);
  return current;
}

/**
 * The list or map with another value at the key. Engines copy large maps far quicker by `assign` than by a spread
 * that meets maps of all shapes; only a key named "__proto__" needs the spread.
 */
function withKey(branch: Branch, key: string, value: unknown): Branch {
  // Phones' script engine has no `with` for lists yet.
  if (Array.isArray(branch)) return Object.assign([...(branch as unknown[])], { [key]: value });
  const isOrdinary = key !== '__proto__' && !Object.hasOwn(branch, '__proto__');
  return isOrdinary ? Object.assign({}, branch, { [key]: value }) : { ...branch, [key]: value };
}

function withoutKey(branch: Branch, key: string): unknown {
  if (Array.isArray(branch)) return branch.filter((_item, i) => String(i) !== key);
  const { [key]: _removed, ...rest } = branch;
  return rest;
}

/** The tree with another value at the keys; whatever stays equal stays the same object. */
export function setIn(value: unknown, keys: readonly string[], next: unknown, depth = 0): unknown {
  const key = keys[depth];
  if (key === undefined) return reuseEqual(value, next);
  const before = child(value, key);
  const after = setIn(before, keys, next, depth + 1);
  if (isBranch(value) && Object.hasOwn(value, key) && Object.is(before, after)) return value;
  return withKey(isBranch(value) ? value : {}, key, after);
}

/** The tree without the last key; the branch that held it stays, possibly empty. */
export function removeIn(value: unknown, keys: readonly string[], depth = 0): unknown {
  const key = keys[depth];
  if (key === undefined || !isBranch(value) || !Object.hasOwn(value, key)) return value;
  if (depth === keys.length - 1) return withoutKey(value, key);
  const before = value[key];
  const after = removeIn(before, keys, depth + 1);
  return Object.is(before, after) ? value : withKey(value, key, after);
}
