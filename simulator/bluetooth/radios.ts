import type { Clock } from '../clock';
import type { DeviceFleet } from '../devices/fleet';
import type { Faults } from '../faults';
import { Radio } from './radio';
import type { SimulatedDevice } from '../devices/device';
import type { WebSocket } from 'ws';

/** The phones in the garden that use their Bluetooth. */
export class Radios {
  readonly #parts: { readonly clock: Clock; readonly devices: DeviceFleet; readonly faults: Faults };
  readonly #radios = new Map<WebSocket, Radio>();

  constructor(parts: { readonly clock: Clock; readonly devices: DeviceFleet; readonly faults: Faults }) {
    this.#parts = parts;
  }

  add(socket: WebSocket): void {
    const isTaken = (device: SimulatedDevice) => this.isTaken(device);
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
