import type { ProgramTiming, StationRun } from './types';
import { dayMs, wallClock } from '@/util/wall-clock';
import { isAhead, isPlanned, wateringEvents } from './runs';
import type { DeviceRecord } from '@/schema/device';
import { daysAhead } from './projection';
import { plansForDevice } from './plans';
import { trueNow } from '@/util/true-time';

/** What does not water within two years has come to its end. */
const searchedDays = 731;

const plannedOf = (device: DeviceRecord) => plansForDevice(device, wallClock(device)).filter(isPlanned);

/** All that the device still waters, run after run, the one that is under way included. */
function* runsAhead(device: DeviceRecord, now: number, days: number): Generator<ProgramTiming> {
  const until = now + days * dayMs;
  for (const { programs } of daysAhead(device, until, now, now))
    for (const timing of programs)
      if (timing.start <= until && isPlanned(timing) && isAhead(device, timing, now)) yield timing;
}

/** The next run of each program that is still to begin, the soonest first. */
export function nextRuns(
  device: DeviceRecord,
  now = trueNow(),
  days = searchedDays,
): readonly ProgramTiming[] {
  const waiting = new Set(plannedOf(device).map(({ program }) => program));
  const runs: ProgramTiming[] = [];
  for (const timing of waiting.size === 0 ? [] : runsAhead(device, now, days)) {
    if (timing.start <= now || !waiting.delete(timing.program)) continue;
    runs.push(timing);
    if (waiting.size === 0) break;
  }
  return runs;
}

/** When the station waters next, by whichever program. */
export function nextStationRun(
  device: DeviceRecord,
  station: number,
  now = trueNow(),
): StationRun | undefined {
  const hasProgram = plannedOf(device).some(({ runTimes }) => runTimes.some(run => run.station === station));
  for (const timing of hasProgram ? runsAhead(device, now, searchedDays) : []) {
    const next = wateringEvents(timing).find(run => run.station === station && run.start > now);
    if (next !== undefined) return next;
  }
  return undefined;
}
