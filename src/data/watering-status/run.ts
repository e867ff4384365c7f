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
 * The stations of the run in progress with their minutes: those of the program by its watering budget. A manual
 * run has those that the device reported, and so has a program that was changed meanwhile and would no longer
 * water the station that is on: people must see that it is, and be able to stop it.
 */
export function getStations(device: DeviceRecord, now = Date.now()): readonly StationRunTime[] {
  const run = runOf(device);
  const program = findOneProgram(device.id, run?.program ?? 'manual');
  // After midnight the run goes on with the plan of the day on which it began.
  const began = run?.started_watering_at === undefined ? now : toMillis(run.started_watering_at);
  const planned = program === undefined ? [] : runTimesOn(device, program, began);
  const reported = run?.stations ?? [];
  const isOn = ({ station, run_time }: StationRunTime) => station === run?.current_station && run_time > 0;
  const isChanged = !planned.some(isOn) && reported.some(isOn);
  return planned.length === 0 || isChanged ? reported : planned;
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
