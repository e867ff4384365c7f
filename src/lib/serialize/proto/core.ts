import { TranscodingError, generateCrc } from '../common';
import { decodeMessage, encodeMessage } from './messages';
import type { BleMessage } from '@/schema/ble';
import type { Partition } from '../partition';
import type { Shape } from './shape';
import { deserialize } from './deserialize';
import { error } from '@/util/log';
import { magicHeader } from '@/lib/protocol/ble';
import { serialize } from './serialize';

/** Magic number and length in front; the length counts the payload and the checksum behind it. */
const headerSize = 6;
const crcSize = 2;

const viewOf = (bytes: Uint8Array) => new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);

/** The message in its envelope. */
export function encode(message: Shape<'Message', 'encode'>): Uint8Array {
  const payload = encodeMessage(message);
  const end = headerSize + payload.length;
  const envelope = new Uint8Array(end + crcSize);
  const view = viewOf(envelope);
  view.setUint32(0, magicHeader, true);
  view.setUint16(4, payload.length + crcSize, true);
  envelope.set(payload, headerSize);
  view.setUint16(end, generateCrc(envelope.subarray(0, end)), true);
  return envelope;
}

const isWhole = (envelope: Uint8Array) => {
  const end = envelope.length - crcSize;
  return (
    end >= headerSize && viewOf(envelope).getUint16(end, true) === generateCrc(envelope.subarray(0, end))
  );
};

/** The message in one envelope. What was changed on its way is refused. */
export function decode(envelope: Uint8Array): Shape<'Message', 'decode'> {
  if (!isWhole(envelope)) throw new TranscodingError('The checksum of the message does not match');
  return decodeMessage(envelope.subarray(headerSize, -crcSize));
}

function logFailure(input: unknown, failure: unknown): void {
  error(
    'Could not transcode BLE message! Check your payload and ensure it conforms to the protobuf spec!',
    input,
    failure,
  );
}

/** The envelope for a command; a command that can't be told to devices is refused. */
export function transcode(command: BleMessage): Uint8Array {
  try {
    return encode(serialize(command));
  } catch (failure) {
    logFailure(command, failure);
    throw failure;
  }
}

function eventsIn(envelope: Uint8Array): readonly BleMessage[] {
  try {
    return deserialize(decode(envelope));
  } catch (failure) {
    logFailure(envelope, failure);
    return [];
  }
}

export const beginsMessage = (bytes: Uint8Array): boolean =>
  bytes.length >= 4 && viewOf(bytes).getUint32(0, true) === magicHeader;

/** Where the next envelope seems to begin, from that place on. */
function findMagic(view: DataView, from: number): number | undefined {
  for (let at = from; at + 4 <= view.byteLength; at += 1) {
    if (view.getUint32(at, true) === magicHeader) return at;
  }
  return undefined;
}

/**
 * The events of all whole envelopes in the bytes, and the beginning of one that is still to be completed. When a
 * frame was lost the rest of its envelope never comes: the next one that begins in its place ends it.
 */
export function partitionStream(bytes: Uint8Array): Partition<BleMessage> {
  const view = viewOf(bytes);
  const items: BleMessage[] = [];
  let offset = 0;
  while (bytes.length - offset >= headerSize) {
    const magic = view.getUint32(offset, true);
    if (magic !== magicHeader) {
      const [header, expected] = [magic, magicHeader].map(number => number.toString(16));
      error('BLE header does not match magic header!', 'Header:', header, 'Magic header:', expected);
      return { items: [] };
    }
    const end = offset + headerSize + view.getUint16(offset + 4, true);
    const envelope = bytes.subarray(offset, end);
    const isComplete = end <= bytes.length;
    const next = isComplete && isWhole(envelope) ? undefined : findMagic(view, offset + 1);
    if (next !== undefined && next < end) {
      logFailure(bytes.subarray(offset, next), new TranscodingError('The end of the message is missing'));
      offset = next;
    } else if (isComplete) {
      items.push(...eventsIn(envelope));
      offset = end;
    } else break;
  }
  return offset < bytes.length ? { items, rest: bytes.slice(offset) } : { items };
}
