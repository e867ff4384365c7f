import { type Saved, notSaved } from '@/data/form/saved';
import {
  deleteAuthorizationFromDbAndMmkv,
  findMany,
  findOne,
  read,
  writeAuthorizationToDbAndMmkv,
} from '@/db/core';
import type { AccessLevel } from '@/schema/routes';
import type { DeviceAuthorization } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import { deleteInCloud } from '@/data/form/delete-in-cloud';
import { fetch } from '@/data/fetch';
import { joinPresent } from '@/util/strings';
import { kinds } from '@/db/reader';
import { mayManage } from '@/data/device/access';
import { update } from '@/lib/http';

export const levelOf = ({ abilities }: DeviceAuthorization): AccessLevel =>
  abilities?.manage_users === true ? 'manager' : 'guest';

/** "Kim Park"; undefined for a code that nobody has used yet, and for people without a name. */
export function nameOfHolder({ user }: DeviceAuthorization): string | undefined {
  const name = joinPresent([user?.first_name?.trim(), user?.last_name?.trim()], ' ');
  return name === '' ? undefined : name;
}

/** Whom the device is shared with, and the codes that still wait for somebody. Only who decides that sees them. */
export function sharedWith(device: DeviceRecord): readonly DeviceAuthorization[] {
  if (!mayManage(device)) return [];
  const known = [device.user_id, read('common.session.user_id')];
  return findMany('records.device_authorizations', { device_id: device.id }).filter(
    ({ user_id }) => (user_id ?? '') === '' || !known.includes(user_id),
  );
}

/** The name of the device's owner, if the cloud tells it. */
export function ownerOfShared({ id, user, user_id }: DeviceRecord): string | undefined {
  const record = findOne('records.device_authorizations', { device_id: id, user_id });
  return nameOfHolder({ id, device_id: id, user: user ?? record?.user ?? record });
}

/** Ends somebody's access, or takes back a code that nobody has used. Rejects when the cloud keeps it. */
export async function revokeAccess(authorization: DeviceAuthorization): Promise<void> {
  await deleteInCloud('device_authorizations', authorization.id);
  void deleteAuthorizationFromDbAndMmkv(authorization);
  void fetch('device_authorizations', authorization.device_id);
}

/**
 * Lets somebody turn the valve that belongs to the device, or no longer. What others have changed of their rights
 * stays. Rejects when the cloud doesn't take it.
 */
export async function shareValve({ id, device_id }: DeviceAuthorization, isShared: boolean): Promise<void> {
  const all = await fetch('device_authorizations', device_id);
  if (all === undefined) throw new Error('Nobody knows who may use the device');
  const newest = all.find(one => one.id === id);
  if (newest === undefined) return;
  const abilities = { ...newest.abilities, control_derovive: isShared };
  const { record, failure } =
    (await update(
      'device_authorization',
      { ...newest, abilities },
      {
        logTag: 'save-authorization',
        reads: kinds.device_authorizations,
        success: (answer): Saved<DeviceAuthorization> => ({ record: answer }),
        error: notSaved,
      },
    )) ?? notSaved(undefined);
  if (record === undefined) throw failure ?? new Error('The access was not saved');
  writeAuthorizationToDbAndMmkv(record);
}
