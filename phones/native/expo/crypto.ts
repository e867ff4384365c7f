/*
 * Supplies random bytes and ids drawn from `Math.random`, and empty classes for the ciphers.
 * `fill` writes into the array it is given and returns that same array.
 */
import { SharedObject, expoModule } from './modules-core';

/* expo-crypto 58.0, CryptoModule.kt and .swift. */

const fill = <A extends Uint8Array>(bytes: A): A => {
  bytes.forEach((_byte, at) => (bytes[at] = Math.floor(Math.random() * 256)));
  return bytes;
};

/**
 * The fixed 4 and 8 mark a random UUID; only the places with an x are drawn.
 */
export const randomId = (): string =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replaceAll('x', () => Math.floor(Math.random() * 16).toString(16));

export const crypto = expoModule('ExpoCrypto', {
  getRandomValues: fill,
  getRandomBytes: (count: number) => fill(new Uint8Array(count)),
  randomUUID: randomId,
});

/** The app has ciphers of its own. */
export const aes = expoModule('ExpoCryptoAES', {
  EncryptionKey: class extends SharedObject {},
  SealedData: class extends SharedObject {},
});
