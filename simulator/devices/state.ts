import type {
  Battery,
  CellularSettings,
  DeviceRecord,
  DeviceStatus,
  FlowSensor,
  Pump,
  SmartAccessory,
  Zone,
} from '@/schema/device';
import type { Uplink, Way } from './uplinks';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { IrrigationEvent } from '@/schema/records';
import type { StationRunTime } from '@/schema/watering';

/** What a device keeps of a program in one of its slots. */
export type SlotProgram = Omit<DeviceCommand<'set_program'>, 'event'>;

/** What is to be watered in one go, station by station. */
export interface Task {
  /** The letter of the program's slot, or "manual". */
  readonly program: string;
  readonly stations: readonly StationRunTime[];
  /** When its time had come; what somebody asked for has none. */
  readonly dueAt?: number;
}

/** A station waits for its pump, then it waters: each is a step. Moments are epoch milliseconds. */
export interface Step {
  readonly station: number;
  /** The place of its station in the task. */
  readonly turn: number;
  readonly isPumpDelay: boolean;
  readonly ms: number;
  readonly end: number;
  /** What was before that moment is in the books. */
  readonly since: number;
}

/** A task in progress. */
export interface Run extends Task {
  readonly startedAt: number;
  /** The step that it is at, and those to come. */
  readonly steps: readonly Step[];
}

/** What a device in its bootloader has of an image. */
export interface ReceivedImage {
  /** As large as the whole is to be; each block is written to its place. */
  readonly bytes: Buffer;
  readonly length: number;
  /** How many blocks were on their way to it. */
  readonly heard: number;
}

/** What a device is, what it was told and what it does, whatever the cloud thinks. */
export interface DeviceState {
  /** The MAC address, 12 lower-case hex digits. */
  readonly mac_address: string;
  readonly hardware_version: string;
  readonly firmware_version: string;
  readonly num_stations: number;
  /** What protects its Bluetooth, as base64; a new device has none. */
  readonly network_key?: string | undefined;
  /** Its number in the mesh, and that of the hub that carries its words on. */
  readonly mesh_device_id?: number | undefined;
  readonly bridge_device_id?: number | undefined;
  /** How it stands with the ways to the cloud that it was told to take. */
  readonly uplinks: { readonly [One in Way]?: Uplink };
  /** The Wi-Fi that it is in, or tries to join. */
  readonly wifi_name?: string;
  /** Phones can join its own Wi-Fi, if it has one. It closes that when it has joined another. */
  readonly is_wifi_open?: boolean;
  /** It waits for new firmware and does nothing else. */
  readonly is_in_bootloader?: boolean;
  readonly received?: ReceivedImage | undefined;
  /** What it runs, if that was brought to it. */
  readonly image?: Uint8Array | undefined;
  /** It has lost its settings: until somebody holds its button, it takes part in nothing. */
  readonly needs_reset?: boolean;
  /** What it reports of itself. */
  readonly status: DeviceStatus;
  readonly battery?: Battery;

  readonly timezone_id: string;
  /** By how much its clock is wrong. */
  readonly clock_ahead_ms: number;
  /** By the letters of their slots. */
  readonly programs: Readonly<Record<string, SlotProgram>>;
  /** It tells them by itself when its clock is set. Not all do. */
  readonly tells_programs?: boolean;
  readonly zones: readonly Zone[];
  readonly pumps: readonly Pump[];
  readonly flow_sensors: readonly FlowSensor[];
  readonly smart_accessories: readonly SmartAccessory[];
  readonly sleep_settings: NonNullable<CellularSettings['sleep_settings']>;
  /** Whether its buttons are locked, and its lights shine. */
  readonly local_ui_settings: NonNullable<DeviceRecord['local_ui_settings']>;

  readonly run: Run | undefined;
  /** What comes after that. */
  readonly waiting: readonly Task[];
  /** The mode to which it returns after a run by hand. */
  readonly usual_mode: 'auto' | 'off';
  /** Stations whose valve doesn't open. */
  readonly broken: readonly number[];
  /** Stations through which hardly any water comes. */
  readonly clogged: readonly number[];
  /** What it has watered and the cloud has not heard of yet. */
  readonly watered: readonly IrrigationEvent[];
}

type Identity = Pick<DeviceState, 'mac_address' | 'hardware_version' | 'firmware_version' | 'num_stations'>;

/** A device as it comes out of its box. */
export const newDevice = (identity: Identity): DeviceState => ({
  ...identity,
  uplinks: {},
  is_wifi_open: true,
  status: {},
  timezone_id: 'UTC',
  clock_ahead_ms: 0,
  programs: {},
  zones: [],
  pumps: [],
  flow_sensors: [],
  smart_accessories: [],
  sleep_settings: [],
  local_ui_settings: {},
  run: undefined,
  waiting: [],
  usual_mode: 'auto',
  broken: [],
  clogged: [],
  watered: [],
});
