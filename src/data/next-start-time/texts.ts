import { defaultLocale, locale } from '@/locales/common';
import { format, setZone, toLocaleString } from '@/util/time';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { capitalize } from '@/util/strings';
import { getProgramName } from '@/data/program/queries';
import { logError } from '@/lib/analytics';
import { nextProgramStartTime } from './next-start';
import { t } from '@/locales/core';
import { trueNow } from '@/util/true-time';
import { wallClock } from '@/util/wall-clock';

/** "Tomorrow", "Saturday" or, from a week ahead on, "Sat, Jun 8", where the device waters. */
export function formatDay(device: DeviceRecord, moment: number, now = trueNow()): string {
  const clock = wallClock(device);
  const days = clock.dayAt(moment) - clock.dayAt(now);
  if (days === 0) return t('today');
  if (days === 1) return t('tomorrow');
  const local = setZone(moment, device);
  return days > 0 && days < 7
    ? capitalize(format(local, 'cccc'))
    : capitalize(toLocaleString(local, { weekday: 'short', month: 'short', day: 'numeric' }));
}

/** "Tomorrow, 6:00 AM", by the clock and calendar of the place where the device waters. */
export const formatDayAndTime = (device: DeviceRecord, moment: number, now = trueNow()): string =>
  `${formatDay(device, moment, now)}, ${format(setZone(moment, device), 't')}`;

/** "Mornings starts tomorrow at 6:00 AM", by the clock and calendar of the place where the device waters. */
export function formatStartTime(device: DeviceRecord, name: string, start: number, now = trueNow()): string {
  const local = setZone(start, device);
  if (locale() !== defaultLocale) return t('home-screen.program-card-body', name, format(local, 'FF'));
  const clock = wallClock(device);
  const days = clock.dayAt(start) - clock.dayAt(now);
  const time = format(local, 't');
  if (days === 0) return t('program.next-start.today-at-time', name, time);
  if (days === 1) return t('program.next-start.tomorrow-at-time', name, time);
  return days < 7
    ? t('program.next-start.weekday-at-time', name, format(local, 'EEEE'), time)
    : t('program.next-start.in-x-days-at-time', name, days, time);
}

/**
 * When the program starts next, in one line; undefined when there is nothing to say. A record that can't be
 * read costs its own line only, not the screen that lists all programs.
 */
export function formatNextProgramStartTime(
  device: DeviceRecord,
  program: SprinklerTimerProgram,
): string | undefined {
  try {
    const start = nextProgramStartTime(device, program);
    return start === undefined ? undefined : formatStartTime(device, getProgramName(program), start);
  } catch (error) {
    logError({
      ns: 'tavlo-app.data.next-program-start-time',
      function: 'format-next-program-start-time',
      error: String(error),
      device: device.id,
      program: program.id,
    });
    return undefined;
  }
}
