import type { DeviceRecord, DeviceStatus, ScheduledMode } from '@/schema/device';
import { type TimeValue, datetime, fromIso, toIso, toMillis } from '@/util/time';
import { type WallClock, dayMs, wallClock } from '@/util/wall-clock';
import { trueNow } from '@/util/true-time';

type RunMode = DeviceStatus['run_mode'];
type MomentBefore = (moment: number) => number;

/** The same date in another year; for February 29 the last day of February. */
function anniversary(day: number, years: number): number {
  const date = new Date(day * dayMs);
  const month = date.getUTCMonth();
  const same = new Date(Date.UTC(date.getUTCFullYear() + years, month, date.getUTCDate()));
  return same.getTime() / dayMs - (same.getUTCMonth() === month ? 0 : 1);
}

const yearOf = (day: number) => new Date(day * dayMs).getUTCFullYear();

/** When a scheduled mode last began, seen from a moment; -Infinity where it never has. */
function lastBeginning(
  mode: ScheduledMode | undefined,
  device: DeviceRecord,
  clock: WallClock,
): MomentBefore {
  const { at = '', repeat_every_year } = mode ?? {};
  const begins = at === '' ? NaN : fromIso(at, device).toMillis();
  if (Number.isNaN(begins)) return () => -Infinity;
  if (repeat_every_year !== true) return moment => (begins <= moment ? begins : -Infinity);
  const day = clock.dayAt(begins);
  const inYear = (years: number) => clock.momentAt(anniversary(day, years), clock.minutesAt(begins));
  return moment => {
    const years = yearOf(clock.dayAt(moment)) - yearOf(day);
    const last = [years, years - 1].map(inYear).find(beginning => beginning <= moment) ?? -Infinity;
    return last < begins ? -Infinity : last;
  };
}

/** The day on which a scheduled mode begins next. One that doesn't come back each year keeps the day that it has. */
export function comingDay({ at = '', repeat_every_year }: ScheduledMode, device: DeviceRecord): string {
  const begins = fromIso(at, device).toMillis();
  if (at === '' || Number.isNaN(begins) || repeat_every_year !== true) return at;
  const clock = wallClock(device);
  const [first, today] = [clock.dayAt(begins), clock.dayAt(trueNow())];
  if (first >= today) return at;
  const years = yearOf(today) - yearOf(first);
  const thisYear = anniversary(first, years);
  const next = thisYear >= today ? thisYear : anniversary(first, years + 1);
  return toIso(datetime(clock.momentAt(next, clock.minutesAt(begins)), device));
}

/** The device's run mode at any moment: the scheduled one that began last, unless its present mode is newer. */
export function runModes(device: DeviceRecord, clock: WallClock, now: number): (moment: number) => RunMode {
  const lastAuto = lastBeginning(device.scheduled_modes?.auto, device, clock);
  const lastOff = lastBeginning(device.scheduled_modes?.off, device, clock);
  return moment => {
    const [auto, off] = [lastAuto(moment), lastOff(moment)];
    if (Math.max(auto, off) < now) return device.status?.run_mode;
    return off >= auto ? 'off' : 'auto';
  };
}

/** The run mode in force at the moment; for one that has passed, the present mode. */
export const deviceModeOn = (moment: TimeValue, device: DeviceRecord): RunMode =>
  runModes(device, wallClock(device), trueNow())(toMillis(moment));
