import type { DeviceRecord } from '@/schema/device';
import type { StationRunTime, WateringStatus } from '@/schema/watering';
import { findOneProgram } from '@/data/program/queries';
import { runTimesOn } from '@/data/schedule/daily-plan';
import { toMillis } from '@/util/time';

/** What the device waters now, as it told last. */
export const runOf = ({ status }: Pick<DeviceRecord, 'status'>): WateringStatus | undefined =>
  status?.watering_status ?? undefined;

export const isManualRun = (device: DeviceRecord): boolean =>
  (runOf(device)?.program ?? 'manual') === 'manual';

/**
 * The stations of the run in progress with their minutes: those of the program by its watering budget, else, as
 * for a manual run, those that the device reported.
 */
export function getStations(device: DeviceRecord, now = Date.now()): readonly StationRunTime[] {
  const run = runOf(device);
  const program = findOneProgram(device.id, run?.program ?? 'manual');
  // After midnight the run goes on with the plan of the day on which it began.
  const began = run?.started_watering_at === undefined ? now : toMillis(run.started_watering_at);
  const planned = program === undefined ? [] : runTimesOn(device, program, began);
  return planned.length > 0 ? planned : (run?.stations ?? []);
}

/** When the station that waters now started. */
export const stationStartedAt = (device: DeviceRecord, now: number): number => {
  const started = runOf(device)?.started_watering_station_at;
  return started === undefined ? now : toMillis(started);
};

/** How many minutes the station gets in this run; the one that waters now when none is named. */
export const stationRunTime = (
  device: DeviceRecord,
  station = runOf(device)?.current_station,
): number | undefined => getStations(device).find(entry => entry.station === station)?.run_time;
