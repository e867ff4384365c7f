import { DateTime } from 'luxon';
import { type TimeValue, type Zone, datetime } from './moments';

/** Whole days from 1970-01-01 to the calendar date that the date-time shows in its own zone. */
export const daysSinceEpoch = (value: DateTime): number =>
  DateTime.utc(value.year, value.month, value.day).toSeconds() / 86_400;

/**
 * The start of a program that has none: the day from which timers count, at an hour that lies on that same
 * date from Hawaii to New Zealand.
 */
export const defaultStart = '1970-01-01T11:00:00.000Z';

export interface IntervalQuery {
  readonly date: TimeValue;
  readonly start: TimeValue;
  /** Days from one watering day to the next; every day when absent. */
  readonly interval?: number;
  readonly timezone?: Zone;
}

const daysFromStart = ({ date, start, timezone }: IntervalQuery) =>
  daysSinceEpoch(datetime(date, timezone)) - daysSinceEpoch(datetime(start, timezone));

/** Whether the program waters on that date. */
export function isIntervalDate(query: IntervalQuery): boolean {
  const days = daysFromStart(query);
  return days >= 0 && days % (query.interval ?? 1) === 0;
}

/** The first watering day after the date's own day, as its midnight; the start's day when that is to come. */
export function nextIntervalDate(query: IntervalQuery): DateTime {
  const { interval = 1, start, timezone } = query;
  const days = daysFromStart(query);
  const ahead = days < 0 ? 0 : (Math.floor(days / interval) + 1) * interval;
  return datetime(start, timezone).startOf('day').plus({ days: ahead });
}

function nextDateWith(date: TimeValue, zone: Zone | undefined, remainder: 0 | 1): DateTime {
  let day = datetime(date, zone).startOf('day').plus({ days: 1 });
  while (day.day % 2 !== remainder) day = day.plus({ days: 1 });
  return day;
}

/** The next day after the date whose day of the month is odd, as its midnight. */
export const nextOddDate = (date: TimeValue, zone?: Zone): DateTime => nextDateWith(date, zone, 1);
/** The next day after the date whose day of the month is even, as its midnight. */
export const nextEvenDate = (date: TimeValue, zone?: Zone): DateTime => nextDateWith(date, zone, 0);

/** The midnight of the Sunday on or before the date. */
export const sundayStartOfWeek = (date: DateTime): DateTime =>
  date.startOf('day').minus({ days: date.weekday % 7 });

/** The last moment of the Saturday on or after the date. */
export const saturdayEndOfWeek = (date: DateTime): DateTime =>
  sundayStartOfWeek(date).plus({ days: 6 }).endOf('day');
