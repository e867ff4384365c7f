/*
 * Puts into one line how long a program takes and how many zones it waters.
 */
import type { DeviceRecord } from '@/schema/device';
import type { NextProgram } from '@/data/home/next-programs';
import { humanizeDuration } from '@/util/time';
import { minuteMs } from '@/util/wall-clock';
import { shortDuration } from '@/data/home/short-duration';
import { t } from '@/locales/core';

/** "24 minutes · 2 zones"; "24 min · 2 zones" where room is short. */
export function extentOf(
  { start, end, runTimes }: NextProgram,
  device: DeviceRecord,
  isShort = false,
): string {
  if (runTimes.length === 0) return t('programs.no-zones');
  // The short form rounds up to whole minutes: 90 seconds are 1.5 minutes and read as 2, where the
  // long form keeps the seconds.
  const howLong = isShort
    ? shortDuration({ minutes: Math.ceil((end - start) / minuteMs) })
    : humanizeDuration(end - start, 2);
  // With a single station the number of zones tells nothing.
  if (device.num_stations === 1) return howLong;
  const zones = runTimes.length === 1 ? t('programs.one-zone') : t('programs.x-zones', runTimes.length);
  return `${howLong} · ${zones}`;
}
