import { crcPolynomial } from '@/lib/protocol/ble';
import { kebabCase } from '@/util/strings';
import { renameKeys } from '@/util/collection';

/** Bytes or a message that can't be what the other side meant. */
export class TranscodingError extends Error {
  override readonly name = 'TranscodingError';
}

function crcOf(index: number): number {
  let crc = index << 8;
  for (let bit = 0; bit < 8; bit += 1) crc = (crc & 0x80_00) === 0 ? crc << 1 : (crc << 1) ^ crcPolynomial;
  return crc & 0xff_ff;
}

const crcTab = Uint16Array.from({ length: 256 }, (_, index) => crcOf(index));

/** The checksum over envelopes, over blocks of firmware and over its whole image. */
export function generateCrc(bytes: Uint8Array): number {
  let crc = 0;
  for (const byte of bytes) crc = crcTab[(crc >> 8) ^ byte]! ^ ((crc << 8) & 0xff_ff);
  return crc;
}

const toSnake = (name: string) => kebabCase(name).replaceAll('-', '_');

const known = new Map<string, string>();

/** The same few names come with every message. What others may make up does not fill the memory. */
function snakeCase(name: string): string {
  const written = known.get(name) ?? toSnake(name);
  if (known.size < 1_000) known.set(name, written);
  return written;
}

type Message = Readonly<Record<string, unknown>>;

/** The message with its name and all its keys as the app and the cloud write them, "rain_delay" and not "rainDelay". */
export function snakeifyEvent(message: Message): Message {
  const { event, ...fields } = renameKeys(message, snakeCase) as Message;
  return { ...(typeof event === 'string' && { event: snakeCase(event) }), ...fields };
}
