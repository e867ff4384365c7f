/*
 * Translates update messages to and from bytes, driven by the field lists in otaV2Spec. A field
 * type with a width is an unsigned integer, lowest byte first; one without takes all the remaining
 * bytes, so it only works as the last field. The bytes do not name their message: decode needs the
 * flag from the frame around them.
 */
import { fieldTypeBytes, otaV2Spec } from '@/lib/protocol/ota-v2';
import type { BleMessage } from '@/schema/ble';
import { TranscodingError } from './common';

type OtaMessageName = keyof typeof otaV2Spec;

export const isOtaV2Message = (event: string | undefined): event is OtaMessageName =>
  event !== undefined && Object.hasOwn(otaV2Spec, event);

const byFlag = new Map<number, OtaMessageName>(
  Object.entries(otaV2Spec).map(([name, spec]) => [spec['message-flag'], name as OtaMessageName]),
);

export const isOtaV2Flag = (flag: number): boolean => byFlag.has(flag);

function integerBytes(name: string, value: unknown, width: number): readonly number[] {
  // Checked up front, because the division below would silently drop the excess.
  if (typeof value !== 'number' || !Number.isInteger(value) || value < 0 || value >= 256 ** width) {
    throw new TranscodingError(`"${name}" does not fit ${width} bytes: ${String(value)}`);
  }
  // Division is used because bitwise operators work on signed 32-bit numbers. 258 in four bytes
  // gives 2, 1, 0, 0.
  return Array.from({ length: width }, (_, i) => Math.floor(value / 256 ** i) % 256);
}

/** The fields one after another, and nothing else. */
export function encode(message: BleMessage): Uint8Array {
  if (!isOtaV2Message(message.event)) throw new TranscodingError(`Not an update message: ${message.event}`);
  const parts = otaV2Spec[message.event].fields.map(([name, type]) => {
    const width = fieldTypeBytes[type];
    const value = message[name];
    if (width !== undefined) return integerBytes(name, value, width);
    if (!(value instanceof Uint8Array)) throw new TranscodingError(`"${name}" holds no bytes`);
    return value;
  });
  const [only] = parts;
  // A lone raw field is returned as it is, without a copy, so the result shares its memory with
  // the message.
  return parts.length === 1 && only instanceof Uint8Array
    ? only
    : Uint8Array.from(parts.flatMap(part => [...part]));
}

/** The one message that a frame of that type carries; what follows its fields means nothing. */
export function decode(flag: number, bytes: Uint8Array): BleMessage {
  const event = byFlag.get(flag);
  if (event === undefined) throw new TranscodingError(`No update message has the type ${flag}`);
  let offset = 0;
  const fields = otaV2Spec[event].fields.map(([name, type]) => {
    const width = fieldTypeBytes[type];
    // Also a view on the input, not a copy. subarray stops at the end of the bytes, so a short
    // field shows by its length.
    const value = bytes.subarray(offset, width === undefined ? undefined : offset + width);
    if (width === undefined) return [name, value];
    if (value.length < width) throw new TranscodingError(`"${name}" is cut off`);
    offset += width;
    // Bytes 2, 1, 0, 0 add up to 2 + 1 * 256 = 258.
    return [name, value.reduce((sum, byte, i) => sum + byte * 256 ** i, 0)];
  });
  return { event, ...Object.fromEntries(fields) };
}
