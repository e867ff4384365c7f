import type { SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { byStation } from '@/models/sprinkler-timer';

type RunTimes = readonly StationRunTime[];

/** What the program waters on the device, which may be another one of its group. */
export const runTimesOn = (
  { device_id, run_times = [], group_run_times = [] }: SprinklerTimerProgram,
  deviceId: string,
): RunTimes =>
  (device_id ?? '') === deviceId
    ? run_times
    : (group_run_times.find(entry => entry.device_id === deviceId)?.run_times ?? []);

/** The program with other run times on that device. One of the group that waters nothing is no part of it. */
export function withRunTimesOn(
  program: SprinklerTimerProgram,
  deviceId: string,
  run_times: RunTimes,
): SprinklerTimerProgram {
  const entries = program.group_run_times ?? [];
  const changed = { device_id: deviceId, run_times };
  if ((program.device_id ?? '') === deviceId) {
    const group_run_times = entries.map(entry => (entry.device_id === deviceId ? changed : entry));
    return { ...program, run_times, ...(program.group_run_times && { group_run_times }) };
  }
  const isThere = entries.some(entry => entry.device_id === deviceId);
  const group_run_times =
    run_times.length === 0
      ? entries.filter(entry => entry.device_id !== deviceId)
      : isThere
        ? entries.map(entry => (entry.device_id === deviceId ? changed : entry))
        : [...entries, changed];
  return { ...program, group_run_times };
}

/** The program with this time for each of the stations; without a time it leaves them out. */
export function withStations(
  program: SprinklerTimerProgram,
  deviceId: string,
  stations: readonly number[],
  minutes: number | undefined,
): SprinklerTimerProgram {
  const others = runTimesOn(program, deviceId).filter(({ station }) => !stations.includes(station));
  const chosen = minutes === undefined ? [] : stations.map(station => ({ station, run_time: minutes }));
  const all = [...others, ...chosen].toSorted(byStation);
  return withRunTimesOn(program, deviceId, all);
}
