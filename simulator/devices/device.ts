import type { CommandName, DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceFault, Faults } from '../faults';
import type { Clock } from '../clock';
import { DateTime } from 'luxon';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceState } from './state';
import type { DeviceStatus } from '@/schema/device';

/** A way between a device and whoever listens: the cloud, Bluetooth, the device's own Wi-Fi. */
export interface Link {
  readonly send: (event: DeviceEvent) => void;
  readonly drop: () => void;
  /** It leads to the device itself, and no word overtakes another. */
  readonly isDirect?: true;
}

/** One thing that a device can do. */
export interface Behaviour {
  /** It was switched on. */
  readonly starts?: (device: SimulatedDevice) => void;
  /** It has reached the cloud, for the first time or again. */
  readonly connects?: (device: SimulatedDevice) => void;
  /** What it does on a command. */
  readonly hears?: {
    readonly [Name in CommandName]?: (device: SimulatedDevice, command: DeviceCommand<Name>) => void;
  };
}

interface World {
  readonly clock: Clock;
  readonly faults: Faults;
  readonly moved: () => void;
  readonly download: (url: string) => Uint8Array | undefined;
}

/** How long a device takes to act on a command. */
const actsWithinMs = 200;
/** How late an answer is when the fault doesn't say. */
const lateMs = 20_000;

/** A device: its state and what it can do, on the simulator's clock. */
export class SimulatedDevice {
  state: DeviceState;
  readonly clock: Clock;
  readonly #faults: Faults;
  readonly #moved: () => void;
  /** Loads what the cloud has at that address. */
  readonly download: World['download'];
  readonly #behaviours: readonly Behaviour[];
  readonly #links = new Set<Link>();
  readonly #timers = new Map<string, () => void>();

  constructor(world: World, state: DeviceState, behaviours: readonly Behaviour[]) {
    this.clock = world.clock;
    this.#faults = world.faults;
    this.#moved = world.moved;
    this.download = world.download;
    this.state = state;
    this.#behaviours = behaviours;
  }

  get mac(): string {
    return this.state.mac_address;
  }

  /** What its own clock shows. */
  get wallTime(): DateTime {
    const { clock_ahead_ms, timezone_id } = this.state;
    return DateTime.fromMillis(this.clock.now() + clock_ahead_ms, { zone: timezone_id });
  }

  /** Lets the link hear all that the device says; the answer ends that. */
  connect(link: Link): () => void {
    this.#links.add(link);
    return () => void this.#links.delete(link);
  }

  start(): void {
    for (const behaviour of this.#behaviours) behaviour.starts?.(this);
  }

  /** It was switched off and on again: whoever was linked to it has to come back. */
  restart(state: DeviceState = this.state): void {
    for (const name of this.#timers.keys()) this.forget(name);
    for (const link of this.#links) link.drop();
    this.state = state;
    if (state.is_in_bootloader !== true) this.start();
    this.moved();
  }

  /** Its batteries are empty. With new ones it starts again, and of an image that had begun nothing is left. */
  switchOff(): void {
    for (const fault of ['outOfReach', 'offline'] as const) this.#faults.add({ device: this.mac, fault });
    this.restart({ ...this.state, received: undefined });
  }

  reachCloud(): void {
    for (const behaviour of this.#behaviours) behaviour.connects?.(this);
  }

  /** What is wrong with this block of new firmware. */
  fateOf(block: number): ReturnType<Faults['strikeBlock']> {
    return this.#faults.strikeBlock(this.mac, block);
  }

  /** Whether this is wrong with it. */
  has(fault: DeviceFault['fault']): boolean {
    return this.#faults.has(this.mac, fault);
  }

  /** It has another way to the cloud, or none: the cloud notices. */
  moved(): void {
    this.#moved();
  }

  change(state: Partial<DeviceState>): void {
    this.state = { ...this.state, ...state };
  }

  /** Notes a change of what the device reports of itself. */
  note(status: Partial<DeviceStatus>): void {
    this.change({ status: { ...this.state.status, status_updated_at: this.clock.iso(), ...status } });
  }

  /** Does it once when `ms` have passed; the same name takes the place of what was to come before. */
  later(name: string, ms: number, run: () => void): void {
    this.forget(name);
    this.#timers.set(name, this.clock.after(ms, run));
  }

  /** Does it when the device gets round to it, one after the other. */
  soon(run: () => void): void {
    this.clock.after(actsWithinMs, run);
  }

  forget(name: string): void {
    this.#timers.get(name)?.();
    this.#timers.delete(name);
  }

  /** A command arrived over that link. */
  hear(command: DeviceCommand, link: Pick<Link, 'drop'>): void {
    if (this.#faults.strike(this.mac, 'dropsLink')) link.drop();
    else if (!this.#faults.strike(this.mac, 'silent')) this.obey(command);
  }

  /** Does what the command says, whatever else may be wrong. */
  obey(command: DeviceCommand): void {
    if (this.state.is_in_bootloader === true) return;
    for (const { hears } of this.#behaviours) {
      // The table's types say that the name and the fields belong together.
      const react = hears?.[command.event] as ((device: this, command: DeviceCommand) => void) | undefined;
      react?.(this, command);
    }
  }

  say(event: DeviceEvent): void {
    if (this.#faults.has(this.mac, 'silent') || this.#faults.strike(this.mac, 'losesNextAnswer')) return;
    const isDirect = (link: Link) => link.isDirect === true;
    const send = (isMeant: (link: Link) => boolean = () => true) => {
      for (const link of [...this.#links].filter(isMeant)) link.send(event);
    };
    const late = this.#faults.strike(this.mac, 'answersLate');
    // By a link to the device itself no word overtakes another: there a single one can't be late.
    const isHeldUp = (link: Link) => late !== undefined && !(late.times !== undefined && isDirect(link));
    send(link => !isHeldUp(link));
    if (late) this.clock.after(late.ms ?? lateMs, () => send(isHeldUp));
    const again = this.#faults.strike(this.mac, 'repeatsNextAnswer');
    if (again === undefined) return;
    send(isDirect);
    this.clock.after(again.ms ?? lateMs, () => send(link => !isDirect(link)));
  }
}
