/** What a device is going to water, from its programs, its run modes and the weather's delays. */
export { deviceModeOn } from './run-mode';
export { scheduleDays } from './projection';
export { wateringEvents } from './runs';
export type { ProgramTiming, ScheduleDay, StationRun } from './types';
