/*
 * Encodes and decodes messages in the Protocol Buffers wire format, led by tables of field numbers
 * and kinds instead of generated code. encode and decode call themselves for nested messages, by
 * way of encodeValue and decodeValue. Encoding is strict and throws on a field name that the table
 * lacks, while decoding passes over unknown field numbers. A Reader keeps the place in the bytes,
 * so each value has to be read in full before the next tag.
 */
import { type ProtoField, protoEnums, protoMessages } from '@/lib/protocol/proto';

/** The fields of a message by their names. Enums go by name, too. */
export interface Message {
  readonly [field: string]: unknown;
}

/**
 * For an unknown type the table is empty: decoding then finds no fields, and encoding throws at
 * the first one.
 */
const fieldsOf = (type: string): Readonly<Record<string, ProtoField>> =>
  (protoMessages as Readonly<Record<string, Readonly<Record<string, ProtoField>>>>)[type] ?? {};

const enumOf = (type: string): Readonly<Record<string, number>> | undefined =>
  (protoEnums as Readonly<Record<string, Readonly<Record<string, number>>>>)[type];

const isMessage = (type: string) => Object.hasOwn(protoMessages, type);

/** How a value lies on the wire: as a number of any length, in four bytes, or with its length in front. */
const wireOf = (type: string) => {
  if (type === 'float') return 5;
  return isMessage(type) || type === 'string' || type === 'bytes' ? 2 : 0;
};

function varint(value: number): Buffer {
  // Negative numbers are written as 64-bit two's complement, so -1 takes ten bytes. BigInt refuses
  // fractions, hence the truncation.
  let rest = BigInt.asUintN(64, BigInt(Math.trunc(value)));
  const bytes: number[] = [];
  // Seven bits go per byte, the lowest first, and 128 marks that more follow: 300 becomes 172, 2.
  for (; rest > 127n; rest >>= 7n) bytes.push(Number(rest & 127n) | 128);
  return Buffer.from([...bytes, Number(rest)]);
}

const withLength = (bytes: Uint8Array) => Buffer.concat([varint(bytes.length), bytes]);

function encodeValue(type: string, value: unknown): Buffer {
  if (isMessage(type)) return withLength(encode(type, value as Message));
  if (type === 'string') return withLength(Buffer.from(String(value)));
  if (type === 'bytes') return withLength(value as Uint8Array);
  if (type === 'float') {
    const bytes = Buffer.alloc(4);
    bytes.writeFloatLE(Number(value));
    return bytes;
  }
  // An enum's name gives its number; true gives 1. What is no number at all is sent as 0.
  const number = enumOf(type)?.[String(value)] ?? Number(value);
  return varint(Number.isNaN(number) ? 0 : number);
}

/** The message as bytes. What it doesn't say is left out; a zero that it says is not. */
export function encode(type: string, message: Message): Buffer {
  const fields = fieldsOf(type);
  const parts = Object.entries(message).flatMap(([name, value]) => {
    const field = fields[name];
    if (field === undefined)
      throw new Error(`Give "${name}" a number in "${type}" of src/lib/protocol/proto.ts`);
    if (value === undefined || value === null) return [];
    const [number, kind, repeated] = field;
    const values: readonly unknown[] = repeated === 'repeated' ? (value as readonly unknown[]) : [value];
    const wire = wireOf(kind);
    // Lists of numbers share one tag and one length: 1 and 300 in field 3 become 26, 3, 1, 172, 2.
    // An empty list is left out. Other lists repeat the tag for each value.
    if (repeated === 'repeated' && wire === 0) {
      const packed = Buffer.concat(values.map(one => encodeValue(kind, one)));
      return values.length === 0 ? [] : [varint(number * 8 + 2), withLength(packed)];
    }
    return values.flatMap(one => [varint(number * 8 + wire), encodeValue(kind, one)]);
  });
  return Buffer.concat(parts);
}

class Reader {
  #at = 0;
  constructor(readonly bytes: Buffer) {}
  get isAtEnd() {
    return this.#at >= this.bytes.length;
  }
  varint(): number {
    let value = 0n;
    for (let shift = 0n; ; shift += 7n) {
      const byte = this.take(1)[0] ?? 0;
      value |= BigInt(byte & 127) << shift;
      // Reading the 64 bits as signed brings back negative numbers.
      if (byte < 128) return Number(BigInt.asIntN(64, value));
      if (shift > 63n) throw new Error('A number without end');
    }
  }
  take(length: number): Buffer {
    if (this.#at + length > this.bytes.length) throw new Error('The message ends too soon');
    this.#at += length;
    // This is a view of the same memory and not a copy, so the bytes must not be changed while it
    // is in use.
    return this.bytes.subarray(this.#at - length, this.#at);
  }
}

function decodeValue(kind: string, wire: number, reader: Reader): unknown {
  // The way in the tag, not the kind in the table, decides how many bytes are read. That lets
  // unknown fields be stepped over, too.
  if (wire === 5) return reader.take(4).readFloatLE();
  if (wire === 1) return reader.take(8);
  if (wire === 0) {
    const number = reader.varint();
    if (kind === 'bool') return number !== 0;
    const names = enumOf(kind);
    // An enum number without a name gives undefined.
    return names === undefined ? number : Object.keys(names).find(name => names[name] === number);
  }
  if (wire !== 2) throw new Error(`Nothing is sent in the way ${wire}`);
  const bytes = reader.take(reader.varint());
  if (isMessage(kind)) return decode(kind, bytes);
  return kind === 'string' ? bytes.toString() : bytes;
}

/** What the bytes say. A field that is not in the table is passed over. */
export function decode(type: string, bytes: Buffer): Message {
  const fields = Object.entries(fieldsOf(type));
  const reader = new Reader(bytes);
  const message: Record<string, unknown> = {};
  while (!reader.isAtEnd) {
    const tag = reader.varint();
    // The tag holds the field number above its lowest three bits: 26 is field 3, sent in the way
    // 2.
    const [name, [, kind = '', repeated] = []] = fields.find(([, [number]]) => number === tag >>> 3) ?? [''];
    const value = decodeValue(kind, tag & 7, reader);
    // An unknown field is dropped only after its value was read, or the next tag would be looked
    // for in the middle of it.
    if (name === '') continue;
    if (repeated === undefined) {
      message[name] = value;
      continue;
    }
    const isPacked = (tag & 7) === 2 && wireOf(kind) === 0;
    const inside = isPacked ? new Reader(value as Buffer) : undefined;
    const values: unknown[] = inside ? [] : [value];
    while (inside && !inside.isAtEnd) values.push(decodeValue(kind, 0, inside));
    // A list may come packed, one by one or in several parts; each part is added to what is there.
    // For a single field the last value wins.
    message[name] = [...((message[name] as readonly unknown[] | undefined) ?? []), ...values];
  }
  return message;
}
