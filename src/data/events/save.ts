import { read, writeDeviceToDb } from '@/db/core';
import { toIso, toMillis } from '@/util/time';
import type { DeviceRecord } from '@/schema/device';
import type { EventName } from '@/lib/protocol/events';
import type { SocketType } from '@/lib/socket';
import { afterOtherSaves } from '@/data/after-other-saves';
import { isEqual } from '@/util/equal';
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

/** Tells the cloud what the device has said. All else in the record is the cloud's, as others have set it. */
async function relay(said: DeviceRecord, event: EventName): Promise<void> {
  const askedAt = momentNow();
  await update('device', sanitizeDevice({ ...said, force_attributes: true }), {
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
    const status = read(['records', 'devices', device.id])?.status;
    if (news.get(device.id) === own && status !== undefined) await relay({ id: device.id, status }, event);
  });
}

/**
 * Keeps the charge of a device's battery, and tells the cloud what is new of it if it was told over Bluetooth. A device
 * that is being set up is saved with it by its set-up.
 */
export async function saveBattery(device: DeviceRecord, { event, via }: Origin): Promise<void> {
  const { id, battery } = device;
  const isKnown = isEqual(battery, read(['records', 'devices', id])?.battery);
  writeDeviceToDb(device);
  if (via !== 'ble' || isKnown || read('onboarding.current-device.id') === id) return;
  await afterOtherSaves(id, () => relay({ id, battery }, event));
}
