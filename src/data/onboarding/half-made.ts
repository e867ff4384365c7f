import { deleteDeviceFromDb, deleteMeshFromDbAndMmkv } from '@/db/core';
import { hasKey, isNameless, isUnfinished } from '@/data/device/identity';
import type { DeviceRecord } from '@/schema/device';
import type { Mesh } from '@/schema/records';
import { askForNewest } from '@/data/device/save';
import { deleteInCloud } from '@/data/form/delete-in-cloud';
import { fetch } from '@/data/fetch';
import { getDevice } from '@/lib/ble/peripheral';
import { print } from '@/util/log';
import { within } from '@/util/waiting';
import { write } from '@/lib/ble/core';

/*
 * A set-up brings a device into the account long before people can use it. That it isn't done stands in the cloud's
 * record, so every phone goes on with it. Who gives up wants neither: the phone resets the device, and the cloud removes
 * it. Where one of them gives no answer both stay as they are, for whoever goes on.
 */

/** The devices that this pass has brought into the account: who gives up lets go of them. */
const ofPass = new Map<string, DeviceRecord>();
let resets: Promise<unknown> = Promise.resolve();
let removals: Promise<unknown> = Promise.resolve();

/** The device can be used by now, so whoever leaves keeps it. */
export const noteUsable = ({ id = '' }: Partial<DeviceRecord> = {}): void => void ofPass.delete(id);

const answerMs = 5_000;

/** With the key that this phone gave it nobody could ever open it again. */
const reset = ({ mac_address = '' }: DeviceRecord): Promise<boolean> =>
  within(write(mac_address, { event: 'reset_device' }), { timeoutMs: answerMs }).then(
    () => true,
    () => false,
  );

/** The device may go: nobody has gone on with it, and no key is left in it. */
async function mayGo(begun: DeviceRecord): Promise<boolean> {
  const { record } = (await within(askForNewest(begun.id), { timeoutMs: answerMs })) ?? {};
  if (record === undefined || !isUnfinished(record) || !isNameless(record)) return false;
  // A key that it had before may be the one by which another phone is just setting it up.
  if (hasKey(begun) || getDevice(begun)?.provisioned === true) return reset(begun);
  // Whoever has linked it since has learned more of it.
  return record.firmware_version === begun.firmware_version;
}

/**
 * The groups that it was given for itself: nobody else is in there. The cloud may have made one whose answer nobody
 * waited for.
 */
async function ownMeshesOf(id: string): Promise<readonly Mesh[]> {
  const meshes = (await fetch('meshes')) ?? {};
  return Object.values(meshes).filter(
    ({ devices = [] }) => devices.length > 0 && devices.every(({ device_id }) => device_id === id),
  );
}

async function removeFromCloud({ id, user_id = '' }: DeviceRecord): Promise<void> {
  for (const mesh of await ownMeshesOf(id)) {
    await deleteInCloud('mesh', mesh.id);
    await deleteMeshFromDbAndMmkv(user_id, mesh);
  }
  await deleteInCloud('device', id);
  deleteDeviceFromDb({ id });
}

function takeBack(device: DeviceRecord): void {
  const isFree = mayGo(device).catch(() => false);
  resets = Promise.all([resets, isFree]);
  removals = Promise.all([
    removals,
    isFree.then(isSo => (isSo ? removeFromCloud(device) : undefined)).catch(print),
  ]);
}

/** Takes back what was begun: people have given up, or it was another device. Resolves once that may be let go. */
export function removeHalfMade(): Promise<unknown> {
  const begun = [...ofPass.values()];
  ofPass.clear();
  begun.forEach(takeBack);
  return resets;
}

/** A set-up has brought the device into the account, or goes on with it; the signal says whether people have given up. */
export function noteHalfMade(device: DeviceRecord, { aborted }: AbortSignal): void {
  if (!isUnfinished(device)) return;
  if (aborted) takeBack(device);
  else ofPass.set(device.id, device);
}

/** Resolves once the phone has nothing more to say to a device that was given up. */
export const whenReset = (): Promise<unknown> => resets;

/** Resolves once nothing of an earlier attempt is left in the cloud. */
export const whenRemoved = (): Promise<unknown> => removals;
