import { Reader, write } from './messages';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { Faults } from '../faults';
import type { SimulatedDevice } from '../devices/device';
import type { WebSocket } from 'ws';

/** So much travels in one piece. */
const packetSize = 100;

/** One phone that talks with a timer in the timer's own Wi-Fi. */
export class Call {
  readonly device: SimulatedDevice;
  readonly #socket: WebSocket;
  readonly #faults: Faults;
  readonly #reader = new Reader();
  readonly #leave: () => void;
  #unsent = Buffer.alloc(0);

  constructor(device: SimulatedDevice, faults: Faults, socket: WebSocket) {
    this.device = device;
    this.#faults = faults;
    this.#socket = socket;
    this.#leave = device.connect({
      send: event => this.#say(event),
      drop: () => this.end(),
      isDirect: true,
    });
    socket.on('message', (bytes: Buffer) => this.#hear(bytes));
    socket.on('close', () => this.#leave());
    socket.send('open');
  }

  /** Ends it, with what the phone then says about that if it was no goodbye. */
  end(failure?: string): void {
    this.#leave();
    if (failure !== undefined) this.#socket.send(failure);
    this.#socket.close();
  }

  #isFar() {
    return this.#faults.has(this.device.mac, 'outOfReach');
  }

  #hear(bytes: Buffer) {
    if (this.#isFar()) return;
    for (const command of this.#reader.read(bytes)) this.device.hear(command, { drop: () => this.end() });
  }

  /** What the timer says in one go travels together, cut wherever a packet is full. */
  #say(event: DeviceEvent) {
    const message = write(event, this.device.mac);
    const isCut = this.#faults.strike(this.device.mac, 'cutsFrame') !== undefined;
    if (this.#unsent.length === 0) setImmediate(() => this.#flush(isCut));
    this.#unsent = Buffer.concat([this.#unsent, isCut ? message.subarray(0, message.length / 2) : message]);
  }

  #flush(isCut: boolean) {
    const bytes = this.#unsent;
    this.#unsent = Buffer.alloc(0);
    for (let at = 0; at < bytes.length && !this.#isFar(); at += packetSize) {
      this.#socket.send(bytes.subarray(at, at + packetSize));
    }
    // Nothing is ever missing from the middle of a stream.
    if (isCut) this.end('ECONNRESET');
  }
}
