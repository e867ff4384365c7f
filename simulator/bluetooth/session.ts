import { createCipheriv, randomBytes } from 'node:crypto';

/** What both sides agree on for one connection. */
export interface Session {
  readonly key: Buffer;
  readonly start: Buffer;
  /** The next block that the app sends, and the next that the device does. */
  fromApp: number;
  toApp: number;
}

const blockSize = 16;

/** The same turns plain bytes into secret ones and back. */
export function crypt({ key, start }: Session, counter: number, bytes: Uint8Array): Buffer {
  const count = Math.ceil(bytes.length / blockSize);
  const blocks = Buffer.alloc(count * blockSize);
  for (let block = 0; block < count; block += 1) {
    start.copy(blocks, block * blockSize);
    blocks.writeUInt32LE((counter + block) % 2 ** 32, block * blockSize + 12);
  }
  const cipher = createCipheriv('aes-128-ecb', key, null).setAutoPadding(false);
  const stream = Buffer.concat([cipher.update(blocks), cipher.final()]);
  return Buffer.from(bytes.map((byte, at) => byte ^ (stream[at] ?? 0)));
}

export const blocksOf = (length: number): number => Math.ceil(length / blockSize);

/** The device's part of the agreement: what the app reads, and the session that follows from it. */
export function agree(key: Buffer, request: Uint8Array): { answer: Buffer; session: Session } {
  const own = randomBytes(4);
  own[0] = (own[0] ?? 0) | 1;
  const agreed = Buffer.concat([own, request.slice(4, 20)]);
  return {
    answer: Buffer.concat([own, Buffer.alloc(16)]),
    session: {
      key,
      start: agreed.subarray(0, 12),
      fromApp: agreed.readUInt32LE(12),
      toApp: agreed.readUInt32LE(16),
    },
  };
}
