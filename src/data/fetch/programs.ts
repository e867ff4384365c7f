import { deviceInstance, takeIn } from './take-in';
import { failed, mapById, recordFetch } from './common';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { read } from '@/db/core';
import { search } from '@/lib/http';

type Program = SprinklerTimerProgram & { readonly id: string; readonly device_id: string };

/**
 * The programs of one device, or of all. The record of fetches tells under {device_id} whose programs are known,
 * also when there are none. `fetchOnce` looks for the bare id and therefore always asks, which those rely on who
 * need the answer itself.
 */
export function fetchPrograms(deviceId: string | undefined, signal: AbortSignal) {
  const type = 'sprinkler_timer_programs';
  const query = { device_id: deviceId };
  return search(type, query, {
    logTag: 'fetch-sprinkler-timer-programs',
    signal,
    success: (programs: readonly Program[]) => {
      const stored = read('records.sprinkler_timer_programs', {});
      const came = mapById(programs);
      const ownerOf = (program: SprinklerTimerProgram) => deviceInstance(program.device_id);
      const everyOwner = () => [...Object.values(stored), ...programs].map(ownerOf);
      const complete = deviceId === undefined ? everyOwner() : [deviceInstance(deviceId)];
      takeIn({ type, stored, came, ownerOf, complete });
      recordFetch(type, query);
      return came;
    },
    error: failed(type, query, 'Error fetching sprinkler_timer_programs with params:'),
  });
}
