import type { AppDb } from '@/schema/app-db';

/**
 * The address of a value in the store: a dotted text, each part being one key, or a list of keys. A key in a
 * list is never split, so ids of any shape are safe there.
 */
export type StorePath = string | readonly (string | number)[];

type Split<Text extends string> = Text extends `${infer Head}.${infer Tail}`
  ? [Head, ...Split<Tail>]
  : [Text];
type KeysOf<Path> = Path extends string ? Split<Path> : Path;

declare const unknownPath: unique symbol;
/** What a path leads to that the store does not have: nothing is assignable to it. */
interface UnknownPath {
  readonly [unknownPath]: never;
}

type Step<Value, Key> = Value extends readonly (infer Item)[]
  ? Item
  : Key extends keyof Value
    ? Value[Key]
    : Key extends `${infer Index extends number}`
      ? Index extends keyof Value
        ? Value[Index]
        : UnknownPath
      : UnknownPath;

type Descend<Value, Keys> = Keys extends readonly [infer Key, ...infer Rest]
  ? unknown extends Value
    ? unknown
    : Descend<Step<NonNullable<Value>, Key>, Rest>
  : Value;

/** The type of the value at a path; `unknown` for a path that is only known when the app runs. */
export type ValueAt<Path extends StorePath> = string extends Path
  ? unknown
  : Path extends readonly (string | number)[]
    ? number extends Path['length']
      ? unknown
      : Descend<AppDb, Path>
    : Descend<AppDb, KeysOf<Path>>;

/** A path that exists: a wrong one does not compile. */
export type Checked<Path extends StorePath> = [Extract<ValueAt<Path>, UnknownPath>] extends [never]
  ? Path
  : unknown extends ValueAt<Path>
    ? Path
    : UnknownPath;

/** Leads to a value, one key for each level of the store. */
export type Keys = readonly (string | number)[];

const splitPaths = new Map<string, readonly string[]>();

function split(path: string): readonly string[] {
  let keys = splitPaths.get(path);
  if (keys === undefined) {
    keys = path.split('.');
    splitPaths.set(path, keys);
  }
  return keys;
}

/** The keys of a path as they are given, which is all that reading needs. */
export const keysOf = (path: StorePath): Keys => (typeof path === 'string' ? split(path) : path);

/** The keys of a path as texts. */
export const pathify = (path: StorePath): readonly string[] =>
  typeof path === 'string' ? split(path) : path.map(String);

export function isSamePath(one: Keys, other: Keys): boolean {
  if (one === other) return true;
  if (one.length !== other.length) return false;
  for (let level = 0; level < one.length; level++) if (one[level] !== other[level]) return false;
  return true;
}
