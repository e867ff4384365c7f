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
  const date = new Date(day * dayMs);
  const firstDay = day - date.getUTCDate() + 1;
  const nextMonth = Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1, 1);
  return { firstDay, lastDay: nextMonth / dayMs - 1, firstColumn: new Date(firstDay * dayMs).getUTCDay() };
}

/** The same day of another month, or the last one where that month is shorter. */
export const inOtherMonth = (day: number, months: number): number =>
  daysSinceEpoch(dateOfDay(day).plus({ months }));

/** People can look two years back and one ahead, and a month more once a new one has begun. */
export function isMonthWithinCalendarRange(day: number, today: number): boolean {
  const [date, now] = [new Date(day * dayMs), new Date(today * dayMs)];
  const years = date.getUTCFullYear() - now.getUTCFullYear();
  const ahead = years * 12 + date.getUTCMonth() - now.getUTCMonth();
  return ahead >= -24 && ahead <= (now.getUTCDate() === 1 ? 12 : 13);
}
