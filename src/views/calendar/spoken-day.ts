/*
 * Puts a day of the calendar into words for a screen reader. The caller gets the names from
 * programNames once and passes them to describeDay for each day, so that the programs aren't
 * looked up again for every cell of a month.
 */
import { type CalendarDay, dateOfDay } from '@/data/calendar';
import { getProgramName } from '@/data/schedule/queries';
import { ownPrograms } from '@/data/schedule/slots';
import type { t as textOf } from '@/locales/core';
import { weatherPicture } from '@/components/svg';

type Names = Readonly<Record<string, string>>;

/** What people call the programs of the device, by their slots. */
export const programNames = (deviceId: string): Names =>
  Object.fromEntries(ownPrograms(deviceId).map(program => [program.program, getProgramName(program)]));

interface Known {
  readonly t: typeof textOf;
  readonly names: Names;
  readonly isToday: boolean;
}

/** What a screen reader says of the day: "Friday, June 18, Sunny, Watered: Lawns". */
export function describeDay(day: CalendarDay, { t, names, isToday }: Known): string {
  const { historicalPrograms: done, futurePrograms: planned, smart, weather } = day;
  // A slot that isn't among the device's own programs has no entry in names, and is then named
  // from the slot alone.
  const nameOf = (slot: string) =>
    slot === 'manual' ? t('manual-watering') : (names[slot] ?? getProgramName({ program: slot }));
  // Parts that don't apply are false and are filtered out before joining, so no stray commas
  // remain: a plain day is just its date.
  return [
    dateOfDay(day.day).toLocaleString({ weekday: 'long', month: 'long', day: 'numeric' }),
    isToday && t('today'),
    weather !== undefined && t(weatherPicture(weather)),
    done.length > 0 && t('calendar.watered', done.map(nameOf).join(', ')),
    planned.length > 0 && t('calendar.planned', planned.map(nameOf).join(', ')),
    smart !== undefined && t(smart === 'planned' ? 'smart-watering' : 'calendar.smart-expected'),
  ]
    .filter(Boolean)
    .join(', ');
}
