import { type Saved, notSaved } from '@/data/form/saved';
import { clearMmkv, findMany, readDevice, readMmkv, writeMmkv } from '@/db/core';
import { deleteProgramAndNotifyDevice, saveProgramAndNotifyDevice } from '@/data/program';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { fetch } from '@/data/fetch';
import { isEqual } from '@/util/equal';
import { withoutGoneStations } from '@/data/program/stations';

/** Where the phone notes that zones of the device were removed here, until its programs have let go of them. */
const instance = 'removed-zones';

export const noteRemoval = (deviceId: string): void => writeMmkv(instance, deviceId, true);
const isNoted = (deviceId: string) => readMmkv(instance, deviceId, 'boolean') === true;

const watersNothing = ({ run_times = [], group_run_times = [] }: SprinklerTimerProgram) =>
  [run_times, ...group_run_times.map(group => group.run_times)].every(runTimes => runTimes.length === 0);

function letGo(program: SprinklerTimerProgram) {
  const left = withoutGoneStations(program);
  return watersNothing(left) ? deleteProgramAndNotifyDevice(program) : saveProgramAndNotifyDevice(left);
}

/** The programs that water stations without a zone. */
const affected = (deviceId: string) =>
  findMany('records.sprinkler_timer_programs', { device_id: deviceId }).filter(
    program => !isEqual(withoutGoneStations(program), program),
  );

/**
 * Takes the zones that the device no longer has out of its programs; one that waters nothing any more goes with them.
 * What counts is what the cloud says now, for others may have planned anew since. What fails is still there for the
 * next time.
 */
export async function updateProgramRuntimes(deviceId: string): Promise<Saved<never>> {
  const found = await Promise.all([fetch('device', deviceId), fetch('sprinkler_timer_programs', deviceId)]);
  if (found.includes(undefined)) return notSaved(undefined);
  for (const program of affected(deviceId)) {
    const { failure } = await letGo(program).catch(notSaved);
    if (failure !== undefined) return { failure };
  }
  void clearMmkv(instance, deviceId);
  return {};
}

/**
 * Finishes what a removal of zones has left undone, here or on another phone. A timer for which nobody has chosen zones
 * yet may have programs that were made on it.
 */
export async function finishRemoval(deviceId: string): Promise<void> {
  const hasZones = (readDevice(deviceId).zones ?? []).length > 0;
  const isUnfinished = isNoted(deviceId) || (hasZones && affected(deviceId).length > 0);
  if (isUnfinished) await updateProgramRuntimes(deviceId);
}
