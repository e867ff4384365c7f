import { fetch, isFetchExpired, isFetched } from '@/data/fetch';
import type { DeviceRecord } from '@/schema/device';
import { read } from '@/db/core';
import { sleep } from '@/util/waiting';
import { withinSession } from '@/data/within-session';

/** How long the app waits before it asks for the device, and before it asks again when that failed. */
const pausesMs = [0, 5_000, 30_000];

/** What is told within this time, by so many devices, is one question. */
const gatherMs = 100;
const most = 20;

/** The devices that are being asked for, and whether they told more meanwhile. */
const asked = new Map<string, { hasMore: boolean }>();

interface Group {
  readonly ids: string[];
  readonly isAnswered: Promise<void>;
}

/** Those that the cloud is about to be asked for. */
let group: Group | undefined;

/** Many timers start at the same hour: they are asked for together. */
function joinGroup(id: string, signal: AbortSignal): Group {
  const current = group ?? startGroup(signal);
  current.ids.push(id);
  group = current.ids.length < most ? current : undefined;
  return current;
}

function startGroup(signal: AbortSignal): Group {
  const ids: string[] = [];
  const ask = async () => {
    await sleep(gatherMs, signal);
    if (group?.ids === ids) group = undefined;
    if (ids.length > 1 && !signal.aborted)
      await fetch('devices', { id: ids.join('|'), 'per-page': ids.length }, { signal });
  };
  return { ids, isAnswered: ask() };
}

async function askFor(id: string, signal: AbortSignal): Promise<DeviceRecord | undefined> {
  const { ids, isAnswered } = joinGroup(id, signal);
  await isAnswered;
  const found = ids.length > 1 ? read(['records', 'devices', id]) : undefined;
  return found ?? (signal.aborted ? undefined : fetch('device', id, { signal }));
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
