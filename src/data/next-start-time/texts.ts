import { format, setZone, toLocaleString } from '@/util/time';
import type { DeviceRecord } from '@/schema/device';
import { capitalize } from '@/util/strings';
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
