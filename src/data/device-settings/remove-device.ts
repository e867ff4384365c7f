import {
  clear,
  clearMmkv,
  deleteAuthorizationFromDbAndMmkv,
  deleteDeviceFromDb,
  deleteDeviceImagesFromDbAndMmkv,
  deleteLastAccessedFromDbAndMmkv,
  findMany,
  findOne,
  readActiveDeviceId,
} from '@/db/core';
import { expectRemoval, switchDevice } from '@/data/active-device';
import { goToExistingOrPop, startOver } from '@/lib/navigation';
import type { DeviceRecord } from '@/schema/device';
import { deleteInCloud } from '@/data/delete-in-cloud';
import { deviceDetailForm } from '@/data/device/edit';
import { disconnect } from '@/data/socket/ble';
import { fetch } from '@/data/fetch';
import { homeGroup } from '@/data/home/group';
import { isBleConnected } from '@/data/device';
import { ownAuthorization } from '@/data/device/access';
import { send } from '@/data/socket/send';
import { warn } from '@/util/log';

/** Who works with the device goes on with another one: of its kind, or else a timer. */
const successorOf = ({ id, type }: DeviceRecord): DeviceRecord | undefined =>
  [type, 'sprinkler_timer' as const]
    .flatMap(kind => (kind === undefined ? [] : findMany('records.devices', { type: kind })))
    .find(device => device.id !== id);

async function forget(device: DeviceRecord): Promise<void> {
  for (const authorization of findMany('records.device_authorizations', { device_id: device.id })) {
    void deleteAuthorizationFromDbAndMmkv(authorization);
  }
  deviceDetailForm.discard();
  deleteDeviceFromDb(device);
  void deleteLastAccessedFromDbAndMmkv(device.id);
  await deleteDeviceImagesFromDbAndMmkv(device.id);
  if (typeof device.mesh_id === 'string') void fetch('mesh', device.mesh_id);
}

/** Nothing of the device remains on the phone, and people are led on: to the list that they came from, or home. */
async function leaveDevice(device: DeviceRecord): Promise<void> {
  const isActive = readActiveDeviceId() === device.id;
  const group = homeGroup();
  expectRemoval(device.id);
  const next = isActive ? successorOf(device) : undefined;
  const goOn = () => {
    if (homeGroup() === group) goToExistingOrPop('my-tavlo.devices');
    else startOver(homeGroup());
  };
  if (next === undefined) {
    if (isActive) {
      void clearMmkv('common', 'active-device-id');
      clear('common.active-device-id');
    }
    await forget(device);
    return goOn();
  }
  await switchDevice(next, {
    success: async () => {
      await forget(device);
      goOn();
    },
  });
  if (findOne('records.devices', { id: device.id }) !== undefined) await forget(device);
}

/**
 * Takes the device out of its owner's account. Only once the cloud has let it go it forgets its settings, so that a
 * refusal leaves it as it was. Rejects when the cloud keeps it.
 */
export async function removeDevice(device: DeviceRecord): Promise<void> {
  await deleteInCloud('device', device.id);
  if (isBleConnected(device)) {
    await send(device.id, { event: 'reset_device' }).catch(failure => warn('Not reset', device.id, failure));
    await disconnect().catch(failure => warn('Still linked', failure));
  }
  await leaveDevice(device);
}

/** Gives up the access that somebody was given to the device. Rejects when the cloud keeps it. */
export async function releaseAccess(device: DeviceRecord): Promise<void> {
  if (ownAuthorization(device) === undefined) await fetch('device_authorizations', device.id);
  const authorization = ownAuthorization(device);
  if (authorization === undefined) throw new Error('Nothing is known of this access');
  await deleteInCloud('device_authorization', authorization.id);
  await leaveDevice(device);
}
