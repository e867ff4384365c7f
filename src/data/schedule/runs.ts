import type { ProgramTiming, StationRun } from './types';
import type { DeviceRecord } from '@/schema/device';
import type { StationRunTime } from '@/schema/watering';
import { minuteMs } from '@/util/wall-clock';

/** The stations one after the other, the first from the start on. */
export function runStations(runTimes: readonly StationRunTime[], start: number): readonly StationRun[] {
  let end = start;
  return runTimes.map(({ station, run_time }) => {
    const begins = end;
    end += Math.round(run_time * minuteMs);
    return { station, run_time, start: begins, end };
  });
}

/**
 * The run is still to water. Once its start has passed only the device can tell: it may have been stopped, or was given
 * the program too late.
 */
export const isAhead = (
  { status }: DeviceRecord,
  { program, start, end, canceledAt = end }: ProgramTiming,
  now: number,
): boolean =>
  canceledAt > Math.max(start, now) && (start > now || status?.watering_status?.program === program);

/** What smart watering only expects to water, by its outline of the year, is no run yet: nobody is promised its hour. */
export const isPlanned = ({ source }: Pick<ProgramTiming, 'source'>): boolean => source !== 'long-term-smart';

/** When each station of the run waters; what a later day's program cuts off is left out. */
export function wateringEvents({ runTimes, start, canceledAt }: ProgramTiming): readonly StationRun[] {
  const runs = runStations(runTimes, start);
  if (canceledAt === undefined) return runs;
  return runs
    .filter(run => run.start < canceledAt)
    .map(run =>
      run.end <= canceledAt
        ? run
        : { ...run, end: canceledAt, run_time: (canceledAt - run.start) / minuteMs },
    );
}
