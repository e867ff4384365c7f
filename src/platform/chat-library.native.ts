import type { ChatLibrary } from './chat-library';
import { getRandomValues } from 'expo-crypto';

/** Where the library leaves what it has: it is a plain script. */
const left = globalThis as unknown as { readonly connect: { readonly ChatSession: ChatLibrary } };

/** Reads UTF-8, as all answers of the service are. */
class Decoder {
  decode(bytes: Uint8Array): string {
    return decodeURIComponent(Array.from(bytes, byte => `%${byte.toString(16).padStart(2, '0')}`).join(''));
  }
}

/** The library takes for granted what every browser has and not every engine for phones: each request needs both. */
export function loadChatLibrary(): ChatLibrary {
  globalThis.crypto ??= { getRandomValues } as Crypto;
  globalThis.TextDecoder ??= Decoder as typeof TextDecoder;
  require('amazon-connect-chatjs');
  return left.connect.ChatSession;
}
