import { type Saved, notSaved } from '@/data/form/saved';
import type { SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { deleteProgramAndNotifyDevice, saveProgramAndNotifyDevice } from '@/data/program';
import { hasZoneAt, keepingStations } from '@/data/program/stations';
import { fetch } from '@/data/fetch';
import { findMany } from '@/db/core';
import { isEqual } from '@/util/equal';

const watersNothing = ({ run_times = [], group_run_times = [] }: SprinklerTimerProgram) =>
  [run_times, ...group_run_times.map(group => group.run_times)].every(runTimes => runTimes.length === 0);

/**
 * Takes the zones that people have just removed from the device out of its programs; one that waters nothing any more
 * goes with them. What counts is what the cloud says now, for others may have planned anew since. Programs may water
 * stations that never had a zone here, such as those made with the timer's buttons: they stay as they are.
 */
export async function updateProgramRuntimes(
  deviceId: string,
  removed: readonly number[],
): Promise<Saved<never>> {
  if (removed.length === 0) return {};
  const found = await Promise.all([fetch('device', deviceId), fetch('sprinkler_timer_programs', deviceId)]);
  if (found.includes(undefined)) return notSaved(undefined);
  const isKept = (id: string, { station }: StationRunTime) =>
    id !== deviceId || !removed.includes(station) || hasZoneAt(id, station);
  for (const program of findMany('records.sprinkler_timer_programs', { device_id: deviceId })) {
    const left = keepingStations(program, isKept);
    if (isEqual(left, program)) continue;
    const save = watersNothing(left)
      ? deleteProgramAndNotifyDevice(program)
      : saveProgramAndNotifyDevice(left);
    const { failure } = await save.catch(notSaved);
    if (failure !== undefined) return { failure };
  }
  return {};
}
