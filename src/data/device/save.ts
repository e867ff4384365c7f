import { type Saved, notSaved } from '@/data/saved';
import { read, writeDeviceToDb } from '@/db/core';
import type { DeviceRecord, DeviceStatus } from '@/schema/device';
import { sanitizeDevice } from '@/models/sprinkler-timer';
import { update } from '@/lib/http';
import { momentNow } from './heard';
import { withNewsSince } from './status';

/**
 * Saves a changed device in the cloud and takes over its answer, but for what the device has said meanwhile. Its status
 * is its own to tell: what this phone heard last may be old, and must not undo what somebody has set since. Of that
 * only a run mode that people choose is sent.
 */
export async function saveDevice(
  { status: _heard, ...device }: DeviceRecord,
  chosen?: Pick<DeviceStatus, 'run_mode'>,
): Promise<Saved<DeviceRecord>> {
  const askedAt = momentNow();
  const saved = await update('device', sanitizeDevice({ ...device, status: chosen }), {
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
