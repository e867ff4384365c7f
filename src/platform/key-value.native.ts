import * as SecureStore from 'expo-secure-store';
import { Directory, Paths } from 'expo-file-system';
import { type MMKV, createMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './key-value';
import { getRandomBytes } from 'expo-crypto';

const keyName = 'key-value-stores';
let encryptionKey: string | undefined;

/**
 * The key that every store is encrypted with: made once, and held by the phone's own key store. Stores that
 * a backup brought without their key can't be read any more, so they make room.
 */
function readEncryptionKey(): string {
  const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };
  const kept = SecureStore.getItem(keyName, options);
  if (kept !== null) return kept;
  const unreadable = new Directory(Paths.document, 'mmkv');
  if (unreadable.exists) unreadable.delete();
  const made = btoa(String.fromCharCode(...getRandomBytes(24)));
  SecureStore.setItem(keyName, made, options);
  return made;
}

interface Shelf {
  readonly file: MMKV;
  /** The library would list all keys anew each time. */
  readonly keys: Set<string>;
}

const shelves = new Map<string, Shelf>();

/**
 * Stores whose names begin alike share a file. Each open one takes two of the 256 files that an iPhone lets an app
 * have, and a garden of 300 devices has stores for every device.
 */
function shelfOf(name: string): Shelf {
  const [kind = ''] = name.split('.');
  let shelf = shelves.get(kind);
  if (shelf === undefined) {
    encryptionKey ??= readEncryptionKey();
    const file = createMMKV({
      id: `mmkv-db-instance-${kind}`,
      encryptionKey,
      encryptionType: 'AES-256',
    });
    shelf = { file, keys: new Set(file.getAllKeys()) };
    shelves.set(kind, shelf);
  }
  return shelf;
}

export function openStore(name: string): KeyValueStore {
  const { file, keys } = shelfOf(name);
  const prefix = `${name}/`;
  const ownKeys = () =>
    [...keys].flatMap(found => (found.startsWith(prefix) ? [found.slice(prefix.length)] : []));
  const remove = (key: string) => {
    file.remove(prefix + key);
    keys.delete(prefix + key);
  };
  return {
    get: key => file.getString(prefix + key),
    set: (key, value) => {
      file.set(prefix + key, value);
      keys.add(prefix + key);
    },
    remove,
    keys: ownKeys,
    clear: () => {
      ownKeys().forEach(remove);
      // What was removed is still in the file until that is emptied. The library goes on using a file that was
      // deleted, and crashes, so it stays.
      if (keys.size === 0) file.clearAll();
    },
  };
}
