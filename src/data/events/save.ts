import { read, writeDeviceToDb } from '@/db/core';
import { toIso, toMillis } from '@/util/time';
import type { DeviceRecord } from '@/schema/device';
import type { EventName } from '@/lib/protocol/events';
import type { SocketType } from '@/lib/socket';
import { afterOtherSaves } from '@/data/after-other-saves';
import { kinds } from '@/db/reader';
import { momentNow } from '@/data/device/heard';
import { sanitizeDevice } from '@/models/sprinkler-timer';
import { trueNow } from '@/util/true-time';
import { update } from '@/lib/http';
import { writeDevices } from '@/data/fetch/devices';

/** What a handler knows of the event beside its content. */
export interface Origin {
  readonly event: EventName;
  readonly via: SocketType;
}

/** The last news of each device that the cloud is still to hear. */
const news = new Map<string, object>();

/** Tells the cloud the status of the device as it is now. All else in the record is the cloud's, as others have set it. */
async function relayStatus(id: string, event: EventName): Promise<void> {
  const askedAt = momentNow();
  const status = read(['records', 'devices', id])?.status;
  if (status === undefined) return;
  await update('device', sanitizeDevice({ id, status, force_attributes: true }), {
    logTag: `save-device-keep-status_${event}`,
    reads: kinds.devices,
    success: saved => {
      // By now the person may have signed out, or the device may be gone.
      if (read(['records', 'devices', saved.id]) !== undefined) writeDevices([saved], askedAt);
    },
  });
}

/** The true time is known to a second or so, and may go back that far when it is worked out anew. */
const precisionMs = 2_000;

/** The moment of these news: later than that of the last ones, so that of the two nobody takes the older for the newer. */
function momentAfter(last: string | undefined): string {
  const now = trueNow();
  const next = last === undefined ? now : toMillis(last) + 1;
  return toIso(next > now && next < now + precisionMs ? next : now);
}

/**
 * Keeps what a device reported. What it said over Bluetooth the cloud has not heard, so it is told; should that
 * fail, the app still shows what the device said.
 */
export async function saveDeviceAndKeepStatus(device: DeviceRecord, { event, via }: Origin): Promise<void> {
  const status_updated_at = momentAfter(device.status?.status_updated_at);
  writeDeviceToDb({ ...device, status: { ...device.status, status_updated_at } });
  if (via !== 'ble') return;
  const own = {};
  news.set(device.id, own);
  // Of several reports that wait for their turn, the last tells all.
  await afterOtherSaves(device.id, async () => {
    if (news.get(device.id) === own) await relayStatus(device.id, event);
  });
}
