/** When programs and their zones start next, in numbers and in words. */
export { nextProgramStartTime } from './next-start';
export { formatDay, formatDayAndTime } from './texts';
export { computeStartTimes } from './zone-start-times';
