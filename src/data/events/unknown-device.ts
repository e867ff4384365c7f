import { fetch, isFetchExpired, isFetched } from '@/data/fetch';
import { sleep } from '@/util/waiting';
import { withinSession } from '@/data/within-session';

/** How long the app waits before it asks for the device, and before it asks again when that failed. */
const pausesMs = [0, 5_000, 30_000];

/** The devices that are being asked for, and whether they told more meanwhile. */
const asked = new Map<string, { hasMore: boolean }>();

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
      const device = await fetch('device', id, { signal });
      // What it told while the cloud answered may not be in the answer.
      if (device !== undefined && ask.hasMore) await fetch('device', id, { signal });
      if (device !== undefined || isFetched('device', id)) return;
    }
  });
  asked.delete(id);
}
