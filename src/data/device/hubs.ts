import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { isDeviceGone } from './gone';
import { read } from '@/db/core';

/** The hubs that connect the devices of a network to the cloud, as far as the app knows them. */
export function bridgesForNetworkTopologyId(id: string | null | undefined): readonly DeviceRecord[] {
  if (typeof id !== 'string') return [];
  const bridges = read(['records', 'network_topologies', id])?.bridge_devices ?? [];
  return bridges
    .flatMap(({ device_id }) => read(['records', 'devices', device_id]) ?? [])
    .filter(device => deviceIsa(device, 'device-feature/network-topology-bridge'));
}

const meshOf = (id: string | null | undefined) =>
  typeof id === 'string' ? read(['records', 'meshes', id]) : undefined;

/** The hub that connects the devices of a mesh to the cloud. */
export function bridgeForMeshId(id: string | null | undefined): DeviceRecord | undefined {
  const bridgeId = meshOf(id)?.bridge_device_id;
  return typeof bridgeId === 'string' ? read(['records', 'devices', bridgeId]) : undefined;
}

/** What the app has, or what the cloud has said that it doesn't give. */
const isTold = (id: string) => read(['records', 'devices', id]) !== undefined || isDeviceGone(id);

/** The devices that reach the cloud through this hub and no other. */
export function devicesBehind({ id }: Pick<DeviceRecord, 'id'>): readonly DeviceRecord[] {
  const isOnlyHub = (hubs: readonly (DeviceRecord | undefined)[]) => hubs.length === 1 && hubs[0]?.id === id;
  return Object.values(read('records.devices', {})).filter(
    device =>
      device.id !== id &&
      ((deviceIsa(device, 'comm-model/ble-mesh') && isOnlyHub([bridgeForMeshId(device.mesh_id)])) ||
        (deviceIsa(device, 'device-feature/network-topology-client') &&
          isOnlyHub(bridgesForNetworkTopologyId(device.network_topology_id)))),
  );
}

/** Whether the app knows the hub of the mesh: it may lie on another page than its devices. */
export function isBridgeKnown(meshId: string | null | undefined): boolean {
  if (typeof meshId !== 'string') return true;
  const mesh = meshOf(meshId);
  return mesh !== undefined && (typeof mesh.bridge_device_id !== 'string' || isTold(mesh.bridge_device_id));
}

/** Whether the app knows all hubs of the network. */
export function areBridgesKnown(topologyId: string | null | undefined): boolean {
  if (typeof topologyId !== 'string') return true;
  const topology = read(['records', 'network_topologies', topologyId]);
  return (
    topology !== undefined && (topology.bridge_devices ?? []).every(({ device_id }) => isTold(device_id))
  );
}

/** The number by which the devices of the mesh know their hub. */
export function getMeshBridgeId(device: DeviceRecord): number | undefined {
  const mesh = meshOf(device.mesh_id);
  const bridge = mesh?.devices?.find(member => member.device_id === mesh.bridge_device_id);
  return bridge?.ble_device_id === undefined ? undefined : Number(bridge.ble_device_id);
}

/** Where to buy the hub that suits the device. */
export const getHubUrl = (device: DeviceRecord): string | undefined =>
  read(deviceIsa(device, 'comm-model/ble-mesh') ? 'config.tl1g1-purchase-url' : 'config.tl1g2-purchase-url');
