import { aesCharUuid, networkCharUuid, writeCharUuid } from '@/lib/protocol/ble';
import type { BleCentral } from '../service';
import { createCipheriv } from 'node:crypto';

interface Counters {
  iv: Buffer;
  received: number;
  sent: number;
}

/** A frame as the device understood it. */
export interface HeardFrame {
  readonly type: number;
  readonly body: readonly number[];
  readonly isConfirmed: boolean;
}

/**
 * The other end of a link, at the level of frames, with a cipher of its own. What it is told to fail, it fails. Like
 * real devices it counts the blocks that it got, and can't read what was ciphered with another count.
 */
export class LinkPeer {
  readonly heard: HeardFrame[] = [];
  readonly provisioned: number[][] = [];
  readonly requests: number[][] = [];
  /** Reads of its answer that find nothing yet. */
  slowAnswers = 0;
  /** What happens in place of the next writes of frames. */
  readonly mishaps: ('refused' | 'never' | 'ok')[] = [];
  isClear = false;
  private session?: Counters;
  private answer = Buffer.alloc(20);

  constructor(private readonly key: Uint8Array) {}

  private cipher(counter: number, bytes: Uint8Array): readonly [number, Buffer] {
    if (this.isClear) return [counter, Buffer.from(bytes)];
    const blocks = Array.from({ length: Math.ceil(bytes.length / 16) }, (_, i) => {
      const block = Buffer.alloc(16);
      this.session!.iv.copy(block);
      block.writeUInt32LE((counter + i) % 2 ** 32, 12);
      return createCipheriv('aes-128-ecb', this.key, null).setAutoPadding(false).update(block);
    });
    const stream = Buffer.concat(blocks);
    return [(counter + blocks.length) % 2 ** 32, Buffer.from(bytes.map((byte, i) => byte ^ stream[i]!))];
  }

  private agree(request: Uint8Array): void {
    this.requests.push([...request]);
    const own = [1, 2, 3, this.requests.length];
    const nonce = Buffer.from([...own, ...request.subarray(4)]);
    this.session = {
      iv: nonce.subarray(0, 12),
      received: nonce.readUInt32LE(12),
      sent: nonce.readUInt32LE(16),
    };
    this.answer = Buffer.alloc(20);
    this.answer.set(own);
  }

  private hear(frame: Uint8Array, isConfirmed: boolean): void {
    const [type = 0, length = 0] = frame;
    const [counter, body] = this.cipher(this.session?.received ?? 0, frame.subarray(2, 2 + length));
    const sum = body.reduce((all, byte) => all + byte, type + length);
    if (frame.length !== length + 4 || Buffer.from(frame).readUInt16LE(2 + length) !== sum) return;
    if (this.session !== undefined) this.session.received = counter;
    this.heard.push({ type, body: [...body], isConfirmed });
  }

  private async writeFrame(bytes: Uint8Array, isConfirmed: boolean): Promise<void> {
    const mishap = this.mishaps.shift();
    if (mishap === 'refused') throw new Error('The device is gone');
    this.hear(bytes, isConfirmed);
    if (mishap === 'never') await new Promise(() => {});
  }

  /** The frame with which it says this. */
  say(type: number, body: Uint8Array | readonly number[]): Uint8Array {
    const plain = Uint8Array.from(body);
    const [counter, ciphered] = this.cipher(this.session?.sent ?? 0, plain);
    if (this.session !== undefined) this.session.sent = counter;
    const sum = plain.reduce((all, byte) => all + byte, type + plain.length);
    return Uint8Array.from([type, plain.length, ...ciphered, sum % 256, sum >> 8]);
  }

  readonly central: BleCentral = {
    read: async () => {
      this.slowAnswers -= 1;
      return this.slowAnswers >= 0 ? new Uint8Array(20) : new Uint8Array(this.answer);
    },
    write: async (_id, _service, characteristic, bytes) => {
      if (characteristic === networkCharUuid) this.provisioned.push([...bytes]);
      else if (characteristic === aesCharUuid) this.agree(bytes);
      else if (characteristic === writeCharUuid) await this.writeFrame(bytes, true);
    },
    writeWithoutResponse: async (_id, _service, _characteristic, bytes) => this.writeFrame(bytes, false),
    startNotification: async () => {},
    disconnect: async () => {},
  };
}
