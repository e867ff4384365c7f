import { deleteDeviceFromDb, deleteMeshFromDbAndMmkv, read } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { Mesh } from '@/schema/records';
import { delete as deleteRecord } from '@/lib/http';
import { fetch } from '@/data/fetch';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { print } from '@/util/log';
import { within } from '@/util/waiting';
import { write } from '@/lib/ble/core';

/** The devices that this pass has brought into the account, while nobody can use them yet. */
const halfMade = new Map<string, DeviceRecord>();
let resets: Promise<unknown> = Promise.resolve();
let removals: Promise<unknown> = Promise.resolve();

/** It can be used: whoever leaves now keeps it. */
export const keepDevice = ({ id = '' }: Partial<DeviceRecord> = {}): void => void halfMade.delete(id);

/** This pass has brought it into the account, and isn't done with it. */
export const isHalfMade = ({ id }: DeviceRecord): boolean => halfMade.has(id);

const resetMs = 3_000;

/**
 * The groups that it was given for itself: nobody else is in there. The cloud may have made one whose answer nobody
 * waited for.
 */
async function ownMeshesOf(id: string): Promise<readonly Mesh[]> {
  const meshes = (await fetch('meshes')) ?? read('records.meshes', {});
  return Object.values(meshes).filter(
    ({ devices = [] }) => devices.length > 0 && devices.every(({ device_id }) => device_id === id),
  );
}

async function remove(type: 'device' | 'mesh', id: string): Promise<boolean> {
  return (await deleteRecord(type, { id }, { success: () => true, error: () => false })) === true;
}

/** With the key that it was given nobody could ever open it again. */
async function reset({ mac_address = '' }: DeviceRecord): Promise<void> {
  if (!isDeviceReady({ mac_address })) return;
  await within(write(mac_address, { event: 'reset_device' }), { timeoutMs: resetMs }).catch(print);
}

async function removeFromCloud({ id, user_id }: DeviceRecord): Promise<void> {
  // The next person at this phone has nothing to do with it.
  if (read('common.session.user_id') !== user_id) return;
  for (const mesh of await ownMeshesOf(id)) {
    if (await remove('mesh', mesh.id)) await deleteMeshFromDbAndMmkv(user_id ?? '', mesh);
  }
  if (await remove('device', id)) deleteDeviceFromDb({ id });
}

function takeBack(devices: readonly DeviceRecord[]): void {
  resets = Promise.all(devices.map(reset));
  removals = resets.then(() => Promise.all(devices.map(device => removeFromCloud(device).catch(print))));
}

/** Takes back what was begun: people have given up, or it was another device. Resolves once that may be let go. */
export function removeHalfMade(): Promise<unknown> {
  const devices = [...halfMade.values()];
  halfMade.clear();
  if (devices.length > 0) takeBack(devices);
  return resets;
}

/** The cloud has made a record of it; the signal says whether people have given up meanwhile. */
export function noteCreated(device: DeviceRecord, { aborted }: AbortSignal): void {
  if (aborted) takeBack([device]);
  else halfMade.set(device.id, device);
}

/** Resolves once the phone has nothing more to say to a device that was given up. */
export const whenReset = (): Promise<unknown> => resets;

/** Resolves once nothing of an earlier attempt is left in the cloud. */
export const whenRemoved = (): Promise<unknown> => removals;
