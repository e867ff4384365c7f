import type { DeviceStatus } from '@/schema/device';
import type { CommandName, DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { Clock } from '../clock';
import type { Faults } from '../faults';

/** A way between a device and whoever listens: the cloud, Bluetooth, the device's own Wi-Fi. */
export interface Link {
  readonly send: (event: DeviceEvent) => void;
  readonly drop: () => void;
}

/** What a device knows of itself, whatever the cloud thinks. */
export interface DeviceState {
  /** The MAC address, 12 lower-case hex digits. */
  readonly mac_address: string;
  readonly hardware_version: string;
  readonly firmware_version: string;
  readonly num_stations: number;
  readonly status: DeviceStatus;
}

/** One thing that a device can do. */
export interface Behaviour {
  /** It was switched on, or is back after it could not be reached. */
  readonly wakes?: (device: SimulatedDevice) => void;
  /** What it does on a command. */
  readonly hears?: {
    readonly [Name in CommandName]?: (device: SimulatedDevice, command: DeviceCommand<Name>) => void;
  };
}

/** How late an answer is when the fault doesn't say. */
const lateMs = 20_000;

/** A device: its state and what it can do, on the simulator's clock. */
export class SimulatedDevice {
  state: DeviceState;
  readonly clock: Clock;
  readonly #faults: Faults;
  readonly #behaviours: readonly Behaviour[];
  readonly #links = new Set<Link>();

  constructor(world: { clock: Clock; faults: Faults }, state: DeviceState, behaviours: readonly Behaviour[]) {
    this.clock = world.clock;
    this.#faults = world.faults;
    this.state = state;
    this.#behaviours = behaviours;
  }

  get mac(): string {
    return this.state.mac_address;
  }

  /** Lets the link hear all that the device says; the answer ends that. */
  connect(link: Link): () => void {
    this.#links.add(link);
    return () => void this.#links.delete(link);
  }

  wake(): void {
    for (const behaviour of this.#behaviours) behaviour.wakes?.(this);
  }

  /** Notes a change of what the device reports of itself. */
  note(status: Partial<DeviceStatus>): void {
    this.state = { ...this.state, status: { ...this.state.status, ...status } };
  }

  /** A command arrived over that link. */
  hear(command: DeviceCommand, link: Pick<Link, 'drop'>): void {
    if (this.#faults.strike(this.mac, 'dropsLink')) return link.drop();
    if (this.#faults.strike(this.mac, 'silent')) return undefined;
    for (const { hears } of this.#behaviours) {
      // The table's types say that the name and the fields belong together.
      const react = hears?.[command.event] as ((device: this, command: DeviceCommand) => void) | undefined;
      react?.(this, command);
    }
  }

  say(event: DeviceEvent): void {
    if (this.#faults.has(this.mac, 'silent') || this.#faults.strike(this.mac, 'losesNextAnswer')) return;
    const send = () => {
      for (const link of this.#links) link.send(event);
    };
    const late = this.#faults.strike(this.mac, 'answersLate');
    if (late) this.clock.after(late.ms ?? lateMs, send);
    else send();
  }
}
