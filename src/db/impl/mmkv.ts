import { type Hinted, type MmkvPath, decodeValue, encodeValue, vecToDotStr } from './mmkv-storage';
import { type KeyValueStore, deleteStore, openStore } from '@/platform/key-value';
import { error, warn } from '@/util/log';

/** The store that lists the names of all the others, so that a log-out finds every one. */
const registryName = 'mmkv-dbs';

const opened = new Map<string, KeyValueStore>();

/** Forgets which stores are open, as at the start of the app. */
export const initMmkv = () => opened.clear();

function openInstance(path: MmkvPath): KeyValueStore | undefined {
  const name = vecToDotStr(path);
  const known = opened.get(name);
  if (known !== undefined) return known;
  try {
    const instance = openStore(name);
    if (name !== registryName) openInstance(registryName)?.set(name, '"1"');
    opened.set(name, instance);
    return instance;
  } catch (reason) {
    error('Could not open MMKV instance:', name, reason);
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
  try {
    openInstance(instance)?.set(name, text);
  } catch (reason) {
    error('Could not write to MMKV:', vecToDotStr(instance), name, reason);
  }
}

/** Keeps a value, or a list of [instance, key, value] in order, on the phone. What can't be kept is logged. */
export function writeMmkv(...triple: Triple): void;
export function writeMmkv(triples: readonly Triple[]): void;
export function writeMmkv(...args: Triple | [readonly Triple[]]): void {
  if (args.length === 3) writeOne(args);
  else args[0].forEach(writeOne);
}

/** Like `writeMmkv` for a map or a text, but tells the caller when the phone refused it. */
export async function writeMmkvAsync(
  instance: MmkvPath,
  key: MmkvPath,
  value: string | Readonly<Record<string, unknown>>,
): Promise<void> {
  const name = vecToDotStr(key);
  if (name === '') throw new Error("MMKVStorage set-string-async: key can't be blank");
  const store = openInstance(instance);
  if (store === undefined) throw new Error(`MMKV instance ${vecToDotStr(instance)} can't be opened`);
  store.set(name, JSON.stringify(value));
}

/** The kept value when it is of the hinted type; without a hint a map. A number comes back as its text. */
export function readMmkv<Hint extends keyof Hinted = 'map'>(
  instance: MmkvPath,
  key: MmkvPath,
  hint?: Hint,
): Hinted[Hint] | undefined {
  const name = vecToDotStr(key);
  const text = openInstance(instance)?.get(name);
  const value = text === undefined ? undefined : decodeValue(text, hint ?? 'map');
  if (value === undefined && hint === undefined) {
    warn('MMKV read value was nil.  Maybe try a type hint for path: ', name);
  }
  return value as Hinted[Hint] | undefined;
}

export const getKeys = (instance: MmkvPath): readonly string[] => openInstance(instance)?.keys() ?? [];

/** Removes one key, or every key in which the expression is found. */
export async function clearMmkv(instance: MmkvPath, key: MmkvPath | RegExp): Promise<void> {
  try {
    const store = openInstance(instance);
    const keys =
      key instanceof RegExp ? getKeys(instance).filter(name => name.search(key) >= 0) : [vecToDotStr(key)];
    for (const name of keys) store?.remove(name);
  } catch (reason) {
    error('Could not clear from MMKV:', vecToDotStr(instance), String(key), reason);
  }
}

/** The names of all instances in which the expression is found. */
export const findDbInstances = (name: RegExp): readonly string[] =>
  getKeys(registryName).filter(found => name.test(found));

/** Removes every instance from the phone, the list of them last. */
export function destroyAllMmkvInstances(): void {
  const names = getKeys(registryName);
  opened.clear();
  for (const name of [...names, registryName]) deleteStore(name);
}
