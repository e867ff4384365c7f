import { findOne, read } from '@/db/core';
import type { DeviceAuthorization } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import { trueNow } from '@/util/true-time';

type Owned = Pick<DeviceRecord, 'id' | 'user_id'>;

/** What the person was given by the device's owner; undefined as long as nothing is known of it. */
export const ownAuthorization = ({ id }: Owned): DeviceAuthorization | undefined =>
  findOne('records.device_authorizations', { device_id: id, user_id: read('common.session.user_id', '') });

export const isOwner = ({ user_id }: Owned): boolean =>
  user_id !== undefined && user_id === read('common.session.user_id');

/** So long a right holds of which the cloud says nothing: without internet nobody hears that it has ended. */
const holdsMs = 24 * 60 * 60_000;
/** By so much clocks are put right. Who sets theirs back by more would keep their right for as long. */
const aheadMs = 10 * 60_000;

function heldAuthorization(device: Owned): DeviceAuthorization | undefined {
  const authorization = ownAuthorization(device);
  const { heard_at: heard = -Infinity } = authorization ?? {};
  const age = trueNow() - heard;
  return age > -aheadMs && age < holdsMs ? authorization : undefined;
}

/** The person has to do with the device, if only to look at it. */
export const mayUse = (device: Owned): boolean => isOwner(device) || heldAuthorization(device) !== undefined;

/** The person decides who else may use the device. Without word of that they don't. */
export const mayManage = (device: Owned): boolean =>
  isOwner(device) || heldAuthorization(device)?.abilities?.manage_users === true;

/**
 * The person may work with the device, and set it. Who was only let in to look may not, nor does anybody of whom
 * nothing is known. Every screen asks this, and so does what sends commands.
 */
export const mayControl = (device: Owned): boolean =>
  isOwner(device) || heldAuthorization(device)?.abilities?.control_device === true;

/** The same for a device that may not be loaded yet: until then nothing is taken from people. */
export const mayOnlyLook = (deviceId: string): boolean => {
  const device = read(['records', 'devices', deviceId]);
  return device !== undefined && !mayControl(device);
};
