import type { StationRunTime, WateringStatus } from '@/schema/watering';
import type { DeviceRecord } from '@/schema/device';
import { findOneProgram } from '@/data/schedule/queries';
import { minuteMs } from '@/util/wall-clock';
import { runTimesAt } from '@/data/schedule/daily-plan';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';

/** What the device waters now, as it told last. */
export const runOf = ({ status }: Pick<DeviceRecord, 'status'>): WateringStatus | undefined =>
  status?.watering_status ?? undefined;

export const isManualRun = (device: DeviceRecord): boolean =>
  (runOf(device)?.program ?? 'manual') === 'manual';

/** What the program waters on the day on which the run began: after midnight it goes on with that. */
function plannedStations(device: DeviceRecord, run: WateringStatus, now: number): readonly StationRunTime[] {
  const program = findOneProgram(device.id, run.program ?? 'manual');
  const began = run.started_watering_at === undefined ? now : toMillis(run.started_watering_at);
  return program === undefined ? [] : runTimesAt(device, program, began);
}

/**
 * The place of the station that waters now; -1 when it has none. In a run with soak cycles a station has several: it
 * is at the one whose time it is, unless the reports have told which.
 */
function turnOf(run: WateringStatus, stations: readonly StationRunTime[]): number {
  const { current_station: current, turn, started_watering_at, started_watering_station_at } = run;
  if (turn !== undefined && stations[turn]?.station === current) return turn;
  const elapsed =
    started_watering_at === undefined || started_watering_station_at === undefined
      ? 0
      : (toMillis(started_watering_station_at) - toMillis(started_watering_at)) / minuteMs;
  let found = -1;
  let nearest = Infinity;
  let start = 0;
  for (const [index, { station, run_time }] of stations.entries()) {
    const distance = Math.abs(start - elapsed);
    if (station === current && distance < nearest) [found, nearest] = [index, distance];
    start += run_time;
  }
  return found;
}

/** The minutes that the device has told for the station that waters now. */
function toldMinutes({ pump_status, total_run_time_sec, time_remaining_sec }: WateringStatus) {
  const seconds = pump_status === 'pump_delay' ? undefined : (total_run_time_sec ?? time_remaining_sec);
  return seconds === undefined ? undefined : seconds / 60;
}

interface RunStations {
  readonly stations: readonly StationRunTime[];
  /** The place among them of the one that waters now; -1 while none does. */
  readonly turn: number;
}

/**
 * The stations of the run in progress with their minutes. What the device reports counts: the program may have been
 * changed since, and is asked only where the device names no stations.
 */
export function runStationsOf(device: DeviceRecord, now = trueNow()): RunStations {
  const run = runOf(device);
  if (run === undefined) return { stations: [], turn: -1 };
  const { stations: reported = [], current_station: current } = run;
  const listed = reported.length > 0 ? reported : plannedStations(device, run, now);
  if (current === undefined) return { stations: listed, turn: -1 };

  const minutes = toldMinutes(run);
  const turn = turnOf(run, listed);
  // The list is another run's: of this one, only the station that is on is known.
  if (turn === -1) return { stations: [{ station: current, run_time: minutes ?? 0 }], turn: 0 };
  const isTold = minutes !== undefined && run.total_run_time_sec !== undefined;
  const stations = isTold
    ? listed.map((entry, place) => (place === turn ? { station: current, run_time: minutes } : entry))
    : listed;
  return { stations, turn };
}

export const getStations = (device: DeviceRecord, now?: number): readonly StationRunTime[] =>
  runStationsOf(device, now).stations;

/** The station whose turn comes next in the run. */
export function nextStation(device: DeviceRecord): StationRunTime | undefined {
  const { stations, turn } = runStationsOf(device);
  return turn === -1 ? undefined : stations[turn + 1];
}

/** When the station that waters now started. */
export const stationStartedAt = (device: DeviceRecord, now: number): number => {
  const started = runOf(device)?.started_watering_station_at;
  return started === undefined ? now : toMillis(started);
};

/** How many minutes the station gets in this run; the one that waters now when none is named. */
export function stationRunTime(device: DeviceRecord, station?: number): number | undefined {
  const { stations, turn } = runStationsOf(device);
  const current = stations[turn];
  return station === undefined || station === current?.station
    ? current?.run_time
    : stations.find(entry => entry.station === station)?.run_time;
}
