import { isManualRun, runOf, runStationsOf, stationStartedAt } from './run';
import type { DeviceRecord } from '@/schema/device';
import type { StationRunTime } from '@/schema/watering';
import { isDisconnected } from '@/data/device/bluetooth';
import { minuteMs } from '@/util/wall-clock';
import { toldAt } from '@/data/device/status';
import { trueNow } from '@/util/true-time';

/** One station of the run and its arc of the dial, of which the whole run is 360 degrees. */
export interface StationArc extends StationRunTime {
  /** Minutes from the start of the run to the start of the station. */
  readonly startRuntime: number;
  readonly startDegrees: number;
  readonly endDegrees: number;
}

/** A run in progress as the dials and cards show it. Times are minutes unless a name says otherwise. */
export interface RunInProgress {
  readonly isWatering: true;
  readonly stations: readonly StationArc[];
  readonly totalRuntime: number;
  readonly totalElapsedMins: number;
  readonly degrees: number;
  /** When the run ends, in epoch milliseconds. */
  readonly endTime: number;
  readonly stationFaults: readonly number[];
  readonly currentStation: number;
  /** The place of the current station in the run; soak cycles water it more than once. */
  readonly turn: number;
  readonly stationElapsedMins: number;
  readonly minsRemainingThisStation: number;
  /** When the station has had its time, its pump's delay included, in epoch milliseconds. */
  readonly stationEndTime: number;
  /** The stations that a rain sensor holds back, and whether the current one is among them. */
  readonly heldStations: readonly number[];
  readonly inRainSensorDelay: boolean;
  /** The pump's start delay runs; the station waters after it. */
  readonly inPumpDelay: boolean;
  readonly minsRemainingThisDelay?: number;
  /** The time of the station is up, and the device has not said yet what comes after it. */
  readonly isOverdue: boolean;
  /** How far the pump's delay, or else the rain sensor's hold, has come on a dial of its own. */
  readonly delayDegrees: number;
}

export type MetaWateringStatus = RunInProgress | { readonly isWatering: false };

const idle = { isWatering: false } as const;

const degreesOf = (part: number, whole: number) => (whole > 0 ? Math.min(part / whole, 1) * 360 : 0);

function computeRuntimeArcs(
  stations: readonly StationRunTime[],
  totalRuntime: number,
): readonly StationArc[] {
  let elapsed = 0;
  return stations.map(entry => {
    const startRuntime = elapsed;
    elapsed += entry.run_time;
    return {
      ...entry,
      startRuntime,
      startDegrees: degreesOf(startRuntime, totalRuntime),
      endDegrees: degreesOf(elapsed, totalRuntime),
    };
  });
}

/** A rain sensor of the station's zone reports rain, or the device says that it holds the run. */
function isHeldByRain(device: DeviceRecord, station: number): boolean {
  const sensors = device.zones?.find(zone => zone.station === station)?.rain_sensor_ids ?? [];
  const isRaining = sensors.some(id => device.status?.rain_sensors?.[id] === 'raining');
  return (isRaining && !isManualRun(device)) || runOf(device)?.rain_sensor_hold === true;
}

/**
 * So long after its time a run counts as over, unless the device has been heard since. One that nobody can ask tells no
 * end, as a hose timer without a hub once people have gone indoors.
 */
const forgottenMins = { inReach: 10, outOfReach: 1 } as const;

/** How long ago the device was heard for the last time. */
const silentMins = ({ status = {} }: DeviceRecord, now: number): number =>
  (now - (toldAt(status, now) ?? -Infinity)) / minuteMs;

/**
 * The state of the run at this moment. It goes on between two reports of the device and stays until the device says
 * that it has ended: as long as water may flow, people can stop it.
 */
export function metaWateringStatus(device: DeviceRecord, now = trueNow()): MetaWateringStatus {
  const run = runOf(device);
  const { stations: runTimes, turn } = runStationsOf(device, now);
  const totalRuntime = runTimes.reduce((sum, { run_time }) => sum + run_time, 0);
  const stations = computeRuntimeArcs(runTimes, totalRuntime);
  const current = stations[turn];
  if (run === undefined || current === undefined) return idle;

  const { station, run_time, startRuntime } = current;
  // `now` can be a whole second, and the station have begun within it.
  const startedAt = Math.min(now, stationStartedAt(device, now));
  const running = (now - startedAt) / minuteMs;
  const pumpDelay = run.pump_status === 'pump_delay' ? (run.total_run_time_sec ?? 0) / 60 : undefined;
  const stationTime = (pumpDelay ?? 0) + run_time;
  const stationLeft = stationTime - running;
  const leftAfterStation = totalRuntime - startRuntime - run_time;
  const silentSinceEnd = Math.min(-(stationLeft + leftAfterStation), silentMins(device, now));
  if (silentSinceEnd > forgottenMins[isDisconnected(device) ? 'outOfReach' : 'inReach']) return idle;

  // No water flows before the pump has started.
  const stationElapsedMins = pumpDelay === undefined ? Math.min(running, run_time) : 0;
  const totalElapsedMins = startRuntime + stationElapsedMins;
  const heldStations = stations.map(entry => entry.station).filter(held => isHeldByRain(device, held));
  return {
    isWatering: true,
    stations,
    totalRuntime,
    totalElapsedMins,
    degrees: degreesOf(totalElapsedMins, totalRuntime),
    endTime: now + (Math.max(0, stationLeft) + leftAfterStation) * minuteMs,
    stationFaults: device.status?.station_faults ?? [],
    currentStation: station,
    turn,
    stationElapsedMins,
    minsRemainingThisStation: run_time - stationElapsedMins,
    stationEndTime: startedAt + stationTime * minuteMs,
    heldStations,
    inRainSensorDelay: heldStations.includes(station),
    inPumpDelay: pumpDelay !== undefined,
    minsRemainingThisDelay: pumpDelay === undefined ? undefined : Math.max(0, pumpDelay - running),
    isOverdue: stationLeft <= 0,
    delayDegrees: degreesOf(running, pumpDelay ?? run_time),
  };
}
