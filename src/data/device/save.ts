import { type Saved, notSaved } from '@/data/saved';
import { read, writeDeviceToDb } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { sanitizeDevice } from '@/models/sprinkler-timer';
import { update } from '@/lib/http';
import { momentNow } from './heard';
import { withNewsSince } from './status';

/** Saves a changed device in the cloud and takes over its answer, but for what the device has said meanwhile. */
export async function saveDevice(device: DeviceRecord): Promise<Saved<DeviceRecord>> {
  const askedAt = momentNow();
  const saved = await update('device', sanitizeDevice(device), {
    logTag: 'update-device',
    success: (answer: DeviceRecord): Saved<DeviceRecord> => {
      const record = withNewsSince(askedAt, answer, read(['records', 'devices', answer.id]));
      writeDeviceToDb(record);
      return { record };
    },
    error: notSaved,
  });
  return saved ?? notSaved(undefined);
}
