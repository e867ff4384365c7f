/*
 * Gives a catalogue of hardware, keyed by short names, with the type, versions and parts that
 * differ from model to model. What several entries have in common is spread into them from
 * constants. `satisfies` checks the entries against `Model` without widening them, so the keys
 * stay literal and `ModelName` can be derived from them.
 */
import type { Battery, DeviceStatus, DeviceType } from '@/schema/device';

export interface Model {
  /** What the cloud counts it among. */
  readonly type: DeviceType;
  readonly hardware_version: string;
  readonly firmware_version: string;
  /**
   * Left out where there is no valve to open, as with the bridge and the flood sensor.
   */
  readonly num_stations?: number;
  readonly battery?: Battery;
  readonly status?: DeviceStatus;
}

/**
 * Shared by reference: the spreads don't copy it, so a write to it would show in the hose timers
 * and the flood sensor alike.
 */
const fresh = { mv: 3_120, percent: 100 };
/**
 * Without `as const`, `type` would already be a plain `string` before `models` could keep the
 * literal.
 */
const timer = { type: 'sprinkler_timer' } as const;
const hoseTimer = { ...timer, battery: fresh } as const;

/** What stands in the shop. */
export const models = {
  rk42: { ...timer, hardware_version: 'RK42-0001', firmware_version: '0042', num_stations: 6 },
  rk40: { ...timer, hardware_version: 'RK40-0001', firmware_version: '0038', num_stations: 8 },
  rk41: { ...timer, hardware_version: 'RK41G2-0001', firmware_version: '0036', num_stations: 4 },
  /** Has no Bluetooth, but a Wi-Fi of its own. */
  rk41g1: { ...timer, hardware_version: 'RK41-0001', firmware_version: '0024', num_stations: 4 },
  dp41: { ...hoseTimer, hardware_version: 'DP41-0001', firmware_version: '0028', num_stations: 1 },
  dp41g2: { ...hoseTimer, hardware_version: 'DP41G2-0001', firmware_version: '0006', num_stations: 1 },
  dp51: { ...hoseTimer, hardware_version: 'DP51-0001', firmware_version: '0009', num_stations: 1 },
  dp52: { ...hoseTimer, hardware_version: 'DP52-0001', firmware_version: '0009', num_stations: 2 },
  dp54: { ...hoseTimer, hardware_version: 'DP54-0001', firmware_version: '0009', num_stations: 4 },
  tl1: { type: 'bridge', hardware_version: 'TL1G2-0001', firmware_version: '0031' },
  wd1: {
    type: 'flood_sensor',
    hardware_version: 'WD1-0001',
    firmware_version: '0012',
    battery: fresh,
    status: { flood_alarm_status: 'ok', temp_alarm_status: 'ok', temp_f: 66 },
  },
  jnv: { ...timer, hardware_version: 'JNV-0001', firmware_version: '0017', num_stations: 12 },
  pdg: {
    ...timer,
    hardware_version: 'PDG-0001',
    firmware_version: '0014',
    num_stations: 8,
    battery: { mv: 4_100 },
  },
} as const satisfies Readonly<Record<string, Model>>;

export type ModelName = keyof typeof models;
