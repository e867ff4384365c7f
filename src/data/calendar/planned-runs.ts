import { type ProgramTiming, type StationRun, isAhead, scheduleDays, wateringEvents } from '@/data/schedule';
import { dayMs, wallClock } from '@/util/wall-clock';
import type { DeviceRecord } from '@/schema/device';
import { trueNow } from '@/util/true-time';

/** A program that the device is going to run. */
export type PlannedProgram = Pick<ProgramTiming, 'program' | 'source'>;

/** The runs that the device still has before it on these days, each as a whole. */
function timingsAhead(
  device: DeviceRecord,
  firstDay: number,
  lastDay: number,
  now: number,
): readonly ProgramTiming[] {
  const clock = wallClock(device);
  const end = clock.momentAt(lastDay + 1, 0);
  if (end <= now) return [];
  // A run of the evening before may last into the first day.
  const from = Math.max(now, clock.momentAt(firstDay, 0)) - dayMs;
  return scheduleDays(device, end, from)
    .flatMap(({ programs }) => programs)
    .filter(timing => isAhead(device, timing, now));
}

const runsAhead = (timing: ProgramTiming, now: number) => wateringEvents(timing).filter(run => run.end > now);

/** When each station is still to water on the day, the one that waters now included. */
export function plannedRuns(
  device: DeviceRecord,
  day: number,
  now = trueNow(),
): readonly (PlannedProgram & StationRun)[] {
  const clock = wallClock(device);
  return timingsAhead(device, day, day, now).flatMap(timing =>
    runsAhead(timing, now)
      .filter(run => clock.dayAt(run.start) === day)
      .map(run => ({ ...run, program: timing.program, source: timing.source })),
  );
}

/** The programs that are still to water, by the days on which they do; past midnight that is the next day. */
export function plannedPrograms(
  device: DeviceRecord,
  firstDay: number,
  lastDay: number,
  now = trueNow(),
): ReadonlyMap<number, readonly PlannedProgram[]> {
  const { dayAt } = wallClock(device);
  const daysOf = (timing: ProgramTiming) => {
    const day = dayAt(timing.start);
    return day === dayAt(timing.end) ? [day] : new Set(runsAhead(timing, now).map(run => dayAt(run.start)));
  };
  const days = new Map<number, PlannedProgram[]>();
  for (const timing of timingsAhead(device, firstDay, lastDay, now)) {
    for (const day of daysOf(timing)) days.set(day, [...(days.get(day) ?? []), timing]);
  }
  return days;
}
