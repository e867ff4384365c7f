import { connectDevice, disconnect } from '@/data/link/ble';
import { scanForDevice, untilHearing, write as writeByBluetooth } from '@/lib/ble/core';
import type { DeviceRecord } from '@/schema/device';
import type { Mesh } from '@/schema/records';
import { readUntil } from '@/lib/socket';
import { within } from '@/util/waiting';

/*
 * The devices of a group, which share a hub, know its key, their own number in it and that of the hub. Over Bluetooth
 * they are told all three, or to forget them.
 */

/** What a device knows of its group. */
export interface Membership {
  readonly key: string;
  readonly number: number;
  /** The number of the hub. */
  readonly hub: number | undefined;
}

const numberIn = ({ devices = [] }: Mesh, id: string | null | undefined): number | undefined => {
  const number = devices.find(({ device_id }) => device_id === id)?.ble_device_id;
  return number === undefined ? undefined : Number(number);
};

export const hubIn = (mesh: Mesh) => numberIn(mesh, mesh.bridge_device_id);

export function membershipIn(mesh: Mesh | undefined, { id }: DeviceRecord): Membership | undefined {
  const number = mesh && numberIn(mesh, id);
  if (number === undefined || mesh?.ble_network_key === undefined) return undefined;
  return { key: mesh.ble_network_key, number, hub: hubIn(mesh) };
}

const answerMs = 7_000;

/** Only a device that has the right key understands a question. */
async function prove({ mac_address = '' }: DeviceRecord, signal: AbortSignal): Promise<void> {
  await readUntil('ble', () => true, {
    timeoutMs: answerMs,
    signal,
    send: () => writeByBluetooth(mac_address, { event: 'get_device_status_info' }),
  });
}

/** Links to a device that has this group, or is given it now. */
export async function linkAsMember(
  device: DeviceRecord,
  { key, number }: Membership,
  signal: AbortSignal,
  isNew = false,
): Promise<void> {
  const options = { 'network-key': key, 'mesh-device-id': number, 'gives-key': isNew };
  await untilHearing(signal);
  await within(connectDevice(device, options), { signal });
  await prove(device, signal);
}

/** Gives a device without a group this one. */
export async function joinGroup(
  device: DeviceRecord,
  membership: Membership,
  signal: AbortSignal,
): Promise<void> {
  await linkAsMember(device, membership, signal, true);
  const { hub } = membership;
  if (hub !== undefined) {
    await writeByBluetooth(device.mac_address ?? '', {
      event: 'mesh_assign_bridge_device_id',
      bridge_device_id: hub,
    });
    await prove(device, signal);
  }
  await disconnect();
}

const freeWithinSeconds = 15;

/** Lets the device forget its group. Only what it advertises afterwards shows whether it has. */
export async function leaveGroup(device: DeviceRecord, signal: AbortSignal): Promise<void> {
  const { mac_address = '' } = device;
  await writeByBluetooth(mac_address, { event: 'clear_network_settings' });
  await disconnect();
  await untilHearing(signal);
  const { outcome } = await scanForDevice(
    heard => heard.mac_address === mac_address && heard.provisioned !== true,
    { seconds: freeWithinSeconds, signal },
  );
  signal.throwIfAborted();
  if (outcome !== 'found') throw new Error('The device has not left its group');
}
