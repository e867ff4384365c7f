import { type TimeValue, fromIso, now, setZone, toIso } from '@/util/time';
import type { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';

/** The day that a program's date means where the device waters, as the phone's calendar shows that day. */
export const dayOnPhone = (date: string | undefined, device: DeviceRecord): DateTime =>
  setZone((date === undefined ? now(device) : fromIso(date, device)).startOf('day'), 'default', true);

/** A day picked on the phone, as a program's date: the midnight with which that day begins at the device. */
export const dayOfDevice = (picked: TimeValue, device: DeviceRecord): string =>
  toIso(setZone(picked, device, true).startOf('day'));
