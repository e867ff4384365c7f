import type { MeshInteger } from '@/lib/protocol/mesh';
import { TranscodingError } from '../common';

/** The width of an integer type is the number behind its hyphen. */
const fieldTypeBits = (type: MeshInteger): number => Number(type.slice(type.lastIndexOf('-') + 1));

const isSigned = (type: MeshInteger) => type.startsWith('int');

/** Bits one after another from the lowest of the first byte on, without regard to where bytes begin. */
export interface BitStream {
  readonly bytes: number[];
  /** How many bits have been written or read. */
  at: number;
}

/** Whole bytes decide what is refused; of what fits them the lowest bits go out. */
function checked(type: MeshInteger, value: unknown): number {
  const number = Number(value ?? 0);
  const range = 256 ** Math.ceil(fieldTypeBits(type) / 8);
  const [low, high] = isSigned(type) ? [-range / 2, range / 2] : [0, range];
  if (!Number.isInteger(number) || number < low || number >= high) {
    throw new TranscodingError(`${String(value)} does not fit ${type}`);
  }
  return number < 0 ? number + range : number;
}

/** Appends the value; an absent one counts as 0. */
export function writeStream(type: MeshInteger, value: unknown, stream: BitStream): void {
  let left = checked(type, value);
  for (let bit = 0; bit < fieldTypeBits(type); bit += 1) {
    if (stream.at % 8 === 0) stream.bytes.push(0);
    if (left % 2 === 1) stream.bytes[stream.bytes.length - 1]! += 2 ** (stream.at % 8);
    left = Math.floor(left / 2);
    stream.at += 1;
  }
}

/** The next value, or undefined where the bits end before it does. */
export function readStream(type: MeshInteger, stream: BitStream): number | undefined {
  const width = fieldTypeBits(type);
  if (stream.at + width > stream.bytes.length * 8) {
    stream.at = stream.bytes.length * 8;
    return undefined;
  }
  let value = 0;
  for (let bit = 0; bit < width; bit += 1) {
    const byte = stream.bytes[Math.floor(stream.at / 8)]!;
    value += (Math.floor(byte / 2 ** (stream.at % 8)) % 2) * 2 ** bit;
    stream.at += 1;
  }
  return isSigned(type) && value >= 2 ** (width - 1) ? value - 2 ** width : value;
}
