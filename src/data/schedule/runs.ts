import type { StationRun } from './types';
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
