import { BinaryReader, BinaryWriter, WireType } from '@bufbuild/protobuf/wire';
import type { MessageName, Shape } from './shape';
import { type ProtoField, type ScalarType, protoEnums, protoMessages } from '@/lib/protocol/proto';
import { TranscodingError } from '../common';
import { bytesToText } from '@/util/bytes';
import { transcoders } from './transformers';
import { utf8ToBytes } from '@noble/ciphers/utils.js';

const readerOf = (bytes: Uint8Array) => new BinaryReader(bytes, bytesToText);

/** How the values of one type travel. */
interface Coder {
  readonly wireType: WireType;
  readonly write: (writer: BinaryWriter, value: unknown) => void;
  readonly read: (reader: BinaryReader) => unknown;
}

/** One field of a message with all that it takes to write and read it. */
interface Field {
  readonly name: string;
  readonly number: number;
  readonly isRepeated: boolean;
  readonly coder: Coder;
  readonly encode?: (value: unknown) => unknown;
  readonly decode?: (value: unknown) => unknown;
}

interface MessageType {
  readonly byName: ReadonlyMap<string, Field>;
  readonly byNumber: ReadonlyMap<number, Field>;
}

const scalarWireTypes: Readonly<Record<ScalarType, WireType>> = {
  bool: WireType.Varint,
  bytes: WireType.LengthDelimited,
  float: WireType.Bit32,
  int32: WireType.Varint,
  string: WireType.LengthDelimited,
  uint32: WireType.Varint,
};

/** The reader and the writer have a method for each plain type, of the same name. */
const scalarCoder = (type: ScalarType): Coder => ({
  wireType: scalarWireTypes[type],
  write: (writer, value) => writer[type](value as never),
  read: reader => reader[type](),
});

/** Enums are written by name. A number that has none stands for a value that the app does not know. */
function enumCoder(name: string, values: Readonly<Record<string, number>>): Coder {
  const names = new Map(Object.entries(values).map(([text, number]) => [number, text]));
  return {
    wireType: WireType.Varint,
    write: (writer, value) => {
      const number = typeof value === 'string' && Object.hasOwn(values, value) ? values[value] : undefined;
      if (number === undefined) throw new TranscodingError(`${name} has no "${String(value)}"`);
      writer.int32(number);
    },
    read: reader => names.get(reader.int32()),
  };
}

const messageCoder = (name: MessageName): Coder => ({
  wireType: WireType.LengthDelimited,
  write: (writer, value) => {
    writer.fork();
    writeFields(name, writer, value as Readonly<Record<string, unknown>>);
    writer.join();
  },
  read: reader => readFields(name, readerOf(reader.bytes())),
});

function coderOf(type: string): Coder {
  if (type in scalarWireTypes) return scalarCoder(type as ScalarType);
  return type in protoEnums
    ? enumCoder(type, protoEnums[type as keyof typeof protoEnums])
    : messageCoder(type as MessageName);
}

/** The way in which a name is written does not matter: "time_sec_epoch_utc" finds `timeSecEpochUTC`. */
const lettersOf = (name: string) => name.replace(/[^\da-z]/gi, '').toLowerCase();

function buildType(name: MessageName): MessageType {
  const rows = Object.entries<ProtoField>(protoMessages[name]);
  const fields = rows.map(([field, [number, type, repeated]]): Field => {
    const fullName = `${name}.${field}`;
    const encode = (transcoders.encode as Readonly<Record<string, unknown>>)[fullName];
    const decode = (transcoders.decode as Readonly<Record<string, unknown>>)[fullName];
    return {
      name: field,
      number,
      isRepeated: repeated === 'repeated',
      coder: coderOf(type),
      ...(encode !== undefined && { encode: encode as NonNullable<Field['encode']> }),
      ...(decode !== undefined && { decode: decode as NonNullable<Field['decode']> }),
    };
  });
  return {
    byName: new Map(fields.flatMap(field => [[field.name, field] as const, [lettersOf(field.name), field]])),
    byNumber: new Map(fields.map(field => [field.number, field])),
  };
}

const types = new Map<MessageName, MessageType>();

function typeOf(name: MessageName): MessageType {
  const known = types.get(name) ?? buildType(name);
  types.set(name, known);
  return known;
}

function writeField(writer: BinaryWriter, { number, coder, isRepeated }: Field, value: unknown): void {
  if (!isRepeated) {
    coder.write(writer.tag(number, coder.wireType), value);
  } else if (coder.wireType === WireType.LengthDelimited) {
    for (const item of value as readonly unknown[]) coder.write(writer.tag(number, coder.wireType), item);
  } else if ((value as readonly unknown[]).length > 0) {
    writer.tag(number, WireType.LengthDelimited).fork();
    for (const item of value as readonly unknown[]) coder.write(writer, item);
    writer.join();
  }
}

function writeFields(
  name: MessageName,
  writer: BinaryWriter,
  message: Readonly<Record<string, unknown>>,
): void {
  const { byName } = typeOf(name);
  for (const [key, value] of Object.entries(message)) {
    if (value === undefined || value === null) continue;
    const field = byName.get(key) ?? byName.get(lettersOf(key));
    if (field === undefined) throw new TranscodingError(`"${name}" in proto.ts has no field "${key}"`);
    writeField(writer, field, field.encode === undefined ? value : field.encode(value));
  }
}

/** The value of the field, or undefined where it was written in another way than the table says. */
function readField(reader: BinaryReader, { coder, isRepeated }: Field, wireType: WireType, before: unknown) {
  const isPacked = isRepeated && wireType === WireType.LengthDelimited && coder.wireType !== wireType;
  if (!isPacked && wireType !== coder.wireType) {
    reader.skip(wireType);
    return before;
  }
  if (!isRepeated) return coder.read(reader);
  const items = (before ?? []) as unknown[];
  if (isPacked) {
    const packed = readerOf(reader.bytes());
    while (packed.pos < packed.len) items.push(coder.read(packed));
  } else items.push(coder.read(reader));
  return items;
}

function readFields(name: MessageName, reader: BinaryReader): Readonly<Record<string, unknown>> {
  const { byNumber } = typeOf(name);
  const found = new Map<Field, unknown>();
  while (reader.pos < reader.len) {
    const [number, wireType] = reader.tag();
    const field = byNumber.get(number);
    if (field === undefined) reader.skip(wireType, number);
    else found.set(field, readField(reader, field, wireType, found.get(field)));
  }
  const message: Record<string, unknown> = {};
  for (const [field, value] of found) {
    if (value !== undefined) message[field.name] = field.decode === undefined ? value : field.decode(value);
  }
  return message;
}

/**
 * The bytes of a message that is given in the app's form. A field that is not there is not written, and one that the
 * device does not know is refused: half a command is worse than none.
 */
export function encodeMessage(message: Shape<'Message', 'encode'>): Uint8Array {
  const writer = new BinaryWriter(utf8ToBytes);
  writeFields('Message', writer, message);
  return writer.finish();
}

/** The message in the app's form, with only those fields that were sent. */
export const decodeMessage = (bytes: Uint8Array): Shape<'Message', 'decode'> =>
  readFields('Message', readerOf(bytes));
