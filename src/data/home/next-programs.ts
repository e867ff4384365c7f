import type { SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { dayMs, minuteMs, wallClock } from '@/util/wall-clock';
import type { DeviceRecord } from '@/schema/device';
import { bySlot } from '@/models/sprinkler-timer-program';
import { dayOfDate } from '@/data/schedule/watering-days';
import { findMany } from '@/db/core';
import { nextProgramStartTime } from '@/data/next-start-time';
import { runModes } from '@/data/schedule/run-mode';
import { runTimesAt } from '@/data/schedule/daily-plan';
import { trueNow } from '@/util/true-time';

/** Far enough for a program that waits out the longest rain delay. */
const daysAhead = 60;

/** A program with its next run. Moments are epoch milliseconds. */
export interface NextProgram {
  readonly program: SprinklerTimerProgram;
  readonly start: number;
  readonly end: number;
  readonly runTimes: readonly StationRunTime[];
}

/** What the device waters next, the soonest first. Programs whose turn comes while it is to be off are left out. */
export function nextPrograms(device: DeviceRecord, now = trueNow()): readonly NextProgram[] {
  const clock = wallClock(device);
  const modeAt = runModes(device, clock, now);
  return findMany('records.sprinkler_timer_programs', { device_id: device.id, enabled: true })
    .flatMap((program): readonly NextProgram[] => {
      const start = program.budget === 0 ? undefined : nextProgramStartTime(device, program, now);
      if (start === undefined || start > now + daysAhead * dayMs || modeAt(start) === 'off') return [];
      // A smart program goes by its plans alone, which may reach beyond its end.
      const ends = dayOfDate(program.program_end_date, device, clock) ?? Infinity;
      if (clock.dayAt(start) >= ends) return [];
      const runTimes = runTimesAt(device, program, start);
      const minutes = runTimes.reduce((sum, { run_time }) => sum + run_time, 0);
      return [{ program, start, end: start + minutes * minuteMs, runTimes }];
    })
    .toSorted((one, other) =>
      one.start === other.start ? bySlot(one.program, other.program) : one.start - other.start,
    );
}
