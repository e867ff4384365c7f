import { type Saved, notSaved } from '@/data/saved';
import { areProgramsKnown, fetch } from '@/data/fetch';
import { clear, findMany, read, readDevice, write } from '@/db/core';
import { deleteProgramAndNotifyDevice, saveProgramAndNotifyDevice, withRunTimesOn } from '@/data/program';
import type { SprinklerTimerProgram } from '@/schema/watering';

const stationsPath = (deviceId: string) => ['forms', 'zone-list', 'removed-stations', deviceId] as const;

/** Notes stations whose zone was removed, until the device's programs have let go of them. */
export const noteRemoved = (deviceId: string, stations: readonly number[]): void =>
  write(stationsPath(deviceId), [...new Set([...read(stationsPath(deviceId), []), ...stations])]);

type IsGone = (station: number) => boolean;

/** The program without the run times of these stations. Other devices that it waters too keep theirs. */
function removeStationRunTimes(isGone: IsGone, program: SprinklerTimerProgram): SprinklerTimerProgram {
  const { device_id = '', run_times = [] } = program;
  return withRunTimesOn(
    program,
    device_id,
    run_times.filter(({ station }) => !isGone(station)),
  );
}

const watersNothing = ({ run_times = [], group_run_times = [] }: SprinklerTimerProgram) =>
  [run_times, ...group_run_times.map(group => group.run_times)].every(runTimes => runTimes.length === 0);

function letGo(isGone: IsGone, program: SprinklerTimerProgram) {
  const left = removeStationRunTimes(isGone, program);
  return watersNothing(left) ? deleteProgramAndNotifyDevice(program) : saveProgramAndNotifyDevice(left);
}

/**
 * Takes the removed stations out of the device's programs; one that waters nothing any more goes, and without any
 * zone all do. What fails is still there for the next time.
 */
export async function updateProgramRuntimes(deviceId: string): Promise<Saved<never>> {
  const removed = read(stationsPath(deviceId), []);
  if (removed.length === 0) return {};
  // Programs that the app has not heard of may water the zones all the same.
  if (!areProgramsKnown(deviceId)) await fetch('sprinkler_timer_programs', deviceId);
  if (!areProgramsKnown(deviceId)) return notSaved(undefined);
  const { zones = [] } = readDevice(deviceId);
  const isGone: IsGone = station =>
    zones.length === 0 || (removed.includes(station) && !zones.some(zone => zone.station === station));
  const programs = findMany('records.sprinkler_timer_programs', { device_id: deviceId }).filter(
    ({ run_times = [] }) => zones.length === 0 || run_times.some(({ station }) => isGone(station)),
  );
  for (const program of programs) {
    const { failure } = await letGo(isGone, program).catch(notSaved);
    if (failure !== undefined) return { failure };
  }
  clear(stationsPath(deviceId));
  return {};
}
