import {
  bridgeForMeshId,
  bridgesForNetworkTopologyId,
  isAsleep,
  isBleConnected,
  isBleConnecting,
  isCellConnected,
  isCellInterface,
  isCloudConnected,
  isEthernetConnected,
  isEthernetInterface,
  isLinked,
  isOnlyNear,
} from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { isStuck } from '@/data/device/stuck';

/** Only Bluetooth leads to the device, or would, as long as it has no hub. */
const isWithoutHub = (device: DeviceRecord): boolean =>
  deviceIsa(device, 'comm-model/cellular-reports') ||
  (deviceIsa(device, 'device-feature/network-topology-client') &&
    bridgesForNetworkTopologyId(device.network_topology_id).length === 0) ||
  (deviceIsa(device, 'device-feature/uses-mesh') && bridgeForMeshId(device.mesh_id) === undefined);

/** The cloud may take a while to notice that a device got stuck in an update. */
const isInCloud = (device: DeviceRecord): boolean => isCloudConnected(device) && !isStuck(device);

/** How the app reaches the device, by the first that applies. */
const ways = [
  ['bluetooth', isBleConnected],
  ['wifi', isLinked],
  ['bluetooth-connect', isBleConnecting],
  ['ethernet', isEthernetConnected],
  ['ethernet-cable-off', isEthernetInterface],
  ['signal-cellular-3', isCellConnected],
  ['signal-cellular-connected-no-internet-4-bar', isCellInterface],
  ['wifi', isInCloud],
  ['bluetooth-off', isWithoutHub],
] as const satisfies readonly (readonly [string, (device: DeviceRecord) => boolean])[];

type ConnectionIcon = (typeof ways)[number][0] | 'wifi-off';

/** The icon that tells how the device is connected, or how it would be. */
export const connectionIcon = (device: DeviceRecord): ConnectionIcon =>
  ways.find(([, applies]) => applies(device))?.[0] ?? 'wifi-off';

/** The connection in a word. */
export function connectionState(
  device: DeviceRecord,
): 'online' | 'bluetooth' | 'connecting' | 'asleep' | 'offline' {
  if (isOnlyNear(device)) return 'bluetooth';
  if (isLinked(device)) return 'online';
  if (isBleConnecting(device)) return 'connecting';
  if (isAsleep(device)) return 'asleep';
  return isInCloud(device) ? 'online' : 'offline';
}
