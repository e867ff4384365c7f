/*
 * Keeps one Radio for each open socket and lets the radios know of one another. Each is given two
 * callbacks: one asks every radio whether a device is linked, the other makes them all look again
 * once a link has ended.
 */
import type { Clock } from '../clock';
import type { DeviceFleet } from '../devices/fleet';
import type { Faults } from '../faults';
import type { PhoneWifi } from '../wifi/phone';
import { Radio } from './radio';
import type { SimulatedDevice } from '../devices/device';
import type { WebSocket } from 'ws';

interface Parts {
  readonly clock: Clock;
  readonly devices: DeviceFleet;
  readonly faults: Faults;
  readonly wifi: PhoneWifi;
}

/** The phones in the garden that use their Bluetooth. */
export class Radios {
  readonly #parts: Parts;
  readonly #radios = new Map<WebSocket, Radio>();

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  add(socket: WebSocket): void {
    const isTaken = (device: SimulatedDevice) => this.isTaken(device);
    // Put off until the current work is done, because a radio reports this from the middle of
    // dropping a link.
    const freed = () => void setImmediate(() => this.follow());
    this.#radios.set(socket, new Radio({ ...this.#parts, isTaken, freed }, socket));
    socket.on('close', () => this.#radios.delete(socket));
  }

  /** A phone is linked to the device. */
  isTaken(device: SimulatedDevice): boolean {
    return [...this.#radios.values()].some(radio => radio.isLinkedTo(device));
  }

  follow(): void {
    for (const radio of this.#radios.values()) radio.follow();
  }

  closeAll(): void {
    for (const socket of this.#radios.keys()) socket.terminate();
  }
}
