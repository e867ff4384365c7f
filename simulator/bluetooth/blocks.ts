/*
 * Plays the receiving side of a firmware transfer in which the device sets the pace. A start
 * message opens an empty image, and each request names the offset reached so far. A header then
 * announces a block, and chunks fill it until it has its size. A block that passes its checks is
 * joined to the image, and the next request or the installation follows. Faults come in at a
 * block's first chunk, by way of `arrive`.
 */
import { fieldTypeBytes, otaV2Spec } from '@/lib/protocol/ota-v2';
import type { Faults } from '../faults';
import type { Frame } from './frames';
import type { SimulatedDevice } from '../devices/device';
import { arrive } from './fate';
import { crcPolynomial } from '@/lib/protocol/ble';
import { versionIn } from '../devices/image';

type MessageName = keyof typeof otaV2Spec;
type Fields = Readonly<Record<string, number>>;

/** So much of the image it asks for at once. */
const blockSize = 512;
/** After so long without its block it asks again, and after some times it gives up. */
const patienceMs = 3_000;
const mostQuestions = 4;
const installMs = 500;

/**
 * Works from the highest bit down, starts at 0 and stays within 16 bits. For the single byte 0x01,
 * crc begins as 0x0100, seven shifts make it 0x8000, and the eighth pushes that bit out and leaves
 * just the polynomial.
 */
function crcOf(bytes: Uint8Array): number {
  let crc = 0;
  for (const byte of bytes) {
    crc ^= byte << 8;
    for (let bit = 0; bit < 8; bit += 1)
      crc = ((crc << 1) ^ ((crc & 0x80_00) === 0 ? 0 : crcPolynomial)) & 0xff_ff;
  }
  return crc;
}

const nameOf = (type: number) =>
  (Object.keys(otaV2Spec) as MessageName[]).find(name => otaV2Spec[name]['message-flag'] === type);

function fieldsIn(name: MessageName, body: Buffer): Fields {
  let at = 0;
  return Object.fromEntries(
    otaV2Spec[name].fields.map(([field, type]) => {
      // The position moves on before the read, hence `at - width`: widths of 2 and 4 are read at 0
      // and 2. A type without a known width yields 0, since readUIntLE throws for a width of 0.
      const width = fieldTypeBytes[type] ?? 0;
      at += width;
      return [field, width === 0 ? 0 : body.readUIntLE(at - width, width)];
    }),
  );
}

function bodyOf(name: MessageName, fields: Fields): Buffer {
  // Goes by the spec's own fields: what else is handed in is passed over, and what is missing is
  // written as 0.
  const parts = otaV2Spec[name].fields.map(([field, type]) => {
    const part = Buffer.alloc(fieldTypeBytes[type] ?? 0);
    part.writeUIntLE(fields[field] ?? 0, 0, part.length);
    return part;
  });
  return Buffer.concat(parts);
}

interface Phone {
  readonly send: (frame: Frame) => void;
  readonly drop: () => void;
}

/**
 * The repeated question and the installation share this name, so `end` calls off whichever is
 * pending.
 */
const timer = 'firmware over Bluetooth';

/** How a device takes new firmware while it goes on working: it asks for one block after the other. */
export class BlockUpdate {
  readonly #device: SimulatedDevice;
  readonly #faults: Faults;
  readonly #phone: Phone;
  /**
   * Grows only by checked blocks, so its length is also the offset to ask for next.
   */
  #image: { readonly fields: Fields; readonly bytes: Buffer } | undefined;
  #block: { readonly fields: Fields; readonly bytes: Buffer } | undefined;
  #isHung = false;

  constructor(device: SimulatedDevice, faults: Faults, phone: Phone) {
    this.#device = device;
    this.#faults = faults;
    this.#phone = phone;
  }

  end(): void {
    this.#device.forget(timer);
  }

  /** True when the frame belonged to an update. */
  hear({ type, body }: Frame): boolean {
    const name = nameOf(type);
    if (name === undefined) return false;
    // Still claims the frame, so that the link does not pass it on to the dialect.
    if (this.#isHung) return true;
    if (name === 'start-update') {
      this.#image = { fields: fieldsIn(name, body), bytes: Buffer.alloc(0) };
      this.#ask();
    }
    if (name === 'ota-block-header') this.#block = { fields: fieldsIn(name, body), bytes: Buffer.alloc(0) };
    if (name === 'ota-block-chunk') this.#meetChunk(body);
    return true;
  }

  #ask(questions = 1) {
    if (this.#image === undefined || this.#faults.has(this.#device.mac, 'silent')) return;
    const { fields, bytes } = this.#image;
    // What has come of an unfinished block is thrown away; chunks then count for nothing until a
    // new header arrives.
    this.#block = undefined;
    const type = otaV2Spec['ota-block-request']['message-flag'];
    const wanted = { ...fields, 'block-offset': bytes.length, 'max-block-size': blockSize };
    this.#phone.send({ type, body: bodyOf('ota-block-request', wanted) });
    // Four questions at 3,000 ms each make 12 seconds without progress before the image is given
    // up. After that only a new start-update helps.
    this.#device.later(timer, patienceMs, () => {
      if (questions < mostQuestions) this.#ask(questions + 1);
      else this.#image = undefined;
    });
  }

  #meetChunk(body: Buffer) {
    if (this.#image === undefined || this.#block === undefined) return;
    // A fault is drawn at the first chunk, not at those that follow. If that chunk is lost, the
    // block stays empty and the next chunk counts as the first again.
    const isFirst = this.#block.bytes.length === 0;
    const take = (bytes: Buffer) => this.#takeChunk(bytes);
    if (!isFirst) return take(body);
    arrive({
      device: this.#device,
      faults: this.#faults,
      phone: this.#phone,
      block: this.#image.bytes.length / blockSize,
      bytes: body,
      take,
      hang: () => {
        this.#isHung = true;
        this.end();
      },
    });
  }

  #takeChunk(body: Buffer) {
    if (this.#image === undefined || this.#block === undefined) return;
    const { fields } = this.#block;
    const bytes = Buffer.concat([this.#block.bytes, body]);
    this.#block = { fields, bytes };
    if (bytes.length < (fields['block-size'] ?? 0)) return;
    // The offset is checked too, so an intact block meant for another place is not joined on. A
    // wrong block leaves the image as it was, and `#ask` names the same offset again, counting its
    // questions from 1.
    const isRight =
      crcOf(bytes) === fields['block-crc'] && fields['block-offset'] === this.#image.bytes.length;
    if (isRight) this.#image = { ...this.#image, bytes: Buffer.concat([this.#image.bytes, bytes]) };
    if (this.#image.bytes.length < (this.#image.fields['ota-image-size'] ?? 0)) return this.#ask();
    this.#install(this.#image.bytes, this.#image.fields['ota-image-crc']);
  }

  #install(image: Buffer, crc: number | undefined) {
    // A wrong checksum or an image without a version leaves `news` empty: the device restarts all
    // the same, with its old firmware. The state is read when the timer fires, so changes made in
    // the meantime are kept.
    const version = crcOf(image) === crc ? versionIn(image) : undefined;
    const news = version === undefined ? {} : { firmware_version: version, image };
    this.#device.later(timer, installMs, () => this.#device.restart({ ...this.#device.state, ...news }));
  }
}
