/*
 * Plays a device that is being given firmware in its bootloader. A start command reserves room for
 * the image, blocks are checked by their sum and appended, and a status goes out once the end is
 * reached. An install command then restarts the device with the new version. Progress lives in the
 * device's state and not in this object, so another link can go on from there.
 */
import { decodeBody, encodeBody } from './mesh/bits';
import type { Faults } from '../faults';
import type { ReceivedImage } from '../devices/state';
import type { SimulatedDevice } from '../devices/device';
import { arrive } from './fate';
import { messageFlags } from '@/lib/protocol/ble';
import { versionIn } from '../devices/image';

const blockSize = 16;

interface Phone {
  readonly notify: (value: Buffer) => void;
  readonly drop: () => void;
}

/**
 * Looks only at the part that is filled, as the buffer has its full size from the start.
 */
const versionOf = ({ bytes, length }: ReceivedImage) => versionIn(bytes.subarray(0, length));

/**
 * Adds up type, length and body: type 2 with the body 1, 3 gives 2 + 2 + 1 + 3 = 8. With 255 for
 * each it comes to 65,535, which just fits the two bytes of the sum.
 */
const sumOf = (type: number, body: Buffer) => body.reduce((sum, byte) => sum + byte, type + body.length);

/**
 * A device that waits for new firmware. It speaks in the clear, takes the image block by block and keeps it when the
 * link breaks. What arrives spoilt it leaves out, and only the whole image can be installed.
 */
export class Bootloader {
  readonly #device: SimulatedDevice;
  readonly #faults: Faults;
  readonly #phone: Phone;
  #isHung = false;

  constructor(device: SimulatedDevice, faults: Faults, phone: Phone) {
    this.#device = device;
    this.#faults = faults;
    this.#phone = phone;
  }

  hear(value: Buffer): void {
    const [type = 0, length = 0] = value;
    // Around the body lie the type, the length and two bytes of sum, hence 4. This check also
    // keeps the later read of the sum within the value.
    if (this.#isHung || this.#faults.has(this.#device.mac, 'silent') || value.length < length + 4) return;
    if (type === messageFlags.otaUpdateBlock) this.#meetBlock(value);
    else if (type === messageFlags.default) this.#obey(value.subarray(2, 2 + length));
  }

  #obey(body: Buffer) {
    const { command, 'ota-size': size } = decodeBody('ota-command', body);
    if (command === 'start-update') {
      // A new start discards whatever an earlier one had gathered.
      this.#device.change({ received: { bytes: Buffer.alloc(Number(size)), length: 0, heard: 0 } });
      this.#say('ready');
    }
    if (command === 'install-update') this.#install();
  }

  #install() {
    const { received, ...state } = this.#device.state;
    const version = received && versionOf(received);
    // Without an image that holds a version the command has no effect, and the device stays in its
    // bootloader.
    if (version === undefined) return;
    this.#device.restart({
      ...state,
      received: undefined,
      is_in_bootloader: false,
      firmware_version: version,
      image: received?.bytes,
    });
  }

  #meetBlock(value: Buffer) {
    const { received } = this.#device.state;
    if (received === undefined) return;
    // `heard` counts every block that arrives, `length` only the bytes accepted. It is raised
    // before `arrive`, which may throw when the link breaks, so the block is counted even then.
    this.#device.change({ received: { ...received, heard: received.heard + 1 } });
    arrive({
      device: this.#device,
      faults: this.#faults,
      phone: this.#phone,
      block: received.heard,
      bytes: value.subarray(2),
      // Type and length are held back from the faults, so a spoilt block has a wrong first body
      // byte and fails at its sum.
      take: rest => this.#take(Buffer.concat([value.subarray(0, 2), rest])),
      hang: () => (this.#isHung = true),
    });
  }

  #take(value: Buffer) {
    const [type = 0, length = 0] = value;
    const body = value.subarray(2, 2 + length);
    const { received } = this.#device.state;
    if (received === undefined || sumOf(type, body) !== value.readUInt16LE(2 + length)) return;
    body.copy(received.bytes, received.length);
    const grown = { ...received, length: received.length + body.length };
    this.#device.change({ received: grown });
    // It knows the end by the size that it was told.
    if (grown.length < grown.bytes.length && body.length === blockSize) return;
    // Reached when the size is full or a block is shorter than 16 bytes. An image of 40 bytes
    // comes as 16, 16 and 8: after 32 it waits on, after 40 it answers.
    this.#say(versionOf(grown) === undefined ? 'image-validation-failed' : 'image-validation-passed');
  }

  #say(status: string) {
    const body = encodeBody('ota-command', { command: 'ota-reply', status });
    const type = messageFlags.default;
    const sum = Buffer.alloc(2);
    sum.writeUInt16LE(sumOf(type, body));
    this.#phone.notify(Buffer.concat([Buffer.of(type, body.length), body, sum]));
  }
}
