/** When programs and their zones start next, in numbers and in words. */
export { nextProgramStartTime } from './next-start';
export { formatDay, formatDayAndTime, formatNextProgramStartTime, formatStartTime } from './texts';
export { type ZoneStartTime, computeStartTimes } from './zone-start-times';
