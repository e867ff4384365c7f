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
  isModalOpen,
  read,
  readActiveDeviceId,
  showModal,
  showModalIfFree,
  watch,
} from '@/db/core';
import { deleteInCloud, isRefusal } from '@/data/form/delete-in-cloud';
import { expectRemoval, switchDevice } from '@/data/active-device';
import { fetch, fetchOnce } from '@/data/fetch';
import { goToExistingOrPop, startOver } from '@/lib/navigation';
import type { DeviceRecord } from '@/schema/device';
import { deviceDetailForm } from '@/data/device-form';
import { deviceIsa } from '@/models/device-models';
import { disconnect } from '@/data/link/ble';
import { homeGroup } from '@/data/home/group';
import { isDeviceGone } from '@/data/device/gone';
import { isReachable } from '@/data/active-device/connect';
import { letShut } from '@/data/derovive/shut-off';
import { ownAuthorization } from '@/data/device/access';
import { resetDevice } from '@/data/socket/writer';
import { runQuietly } from '@/data/command/run';
import { setRunMode } from './run-mode';
import { warn } from '@/util/log';
import { within } from '@/util/waiting';

const lastUsedAt = ({ id }: DeviceRecord) => read(['records', 'last-accessed', id])?.['last-accessed'] ?? 0;

/** Who works with the device goes on with another one: of its kind, or else a timer, first the one used before. */
const successorOf = ({ id, type }: DeviceRecord): DeviceRecord | undefined =>
  [type, 'sprinkler_timer' as const]
    .flatMap(kind => (kind === undefined ? [] : findMany('records.devices', { type: kind })))
    .filter(device => device.id !== id)
    .toSorted((one, other) => lastUsedAt(other) - lastUsedAt(one))[0];

/** The phone may not know yet what else there is. */
async function findSuccessor(device: DeviceRecord): Promise<DeviceRecord | undefined> {
  const [before] = Object.values(read('records.last-accessed', {}))
    .filter(({ id }) => id !== device.id)
    .toSorted((one, other) => other['last-accessed'] - one['last-accessed']);
  if (before !== undefined && read(['records', 'devices', before.id]) === undefined) {
    await fetch('device', before.id);
  }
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

const modeWithinMs = 5_000;
/** To find it beside the phone takes its time. */
const toldWithinMs = 30_000;

/**
 * What came of a try: nobody can tell the device to stop; the cloud keeps it; or there is no answer from the cloud, and
 * the device is off meanwhile, as far as it could be told.
 */
export type Removal = 'removed' | 'out-of-reach' | 'kept' | 'stays-off' | 'unsure';

/** Lets the cloud delete the record. Whoever gets no clear answer asks whether it is still there. */
async function letGoInCloud(id: string): Promise<'gone' | 'kept' | 'unknown'> {
  try {
    await deleteInCloud('device', id);
    return 'gone';
  } catch (failure) {
    if (isRefusal(failure)) return 'kept';
    warn('Not removed', id, failure);
  }
  if ((await fetch('device', id)) !== undefined) return 'kept';
  return isDeviceGone(id) ? 'gone' : 'unknown';
}

/**
 * Asks in the dialog of that name whether to take the device out of its owner's account. Returns how to do so. Nobody
 * can stop the device later on, so first of all it is switched off. If it stays after all, because the cloud keeps it
 * or people think better of it, it is switched on again, but never while the cloud may have let it go.
 */
export function askToRemove(device: DeviceRecord, modal: string): (visit: AbortSignal) => Promise<Removal> {
  const { id } = device;
  let modeBefore: string | undefined;
  let isSwitchedOff = false;
  let isBusy = false;
  let mayBeGone = false;
  let mayWaterOn = false;

  /** A phone that was started without a network doesn't know the mode until it asks. */
  async function learnMode(): Promise<string | undefined> {
    const known = () => read(['records', 'devices', id])?.status?.run_mode;
    if (known() === undefined)
      await within(fetch('device', id), { timeoutMs: modeWithinMs }).catch(() => undefined);
    return known();
  }

  /** False when it can't be told. */
  async function endItsWater(): Promise<boolean> {
    if (!deviceIsa(device, 'device-model/sprinkler-timer')) return true;
    if (!isSwitchedOff) modeBefore = await learnMode();
    const now = read(['records', 'devices', id]) ?? device;
    if (!isReachable(now) && !canControlBle(now)) return false;
    isSwitchedOff = true;
    const told = runQuietly(id, { event: 'change_mode', mode: 'off' });
    return (await within(told, { timeoutMs: toldWithinMs }).catch(() => false)) === true;
  }

  /** Only what is known to have been on: others may be off for the winter. */
  const wasOn = () => modeBefore !== undefined && modeBefore !== 'off';

  const isToBeOn = () =>
    wasOn() && isSwitchedOff && !mayBeGone && read(['records', 'devices', id]) !== undefined;

  /** People still read that the cloud keeps it. What fails here is done, and told, as they close the dialog. */
  async function switchOnQuietly(): Promise<void> {
    if ((await runQuietly(id, { event: 'change_mode', mode: 'auto' })) === true) isSwitchedOff = false;
  }

  /** Once the dialog is closed, whoever closes it, the device is as it was before. */
  function leaveAsItWas(): void {
    if (isBusy || isModalOpen(modal)) return;
    stopWatching();
    if (isToBeOn()) void setRunMode(id, 'auto');
    isSwitchedOff = false;
  }

  async function remove(visit: AbortSignal): Promise<Removal> {
    const isOff = await endItsWater();
    if (!isOff && !mayWaterOn) {
      mayWaterOn = true;
      return 'out-of-reach';
    }
    const inCloud = await letGoInCloud(id);
    mayBeGone = inCloud !== 'kept';
    if (inCloud === 'unknown') return isSwitchedOff && isOff && modeBefore !== 'off' ? 'stays-off' : 'unsure';
    if (inCloud === 'kept') {
      if (isToBeOn()) void switchOnQuietly();
      return 'kept';
    }
    // A valve that still went by it would do so out of everybody's sight.
    void letShut(device, false);
    // Only now does it forget its settings: a refusal leaves it as it was.
    if (isBleConnected(device)) {
      await resetDevice(id).catch(failure => warn('Not reset', id, failure));
      await disconnect().catch(failure => warn('Still linked', failure));
    }
    await leaveDevice(device, visit);
    return 'removed';
  }

  showModal(modal);
  const stopWatching = watch('common.modal-stack', leaveAsItWas);
  return async visit => {
    isBusy = true;
    try {
      return await remove(visit);
    } finally {
      isBusy = false;
      leaveAsItWas();
    }
  };
}

/** The dialog that names the device that people go on with. */
export const nextDeviceModal = 'next-device';

/** Gives up the access that somebody was given to the device. Rejects when the cloud keeps it. */
export async function releaseAccess(device: DeviceRecord, visit: AbortSignal): Promise<void> {
  if (ownAuthorization(device) === undefined) await fetch('device_authorizations', device.id);
  const authorization = ownAuthorization(device);
  if (authorization === undefined) throw new Error('Nothing is known of this access');
  const wasInUse = readActiveDeviceId() === device.id;
  await deleteInCloud('device_authorization', authorization.id);
  await leaveDevice(device, visit);
  // Many gardens look the same: whoever doesn't notice would give up the next one, too.
  if (wasInUse && readActiveDeviceId() !== undefined) showModalIfFree(nextDeviceModal);
}
