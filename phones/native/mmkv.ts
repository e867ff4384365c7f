/*
 * Makes key-value stores whose contents live in pocket.stores, by id, along with the key they were
 * opened with. Opening checks the key's length, finds or replaces the map, and wraps the methods
 * that work on it.
 */
import { documents } from './expo/file-system';
import { nativeModule } from './module';
import { pocket } from './given';

/* react-native-mmkv 4.3, HybridMMKV.cpp: a file that was written with another key is found empty. */

interface Configuration {
  readonly id: string;
  readonly encryptionKey?: string;
  readonly encryptionType?: 'AES-128' | 'AES-256';
}

const longestKey = { 'AES-128': 16, 'AES-256': 32 };

/**
 * Same id and same key share one map, so two instances see each other's writes. Another key puts a
 * new empty map in its place; an instance opened earlier goes on with the old map, which pocket no
 * longer holds.
 */
function fileOf(id: string, key: string): Map<string, unknown> {
  const known = pocket.stores.get(id);
  if (known?.key === key) return known.kept;
  const kept = new Map<string, unknown>();
  pocket.stores.set(id, { key, kept });
  pocket.files.set(`${documents}/mmkv`, null);
  return kept;
}

function createMMKV({ id, encryptionKey = '', encryptionType = 'AES-128' }: Configuration) {
  // For 'AES-128' a key of 16 characters passes and one of 17 throws.
  if (encryptionKey.length > longestKey[encryptionType]) {
    throw new Error('Failed to create MMKV instance! `encryptionKey` is too long');
  }
  const kept = fileOf(id, encryptionKey);
  return nativeModule('MMKV', {
    id,
    set: (key: string, value: unknown) => {
      if (key === '') throw new Error('Cannot set a value for an empty key!');
      kept.set(key, value);
    },
    // A value of another type reads as undefined, just like a missing one.
    getString: (key: string) => {
      const value = kept.get(key);
      return typeof value === 'string' ? value : undefined;
    },
    remove: (key: string) => kept.delete(key),
    getAllKeys: () => [...kept.keys()],
    clearAll: () => kept.clear(),
    checkContentChanged: () => {},
    trim: () => {},
  });
}

export const mmkvObjects = {
  MMKVFactory: { initializeMMKV: () => {}, createMMKV },
  MMKVPlatformContext: { getBaseDirectory: () => `${documents}/mmkv`, getAppGroupDirectory: () => undefined },
};
