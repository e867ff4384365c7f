import { isPlainObject } from './equal';

/** The record with only the fields that it has. */
export const compactMap = <Item extends object>(item: Item): Item =>
  Object.fromEntries(
    Object.entries(item).filter(([, value]) => value !== undefined && value !== null),
  ) as Item;

type Fields = Readonly<Record<string, unknown>>;

const field = (item: Fields, key: string) => (Object.hasOwn(item, key) ? item[key] : undefined);

/** Both maps in one; `join` makes each value from what the two hold there. */
const joinMaps = (a: Fields, b: Fields, join: (a: unknown, b: unknown) => unknown): Fields =>
  Object.fromEntries(Object.keys({ ...a, ...b }).map(key => [key, join(field(a, key), field(b, key))]));

type DeepPartial<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { readonly [Key in keyof T]?: DeepPartial<T[Key]> | undefined }
    : T;

function merged(base: unknown, change: unknown): unknown {
  if (change === undefined) return base;
  return isPlainObject(base) && isPlainObject(change) ? joinMaps(base, change, merged) : change;
}

/** The changes laid over the base, one after another and also inside nested maps; a list replaces a list. */
export const deepMerge = <T extends object>(
  base: T,
  ...changes: readonly (DeepPartial<T> | undefined)[]
): T => changes.reduce<unknown>(merged, base) as T;

type Sum = Record<string, unknown>;

/** Adds to a sum of its own: to copy that for each item would cost more than the adding. */
function addTo(sum: Sum, item: Fields): Sum {
  for (const [key, value] of Object.entries(item)) {
    const known = field(sum, key);
    if (isPlainObject(value)) sum[key] = addTo(isPlainObject(known) ? known : {}, value);
    else if (typeof value === 'number' && typeof (known ?? 0) === 'number')
      sum[key] = Number(known ?? 0) + value;
    else sum[key] = known ?? value ?? 0;
  }
  return sum;
}

/** Maps of figures added up field by field, at every depth; a missing figure is none. */
export const mergeSum = <T extends object>(items: readonly T[]): Partial<T> =>
  (items as readonly Fields[]).reduce(addTo, {}) as Partial<T>;

function removed(item: Fields, [key = '', ...rest]: readonly string[]): Fields {
  if (!Object.hasOwn(item, key)) return item;
  const { [key]: value, ...others } = item;
  if (rest.length === 0) return others;
  if (!isPlainObject(value)) return item;
  const left = removed(value, rest);
  return Object.keys(left).length === 0 ? others : { ...item, [key]: left };
}

/** The record without the field at the end of the path, and without the maps that this leaves empty. */
export const dissocIn = <Item extends object>(item: Item, path: readonly string[]): Item =>
  removed(item as Fields, path) as Item;

/** Data from outside with the keys of all its maps written in another way, such as by `kebabCase`. */
export function renameKeys(value: unknown, write: (key: string) => string): unknown {
  if (Array.isArray(value)) return value.map((item: unknown) => renameKeys(item, write));
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [write(key), renameKeys(item, write)]),
  );
}

/** The items by their keys, in the order in which the keys first appear. Not every phone's script engine has its own. */
export function groupBy<Item, Key>(
  items: readonly Item[],
  keyOf: (item: Item) => Key,
): ReadonlyMap<Key, readonly Item[]> {
  const groups = new Map<Key, Item[]>();
  for (const item of items) {
    const key = keyOf(item);
    const group = groups.get(key);
    if (group === undefined) groups.set(key, [item]);
    else group.push(item);
  }
  return groups;
}
