import { deleteDeviceFromDb, deleteMeshFromDbAndMmkv, read } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import { delete as deleteRecord } from '@/lib/http';
import { isDeviceReady } from '@/lib/ble/state-machine';
import { print } from '@/util/log';
import { within } from '@/util/waiting';
import { write } from '@/lib/ble/core';

/** A device that this pass has brought into the account, while nobody can use it yet. */
let halfMade: DeviceRecord | undefined;
let leaving: Promise<void> = Promise.resolve();

export function noteCreated(device: DeviceRecord): void {
  halfMade = device;
}

/** It can be used: whoever leaves now keeps it. */
export function keepDevice(): void {
  halfMade = undefined;
}

const resetMs = 3_000;

/** The group that it was given for itself: nobody else is in there. */
const ownMeshOf = (id: string) =>
  Object.values(read('records.meshes', {})).find(
    ({ devices = [] }) => devices.length > 0 && devices.every(({ device_id }) => device_id === id),
  );

async function remove(type: 'device' | 'mesh', id: string): Promise<boolean> {
  return (await deleteRecord(type, { id }, { success: () => true, error: () => false })) === true;
}

async function undo({ id, user_id, mac_address = '' }: DeviceRecord): Promise<void> {
  // With the key that it was given nobody could ever open it again.
  if (isDeviceReady({ mac_address })) {
    await within(write(mac_address, { event: 'reset_device' }), { timeoutMs: resetMs }).catch(print);
  }
  // The next person at this phone has nothing to do with it.
  if (read('common.session.user_id') !== user_id) return;
  const mesh = ownMeshOf(id);
  if (mesh !== undefined && (await remove('mesh', mesh.id)))
    await deleteMeshFromDbAndMmkv(user_id ?? '', mesh);
  if (await remove('device', id)) deleteDeviceFromDb({ id });
}

/** Takes back what was begun: people have given up, or it was another device. Resolves once the device may be let go. */
export function removeHalfMade(): Promise<void> {
  const device = halfMade;
  halfMade = undefined;
  if (device !== undefined) leaving = undo(device).catch(print);
  return leaving;
}
