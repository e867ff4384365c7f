import * as link from '@/lib/ble/core';
import { loadMesh, loadNetworkTopology } from '@/data/networking';
import { subscribe, unsubscribe } from '@/lib/socket';
import type { DeviceRecord } from '@/schema/device';
import { compactMap } from '@/util/collection';
import { deviceIsa } from '@/models/device-models';
import { handleEventsVia } from '@/data/events/take-in';
import { noteBootloader } from '@/data/device/stuck';
import { noteEmptied } from '@/data/program/places';
import { sleep } from '@/util/waiting';

/** The key of the device's mesh, and its own number in there. The hub itself has none. */
async function meshOptions(device: DeviceRecord): Promise<link.ConnectOptions> {
  const { ble_network_key, bridge_device_id, devices = [] } = (await loadMesh(device)) ?? {};
  const member = devices.find(one => one.device_id === device.id && one.ble_device_id !== undefined);
  const number = bridge_device_id === device.id ? undefined : Number(member?.ble_device_id);
  return compactMap({
    'network-key': ble_network_key,
    'mesh-device-id': Number.isNaN(number) ? undefined : number,
  }) as link.ConnectOptions;
}

/** The key that opens the device: its own, or that of its group. */
async function getConnectOpts(device: DeviceRecord): Promise<link.ConnectOptions> {
  if (device.ble_network_key !== undefined) return { 'network-key': device.ble_network_key };
  if (deviceIsa(device, 'device-feature/uses-mesh')) return meshOptions(device);
  if (!deviceIsa(device, 'device-feature/uses-network-topology')) return {};
  const { network_key } = (await loadNetworkTopology(device)) ?? {};
  return network_key === undefined ? {} : { 'network-key': network_key };
}

const subscription = 'ble-device-events';

/** What a device says over the link brings its record up to date. */
const followDevices = () => subscribe('ble', subscription, handleEventsVia('ble'));

/** The devices that people say they have reset. Each gets its key once more. */
const reset = new Set<string>();

export function confirmReset({ id }: DeviceRecord): void {
  reset.add(id);
  noteEmptied(id);
}

/** Links the phone to the device; what is given here counts for more than what is known of the device. */
export async function connectDevice(device: DeviceRecord, options: link.ConnectOptions = {}): Promise<void> {
  followDevices();
  const given = reset.delete(device.id) ? { ...options, 'gives-key': true } : options;
  await link.connectToDevice(device, async () => {
    // By now the phone has found it.
    const isInBootloader = link.isBootloaderMode(device);
    noteBootloader(device, isInBootloader);
    if (isInBootloader) return given;
    try {
      return { ...(await getConnectOpts(device)), ...given };
    } catch (cause) {
      throw new link.BleFailure('Its key is not known', 'no-key', 0, cause);
    }
  });
}

/** Ends the link, whatever it leads to. */
export async function disconnect(): Promise<void> {
  unsubscribe(subscription);
  await link.disconnect();
}

/** Links anew to a device that needs a moment before it can be found again. */
export async function reconnectBle(
  device: DeviceRecord,
  waitMs = 500,
  options: link.ConnectOptions = {},
): Promise<void> {
  await disconnect();
  await sleep(waitMs);
  await connectDevice(device, options);
}
