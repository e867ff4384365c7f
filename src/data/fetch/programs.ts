import { deviceInstance, takeIn } from './take-in';
import { failed, mapById, recordFetch } from './common';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { clear } from '@/db/core';
import { search } from '@/lib/http';

type Program = SprinklerTimerProgram & { readonly id: string; readonly device_id: string };

/**
 * The programs of one device, or of all. The store holds those of the last answer and nothing else. So does the
 * record of fetches, under {device_id}: it tells whose programs are known, also when there are none. `fetchOnce`
 * looks for the bare id and therefore always asks, which those rely on who need the answer itself.
 */
export function fetchPrograms(deviceId: string | undefined, signal: AbortSignal) {
  const type = 'sprinkler_timer_programs';
  const query = { device_id: deviceId };
  return search(type, query, {
    logTag: 'fetch-sprinkler-timer-programs',
    signal,
    success: (programs: readonly Program[]) => {
      const came = mapById(programs);
      const devices = deviceId === undefined ? programs.map(({ device_id }) => device_id) : [deviceId];
      takeIn({
        type,
        stored: {},
        came,
        ownerOf: program => deviceInstance(program.device_id),
        complete: devices.map(deviceInstance),
      });
      clear(['fetch', type]);
      recordFetch(type, query);
      return came;
    },
    error: failed(type, query, 'Error fetching sprinkler_timer_programs with params:'),
  });
}
