import { fetch, isFetchExpired, isFetched } from '@/data/fetch';
import type { DeviceRecord } from '@/schema/device';
import { read } from '@/db/core';
import { sleep } from '@/util/waiting';
import { withinSession } from '@/data/within-session';

/** How long the app waits before it asks for the device, and before it asks again when that failed. */
const pausesMs = [0, 5_000, 30_000];

/** So many are asked for one by one; where more tell something at once, the list of all takes fewer questions. */
const most = 20;

/** The devices that are being asked for, and whether they told more meanwhile. */
const asked = new Map<string, { hasMore: boolean }>();

let listing: Promise<unknown> | undefined;

/** One list serves all who wait for it. */
function fetchAll(signal: AbortSignal): Promise<unknown> {
  listing ??= fetch('all-devices', undefined, { signal }).finally(() => {
    listing = undefined;
  });
  return listing;
}

async function askFor(id: string, signal: AbortSignal): Promise<DeviceRecord | undefined> {
  if (asked.size <= most) return fetch('device', id, { signal });
  if ((await fetchAll(signal)) === undefined) return undefined;
  return read(['records', 'devices', id]) ?? fetch('device', id, { signal });
}

/** A device that the app hasn't loaded has told something: its record says what. */
export async function fetchUnknownDevice(id: string): Promise<void> {
  const running = asked.get(id);
  if (running !== undefined) {
    running.hasMore = true;
    return;
  }
  // The cloud has just said that it doesn't give this one.
  if (!isFetchExpired('device', id, { minutes: 1 })) return;
  const ask = { hasMore: false };
  asked.set(id, ask);
  await withinSession(undefined, async signal => {
    for (const pause of pausesMs) {
      await sleep(pause, signal);
      if (signal.aborted) return;
      ask.hasMore = false;
      const device = await askFor(id, signal);
      // What it told while the cloud answered may not be in the answer.
      if (device !== undefined && ask.hasMore) await askFor(id, signal);
      if (device !== undefined || isFetched('device', id)) return;
    }
  });
  asked.delete(id);
}
