import { type Checked, type Keys, type StorePath, type ValueAt, keysOf, pathify } from './path';
import { type Listener, notifyChanged, watchKeys } from './watchers';
import { type QueryMap, findMany as findManyIn, findOne as findOneIn } from '@/util/query';
import { getIn, removeIn, setIn } from './tree';
import type { AppDb } from '@/schema/app-db';
import { noteRead } from './tracking';

/** One path and the value to write there, as loaders return them and `writeEntries` takes them. */
export interface StoreEntry {
  readonly path: StorePath;
  readonly value: unknown;
}

let db: unknown = {};

/** Puts a new value in the place of the whole store, in one step. It may say which paths alone are different. */
export function replaceDb(next: unknown, paths?: readonly (readonly string[])[]): void {
  if (Object.is(db, next)) return;
  db = next;
  notifyChanged(next, paths);
}

/** The whole store as it is now. */
export function currentDb(): AppDb {
  return db as AppDb;
}

function readKeys(keys: Keys): unknown {
  const watched = noteRead(keys);
  return watched === undefined ? getIn(db, keys) : watched.value;
}

/** The value at the path, else the fallback, else undefined. Tracked where the caller runs in `useTracked`. */
export function read<const Path extends StorePath>(path: Path & Checked<Path>): ValueAt<Path> | undefined;
export function read<const Path extends StorePath>(
  path: Path & Checked<Path>,
  fallback: Exclude<ValueAt<Path>, undefined>,
): Exclude<ValueAt<Path>, undefined>;
export function read(path: StorePath, fallback?: unknown): unknown {
  const value = readKeys(keysOf(path));
  return value === undefined ? fallback : value;
}

type Entries<Paths extends readonly StorePath[]> = {
  readonly [I in keyof Paths]: readonly [path: Paths[I] & Checked<Paths[I]>, value: ValueAt<Paths[I]>];
};

/** Writes one path, or a list of [path, value] pairs in one step: whoever watches hears of it once. */
export function write<const Path extends StorePath>(path: Path & Checked<Path>, value: ValueAt<Path>): void;
export function write<const Paths extends readonly StorePath[]>(entries: Entries<Paths>): void;
export function write(...args: [StorePath, unknown] | [readonly (readonly [StorePath, unknown])[]]): void {
  const pairs = args.length === 2 ? [args] : args[0];
  writeEntries(pairs.map(([path, value]) => ({ path, value })));
}

/** Writes what a loader found, in one step. */
export function writeEntries(entries: readonly StoreEntry[]): void {
  const written = entries.map(({ path, value }) => ({ keys: pathify(path), value }));
  replaceDb(
    written.reduce((tree, { keys, value }) => setIn(tree, keys, value), db),
    written.map(({ keys }) => keys),
  );
}

/** Removes the last key of each path, all in one step. */
export function clear(...paths: readonly StorePath[]): void {
  const cleared = paths.map(pathify);
  replaceDb(
    cleared.reduce<unknown>((tree, keys) => removeIn(tree, keys), db),
    // In a list the later items move up.
    cleared.map(keys => keys.slice(0, -1)),
  );
}

/** Replaces the value at the path by what the function makes of it. */
export function update<const Path extends StorePath, Rest extends readonly unknown[]>(
  path: Path & Checked<Path>,
  change: (value: ValueAt<Path> | undefined, ...rest: Rest) => ValueAt<Path>,
  ...rest: Rest
): void {
  const keys = pathify(path);
  replaceDb(setIn(db, keys, change(getIn(db, keys) as ValueAt<Path> | undefined, ...rest)), [keys]);
}

type ItemOf<Records> = Records extends readonly (infer Item)[]
  ? Item
  : Records extends Readonly<Record<string, infer Item>>
    ? NonNullable<Item>
    : unknown;
type RecordAt<Path extends StorePath> = ItemOf<NonNullable<ValueAt<Path>>>;

/** Merges records by id, or fields of one record, into the map at the path. */
export function mergeRecs<const Path extends StorePath>(
  path: Path & Checked<Path>,
  records: Partial<NonNullable<ValueAt<Path>>>,
): void {
  const keys = pathify(path);
  replaceDb(setIn(db, keys, { ...(getIn(db, keys) as object | undefined), ...(records as object) }), [keys]);
}

/** The first record below the path that matches; an id finds the record of that id. */
export function findOne<const Path extends StorePath>(
  path: Path & Checked<Path>,
  query: string | QueryMap<RecordAt<Path>>,
): RecordAt<Path> | undefined {
  const records = readKeys(keysOf(path)) as Readonly<Record<string, RecordAt<Path>>> | undefined;
  return findOneIn(
    records,
    typeof query === 'string' ? ({ id: query } as unknown as QueryMap<RecordAt<Path>>) : query,
  );
}

/** Every record below the path that matches the query, or whose id is among the given ones. */
export function findMany<const Path extends StorePath>(
  path: Path & Checked<Path>,
  query: readonly string[] | ReadonlySet<string> | QueryMap<RecordAt<Path>>,
): readonly RecordAt<Path>[] {
  const records = (readKeys(keysOf(path)) ?? {}) as Readonly<Record<string, RecordAt<Path>>>;
  if (query instanceof Set || Array.isArray(query)) {
    return [...(query as Iterable<string>)].flatMap(id => (Object.hasOwn(records, id) ? [records[id]!] : []));
  }
  return findManyIn(Object.values(records), query as QueryMap<RecordAt<Path>>);
}

/** Calls the listener after each change of the value at the path; returns how to stop it. */
export function watch(path: StorePath, listener: Listener): () => void {
  return watchKeys(pathify(path), listener).stop;
}
