/*
 * Puts the simulated garden into a named situation, so that the app has something particular to
 * show. The table `states` pairs a name with a default device and a function that brings the
 * situation about. `showState` finds the device, runs that function and answers with the id of its
 * record. Some functions start tasks or change the device's own state and let it report; others
 * act on the cloud's tables or add a fault.
 */
import { feelRain, waterNow } from './watering';
import type { SimulatedDevice } from './device';
import type { Simulator } from '../simulator';
import type { Task } from './state';
import { pause } from './behaviours/pauses-for-rain';
import { setMode } from './behaviours/waters-when-asked';
import { taskOf } from './behaviours/runs-programs';
import { tellFaults } from './valves';
import { tellStatus } from './behaviours/hello';

interface Shown {
  readonly simulator: Simulator;
  readonly device: SimulatedDevice;
  /** How many seconds ago it began. */
  readonly second: number;
}

/**
 * Dates the start back, so that a run is already under way when it is first seen: with the default
 * of 10 seconds it began 10,000 ms before the device's present.
 */
const waterSince = ({ device, second }: Shown, ...tasks: readonly Task[]) =>
  waterNow(device, tasks, device.clock.now() - second * 1_000);

const runProgram = (shown: Shown, slot: string) => {
  const program = shown.device.state.programs[slot];
  // An empty slot starts nothing, so a device chosen in place of the usual one needs a program in
  // the slot that the state names.
  if (program) waterSince(shown, taskOf(program));
};

const byHand = { program: 'manual', stations: [3, 4].map(station => ({ station, run_time: 10 })) };

/**
 * Takes the weather first and returns the function that the table needs, so three rows can share
 * it. The delay is 24 hours, like the plain one, but carries a cause.
 */
const forecast =
  (rain_delay_weather_type: 'rain' | 'wind' | 'freeze') =>
  ({ device }: Shown) =>
    pause(device, 24, { rain_delay_cause: 'auto', rain_delay_weather_type });

/**
 * The order counts: the device reports that it is asleep while the cloud still hears it, and goes
 * offline last.
 */
function fallAsleep({ simulator, device }: Shown) {
  const { tables, faults } = simulator;
  // Two waking hours a day, in minutes from midnight: 360 to 420 is 06:00 to 07:00, and 1,080 to
  // 1,140 is 18:00 to 19:00.
  const sleep_settings = [360, 1_080].map(wake => ({
    time_to_wake_mins_from_midnight: wake,
    time_to_sleep_mins_from_midnight: wake + 60,
  }));
  for (const { id } of tables.devices.all.filter(record => record.mac_address === device.mac)) {
    tables.devices.merge(id, { network_interface: 'cellular', cellular_settings: { sleep_settings } });
  }
  const network = { network_type: 'LTE', network_operator: 'Meadow Mobile' };
  device.note({ cellular_network_status: { ...network, is_asleep: true } });
  tellStatus(device);
  faults.add({ device: device.mac, fault: 'offline', ms: 0 });
}

/** What people may find when they open the app, each with the device of the demo garden that shows it. */
export const states = {
  scheduled: ['front_garden', () => {}],
  watering: ['front_garden', shown => runProgram(shown, 'a')],
  'watering-by-hand': [
    'front_garden',
    shown => {
      // The task is started directly and not by a `change_mode` command, so the mode that belongs
      // to it is noted here.
      shown.device.note({ run_mode: 'manual' });
      waterSince(shown, byHand);
    },
  ],
  'pump-delay': ['back_garden', shown => runProgram(shown, 'c')],
  'rain-hold': [
    'back_garden',
    shown => {
      // The sensor is wet before the program starts. Only zones that are tied to a rain sensor are
      // held back by it.
      feelRain(shown.device, ['raining']);
      runProgram(shown, 'b');
    },
  ],
  'rain-delay': ['front_garden', ({ device }) => pause(device, 24)],
  'rain-ahead': ['front_garden', forecast('rain')],
  'wind-ahead': ['front_garden', forecast('wind')],
  'frost-ahead': ['front_garden', forecast('freeze')],
  'switched-off': ['front_garden', ({ device }) => setMode(device, 'off')],
  offline: [
    'front_garden',
    ({ simulator, device }) => void simulator.faults.add({ device: device.mac, fault: 'offline', ms: 0 }),
  ],
  sleeping: ['back_garden', fallAsleep],
  'low-battery': [
    'balcony',
    ({ device }) => {
      device.change({ battery: { mv: 2_060, percent: 6 } });
      tellStatus(device);
    },
  ],
  fault: ['front_garden', ({ device }) => tellFaults(device, [4])],
  'flood-alarm': [
    'cellar',
    ({ device }) => {
      device.note({ flood_alarm_status: 'alarm', last_flood_alarm_at: device.clock.iso() });
      tellStatus(device);
    },
  ],
  'no-device': ['front_garden', ({ simulator }) => simulator.tables.devices.removeWhere(() => true)],
} satisfies Readonly<Record<string, readonly [device: string, show: (shown: Shown) => void]>>;

export type StateName = keyof typeof states;

/**
 * `Object.hasOwn` turns away inherited names such as "toString", which `in` would accept.
 */
export const isStateName = (name: unknown): name is StateName =>
  typeof name === 'string' && Object.hasOwn(states, name);

interface Options {
  /** Another device than the usual one. */
  readonly device?: string | undefined;
  /** For how long it has been so. */
  readonly second?: number | undefined;
}

/** Brings the garden into that state. The answer is the id of the device that shows it. */
export function showState(simulator: Simulator, name: StateName, options: Options = {}): string | undefined {
  const [usual, show] = states[name];
  const { device: chosen = usual, second = 10 } = options;
  // Found before `show` runs, because "no-device" removes the records.
  const device = simulator.device(chosen);
  show({ simulator, device, second });
  // Looked up afterwards and by MAC address, so the answer is `undefined` when the state has left
  // no record.
  return simulator.tables.devices.all.find(record => record.mac_address === device.mac)?.id;
}
