/*
 * Turns mesh messages into bytes and back by walking a spec, whose elements are handled strictly
 * in order on one bit stream. An element is a name with an integer type, an enum or a nested spec,
 * or else a condition that lets further elements in. Header and body share the stream, so the body
 * begins at the very bit where the header ends, and the message id in the header picks the body's
 * spec.
 */
import { type BitStream, readStream, writeStream } from './bits';
import {
  type MeshEnum,
  type MeshMessageId,
  type MeshSpec,
  meshBodySpec,
  meshHeaderSpec,
} from '@/lib/protocol/mesh';

type Fields = Readonly<Record<string, unknown>>;

/** A message on its way through a mesh. */
export interface MeshMessage {
  readonly 'mesh-device-id'?: number | undefined;
  readonly seq?: number;
  readonly command?: 'read' | 'read-ack' | 'write' | 'write-ack';
  readonly 'message-id'?: MeshMessageId;
  readonly destination?: 'mesh-device' | 'gatt-device' | 'server';
  readonly payload?: Fields;
}

/** The number of a name; one that the table lacks is written as 0. */
const numberOf = ({ values }: MeshEnum, name: unknown) =>
  Number(Object.entries(values).find(([, one]) => one === name)?.[0] ?? 0);

function write(spec: MeshSpec, fields: Fields, stream: BitStream): void {
  for (const element of spec) {
    if ('field' in element) {
      if (fields[element.field] === element.is) write(element.spec, fields, stream);
      continue;
    }
    // A nested spec takes the record under its own name; without one it looks for its fields on
    // this level.
    const [name, type] = element;
    const value = name === '_' ? undefined : fields[name];
    if (typeof type === 'string') writeStream(type, value, stream);
    else if ('type' in type) writeStream(type.type, numberOf(type, value), stream);
    else write(type, (value ?? fields) as Fields, stream);
  }
}

/** The fields that are there: where the bits end, so does the message. */
function read(spec: MeshSpec, stream: BitStream, fields: Record<string, unknown> = {}): Fields {
  for (const element of spec) {
    if ('field' in element) {
      // The condition sees only what has been read on this level so far, so the field it tests
      // must come earlier in the spec.
      if (fields[element.field] === element.is) read(element.spec, stream, fields);
      continue;
    }
    const [name, type] = element;
    if (typeof type !== 'string' && !('type' in type)) {
      fields[name] = read(type, stream);
      continue;
    }
    // An enum number that its table lacks is left out like a missing value, but its bits are used
    // up, so what follows still lines up. Bits named "_" are skipped in the same way.
    const number = readStream(typeof type === 'string' ? type : type.type, stream);
    const value = number === undefined || typeof type === 'string' ? number : type.values[number];
    if (value !== undefined && name !== '_') fields[name] = value;
  }
  return fields;
}

/** The fields alone, without a header. */
export function encodeFields(spec: MeshSpec, fields: Fields): Uint8Array {
  const stream: BitStream = { bytes: [], at: 0 };
  write(spec, fields, stream);
  return Uint8Array.from(stream.bytes);
}

export const decodeFields = (spec: MeshSpec, bytes: Uint8Array): Fields =>
  read(spec, { bytes: [...bytes], at: 0 });

/**
 * Without an id no body is written, and reading gives an empty payload.
 */
const bodySpecOf = (id: MeshMessageId | undefined): MeshSpec => (id === undefined ? [] : meshBodySpec[id]);

/** Header and body in one. */
export function encode(message: MeshMessage): Uint8Array {
  const stream: BitStream = { bytes: [], at: 0 };
  write(meshHeaderSpec, message as Fields, stream);
  write(bodySpecOf(message['message-id']), message.payload ?? {}, stream);
  return Uint8Array.from(stream.bytes);
}

export function decode(bytes: Uint8Array): MeshMessage {
  const stream: BitStream = { bytes: [...bytes], at: 0 };
  const header: MeshMessage = read(meshHeaderSpec, stream);
  return { ...header, payload: read(bodySpecOf(header['message-id']), stream) };
}
