/*
 * Accepts the calls to activate and deactivate, and only resolves.
 */
import { expoModule } from './modules-core';

/* expo-keep-awake 59.0, KeepAwakeModule.kt and .swift. */

export const keepAwake = expoModule('ExpoKeepAwake', {
  activate: async () => {},
  deactivate: async () => {},
});
