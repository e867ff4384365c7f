/*
 * Joins one phone's characteristics to a simulated device. Writes set the network key, open a
 * session or carry frames; an opened frame goes first to the firmware update and then to the
 * dialect, whose commands the device carries out. Events of the device take the way back through
 * the dialect and are sealed for the phone. Nothing is sent that way until a session exists and
 * the phone has subscribed. In bootloader mode the written values bypass session and dialect
 * altogether.
 */
import { type Dialect, dialectOf } from './dialect';
import { type Frame, openFrame, sealFrames } from './frames';
import { type Session, agree } from './session';
import { aesCharUuid, minMtu, networkCharUuid, readCharUuid, writeCharUuid } from '@/lib/protocol/ble';
import { BlockUpdate } from './blocks';
import { Bootloader } from './bootloader';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { Faults } from '../faults';
import type { SimulatedDevice } from '../devices/device';
import { randomBytes } from 'node:crypto';

/** What each packet says before its content. */
const packetHead = 3;

interface Phone {
  /** A value comes to the phone by itself. */
  readonly notify: (value: Buffer) => void;
  /** The device ends the link. */
  readonly drop: () => void;
}

/** One phone that is linked to a device: what the device offers it, and what the two say to each other. */
export class BluetoothLink {
  mtu = minMtu;
  readonly device: SimulatedDevice;
  readonly #faults: Faults;
  readonly #phone: Phone;
  readonly #dialect: Dialect;
  readonly #leave: () => void;
  #session: Session | undefined;
  #answer: Buffer | undefined;
  /**
   * Counts the reads since the last session began.
   */
  #looks = 0;
  #isHeard = false;
  /**
   * Settled when the link is made; a later change of the device's state does not switch it.
   */
  readonly #bootloader: Bootloader | undefined;
  readonly #update: BlockUpdate;

  constructor(device: SimulatedDevice, faults: Faults, phone: Phone) {
    this.device = device;
    this.#faults = faults;
    this.#phone = phone;
    this.#dialect = dialectOf(device);
    if (device.state.is_in_bootloader === true) this.#bootloader = new Bootloader(device, faults, phone);
    this.#update = new BlockUpdate(device, faults, { send: frame => this.#send(frame), drop: phone.drop });
    // Comes last, because events may arrive from here on and `#say` needs the dialect.
    this.#leave = device.connect({
      send: event => this.#say(event),
      drop: phone.drop,
      isDirect: true,
    });
  }

  end(): void {
    // Also calls off an installation that is still waiting for its moment.
    this.#update.end();
    this.#leave();
  }

  startNotifications(characteristic: string): void {
    if (characteristic === readCharUuid) this.#isHeard = true;
  }

  /** The device takes a moment to think: who looks too soon finds nothing. */
  read(characteristic: string): Buffer {
    if (characteristic !== aesCharUuid) return Buffer.alloc(0);
    this.#looks += 1;
    // The first read after a request gives 20 zero bytes and the second gives the answer. Before
    // any request, each read gives zeros.
    return (this.#looks > 1 ? this.#answer : undefined) ?? Buffer.alloc(20);
  }

  write(characteristic: string, value: Buffer): void {
    // With an mtu of 100, a value may have 97 bytes.
    if (value.length > this.mtu - packetHead) throw new Error('Write request is too long');
    if (characteristic === networkCharUuid) this.#provision(value);
    if (characteristic === aesCharUuid) this.#beginSession(value);
    if (characteristic === writeCharUuid) this.#hear(value);
  }

  #provision(value: Buffer) {
    if (this.device.state.needs_reset === true) return;
    // The first two bytes are the mesh id, lowest byte first, and the rest is the key.
    const number = { mesh_device_id: value.readUInt16LE() };
    this.device.change({ network_key: value.subarray(2).toString('base64'), ...number });
    this.#faults.strike(this.device.mac, 'noKey');
  }

  #beginSession(request: Buffer) {
    const own = Buffer.from(this.device.state.network_key ?? '', 'base64');
    // A missing key, or one that is not 16 bytes long, is replaced by a random one. The exchange
    // still completes, but the phone then holds another key and its frames do not open.
    const isOther = own.length !== 16 || this.#faults.has(this.device.mac, 'wrongKey');
    const { answer, session } = agree(isOther ? randomBytes(16) : own, request);
    this.#session = session;
    this.#answer = answer;
    this.#looks = 0;
  }

  #hear(value: Buffer) {
    if (this.#bootloader !== undefined) return this.#bootloader.hear(value);
    const frame = this.#session && openFrame(this.#session, value);
    if (frame === undefined || this.#faults.has(this.device.mac, 'deaf')) return;
    // The update comes before the dialect, and a frame that it claims gets no other reply.
    if (this.#update.hear(frame)) return;
    const { commands, reply } = this.#dialect.hear(frame);
    // Nor does a silent device say that it has heard, or one whose link breaks with the command.
    const isLost = this.device.has('silent') || (commands.length > 0 && this.device.has('dropsLink'));
    // The acknowledgement goes out before the commands run, so it precedes the events they cause.
    if (!isLost) this.#send(reply);
    for (const command of commands) this.device.hear(command, this.#phone);
  }

  #say(event: DeviceEvent) {
    this.#send(this.#dialect.say(event));
  }

  #send(message: Frame | undefined) {
    if (message === undefined || this.#session === undefined || !this.#isHeard) return;
    // All frames are sealed before any is lost, so the session's counter has moved past a lost one
    // too and the phone has to bridge the gap.
    for (const frame of sealFrames(this.#session, message, this.mtu)) {
      if (this.#faults.strike(this.device.mac, 'losesFrame')) continue;
      const isCut = this.#faults.strike(this.device.mac, 'cutsFrame') !== undefined;
      this.#phone.notify(isCut ? frame.subarray(0, frame.length / 2) : frame);
    }
  }
}
