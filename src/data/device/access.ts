import { findOne, read } from '@/db/core';
import type { DeviceAuthorization } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import { isClockSetBack } from './latest-moment';
import { trueNow } from '@/util/true-time';

type Owned = Pick<DeviceRecord, 'id' | 'user_id'>;

/** What the person was given by the device's owner; undefined as long as nothing is known of it. */
export const ownAuthorization = ({ id }: Owned): DeviceAuthorization | undefined =>
  findOne('records.device_authorizations', { device_id: id, user_id: read('common.session.user_id', '') });

export const isOwner = ({ user_id }: Owned): boolean =>
  user_id !== undefined && user_id === read('common.session.user_id');

/** So long a right holds of which the cloud says nothing: without internet nobody hears that it has ended. */
const holdsMs = 24 * 60 * 60_000;
/** Clocks that are put right may go back by so much. A larger step back would let a right hold for longer. */
const aheadMs = 10 * 60_000;

function isRecent(moment = -Infinity, withinMs = holdsMs): boolean {
  const age = trueNow() - moment;
  return age > -aheadMs && age < withinMs && !isClockSetBack(aheadMs);
}

/**
 * What the cloud has said that the person may do. It holds on for some days while the cloud goes on naming the device to
 * them: so gardeners find their gardens ready on Monday, before each right has been asked for anew.
 */
function heldAuthorization(device: Owned): DeviceAuthorization | undefined {
  const authorization = ownAuthorization(device);
  const { heard_at, named_at } = authorization ?? {};
  const holds = isRecent(heard_at) || (isRecent(named_at) && isRecent(heard_at, 7 * holdsMs));
  return holds ? authorization : undefined;
}

/** The cloud has said what the person may do with the device, if only to look at it. */
export const isRightKnown = (device: Owned): boolean =>
  isOwner(device) || heldAuthorization(device) !== undefined;

/** The cloud is asked again long before a right runs out: by then people may stand in a garden without a signal. */
export const isRightDue = (device: Owned): boolean =>
  !isOwner(device) && !isRecent(ownAuthorization(device)?.heard_at, holdsMs / 2);

/** The person has to do with the device, if only to look at it: the cloud names it to nobody else. */
export const mayUse = (device: Owned): boolean =>
  isRightKnown(device) || isRecent(ownAuthorization(device)?.named_at);

/** The person decides who else may use the device. Without word of that they don't. */
export const mayManage = (device: Owned): boolean =>
  isOwner(device) || heldAuthorization(device)?.abilities?.manage_users === true;

/**
 * The person may work with the device, and set it. Who was only let in to look may not, nor does anybody of whom
 * nothing is known. Every screen asks this, and so does what sends commands.
 */
export const mayControl = (device: Owned): boolean =>
  isOwner(device) || heldAuthorization(device)?.abilities?.control_device === true;

/** The person can change nothing on the device. As long as it isn't loaded, nothing is taken from them. */
export const mayOnlyLook = (deviceId: string): boolean => {
  const device = read(['records', 'devices', deviceId]);
  return device !== undefined && !mayControl(device);
};
