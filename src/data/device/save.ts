import { type Saved, notSaved } from '@/data/saved';
import { read, writeDeviceToDb } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { sanitizeDevice } from '@/models/sprinkler-timer';
import { update } from '@/lib/http';
import { withLatestStatus } from './status';

/** Saves a changed device in the cloud and takes over its answer, but no status older than the known one. */
export async function saveDevice(device: DeviceRecord): Promise<Saved<DeviceRecord>> {
  const saved = await update('device', sanitizeDevice(device), {
    logTag: 'update-device',
    success: (answer: DeviceRecord): Saved<DeviceRecord> => {
      const record = withLatestStatus(answer, read(['records', 'devices', answer.id]));
      writeDeviceToDb(record);
      return { record };
    },
    error: notSaved,
  });
  return saved ?? notSaved(undefined);
}
