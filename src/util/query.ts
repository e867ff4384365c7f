import { isEqual, isPlainObject } from './equal';

type Criterion<Value> = Value | null | RegExp | ((value: Value) => unknown);

/**
 * A question to a record: every entry must hold. An entry is a test of the field's value, an expression that
 * the whole text must match, or the value that the field must equal; undefined asks for a missing field.
 */
export type QueryMap<Item = Record<string, unknown>> = unknown extends Item
  ? Readonly<Record<string, unknown>>
  : { readonly [Key in keyof Item]?: Criterion<Item[Key]> };

function holds(criterion: unknown, value: unknown): boolean {
  if (typeof criterion === 'function') {
    const answer: unknown = (criterion as (value: unknown) => unknown)(value);
    return answer !== false && answer !== undefined && answer !== null;
  }
  if (criterion instanceof RegExp) {
    if (typeof value !== 'string') return false;
    return new RegExp(`^(?:${criterion.source})$`, criterion.flags.replace(/[gy]/g, '')).test(value);
  }
  return isEqual(criterion ?? undefined, value ?? undefined);
}

/** The query as a test of one record. */
function buildFindPredicate<Item>(query: QueryMap<Item>): (item: Item | undefined) => boolean {
  const entries = Object.entries(query);
  return item =>
    entries.every(([key, criterion]) => {
      if (item === undefined || item === null) return criterion === undefined || criterion === null;
      return holds(criterion, (item as Record<string, unknown>)[key]);
    });
}

type Items<Item> = readonly Item[] | Readonly<Record<string, Item>> | undefined;

const itemsOf = <Item>(collection: Items<Item>): readonly Item[] =>
  Array.isArray(collection) ? (collection as readonly Item[]) : Object.values(collection ?? {});

/** The items, or the values of a map by id, that match the query, in order; an empty query gives them all. */
export function findMany<Item>(collection: Items<Item>, query: QueryMap<Item>): readonly Item[] {
  const items = itemsOf(collection);
  return Object.keys(query).length === 0 ? items : items.filter(buildFindPredicate(query));
}

/** The first item that matches; an empty query matches none. */
export function findOne<Item>(collection: Items<Item>, query: QueryMap<Item>): Item | undefined {
  if (!isPlainObject(query) || Object.keys(query).length === 0) return undefined;
  return itemsOf(collection).find(buildFindPredicate(query));
}
