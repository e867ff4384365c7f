import * as SecureStore from 'expo-secure-store';
import { Directory, Paths } from 'expo-file-system';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './key-value';
import { getRandomBytes } from 'expo-crypto';

const keyName = 'key-value-stores';
const idOf = (name: string): string => `mmkv-db-instance-${name}`;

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

export function openStore(name: string): KeyValueStore {
  encryptionKey ??= readEncryptionKey();
  const store = createMMKV({ id: idOf(name), encryptionKey, encryptionType: 'AES-256' });
  return {
    get: key => store.getString(key),
    set: (key, value) => store.set(key, value),
    remove: key => void store.remove(key),
    keys: () => store.getAllKeys(),
  };
}

export function deleteStore(name: string): void {
  deleteMMKV(idOf(name));
}
