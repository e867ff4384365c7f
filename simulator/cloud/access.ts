import type { DeviceAuthorization, User } from '@/schema/records';
import { notAuthorized, notFound } from './refusal';
import type { DeviceRecord } from '@/schema/device';
import type { Tables } from './tables';

type Ability = keyof NonNullable<DeviceAuthorization['abilities']>;

const authorizationOf = (tables: Tables, user: User, deviceId: string) =>
  tables.device_authorizations.all.find(one => one.device_id === deviceId && one.user_id === user.id);

/** Whether the person owns the device or was given access to it. */
export const mayUse = (tables: Tables, user: User, device: DeviceRecord | undefined): boolean =>
  device !== undefined &&
  (device.user_id === user.id || authorizationOf(tables, user, device.id) !== undefined);

const isAllowed =
  (ability: Ability) =>
  (tables: Tables, user: User, device: DeviceRecord | undefined): boolean =>
    device !== undefined &&
    (device.user_id === user.id || authorizationOf(tables, user, device.id)?.abilities?.[ability] === true);

/** Whether the person may water with the device and change what belongs to it, or only look at it. */
export const mayControl = isAllowed('control_device');

/** Whether the person decides who else may use the device. */
export const mayManage = isAllowed('manage_users');

/** Whether the person may turn the water valve that the device's owner has linked with it. */
export const mayTurnValve = isAllowed('control_derovive');

const deviceFor =
  (may: typeof mayUse) =>
  (tables: Tables, user: User, id: unknown): DeviceRecord => {
    const device = typeof id === 'string' ? tables.devices.find(id) : undefined;
    if (!device) throw notFound();
    if (!may(tables, user, device)) throw notAuthorized(403);
    return device;
  };

/** The device, when there is one and the person may use it. */
export const usableDevice = deviceFor(mayUse);

/** The device, when there is one and the person may change what belongs to it. */
export const controlledDevice = deviceFor(mayControl);
