import { read, writeDeviceToDb } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { EventName } from '@/lib/protocol/events';
import type { SocketType } from '@/lib/socket';
import { momentNow } from '@/data/device/heard';
import { sanitizeDevice } from '@/models/sprinkler-timer';
import { toIso } from '@/util/time';
import { trueNow } from '@/util/true-time';
import { update } from '@/lib/http';
import { writeDevices } from '@/data/fetch/devices';

/** What a handler knows of the event beside its content. */
export interface Origin {
  readonly event: EventName;
  readonly via: SocketType;
}

/**
 * Keeps what a device reported. What it said over Bluetooth the cloud has not heard, so it is told; should that
 * fail, the app still shows what the device said.
 */
export async function saveDeviceAndKeepStatus(device: DeviceRecord, { event, via }: Origin): Promise<void> {
  const stamped = { ...device, status: { ...device.status, status_updated_at: toIso(trueNow()) } };
  writeDeviceToDb(stamped);
  if (via !== 'ble') return;
  const askedAt = momentNow();
  await update('device', sanitizeDevice({ ...stamped, force_attributes: true }), {
    logTag: `save-device-keep-status_${event}`,
    success: (saved: DeviceRecord) => {
      // By now the person may have signed out, or the device may be gone.
      if (read(['records', 'devices', saved.id]) !== undefined) writeDevices([saved], askedAt);
    },
  });
}
