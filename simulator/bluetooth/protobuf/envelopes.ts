/*
 * Packs messages into checksummed envelopes for the link and unpacks them again. An envelope is a
 * 4-byte header, a 2-byte length, the content and a 2-byte CRC. Arriving bytes collect in one
 * buffer until an envelope is whole.
 */
import { type Message, decode, encode } from './wire';
import { crcPolynomial, magicHeader } from '@/lib/protocol/ble';

function crcOf(bytes: Uint8Array): number {
  let crc = 0;
  for (const byte of bytes) {
    crc ^= byte << 8;
    for (let bit = 0; bit < 8; bit += 1) {
      crc = (crc & 0x80_00) === 0 ? crc << 1 : (crc << 1) ^ crcPolynomial;
    }
    crc &= 0xff_ff;
  }
  return crc;
}

export function wrap(message: Message): Buffer {
  const content = encode('Message', message);
  const head = Buffer.alloc(6);
  head.writeUInt32LE(magicHeader);
  // The length covers the content and the CRC: 10 bytes of content give 12 here and 18 in all.
  head.writeUInt16LE(content.length + 2, 4);
  const whole = Buffer.concat([head, content]);
  const crc = Buffer.alloc(2);
  crc.writeUInt16LE(crcOf(whole));
  return Buffer.concat([whole, crc]);
}

/** Puts together what arrives in pieces. */
export class Envelopes {
  #rest = Buffer.alloc(0);

  /** The messages that are complete now. What makes no sense is forgotten. */
  add(piece: Buffer): readonly Message[] {
    this.#rest = Buffer.concat([this.#rest, piece]);
    const messages: Message[] = [];
    while (this.#rest.length >= 6) {
      const end = 6 + this.#rest.readUInt16LE(4);
      if (this.#rest.readUInt32LE() !== magicHeader) {
        this.#rest = Buffer.alloc(0);
        break;
      }
      if (this.#rest.length < end) break;
      const whole = this.#rest.subarray(0, end);
      this.#rest = this.#rest.subarray(end);
      // Below 8 bytes there is no room for a CRC. The envelope is already cut off, so the next one
      // is still read.
      if (end < 8 || crcOf(whole.subarray(0, -2)) !== whole.readUInt16LE(end - 2)) continue;
      try {
        messages.push(decode('Message', whole.subarray(6, -2)));
      } catch {
        // A device says nothing to what it can't read.
      }
    }
    return messages;
  }
}
