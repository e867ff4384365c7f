/** What a device is going to water, from its programs, its run modes and the weather's delays. */
export { nextRuns, nextStationRun } from './next-runs';
export { scheduleDays } from './projection';
export { isAhead, isPlanned, wateringEvents } from './runs';
export type { ProgramTiming, StationRun } from './types';
