/*
 * Brings the daily files of a device into the store and onto the phone. The cloud first names the
 * address of an index, the index lists the days, and each day in range that is newer than the kept
 * one is then downloaded by itself. The dates still to come stand in the store under the key of
 * the query, and shrink with each batch that has been kept.
 */
import type { DeviceAsset, DeviceDayFile } from '@/schema/records';
import { dayFile, deviceDay } from '@/db/reader/watering';
import { failed, fetchKey, recordFetch } from '@/data/fetch-times';
import { fetch, findOne, nebixHeaders } from '@/lib/http';
import { getRawDeviceAsset, pathOfDay } from '@/data/device-assets/read';
import { isAfter, now } from '@/util/time';
import { list, needed, record, text } from '@/db/reader';
import { loadDaysOfDevice, read, write, writeEntries, writeMmkv } from '@/db/core';
import { print, warn } from '@/util/log';
import { inBatches } from './in-batches';

interface AssetsQuery {
  readonly device_id: string;
  /** The first and the last day, as "yyyy-MM-dd"; without them the days of the past week. */
  readonly date_range?: { readonly $gte?: string | null; readonly $lte?: string | null };
}

type Entry = DeviceDayFile & { readonly url: string };

const dayEntry = record<Entry>({ ...dayFile, url: needed(text) });

const type = 'device_assets';

async function fetchIndex(query: AssetsQuery, signal: AbortSignal) {
  const { device_id: id } = query;
  const index = await findOne(type, id, {
    logTag: 'fetch-device-asset-index',
    signal,
    reads: record<{ readonly url: string }>({ url: needed(text) }),
    success: found => found,
    error: failed(type, query, 'Error loading device asset index for device: ', id),
  });
  if (index === undefined) return undefined;
  return fetch(index.url, {
    logTag: 'fetch-device-assets-from-url',
    signal,
    reads: record<{ readonly entries: readonly Entry[] }>({ entries: needed(list(dayEntry)) }),
    success: ({ entries }) => entries,
    error: failed(type, query, 'Error loading device asset index file for device: ', id),
  });
}

/**
 * A higher format is enough, even with the same version: format 2 replaces a kept 1. An entry
 * without a version counts as made at this moment, so it is later than a day kept earlier.
 */
function isNewer(entry: Entry, kept: DeviceAsset | undefined): boolean {
  if (kept === undefined) return true;
  return (
    (entry.format_version ?? 0) > (kept.format_version ?? 0) ||
    isAfter(entry.version ?? Date.now(), kept.version ?? 0)
  );
}

const fetchDay = (entry: Entry, device_id: string, signal: AbortSignal) =>
  fetch(entry.url, {
    headers: nebixHeaders(),
    logTag: `fetch-device-asset-entry for device ${device_id} on ${entry.date}`,
    signal,
    reads: deviceDay,
    success: ({ watering_events, weather, zone_reports }): DeviceAsset => ({
      ...entry,
      watering_events,
      weather,
      zone_reports,
      device_id,
    }),
    error: (reason): undefined => {
      // A day that fails is only logged. The other days go on, and its date stays among those to
      // come.
      warn('Error loading device asset for', entry.date, 'Error:', reason);
    },
  });

function keep(id: string, days: readonly DeviceAsset[]): void {
  writeEntries(
    days.map(day => ({ path: ['records', 'device-assets', id, ...pathOfDay(day.date)], value: day })),
  );
  writeMmkv(days.map(day => [['device-assets', id], pathOfDay(day.date), day] as const));
}

/** Downloads the days of the device that are new or have changed, the latest first. */
export async function fetchDeviceAssets(query: AssetsQuery, signal: AbortSignal): Promise<undefined> {
  const { device_id: id, date_range } = query;
  const first = date_range?.$gte ?? now('UTC').minus({ weeks: 1 }).toISODate() ?? '';
  // Days are compared as text, and "9999" sorts after dates such as "2999-12-31", so without a
  // last day there is no upper bound.
  const last = date_range?.$lte ?? '9999';
  // What the phone has kept shows meanwhile, and needn't come again.
  loadDaysOfDevice(id, first, last);
  const entries = await fetchIndex(query, signal);
  const changed = entries
    ?.filter(entry => entry.date >= first && entry.date <= last)
    .filter(entry => isNewer(entry, getRawDeviceAsset(id, entry.date)))
    .toSorted((one, other) => other.date.localeCompare(one.date));
  // Undefined means that the index didn't come. An empty list goes on: 0 of 0 days have come,
  // which is filed as fetched.
  if (changed === undefined) return;

  const toCome = ['days-to-come', fetchKey(query)] as const;
  write(
    toCome,
    changed.map(({ date }) => date),
  );
  print('Will fetch', changed.length, 'new device assets.');
  // Years take a while: what has come stays, also for who leaves before the rest has.
  const days = await inBatches(
    changed,
    signal,
    entry => fetchDay(entry, id, signal),
    came => {
      keep(id, came);
      const there = new Set(came.map(({ date }) => date));
      write(
        toCome,
        read(toCome, []).filter(date => !there.has(date)),
      );
    },
  );
  // One missing day leaves the query unfiled. The days that came are kept by then, so the next
  // attempt filters them out and asks for the rest.
  if (days.length === changed.length && !signal.aborted) recordFetch(type, query);
}
