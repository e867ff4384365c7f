/** What stands around the body: type and length before it, the checksum behind it. */
const headSize = 2;
const sumSize = 2;

function checksum(type: number, plain: Uint8Array): number {
  let sum = type + plain.length;
  for (const byte of plain) sum += byte;
  return sum;
}

/** A frame with this body, whose checksum is that of the body in the clear. */
export function buildFrame(type: number, body: Uint8Array, plain: Uint8Array): Uint8Array {
  const frame = new Uint8Array(headSize + body.length + sumSize);
  frame.set([type, body.length]);
  frame.set(body, headSize);
  new DataView(frame.buffer).setUint16(headSize + body.length, checksum(type, plain), true);
  return frame;
}

export interface Frame {
  readonly type: number;
  readonly body: Uint8Array;
  readonly isBodyOf: (plain: Uint8Array) => boolean;
}

/** The parts of a frame; undefined for bytes that end before it does. What follows it means nothing. */
export function readFrame(bytes: Uint8Array): Frame | undefined {
  const [type, length] = bytes;
  if (type === undefined || length === undefined || bytes.length < headSize + length + sumSize)
    return undefined;
  const end = headSize + length;
  const sum = bytes[end]! + bytes[end + 1]! * 256;
  return { type, body: bytes.slice(headSize, end), isBodyOf: plain => checksum(type, plain) === sum };
}
