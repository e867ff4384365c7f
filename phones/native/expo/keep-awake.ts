import { expoModule } from './modules-core';

/* expo-keep-awake 59, KeepAwakeModule.kt and .swift: who wants the screen to stay on. */

const wishes = new Set<string>();

export const isKeptAwake = (): boolean => wishes.size > 0;

export const keepAwake = expoModule('ExpoKeepAwake', {
  activate: async (tag: string) => void wishes.add(tag),
  deactivate: async (tag: string) => void wishes.delete(tag),
});
