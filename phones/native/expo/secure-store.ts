/*
 * Keeps the app's secrets in pocket.secrets, read and written synchronously. A missing key reads
 * as null.
 */
import { expoModule } from './modules-core';
import { pocket } from '../given';

/* expo-secure-store 58.0, SecureStoreModule.kt and .swift. */

export const secureStore = expoModule('ExpoSecureStore', {
  AFTER_FIRST_UNLOCK: 0,
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
  ALWAYS: 2,
  WHEN_PASSCODE_SET_THIS_DEVICE_ONLY: 3,
  ALWAYS_THIS_DEVICE_ONLY: 4,
  WHEN_UNLOCKED: 5,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY: 6,
  getValueWithKeySync: (key: string) => pocket.secrets.get(key) ?? null,
  // The value comes first and the key second, the reverse of Map.set.
  setValueWithKeySync: (value: string, key: string) => void pocket.secrets.set(key, value),
});
