import { type TimeValue, fromIso, now, setZone, toIso } from '@/util/time';
import type { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { hoursBetweenStarts } from '@/models/sprinkler-timer-program';

/** From where days are counted when nobody has said. */
const epoch = '1970-01-01';

/** The midnight with which the day of a program's date begins where the device waters; without a date today's. */
export function dayAtDevice(date: string | null | undefined, device: DeviceRecord): DateTime {
  const moment = fromIso(date ?? '', device);
  return (moment.isValid ? moment : now(device)).startOf('day');
}

/** That day as the phone's calendar shows it, in whichever zone the phone is. */
export const dayOnPhone = (date: string | null | undefined, device: DeviceRecord): DateTime =>
  setZone(dayAtDevice(date, device), 'default', true);

/** A day picked on the phone, as a program's date. */
export const dayOfDevice = (picked: TimeValue, device: DeviceRecord): string =>
  toIso(setZone(picked, device, true).startOf('day'));

/**
 * The day on which a program of every so many days waters next: of its first one people know nothing any more. One that
 * is being made has none yet.
 */
export function nextTurn(program: SprinklerTimerProgram, device: DeviceRecord): string | undefined {
  const { id, frequency = {}, program_start_date } = program;
  const begins =
    frequency.interval_start_time ?? program_start_date ?? (id === undefined ? undefined : epoch);
  if (begins === undefined) return undefined;
  const [first, today] = [dayAtDevice(begins, device), dayAtDevice(undefined, device)];
  const interval = hoursBetweenStarts(frequency) === undefined ? Math.max(1, frequency.interval ?? 1) : 1;
  const passed = Math.round(today.diff(first, 'days').days);
  return toIso(passed <= 0 ? first : today.plus({ days: (interval - (passed % interval)) % interval }));
}
