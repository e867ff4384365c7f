import { findOne, read } from '@/db/core';
import type { DeviceAuthorization } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';

type Owned = Pick<DeviceRecord, 'id' | 'user_id'>;

/** What the person was given by the device's owner; undefined as long as nothing is known of it. */
export const ownAuthorization = ({ id }: Owned): DeviceAuthorization | undefined =>
  findOne('records.device_authorizations', { device_id: id, user_id: read('common.session.user_id', '') });

export const isOwner = ({ user_id }: Owned): boolean =>
  user_id !== undefined && user_id === read('common.session.user_id');

/** The person decides who else may use the device. Without word of that they don't. */
export const mayManage = (device: Owned): boolean =>
  isOwner(device) || ownAuthorization(device)?.abilities?.manage_users === true;

/** The person may work with the device, and set it. Who was only let in to look may not. */
export const mayControl = (device: Owned): boolean =>
  isOwner(device) || ownAuthorization(device)?.abilities?.control_device !== false;
