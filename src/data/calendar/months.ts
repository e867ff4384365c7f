import { datetimeUtc, daysSinceEpoch } from '@/util/time';
import type { DateTime } from 'luxon';
import { dayMs } from '@/util/wall-clock';

/** A month on the calendar. Days are counted as the device's clock counts them. */
export interface CalendarMonth {
  readonly firstDay: number;
  readonly lastDay: number;
  /** Where the week of the first day has it: 0 is Sunday. */
  readonly firstColumn: number;
}

/** A day as a date, to be named or reckoned with; its time means nothing. */
export const dateOfDay = (day: number): DateTime => datetimeUtc(day * dayMs);

export function describeCalendarMonth(day: number): CalendarMonth {
  const date = dateOfDay(day);
  const first = date.startOf('month');
  return {
    firstDay: daysSinceEpoch(first),
    lastDay: daysSinceEpoch(date.endOf('month')),
    firstColumn: first.weekday % 7,
  };
}

/** The same day of another month, or the last one where that month is shorter. */
export const inOtherMonth = (day: number, months: number): number =>
  daysSinceEpoch(dateOfDay(day).plus({ months }));

/** People can look two years back and one ahead. */
export function isMonthWithinCalendarRange(day: number, today: number): boolean {
  const month = dateOfDay(day).startOf('month');
  const now = dateOfDay(today);
  return month > now.minus({ years: 2, months: 1 }) && month < now.plus({ years: 1, months: 1 });
}
