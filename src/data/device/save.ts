import type { DeviceRecord, DeviceStatus } from '@/schema/device';
import { Gone, type Saved, notSaved } from '@/data/form/saved';
import { findOne, update } from '@/lib/http';
import { read, writeDeviceToDb } from '@/db/core';
import { afterOtherSaves } from '@/data/after-other-saves';
import { compactMap } from '@/util/collection';
import { kinds } from '@/db/reader';
import { layOver } from '@/db/reader/lay-over';
import { momentNow } from './heard';
import { sanitizeDevice } from '@/models/sprinkler-timer';
import { withNewsSince } from './status';

/** The cloud's answer to people who have lost their access to the device. */
const noAccess = 403;

interface Change {
  readonly before: DeviceRecord;
  readonly after: DeviceRecord;
  readonly login: string | undefined;
  readonly at: number;
}

/** What this phone has saved of each device a moment ago. */
const changes = new Map<string, readonly Change[]>();

/** So soon after a save another phone may undo it that had asked for the device before: it sends all of it. */
const undoneWithinMs = 10_000;

const loginNow = () => read('common.session.nebix_api_key');

const justSaved = (id: string): readonly Change[] =>
  (changes.get(id) ?? []).filter(({ at, login }) => Date.now() - at < undoneWithinMs && login === loginNow());

/** The device with what this phone has just saved, where all is again as it was before. What others set stays. */
const withOwnChanges = (device: DeviceRecord): DeviceRecord =>
  justSaved(device.id).reduce(
    (now, { before, after }) => layOver(now, now, layOver(after, before, now)),
    device,
  );

/** The device as the cloud has it at this moment. */
export const askForNewest = (id: string) =>
  findOne('device', id, {
    logTag: 'device-before-update',
    reads: kinds.devices,
    success: (device): Saved<DeviceRecord> => ({ record: withOwnChanges(device) }),
    error: (reason, answer, status): Saved<DeviceRecord> =>
      status === noAccess
        ? { failure: new Gone('The device is not shared any more', { cause: reason }) }
        : notSaved(reason, answer, status),
  });

type ChosenStatus = Pick<DeviceStatus, 'run_mode'> | undefined;

/** What a device has told of itself: this phone may have noted that already, while the cloud doesn't know it yet. */
const toldBy = ({ firmware_version, hardware_version, num_stations, battery }: DeviceRecord) =>
  compactMap({ firmware_version, hardware_version, num_stations, battery });

/**
 * What others have changed meanwhile stays, also within the lists. The device is sent whole: nobody says that the cloud
 * keeps what is left out.
 */
async function put(
  device: DeviceRecord,
  known: DeviceRecord | undefined,
  status: ChosenStatus,
): Promise<Saved<DeviceRecord>> {
  const login = loginNow();
  const { record: newest, failure } = (await askForNewest(device.id)) ?? notSaved(undefined);
  if (newest === undefined) return { failure };
  // Without an answer nobody knows what of all this stands.
  const earlier = justSaved(device.id);
  changes.delete(device.id);
  const askedAt = momentNow();
  const changed = known === undefined ? device : layOver(newest, known, device);
  const told = device.force_attributes === true ? toldBy(device) : {};
  const saved = await update('device', sanitizeDevice({ ...changed, ...told, status }), {
    logTag: 'update-device',
    reads: kinds.devices,
    success: (answer): Saved<DeviceRecord> => {
      const record = withNewsSince(askedAt, answer, read(['records', 'devices', answer.id]));
      writeDeviceToDb(record);
      // A photo goes out only once: what counts is what the cloud has made of it.
      const { image_data: _, ...sent } = changed;
      const change = { before: newest, after: { ...sent, ...answer }, login, at: Date.now() };
      changes.set(device.id, [...earlier, change]);
      return { record };
    },
    error: notSaved,
  });
  return saved ?? notSaved(undefined);
}

/**
 * Saves a changed device in the cloud and takes over its answer, but for what the device has said meanwhile. Its status
 * is its own to tell: what this phone heard last may be old, and must not undo what somebody has set since. Of that
 * only a run mode that people choose is sent.
 */
export async function saveDevice(device: DeviceRecord, chosen?: ChosenStatus): Promise<Saved<DeviceRecord>> {
  const known = read(['records', 'devices', device.id]);
  const saved = await afterOtherSaves(device.id, () => put(device, known, chosen)).catch(notSaved);
  return saved ?? notSaved(undefined);
}
