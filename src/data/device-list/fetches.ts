import { clear, read, write } from '@/db/core';
import { fetch, fetchFirstPage, fetchNextPage, fetchOnce, hasNextPage, isFetchExpired } from '@/data/fetch';
import { isOwner, isRightDue } from '@/data/device/access';
import type { DeviceRecord } from '@/schema/device';
import { Newest } from '@/util/newest';
import { deviceToOwnerName } from '@/data/device';

type Found = Readonly<Record<string, DeviceRecord>>;

const recent = { minutes: 5 };
const loads = new Newest();
let loading: string | undefined;
/** Nobody waits for these: with many gardens they take up to a minute. */
const rights = new Newest();

/** Nobody knows whose it is, or what the person may do with it by now. */
const isStrange = (device: DeviceRecord): boolean =>
  !isOwner(device) && (isRightDue(device) || deviceToOwnerName(device) === undefined);

/** The cloud has to be asked for each device. */
async function fetchOwners(signal: AbortSignal): Promise<void> {
  const ids = Object.values(read('records.devices', {}))
    .filter(device => isStrange(device) && isFetchExpired('device_authorizations', device.id, recent))
    .map(({ id }) => id);
  if (ids.length > 0) await fetch('device-authorizations-for-device-ids', { ids }, { signal });
}

/** One load at a time; only one for another text takes the place of the one that runs. */
async function load(text: string, find: (signal: AbortSignal) => Promise<Found>): Promise<void> {
  if (loads.isRunning && loading === text) return;
  loading = text;
  await loads.run(async signal => {
    write('forms.device-list.loading?', true);
    const found = await find(signal);
    if (signal.aborted) return;
    clear('forms.device-list.loading?');
    // Out of reach each of these requests would have to time out, too.
    if (Object.keys(found).length > 0) void rights.run(fetchOwners);
  });
}

const searchedText = () => read('forms.device-list.search-text', '').trim();

/** The phone has all devices: nothing more would come, whatever people search for. */
export const isListComplete = (): boolean => read('forms.device-list.whole?') === true;

type AskForPage = typeof fetchNextPage<'graph.search-devices'>;

/** Brings page after page until there are no more. Without one of them it ends; what came before it stays. */
async function fetchPages(text: string, signal: AbortSignal, first: AskForPage): Promise<Found> {
  const all: Record<string, DeviceRecord> = {};
  for (let ask = first; ; ask = fetchNextPage) {
    const found = await ask('graph.search-devices', { text }, { signal });
    if (signal.aborted || found === undefined) return all;
    const isLast = !hasNextPage(found, all);
    Object.assign(all, found);
    if (isLast) {
      if (text === '') write('forms.device-list.whole?', true);
      return all;
    }
  }
}

/** Brings the rest of the devices, first those that fit what is searched for. */
export function fetchDevices(): Promise<void> {
  const text = searchedText();
  if (isListComplete()) return Promise.resolve();
  return load(text, async signal => {
    const fitting = text === '' ? {} : await fetchPages(text, signal, fetchNextPage);
    return { ...fitting, ...(await fetchPages('', signal, fetchNextPage)) };
  });
}

/** People have come to choose a device, or back to the list: what they see is what the cloud knows now. */
export function refreshDevices(): Promise<void> {
  loads.end();
  return load('', async signal => {
    const devices = await fetchPages('', signal, fetchFirstPage);
    const groups = Object.values(devices).flatMap(({ mesh_id }) => mesh_id ?? []);
    await fetchOnce('meshes-for-mesh-ids', { ids: [...new Set(groups)] }, { signal, ...recent });
    return devices;
  });
}

/** The list is closed: what was searched for and chosen in it goes with it. */
export function leaveDeviceList(): void {
  loads.end();
  rights.end();
  clear('forms.device-list');
}
