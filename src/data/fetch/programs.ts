import { deviceInstance, takeIn } from './take-in';
import { failed, mapById, readFetchMeta, recordFetch } from '@/data/fetch-times';
import { kinds, list } from '@/db/reader';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { read } from '@/db/core';
import { search } from '@/lib/http';

const type = 'sprinkler_timer_programs';

/** Whether the app has the device's programs: then none in the store means that there are none. */
export const areProgramsKnown = (deviceId: string | undefined): boolean =>
  readFetchMeta(type, { device_id: deviceId }).at !== undefined;

/**
 * The programs of one device, or of all. Timers change them by themselves, so their age says nothing: always use
 * `fetch`, never `fetchOnce`. The time of the last fetch is filed under {device_id}.
 */
export function fetchPrograms(deviceId: string | undefined, signal: AbortSignal) {
  const query = { device_id: deviceId };
  return search(type, query, {
    logTag: 'fetch-sprinkler-timer-programs',
    signal,
    reads: list(kinds.sprinkler_timer_programs),
    success: programs => {
      const stored = read('records.sprinkler_timer_programs', {});
      const came = mapById(programs);
      const ownerOf = (program: SprinklerTimerProgram) => deviceInstance(program.device_id);
      const everyOwner = () => [...Object.values(stored), ...programs].map(ownerOf);
      const complete = deviceId === undefined ? everyOwner() : [deviceInstance(deviceId)];
      takeIn({ type, stored, came, ownerOf, complete });
      recordFetch(type, query);
      return came;
    },
    // A failed fetch leaves the known programs as they are.
    error: failed(type, deviceId, 'Error fetching sprinkler_timer_programs with params:', query),
  });
}
