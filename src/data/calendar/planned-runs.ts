import { type ProgramTiming, type StationRun, scheduleDays, wateringEvents } from '@/data/schedule';
import { dayMs, wallClock } from '@/util/wall-clock';
import type { DeviceRecord } from '@/schema/device';

export type PlannedRun = StationRun & Pick<ProgramTiming, 'program' | 'source'>;

/** What each of these days still has to come, the station that waters now included. */
export function plannedRuns(
  device: DeviceRecord,
  firstDay: number,
  lastDay: number,
): ReadonlyMap<number, readonly PlannedRun[]> {
  const clock = wallClock(device);
  const now = Date.now();
  const end = clock.momentAt(lastDay + 1, 0);
  if (end <= now) return new Map();
  // A run of the evening before may last into the first day.
  const from = Math.max(now, clock.momentAt(firstDay, 0)) - dayMs;
  const runs = scheduleDays(device, end, from)
    .flatMap(({ programs }) => programs)
    .flatMap(timing =>
      wateringEvents(timing).map(run => ({ ...run, program: timing.program, source: timing.source })),
    );
  return Map.groupBy(
    runs.filter(run => run.end > now),
    run => clock.dayAt(run.start),
  );
}
