import { canControlBle, isBleConnected } from '@/data/device';
import {
  clear,
  clearMmkv,
  deleteAuthorizationFromDbAndMmkv,
  deleteDeviceFromDb,
  deleteDeviceImagesFromDbAndMmkv,
  deleteLastAccessedFromDbAndMmkv,
  findMany,
  findOne,
  read,
  readActiveDeviceId,
} from '@/db/core';
import { expectRemoval, switchDevice } from '@/data/active-device';
import { fetch, fetchOnce } from '@/data/fetch';
import { goToExistingOrPop, startOver } from '@/lib/navigation';
import type { DeviceRecord } from '@/schema/device';
import { deleteInCloud } from '@/data/form/delete-in-cloud';
import { deviceDetailForm } from '@/data/device-form';
import { deviceIsa } from '@/models/device-models';
import { disconnect } from '@/data/link/ble';
import { homeGroup } from '@/data/home/group';
import { isReachable } from '@/data/active-device/connect';
import { ownAuthorization } from '@/data/device/access';
import { resetDevice } from '@/data/socket/writer';
import { runQuietly } from '@/data/command/run';
import { warn } from '@/util/log';
import { within } from '@/util/waiting';

/** Who works with the device goes on with another one: of its kind, or else a timer. */
const successorOf = ({ id, type }: DeviceRecord): DeviceRecord | undefined =>
  [type, 'sprinkler_timer' as const]
    .flatMap(kind => (kind === undefined ? [] : findMany('records.devices', { type: kind })))
    .find(device => device.id !== id);

/** The phone may not know yet what else there is. */
async function findSuccessor(device: DeviceRecord): Promise<DeviceRecord | undefined> {
  if (successorOf(device) === undefined) await fetchOnce('all-devices', undefined, { minutes: 1 });
  return successorOf(device);
}

function forget(device: DeviceRecord): void {
  for (const authorization of findMany('records.device_authorizations', { device_id: device.id })) {
    void deleteAuthorizationFromDbAndMmkv(authorization);
  }
  if (read('forms.device-detail.data.id') === device.id) deviceDetailForm.discard();
  deleteDeviceFromDb(device);
  void deleteLastAccessedFromDbAndMmkv(device.id);
  void deleteDeviceImagesFromDbAndMmkv(device.id);
  if (typeof device.mesh_id === 'string') void fetch('mesh', device.mesh_id);
}

/**
 * Nothing of the device remains on the phone, and people are led on: to the list that they came from, or home. Who has
 * gone elsewhere meanwhile stays there, unless that was about the device.
 */
async function leaveDevice(device: DeviceRecord, visit: AbortSignal): Promise<void> {
  const isActive = readActiveDeviceId() === device.id;
  const group = homeGroup();
  expectRemoval(device.id);
  const next = isActive ? await findSuccessor(device) : undefined;
  const goOn = () => {
    if (homeGroup() !== group || (isActive && visit.aborted)) startOver(homeGroup());
    else if (!visit.aborted) goToExistingOrPop('my-tavlo.devices');
  };
  if (next === undefined) {
    if (isActive) {
      void clearMmkv('common', 'active-device-id');
      clear('common.active-device-id');
    }
    forget(device);
    return goOn();
  }
  await switchDevice(next, {
    success: () => {
      forget(device);
      goOn();
    },
  });
  if (findOne('records.devices', { id: device.id }) !== undefined) forget(device);
}

/** To find it beside the phone takes its time. */
const toldWithinMs = 30_000;

const setMode = (device: DeviceRecord, mode: 'auto' | 'off') =>
  runQuietly(device.id, { event: 'change_mode', mode });

/**
 * Nobody can stop the device later on. So it waters no more from now on, neither by hand nor by its programs. False
 * when it can't be told.
 */
async function endItsWater(device: DeviceRecord): Promise<boolean> {
  if (!deviceIsa(device, 'device-model/sprinkler-timer')) return true;
  if (!isReachable(device) && !canControlBle(device)) return false;
  const told = within(setMode(device, 'off'), { timeoutMs: toldWithinMs });
  return (await told.catch(() => false)) === true;
}

/**
 * Takes the device out of its owner's account. Only once the cloud has let it go it forgets its settings, so that a
 * refusal leaves it as it was. Rejects when the cloud keeps it. False when the device can't be told to stop: it stays,
 * unless people know that it goes on watering.
 */
export async function removeDevice(
  device: DeviceRecord,
  visit: AbortSignal,
  mayWaterOn = false,
): Promise<boolean> {
  if (!mayWaterOn && !(await endItsWater(device))) return false;
  try {
    await deleteInCloud('device', device.id);
  } catch (failure) {
    if (device.status?.run_mode !== 'off') void setMode(device, 'auto');
    throw failure;
  }
  if (isBleConnected(device)) {
    await resetDevice(device.id).catch(failure => warn('Not reset', device.id, failure));
    await disconnect().catch(failure => warn('Still linked', failure));
  }
  await leaveDevice(device, visit);
  return true;
}

/** Gives up the access that somebody was given to the device. Rejects when the cloud keeps it. */
export async function releaseAccess(device: DeviceRecord, visit: AbortSignal): Promise<void> {
  if (ownAuthorization(device) === undefined) await fetch('device_authorizations', device.id);
  const authorization = ownAuthorization(device);
  if (authorization === undefined) throw new Error('Nothing is known of this access');
  await deleteInCloud('device_authorization', authorization.id);
  await leaveDevice(device, visit);
}
