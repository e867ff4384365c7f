import {
  findMany,
  keepDevice,
  read,
  readActiveDevice,
  readActiveDeviceId,
  write,
  writeMmkv,
} from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { canControlBle } from '@/data/device/bluetooth';
import { findOne } from '@/util/query';
import { isUnfinished } from '@/data/device/identity';

type DeviceType = NonNullable<DeviceRecord['type']>;

/**
 * Whether people can use the device. A set-up that broke off leaves a timer useless, but a flood sensor that was online
 * warns.
 */
const isOfUse = (device: DeviceRecord): boolean =>
  !isUnfinished(device) || (device.type === 'flood_sensor' && device.last_connected_at !== undefined);

/** A device of the type: the person's own first, then one that is online, then any. */
export function getDevice(type: DeviceType): DeviceRecord | undefined {
  const devices = findMany('records.devices', { type }).filter(isOfUse);
  const user_id = read('common.session.user_id');
  return findOne(devices, { user_id }) ?? findOne(devices, { is_connected: true }) ?? devices[0];
}

/** The device that the person works with; only its id while its record is missing. */
export const activeDevice = (): Partial<DeviceRecord> => readActiveDevice() ?? { id: readActiveDeviceId() };

/**
 * The active device. Only when there is none, because the cloud says that it is gone, another takes its place from
 * now on; one whose record could not be fetched stays the active one.
 */
export function activeDeviceOrAlternative(): DeviceRecord | undefined {
  if (readActiveDeviceId() !== undefined) return readActiveDevice();
  const device = getDevice('sprinkler_timer') ?? getDevice('flood_sensor');
  write('common.active-device-id', device?.id);
  // Without a network the next start goes by what the phone has kept.
  if (device !== undefined) {
    writeMmkv('common', 'active-device-id', device.id);
    if (canControlBle(device)) keepDevice(device);
  }
  return device;
}
