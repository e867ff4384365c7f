import type { SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { deviceZonesDefault } from '@/models/sprinkler-timer';
import { isEqual } from '@/util/equal';
import { read } from '@/db/core';
import { runTimesOn } from './run-times';

/** The program with only those of its run times that are still wanted. */
export function keepingStations(
  program: SprinklerTimerProgram,
  isKept: (deviceId: string, entry: StationRunTime) => boolean,
): SprinklerTimerProgram {
  const { device_id = '', run_times, group_run_times } = program;
  const keptOf = (deviceId: string, runTimes: readonly StationRunTime[]) =>
    runTimes.filter(entry => isKept(deviceId, entry));
  return {
    ...program,
    ...(run_times && { run_times: keptOf(device_id, run_times) }),
    ...(group_run_times && {
      group_run_times: group_run_times.map(entry => ({
        ...entry,
        run_times: keptOf(entry.device_id, entry.run_times),
      })),
    }),
  };
}

/** Whether the device still has a zone there; one that the app doesn't know may have all. */
export function hasZoneAt(deviceId: string, station: number): boolean {
  const device = read('records.devices', {})[deviceId];
  const zones = device && deviceZonesDefault(device);
  return zones === undefined || zones.some(zone => zone.station === station);
}

const recordOf = ({ id = '' }: SprinklerTimerProgram) => read(['records', 'sprinkler_timer_programs', id]);

/**
 * The program without the run times that people choose for zones which its devices no longer have: nobody would see
 * their water. What it waters there anyway, as a program made with the timer's buttons may, stays as it is.
 */
export function withoutGoneStations(
  program: SprinklerTimerProgram,
  known = recordOf(program),
): SprinklerTimerProgram {
  const isKnown = (deviceId: string, entry: StationRunTime) =>
    known !== undefined && runTimesOn(known, deviceId).some(one => isEqual(one, entry));
  return keepingStations(
    program,
    (deviceId, entry) => hasZoneAt(deviceId, entry.station) || isKnown(deviceId, entry),
  );
}
