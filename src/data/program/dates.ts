import { type TimeValue, fromIso, now, setZone, toIso } from '@/util/time';
import type { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';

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
