import { notAuthorized, notFound } from './refusal';
import type { DeviceRecord } from '@/schema/device';
import type { Tables } from './tables';
import type { User } from '@/schema/records';

const authorizationOf = (tables: Tables, user: User, deviceId: string) =>
  tables.device_authorizations.all.find(one => one.device_id === deviceId && one.user_id === user.id);

/** Whether the person owns the device or was given access to it. */
export const mayUse = (tables: Tables, user: User, device: DeviceRecord | undefined): boolean =>
  device !== undefined &&
  (device.user_id === user.id || authorizationOf(tables, user, device.id) !== undefined);

/** Whether the person decides who else may use the device. */
export const mayManage = (tables: Tables, user: User, device: DeviceRecord | undefined): boolean =>
  device !== undefined &&
  (device.user_id === user.id || authorizationOf(tables, user, device.id)?.abilities?.manage_users === true);

/** The device, when there is one and the person may use it. */
export function usableDevice(tables: Tables, user: User, id: unknown): DeviceRecord {
  const device = typeof id === 'string' ? tables.devices.find(id) : undefined;
  if (!device) throw notFound();
  if (!mayUse(tables, user, device)) throw notAuthorized(403);
  return device;
}
