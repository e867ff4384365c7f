import { clear, loadDaysOfDevice, mergeRecs, read, write } from '@/db/core';
import { fetch, isFetchExpired } from '@/data/fetch';
import { isoDateOf, todayAt, wallClock } from '@/util/wall-clock';
import type { DeviceRecord } from '@/schema/device';
import { Newest } from '@/util/newest';
import { describeCalendarMonth } from './months';
import { getRawDeviceAsset } from '@/data/device-assets/read';
import { isUnheard } from '@/data/device';
import { readFetchMeta } from '@/data/fetch-times';
import { sleep } from '@/util/waiting';

/** The day that people look at; until they choose one it is today, where the device waters. */
export const focusedDay = (device: DeviceRecord): number =>
  read('forms.calendar.focused-day') ?? todayAt(device);

export const focusDay = (day: number): void => write('forms.calendar.focused-day', day);

const fetching = new Newest();

/** Fetches what happened in the month of the day. A month that is over is fetched once a day at most. */
export async function fetchMonth(device: DeviceRecord, day = focusedDay(device), delayMs = 0): Promise<void> {
  const { firstDay, lastDay } = describeCalendarMonth(day);
  const [$gte, $lte] = [isoDateOf(firstDay - 1), isoDateOf(lastDay + 1)];
  loadDaysOfDevice(device.id, $gte, $lte);
  const asked = { device_id: device.id, date_range: { $gte, $lte } };
  const isKnown = lastDay + 1 < todayAt(device) && !isFetchExpired('device_assets', asked, { days: 1 });
  const note = (loading: boolean, incomplete: boolean) =>
    mergeRecs('forms.calendar', { 'loading?': loading, 'incomplete?': incomplete });

  await fetching.run(async signal => {
    if (isKnown) return note(false, false);
    await sleep(delayMs, signal);
    if (signal.aborted) return;
    note(true, false);
    const began = Date.now();
    await fetch('device_assets', asked, { signal });
    const { at = 0 } = readFetchMeta('device_assets', asked);
    if (!signal.aborted) note(false, at < began);
  });
}

/** Whether what ran on the day hasn't come from the cloud yet, or couldn't, as it didn't hear of the device. */
export function isDayMissing(device: DeviceRecord, day: number): boolean {
  if (day > todayAt(device)) return false;
  if (isUnheard(device, wallClock(device).momentAt(day + 1, 0))) return true;
  const { 'loading?': isLoading = true, 'incomplete?': isIncomplete = true } = read('forms.calendar') ?? {};
  const isOpen = isLoading || isIncomplete;
  return isOpen && getRawDeviceAsset(device.id, isoDateOf(day)) === undefined;
}

/** Who leafs through the months stays on each for less than this, so that none of them is fetched. */
const passingMs = 300;

/** Shows the month of the day, and of it that day. */
export function changeMonth(device: DeviceRecord, day: number): void {
  focusDay(day);
  void fetchMonth(device, day, passingMs);
}

/** Forgets the chosen day, so that the next visit begins with today. */
export function leaveCalendar(): void {
  fetching.end();
  clear('forms.calendar');
}
