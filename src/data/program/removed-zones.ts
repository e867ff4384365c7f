import { type Saved, notSaved } from '@/data/form/saved';
import type { SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { deleteProgramAndNotifyDevice, saveWhereItIs } from './saving';
import { findMany, read } from '@/db/core';
import { hasZoneAt, keepingStations } from './stations';
import { fetch } from '@/data/fetch';
import { isDeviceGone } from '@/data/device/gone';
import { isEqual } from '@/util/equal';
import { waitingIn } from '@/data/form/waiting';

interface Removed {
  readonly stations: readonly number[];
  /** No zone was left. */
  readonly areAll: boolean;
}

/** Of each device, the zones that people have removed and its programs may still water. */
const owed = waitingIn<Removed>('removed-zones');

/** People remove these zones. The phone knows that before the cloud does: it may end the app in between. */
export function noteRemovedZones(deviceId: string, stations: readonly number[], areAll: boolean): void {
  const { [deviceId]: before } = owed.all();
  if (stations.length === 0) return;
  owed.keep(deviceId, { stations: [...new Set([...(before?.stations ?? []), ...stations])], areAll });
}

const watersNothing = ({ run_times = [], group_run_times = [] }: SprinklerTimerProgram) =>
  [run_times, ...group_run_times.map(group => group.run_times)].every(runTimes => runTimes.length === 0);

/**
 * Takes the zones that people have removed from the device out of its programs; one that waters nothing any more goes
 * with them. What counts is what the cloud says now, for others may have planned anew since. Programs may water stations
 * that never had a zone here, such as those made with the timer's buttons: they stay as they are, unless all zones went.
 */
export async function letGoOfZones(deviceId: string): Promise<Saved<never>> {
  const { [deviceId]: removed } = owed.all();
  if (removed === undefined) return {};
  const found = await Promise.all([fetch('device', deviceId), fetch('sprinkler_timer_programs', deviceId)]);
  if (found.includes(undefined) && !isDeviceGone(deviceId)) return notSaved(undefined);
  const { zones = [] } = read(['records', 'devices', deviceId]) ?? {};
  const areAll = removed.areAll && zones.length === 0;
  const isKept = (id: string, { station }: StationRunTime) =>
    id !== deviceId || hasZoneAt(id, station) || !(areAll || removed.stations.includes(station));
  for (const { id = '' } of findMany('records.sprinkler_timer_programs', { device_id: deviceId })) {
    // People may have changed it while the ones before were saved.
    const program = read(['records', 'sprinkler_timer_programs', id]);
    if (program === undefined) continue;
    const left = keepingStations(program, isKept);
    const isOver = watersNothing(left);
    if (isEqual(left, program) && !(areAll && isOver)) continue;
    const save = isOver ? deleteProgramAndNotifyDevice(program) : saveWhereItIs(left);
    const { failure } = await save.catch(notSaved);
    if (failure !== undefined) return { failure };
  }
  owed.keep(deviceId, undefined);
  return {};
}

/** What could not be done as people removed the zones is still to be done. */
export async function letGoOfRemovedZones(): Promise<void> {
  for (const deviceId of Object.keys(owed.all())) await letGoOfZones(deviceId);
}
