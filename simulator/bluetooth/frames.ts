import { type Session, blocksOf, crypt } from './session';

export interface Frame {
  /** Says how to read the body. */
  readonly type: number;
  readonly body: Buffer;
}

const sumOf = (type: number, body: Uint8Array) => body.reduce((sum, byte) => sum + byte, type + body.length);

/** How many blocks may have got lost on the way before a device understands nothing any more. */
const mostLost = 4;

/** Opens what the app sent. Undefined when the device can make nothing of it. */
export function openFrame(session: Session, bytes: Uint8Array): Frame | undefined {
  const [type = 0, length = 0] = bytes;
  if (bytes.length < length + 4) return undefined;
  const sum = Buffer.from(bytes).readUInt16LE(2 + length);
  for (let lost = 0; lost <= mostLost; lost += 1) {
    const counter = session.fromApp + lost;
    const body = crypt(session, counter, bytes.slice(2, 2 + length));
    if (sumOf(type, body) !== sum) continue;
    session.fromApp = (counter + blocksOf(length)) % 2 ** 32;
    return { type, body };
  }
  return undefined;
}

/** Cuts a message into frames for the app, no longer than the link's packets. */
export function sealFrames(session: Session, { type, body }: Frame, mtu: number): readonly Buffer[] {
  const room = Math.min(255, mtu - 7);
  const frames: Buffer[] = [];
  for (let at = 0; at < body.length; at += room) {
    const part = body.subarray(at, at + room);
    const sum = Buffer.alloc(2);
    sum.writeUInt16LE(sumOf(type, part));
    frames.push(Buffer.concat([Buffer.of(type, part.length), crypt(session, session.toApp, part), sum]));
    session.toApp = (session.toApp + blocksOf(part.length)) % 2 ** 32;
  }
  return frames;
}
