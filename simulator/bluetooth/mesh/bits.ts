/*
 * Packs mesh messages into bits and reads them back, both guided by the same specs. `fieldsIn`
 * walks a spec and yields the plain fields, while `Bits` keeps one big number and the position
 * reached in it. Head and body share that position, so a body starts at the very bit where its
 * head ends. Because the walk depends on values, a spec's conditions decide which fields a message
 * has.
 */
import {
  type MeshEnum,
  type MeshField,
  type MeshInteger,
  type MeshSpec,
  meshBodySpec,
  meshHeaderSpec,
} from '@/lib/protocol/mesh';

/** Fields by name. Numbers that stand for something go by what they stand for. */
export interface MeshFields {
  readonly [name: string]: unknown;
}

/** One message: its head, and what it says. */
export interface MeshMessage extends MeshFields {
  readonly 'message-id': keyof typeof meshBodySpec;
  readonly payload: MeshFields;
}

const isField = (item: MeshSpec[number]): item is MeshField => Array.isArray(item);
const isGroup = (type: MeshField[1]): type is MeshSpec => Array.isArray(type);

/** The fields that a message with these values has, one after the other. */
function* fieldsIn(spec: MeshSpec, values: MeshFields): Generator<readonly [string, MeshInteger | MeshEnum]> {
  for (const item of spec) {
    if (!isField(item)) {
      // The walk is lazy: while reading, `values` is still being filled, so the field asked about
      // must come earlier in the spec. An enum is compared by its name, not its number.
      if (values[item.field] === item.is) yield* fieldsIn(item.spec, values);
      continue;
    }
    const [name, type] = item;
    // The fields of a group land beside the others; the group's own name is dropped.
    if (isGroup(type)) yield* fieldsIn(type, values);
    else yield [name, type];
  }
}

const integerOf = (type: MeshInteger | MeshEnum) => (typeof type === 'string' ? type : type.type);
/**
 * The width is what follows the dash: 'int-8' has 8 bits. Without a number it is 0.
 */
const widthOf = (type: MeshInteger | MeshEnum) => BigInt(integerOf(type).split('-')[1] ?? 0);

function numberOf(type: MeshInteger | MeshEnum, value: unknown): number {
  // Whatever is missing or has no known name is written as 0, and fractions are rounded.
  if (typeof type === 'string') return typeof value === 'number' ? Math.round(value) : 0;
  return Number(Object.entries(type.values).find(([, name]) => name === value)?.[0] ?? 0);
}

/** All bits of a message, as one number whose lowest bit comes first. */
class Bits {
  value = 0n;
  at = 0n;

  static of(bytes: Buffer): Bits {
    const bits = new Bits();
    // The copy matters, as reverse works in place. The bytes 0x34, 0x12 become 0x1234, and the
    // extra 0 keeps an empty buffer valid as the number 0.
    bits.value = BigInt(`0x0${Buffer.from(bytes).reverse().toString('hex')}`);
    return bits;
  }

  get bytes(): Buffer {
    // Padding restores the zeros at the top that a number does not show: 12 bits holding 5 become
    // '0005', and so the bytes 05 00.
    const hex = this.value.toString(16).padStart(Math.ceil(Number(this.at) / 8) * 2, '0');
    return Buffer.from(hex, 'hex').reverse();
  }

  write(spec: MeshSpec, values: MeshFields): void {
    for (const [name, type] of fieldsIn(spec, values)) {
      const width = widthOf(type);
      // Cuts the value to its width, so it cannot spill into the next field: in 8 bits, -1 becomes
      // 255 and 300 becomes 44. A 5 in three bits followed by a 2 in five bits gives 5 + 2 * 8 =
      // 21.
      this.value |= BigInt.asUintN(Number(width), BigInt(numberOf(type, values[name]))) << this.at;
      this.at += width;
    }
  }

  read(spec: MeshSpec): MeshFields {
    const values: Record<string, unknown> = {};
    for (const [name, type] of fieldsIn(spec, values)) {
      const width = Number(widthOf(type));
      // Past the end of the bytes there are only zeros, so a short message reads as 0 there
      // instead of failing.
      const bits = BigInt.asUintN(width, this.value >> this.at);
      const number = Number(integerOf(type).startsWith('int') ? BigInt.asIntN(width, bits) : bits);
      // A number without a name gives undefined, by which `decode` recognises an unknown message.
      values[name] = typeof type === 'string' ? number : type.values[number];
      this.at += BigInt(width);
    }
    return values;
  }
}

export function encode(message: MeshMessage): Buffer {
  const bits = new Bits();
  bits.write(meshHeaderSpec, message);
  bits.write(meshBodySpec[message['message-id']], message.payload);
  return bits.bytes;
}

/** What goes without a head, as the bootloader has it. */
export function encodeBody(id: keyof typeof meshBodySpec, fields: MeshFields): Buffer {
  const bits = new Bits();
  bits.write(meshBodySpec[id], fields);
  return bits.bytes;
}

export function decodeBody(id: keyof typeof meshBodySpec, bytes: Buffer): MeshFields {
  return Bits.of(bytes).read(meshBodySpec[id]);
}

/** Undefined for a message of which no device knows. */
export function decode(bytes: Buffer): MeshMessage | undefined {
  const bits = Bits.of(bytes);
  const head = bits.read(meshHeaderSpec);
  const id = head['message-id'] as keyof typeof meshBodySpec | undefined;
  return id === undefined ? undefined : { ...head, 'message-id': id, payload: bits.read(meshBodySpec[id]) };
}
