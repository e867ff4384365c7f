import { expoModule } from './modules-core';

/* expo-keep-awake 59, KeepAwakeModule.kt and .swift. */

export const keepAwake = expoModule('ExpoKeepAwake', {
  activate: async () => {},
  deactivate: async () => {},
});
