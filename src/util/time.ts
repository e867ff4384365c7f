/**
 * Dates, times and durations. The functions take any way of writing a time and give luxon's date-times, which
 * do the rest themselves: `datetime(at).plus({ hours: 2 })`, `now(device).startOf('day')`.
 */
export {
  type TimeValue,
  type Zone,
  datetime,
  datetimeUtc,
  diffIn,
  earliest,
  fromIso,
  isAfter,
  isBefore,
  now,
  setZone,
  toIso,
  toMillis,
} from './time/moments';
export {
  atTimeOfDay,
  minsFromMidnightToString,
  startTimeToMinutesInDay,
  toDatabaseTime,
} from './time/time-of-day';
export {
  type IntervalQuery,
  daysSinceEpoch,
  defaultStart,
  isIntervalDate,
  nextEvenDate,
  nextIntervalDate,
  nextOddDate,
  saturdayEndOfWeek,
  sundayStartOfWeek,
} from './time/days';
export {
  durationToMap,
  format,
  formatDuration,
  formatWeekdayDateAtTime,
  humanizeDuration,
  minsFromMidnightToHumanString,
  toLocaleString,
} from './time/texts';
