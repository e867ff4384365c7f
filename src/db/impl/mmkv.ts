import { type Hinted, type MmkvPath, decodeValue, encodeValue, vecToDotStr } from './mmkv-storage';
import { type KeyValueStore, openStore } from '@/platform/key-value';
import { error, warn } from '@/util/log';

/** The instance that lists the names of all the others, so that a log-out finds every one. */
const registryName = 'mmkv-dbs';

const opened = new Map<string, KeyValueStore>();

/** Forgets which instances are open, as at the start of the app. */
export const initMmkv = () => opened.clear();

/** Adds the name unless it is there: at the start of the app, reading is quicker than writing. */
function enter(name: string, registry: KeyValueStore): void {
  if (registry.get(name) === undefined) registry.set(name, JSON.stringify('1'));
}

function open(name: string): KeyValueStore {
  const known = opened.get(name);
  if (known !== undefined) return known;
  const instance = openStore(name);
  if (name !== registryName) enter(name, open(registryName));
  opened.set(name, instance);
  return instance;
}

/**
 * Does something with an instance. A phone that refuses it stops nobody: the log says so, with the key if it is
 * about one, and the result is none.
 */
export function withInstance<Result>(
  path: MmkvPath,
  failure: string,
  run: (instance: KeyValueStore) => Result,
  ...key: readonly string[]
): Result | undefined {
  const name = vecToDotStr(path);
  try {
    return run(open(name));
  } catch (reason) {
    error(failure, name, ...key, reason);
    return undefined;
  }
}

type Triple = readonly [instance: MmkvPath, key: MmkvPath, value: unknown];

function writeOne([instance, key, value]: Triple): void {
  const name = vecToDotStr(key);
  const text = encodeValue(value);
  if (text === undefined) {
    error('COULD NOT WRITE MMKV! Could not determine type of', value, 'for path', name);
    return;
  }
  withInstance(instance, 'Could not write to MMKV:', ({ set }) => set(name, text), name);
}

/** Keeps a value, or a list of [instance, key, value] in order, on the phone. */
export function writeMmkv(...triple: Triple): void;
export function writeMmkv(triples: readonly Triple[]): void;
export function writeMmkv(...args: Triple | [readonly Triple[]]): void {
  if (args.length === 3) writeOne(args);
  else args[0].forEach(writeOne);
}

/** Keeps a map or a text, and tells the caller when the phone refuses it. */
export async function writeMmkvAsync(
  instance: MmkvPath,
  key: MmkvPath,
  value: string | Readonly<Record<string, unknown>>,
): Promise<void> {
  const name = vecToDotStr(key);
  if (name === '') throw new Error("MMKVStorage set-string-async: key can't be blank");
  open(vecToDotStr(instance)).set(name, JSON.stringify(value));
}

/** The kept value when it is of the hinted type; without a hint a map. A number comes back as its text. */
export function readMmkv<Hint extends keyof Hinted = 'map'>(
  instance: MmkvPath,
  key: MmkvPath,
  hint?: Hint,
): Hinted[Hint] | undefined {
  const name = vecToDotStr(key);
  const text = withInstance(instance, 'Could not read from MMKV:', ({ get }) => get(name), name);
  const value = decodeValue<keyof Hinted>(text, hint ?? 'map');
  if (value === undefined && hint === undefined) {
    warn('MMKV read value was nil.  Maybe try a type hint for path: ', name);
  }
  return value as Hinted[Hint] | undefined;
}

/** Removes one key, or every key in which the expression is found. */
export async function clearMmkv(instance: MmkvPath, key: MmkvPath | RegExp): Promise<void> {
  const name = key instanceof RegExp ? String(key) : vecToDotStr(key);
  const clearFrom = ({ keys, remove }: KeyValueStore) => {
    const gone = key instanceof RegExp ? keys().filter(found => key.test(found)) : [name];
    gone.forEach(remove);
  };
  withInstance(instance, 'Could not clear from MMKV:', clearFrom, name);
}

/** The names of all instances in which the expression is found. */
export const findDbInstances = (name: RegExp): readonly string[] =>
  withInstance(registryName, 'Could not list MMKV:', ({ keys }) =>
    keys().filter(found => name.test(found)),
  ) ?? [];

/** Empties every instance on the phone, the list of them last. */
export function destroyAllMmkvInstances(): void {
  for (const name of [...findDbInstances(/^/), registryName]) {
    withInstance(name, 'Could not destroy MMKV instance:', ({ clear }) => clear());
  }
  opened.clear();
}
