import { fetchMesh, fetchNetworkTopology } from './groups';
import { needsHub, usesMesh } from '@/data/device/connectivity';
import type { DeviceRecord } from '@/schema/device';
import { askForDevice } from './devices';
import { inBatches } from './in-batches';
import { read } from '@/db/core';
import { readFetchMeta } from '@/data/fetch-times';

/** A hub that was fetched so short a time ago isn't fetched again. */
const freshMs = 10_000;

const isFresh = (id: string) => Date.now() - (readFetchMeta('devices', id).at ?? 0) < freshMs;

const groupOf = (device: DeviceRecord) =>
  usesMesh(device)
    ? { id: device.mesh_id, known: read(['records', 'meshes', device.mesh_id ?? '']), fetch: fetchMesh }
    : {
        id: device.network_topology_id,
        known: read(['records', 'network_topologies', device.network_topology_id ?? '']),
        fetch: fetchNetworkTopology,
      };

/** The hubs that connect the device to the cloud. */
function hubIdsOf(device: DeviceRecord): readonly string[] {
  const mesh = read(['records', 'meshes', device.mesh_id ?? '']);
  const topology = read(['records', 'network_topologies', device.network_topology_id ?? '']);
  return usesMesh(device)
    ? [mesh?.bridge_device_id].filter(id => typeof id === 'string')
    : (topology?.bridge_devices ?? []).map(({ device_id }) => device_id);
}

/**
 * Fetches the hubs of these devices, of all that the app knows when none are named: a device behind a hub is as much
 * online as its hub. Devices lie on pages, and their hubs often on another.
 */
export async function fetchDeviceHubs(
  devices: readonly DeviceRecord[] = Object.values(read('records.devices', {})),
  signal: AbortSignal,
): Promise<undefined> {
  const behindHubs = devices.filter(needsHub);
  const unknown = new Map(
    behindHubs.flatMap(device => {
      const { id, known, fetch } = groupOf(device);
      return typeof id === 'string' && known === undefined ? [[id, fetch]] : [];
    }),
  );
  await inBatches([...unknown], signal, ([id, fetch]) => fetch(id, signal));
  const hubs = new Set(behindHubs.flatMap(hubIdsOf));
  await inBatches(
    [...hubs].filter(id => !isFresh(id)),
    signal,
    id => askForDevice(id, signal),
  );
}

/** The device, and with it the hub that it is behind. */
export async function fetchDevice(id: string, signal: AbortSignal) {
  const device = await askForDevice(id, signal);
  if (device !== undefined) await fetchDeviceHubs([device], signal);
  return device;
}
