/*
 * Keeps copied text in `pocket.clipboard`, replacing what was there, and answers true.
 */
import { expoModule } from './modules-core';
import { pocket } from '../given';

/* expo-clipboard 58.0, ClipboardModule.kt and .swift. */

export const clipboard = expoModule('ExpoClipboard', {
  isPasteButtonAvailable: false,
  setStringAsync: async (text: string) => {
    pocket.clipboard = text;
    return true;
  },
});
