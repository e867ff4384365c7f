import { deviceInstance, takeIn } from './take-in';
import { failed, mapById, recordFetch } from '@/data/fetch-times';
import { findMany, read, withoutCode } from '@/db/core';
import { kinds, list } from '@/db/reader';
import type { DeviceAuthorization } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import { inBatches } from './in-batches';
import { isRightDue } from '@/data/device/access';
import { noteMoment } from '@/data/device/latest-moment';
import { search } from '@/lib/http';
import { trueNow } from '@/util/true-time';

const type = 'device_authorizations';

/** Notes when the cloud has told what the person themselves may do: that holds for a time only. */
const noteTime = (authorization: DeviceAuthorization): DeviceAuthorization =>
  authorization.user_id === read('common.session.user_id')
    ? { ...authorization, heard_at: trueNow() }
    : authorization;

const hourMs = 60 * 60_000;

/**
 * Notes that the cloud has just named these devices to the person. It does so to all who may use them; whether they may
 * do more than look, only their authorization tells.
 */
export function noteNamed(devices: readonly Pick<DeviceRecord, 'id'>[]): void {
  const named = new Set(devices.map(({ id }) => id));
  const named_at = trueNow();
  const renewed = findMany('records.device_authorizations', { user_id: read('common.session.user_id', '') })
    .filter(one => named.has(one.device_id) && Math.abs(named_at - (one.named_at ?? 0)) > hourMs)
    .map(one => ({ ...one, named_at }));
  if (renewed.length === 0) return;
  takeIn({
    type,
    stored: read('records.device_authorizations', {}),
    came: mapById(renewed),
    ownerOf: ({ device_id }) => deviceInstance(device_id),
    kept: withoutCode,
  });
}

/** Phones send only a few requests at a time. These leave room for those of people who press something meanwhile. */
const quietly = 3;

/** Asks for what each device's people may do; whoever is no longer among them has lost the right. */
const fetchForDevices = (deviceIds: readonly string[], signal: AbortSignal) =>
  inBatches(
    deviceIds,
    signal,
    deviceId =>
      search(
        type,
        { device_id: deviceId },
        {
          logTag: 'fetch-device-authorizations',
          signal,
          reads: list(kinds.device_authorizations),
          success: authorizations => ({ deviceId, authorizations }),
          error: failed(type, deviceId, 'Error fetching device_authorizations for params: ', {
            device_id: deviceId,
          }),
        },
      ),
    answers => {
      const answered = answers.map(({ deviceId }) => deviceId);
      const came = answers.flatMap(({ authorizations }) => authorizations.map(noteTime));
      takeIn({
        type,
        stored: read('records.device_authorizations', {}),
        came: mapById(came),
        ownerOf: ({ device_id }) => deviceInstance(device_id),
        kept: withoutCode,
        complete: answered.map(deviceInstance),
      });
      recordFetch(type, ...answered);
      noteMoment();
    },
    quietly,
  );

export const fetchDeviceAuthorizations = async (deviceId: string, signal: AbortSignal) =>
  (await fetchForDevices([deviceId], signal))[0]?.authorizations;

/**
 * Asks what the person may do with those devices of which that is unknown, or was told long ago: without a signal it is
 * too late to ask.
 */
export async function fetchDueRights(devices: readonly DeviceRecord[], signal: AbortSignal): Promise<void> {
  const due = devices.filter(isRightDue).map(({ id }) => id);
  await fetchForDevices(due, signal);
}

/** Asks who may use these devices, or every device that the app knows. */
export async function fetchDeviceAuthorizationsForDeviceIds(
  params: { readonly ids: readonly string[] } | undefined,
  signal: AbortSignal,
): Promise<undefined> {
  const ids = params?.ids ?? Object.keys(read('records.devices', {}));
  const answers = await fetchForDevices(ids, signal);
  if (answers.length > 0 || ids.length === 0) recordFetch('device-authorizations-for-device-ids', { ids });
}
