import type { Mesh } from '@/schema/records';
import type { Tables } from './tables';

type Members = readonly { readonly device_id: string }[];

const without = (members: Members | undefined, id: string) => members?.filter(one => one.device_id !== id);

/** Takes the device out of all groups, but for one that it may stay in. */
export function leaveGroups(tables: Tables, id: string, stays?: Mesh): void {
  for (const mesh of tables.meshes.all) {
    if (mesh.id === stays?.id || !mesh.devices?.some(one => one.device_id === id)) continue;
    const hub = mesh.bridge_device_id === id ? undefined : mesh.bridge_device_id;
    tables.meshes.merge(mesh.id, { devices: without(mesh.devices, id), bridge_device_id: hub });
  }
  if (stays) return;
  for (const { id: network, devices, bridge_devices } of tables.network_topologies.all) {
    tables.network_topologies.merge(network, {
      devices: without(devices, id),
      bridge_devices: without(bridge_devices, id),
    });
  }
}

/** Each device of the group names it, and is in no other; with a hub, also the way that its messages take. */
export function followMesh(tables: Tables, mesh: Mesh): void {
  const members = new Set(mesh.devices?.map(({ device_id }) => device_id));
  const hub = tables.devices.find(mesh.bridge_device_id ?? '')?.mac_address;
  for (const device of tables.devices.all) {
    if (members.has(device.id)) {
      leaveGroups(tables, device.id, mesh);
      const isHub = device.id === mesh.bridge_device_id;
      const device_gateway_topic = hub === undefined || isHub ? undefined : `${hub}-${mesh.id}`;
      tables.devices.merge(device.id, { mesh_id: mesh.id, device_gateway_topic });
    } else if (device.mesh_id === mesh.id) {
      tables.devices.merge(device.id, { mesh_id: null, device_gateway_topic: undefined });
    }
  }
}
