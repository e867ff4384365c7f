/*
 * Holds a short chat against the simulator with the native variants of the random and chat-library
 * modules, while globals that a browser offers are missing.
 */
import { afterAll, expect, it, vi } from 'vitest';
import { onFocus, sendMessage, startChat } from '.';
import { read, write } from '@/db/core';
import { startApp } from '@/data/testing/app';

const simulator = await vi.hoisted(async () => {
  Object.assign(globalThis, { window: globalThis, self: globalThis });
  return (await import('@simulator/testing')).startForApp();
});
afterAll(() => simulator.close());

// Node's webcrypto is imported as a module here, so it goes on working once the global crypto is
// gone.
vi.mock('expo-crypto', async () => {
  const { webcrypto } = await import('node:crypto');
  return {
    getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => webcrypto.getRandomValues(bytes),
    randomUUID: () => webcrypto.randomUUID(),
  };
});
vi.mock('@/platform/random', () => import('@/platform/random.native'));
vi.mock('@/platform/chat-library', () => import('@/platform/chat-library.native'));

it('chats also where the engine has less than a browser', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  await startApp(simulator);
  onFocus();
  vi.stubGlobal('navigator', { product: 'ReactNative' });
  // Taken away only after startApp, so it is the chat that has to do without them. The umlaut, the
  // emoji and the cedilla below must survive encoding and decoding in both directions.
  for (const name of ['crypto', 'TextDecoder']) {
    vi.stubGlobal(name, undefined);
  }
  await startChat();
  expect(read('forms.chat.ui-state')).toBe('connected');
  simulator.support.contact.say('Grüß Gott! 🌱');
  write('forms.chat.message', 'Ça va?');
  await sendMessage();
  const said = () => read('forms.chat.chat-session.messages', []).map(({ message }) => message);
  await vi.waitFor(() => expect(said()).toEqual(['Grüß Gott! 🌱', 'Ça va?']));
  vi.unstubAllGlobals();
});
