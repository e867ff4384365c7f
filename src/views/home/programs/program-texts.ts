import { durationToMap, humanizeDuration } from '@/util/time';
import type { DeviceRecord } from '@/schema/device';
import type { NextProgram } from '@/data/home/next-programs';
import { minuteMs } from '@/util/wall-clock';
import { t } from '@/locales/core';

/** "1 h 35 min". */
function shortDuration(milliseconds: number): string {
  const whole = { minutes: Math.ceil(milliseconds / minuteMs) };
  const { hours, minutes } = durationToMap(whole, ['hours', 'minutes']);
  return [hours > 0 && t('programs.x-hours', hours), minutes > 0 && t('programs.x-minutes', minutes)]
    .filter(Boolean)
    .join(' ');
}

/** "24 minutes · 2 zones"; "24 min · 2 zones" where room is short. */
export function extentOf(
  { start, end, runTimes }: NextProgram,
  device: DeviceRecord,
  isShort = false,
): string {
  if (runTimes.length === 0) return t('programs.no-zones');
  const howLong = isShort ? shortDuration(end - start) : humanizeDuration(end - start, 2);
  if (device.num_stations === 1) return howLong;
  const zones = runTimes.length === 1 ? t('programs.one-zone') : t('programs.x-zones', runTimes.length);
  return `${howLong} · ${zones}`;
}
