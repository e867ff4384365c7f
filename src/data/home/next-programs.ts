import type { SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { nextRuns, wateringEvents } from '@/data/schedule';
import type { DeviceRecord } from '@/schema/device';
import { findMany } from '@/db/core';
import { trueNow } from '@/util/true-time';

/** Far enough for a program that waits out the longest rain delay. */
const shownDays = 60;

/** A program with its next run. Moments are epoch milliseconds. */
export interface NextProgram {
  readonly program: SprinklerTimerProgram;
  readonly start: number;
  readonly end: number;
  readonly runTimes: readonly StationRunTime[];
}

/** What the device waters next, the soonest first. */
export function nextPrograms(device: DeviceRecord, now = trueNow()): readonly NextProgram[] {
  const programs = findMany('records.sprinkler_timer_programs', { device_id: device.id, enabled: true });
  return nextRuns(device, now, shownDays).flatMap(run => {
    const program = programs.find(({ program: slot = '' }) => slot === run.program);
    const { start, end, canceledAt, runTimes } = run;
    if (program === undefined) return [];
    return canceledAt === undefined
      ? [{ program, start, end, runTimes }]
      : [{ program, start, end: canceledAt, runTimes: wateringEvents(run) }];
  });
}
