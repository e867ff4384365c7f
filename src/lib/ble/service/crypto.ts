import type { LinkSession, ServiceRecord } from './record';
import { ecb } from '@noble/ciphers/aes.js';
import { encryptionFrameSize } from '@/lib/protocol/ble';

export const incCtr = (counter: number, steps = 1): number => (counter + steps) % 2 ** 32;

/** As many bytes as these blocks have: the session's prefix with each next value of the counter, ciphered. */
function keyStream(key: Uint8Array, { iv }: LinkSession, counter: number, blocks: number): Uint8Array {
  const plain = new Uint8Array(blocks * encryptionFrameSize);
  const view = new DataView(plain.buffer);
  for (let block = 0; block < blocks; block += 1) {
    const start = block * encryptionFrameSize;
    plain.set(iv, start);
    view.setUint32(start + iv.length, incCtr(counter, block), true);
  }
  return ecb(key, { disablePadding: true }).encrypt(plain);
}

/**
 * The bytes ciphered, or ciphered bytes in the clear again, and the counter after them. A block that was begun counts
 * as a whole one.
 */
export function performCrypto(
  service: Pick<ServiceRecord, 'aes' | 'session' | 'skip-crypto'>,
  counter: number,
  bytes: Uint8Array,
): readonly [counter: number, bytes: Uint8Array] {
  if (service['skip-crypto'] || bytes.length === 0) return [counter, bytes];
  if (service.aes === undefined || service.session === undefined) throw new Error('The link has no session');
  const blocks = Math.ceil(bytes.length / encryptionFrameSize);
  const result = keyStream(service.aes, service.session, counter, blocks).subarray(0, bytes.length);
  for (let i = 0; i < bytes.length; i += 1) result[i]! ^= bytes[i]!;
  return [incCtr(counter, blocks), result];
}
