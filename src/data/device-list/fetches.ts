import { clear, read, write } from '@/db/core';
import { fetch, fetchFirstPage, fetchNextPage, fetchOnce, isFetchExpired } from '@/data/fetch';
import type { DeviceRecord } from '@/schema/device';
import { Newest } from '@/util/newest';

type Found = Readonly<Record<string, DeviceRecord>> | undefined;

const recent = { minutes: 5 };
const loads = new Newest();
let loading: string | undefined;

const idsOf = (devices: Found) => Object.keys(devices ?? {});

/** Whose the devices are, for those that don't say so themselves. The cloud has to be asked for each. */
async function fetchOwners(devices: Found, signal: AbortSignal): Promise<void> {
  const ids = idsOf(devices).filter(id => isFetchExpired('device_authorizations', id, recent));
  if (ids.length > 0) await fetch('device-authorizations-for-device-ids', { ids }, { signal });
}

/** One load at a time; only one for something else takes the place of the one that runs. */
async function load(what: string, find: (signal: AbortSignal) => Promise<Found>): Promise<void> {
  if (loads.isRunning && loading === what) return;
  loading = what;
  await loads.run(async signal => {
    write('forms.device-list.loading?', true);
    const found = await find(signal);
    if (idsOf(found).length > 0 && !signal.aborted) await fetchOwners(found, signal);
    if (!signal.aborted) clear('forms.device-list.loading?');
  });
}

/** The cloud lists so many at a time; a page with fewer is the last one. */
const pageSize = 20;

function notePage(text: string, found: Found): void {
  write('forms.device-list.failed?', found === undefined);
  const isLast = found !== undefined && idsOf(found).length < pageSize;
  if (isLast) write('forms.device-list.complete-for', text);
}

const searchedText = () => read('forms.device-list.search-text', '').trim();

/** Nothing more would come. */
export const isListComplete = (): boolean => read('forms.device-list.complete-for') === searchedText();

/** Brings the next devices that fit what is searched for, or simply the next ones. */
export function fetchDevices(): Promise<void> {
  const text = searchedText();
  if (isListComplete()) return Promise.resolve();
  return load(`search ${text}`, async signal => {
    const found = await fetchNextPage('graph.search-devices', { text }, { signal });
    if (!signal.aborted) notePage(text, found);
    return found;
  });
}

/** Asks anew for what the list begins with. */
export const fetchAllDevices = (): Promise<void> =>
  load('all', signal => fetchOnce('devices', undefined, { signal, minutes: 1 }));

/**
 * People have come to choose a device, or back to the list: what they see is what the cloud knows now, and the next
 * page is the second.
 */
export async function refreshDevices(signal: AbortSignal): Promise<void> {
  const wasWhole = isListComplete();
  const devices = await fetchFirstPage('graph.search-devices', { text: '' }, { signal });
  if (signal.aborted) return;
  notePage('', devices);
  const count = idsOf(devices).length;
  if (count === 0) return;
  const groups = Object.values(devices ?? {}).flatMap(({ mesh_id }) => mesh_id ?? []);
  await Promise.all([
    // All those below the first page show as well.
    wasWhole && count === pageSize && fetch('all-devices', {}, { signal }),
    fetchOwners(devices, signal),
    fetchOnce('meshes-for-mesh-ids', { ids: [...new Set(groups)] }, { signal, ...recent }),
  ]);
}

/** The list is closed: what was searched for and chosen in it goes with it. */
export function leaveDeviceList(): void {
  loads.end();
  clear('forms.device-list');
}
