/**
 * Dates, times and durations. The functions take any way of writing a time and give luxon's date-times, which
 * do the rest themselves: `datetime(at).plus({ hours: 2 })`, `now(device).startOf('day')`. When clocks show a
 * start time on a day is the business of `wallClock`.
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
  isMoment,
  newestFirst,
  now,
  setZone,
  timeOnClock,
  toIso,
  toMillis,
} from './time/moments';
export {
  daysSinceEpoch,
  minsFromMidnightToString,
  saturdayEndOfWeek,
  startTimeToMinutesInDay,
  sundayStartOfWeek,
  toDatabaseTime,
} from './time/calendar';
export {
  durationToMap,
  format,
  formatDuration,
  formatWeekdayDateAtTime,
  formatWhen,
  humanizeDuration,
  minsFromMidnightToHumanString,
  toLocaleString,
} from './time/texts';
