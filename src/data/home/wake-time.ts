import type { DeviceRecord } from '@/schema/device';
import { trueNow } from '@/util/true-time';
import { wallClock } from '@/util/wall-clock';

/** When a device that sleeps by a plan wakes up next, in minutes after midnight where it waters. */
export function nextWakeTime(device: DeviceRecord, now = trueNow()): number | undefined {
  const times = (device.cellular_settings?.sleep_settings ?? [])
    .slice(0, 2)
    .flatMap(({ time_to_wake_mins_from_midnight: minutes }) => minutes ?? [])
    .toSorted((one, other) => one - other);
  const minute = wallClock(device).minutesAt(now);
  return times.find(time => minute < time) ?? times[0];
}
