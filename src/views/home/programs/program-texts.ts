import type { DeviceRecord } from '@/schema/device';
import type { NextProgram } from '@/data/home/next-programs';
import { humanizeDuration } from '@/util/time';
import { t } from '@/locales/core';

/** "24 minutes · 2 zones". */
export function extentOf({ start, end, runTimes }: NextProgram, device: DeviceRecord): string {
  if (runTimes.length === 0) return t('programs.no-zones');
  const howLong = humanizeDuration(end - start, 2);
  if (device.num_stations === 1) return howLong;
  const zones = runTimes.length === 1 ? t('programs.one-zone') : t('programs.x-zones', runTimes.length);
  return `${howLong} · ${zones}`;
}
