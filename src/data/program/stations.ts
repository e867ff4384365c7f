import type { SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { deviceZonesDefault } from '@/models/sprinkler-timer';
import { read } from '@/db/core';

/** The stations that the device still has; of one that the app doesn't know, all may be there. */
function isThere(deviceId: string): (entry: StationRunTime) => boolean {
  const device = read('records.devices', {})[deviceId];
  const zones = device && deviceZonesDefault(device);
  return ({ station }) => zones === undefined || zones.some(zone => zone.station === station);
}

/** The program without the run times of zones that its devices no longer have: nobody would see their water. */
export function withoutGoneStations(program: SprinklerTimerProgram): SprinklerTimerProgram {
  const { device_id = '', run_times, group_run_times } = program;
  return {
    ...program,
    ...(run_times && { run_times: run_times.filter(isThere(device_id)) }),
    ...(group_run_times && {
      group_run_times: group_run_times.map(entry => ({
        ...entry,
        run_times: entry.run_times.filter(isThere(entry.device_id)),
      })),
    }),
  };
}
