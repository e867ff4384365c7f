/** What a device is going to water, from its programs, its run modes and the weather's delays. */
export { getWateringPlanForDate, runTimesOn } from './daily-plan';
export { programsForDevice } from './plans';
export { scheduleDays } from './projection';
export { deviceModeOn } from './run-mode';
export type { ProgramTiming, ScheduleDay, StationRun } from './types';
