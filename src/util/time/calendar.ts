import type { DateTime } from 'luxon';

const timeOfDay = /^(\d{1,2}):(\d{2})$/;

/** Minutes after midnight of "HH:MM" or of a date-time's clock; undefined for anything else. */
export function startTimeToMinutesInDay(value: DateTime | string | null | undefined): number | undefined {
  if (value === undefined || value === null) return undefined;
  if (typeof value !== 'string') return value.isValid ? value.hour * 60 + value.minute : undefined;
  const parts = timeOfDay.exec(value);
  if (parts === null) return undefined;
  const [hours, minutes] = [Number(parts[1]), Number(parts[2])];
  return hours < 24 && minutes < 60 ? hours * 60 + minutes : undefined;
}

/** "HH:MM", as records keep start times. */
export function minsFromMidnightToString(minutes: number): string {
  const digits = (figure: number) => String(figure).padStart(2, '0');
  return `${digits(Math.floor(minutes / 60) % 24)}:${digits(minutes % 60)}`;
}

export const toDatabaseTime = (value: DateTime): string =>
  minsFromMidnightToString(value.hour * 60 + value.minute);

/** Whole days from 1 January 1970 to the date on its own calendar. */
export const daysSinceEpoch = (date: DateTime): number =>
  Math.floor((date.toMillis() + date.offset * 60_000) / 86_400_000);

/** The midnight of the Sunday on or before the date. */
export const sundayStartOfWeek = (date: DateTime): DateTime =>
  date.startOf('day').minus({ days: date.weekday % 7 });

/** The last moment of the Saturday on or after the date. */
export const saturdayEndOfWeek = (date: DateTime): DateTime =>
  sundayStartOfWeek(date).plus({ days: 6 }).endOf('day');
