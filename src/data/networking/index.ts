import type { Mesh, NetworkTopology } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { isBleOnly } from '@/data/device';
import { read } from '@/db/core';
import { warn } from '@/util/log';

interface Group<Found> {
  readonly type: 'mesh' | 'network_topology';
  readonly id: string | null | undefined;
  readonly find: (id: string) => Found | undefined;
}

/** The group from what the app knows, or else from the cloud. Only a device without a way there may have none. */
async function load<Found>(
  device: DeviceRecord,
  { type, id, find }: Group<Found>,
): Promise<Found | undefined> {
  const named = JSON.stringify({ id: device.id, mac_address: device.mac_address, [`${type}_id`]: id });
  if (typeof id !== 'string') {
    if (!isBleOnly(device)) throw new Error(`No ${type} id for device: ${named}`);
    warn(`ble-only device doesn't have a ${type} id for device:`, named);
    return undefined;
  }
  if (find(id) === undefined) await fetch(type, id);
  const found = find(id);
  if (found === undefined) throw new Error(`Could not find :${type} for device ${named}`);
  return found;
}

/** The mesh that the device is part of. */
export const loadMesh = (device: DeviceRecord): Promise<Mesh | undefined> =>
  load(device, { type: 'mesh', id: device.mesh_id, find: id => read(['records', 'meshes', id]) });

/** The hubs and devices that share a key with the device. */
export const loadNetworkTopology = (device: DeviceRecord): Promise<NetworkTopology | undefined> =>
  load(device, {
    type: 'network_topology',
    id: device.network_topology_id,
    find: id => read(['records', 'network_topologies', id]),
  });
