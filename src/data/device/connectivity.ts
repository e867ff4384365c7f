import { areBridgesKnown, bridgeForMeshId, bridgesForNetworkTopologyId, isBridgeKnown } from './hubs';
import { diffIn, toMillis } from '@/util/time';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { read } from '@/db/core';
import { trueNow } from '@/util/true-time';
import { wallClock } from '@/util/wall-clock';

/** A cellular device that was online so short a time ago counts as online still. */
const recentMinutes = 15;

const ownCloudLinks = [
  'comm-model/wifi',
  'comm-model/wifi-json',
  'comm-model/ethernet',
  'comm-model/cellular',
] as const;

/** Hubs take part in their mesh too, but have their own way to the cloud. */
export const usesMesh = (device: DeviceRecord) => deviceIsa(device, 'comm-model/ble-mesh');
const usesTopology = (device: DeviceRecord) => deviceIsa(device, 'device-feature/network-topology-client');
const reachesCloudItself = (device: DeviceRecord) => ownCloudLinks.some(link => deviceIsa(device, link));

/** The device is shared with the signed-in person, who may not know the hubs behind it. */
const isOfAnotherOwner = (device: DeviceRecord) =>
  device.user_id !== undefined && device.user_id !== read('common.session.user_id');

/** Without its hub the device is not in the cloud. Those that are shared come without their hubs. */
export const needsHub = (device: DeviceRecord): boolean =>
  !isOfAnotherOwner(device) && (usesMesh(device) || usesTopology(device));

/** The device can reach the cloud at all, by itself or through a hub. */
export function isCloudCapable(device: DeviceRecord): boolean {
  if (reachesCloudItself(device)) return true;
  if (usesMesh(device) && (isOfAnotherOwner(device) || bridgeForMeshId(device.mesh_id) !== undefined))
    return true;
  return (
    usesTopology(device) &&
    (isOfAnotherOwner(device) || bridgesForNetworkTopologyId(device.network_topology_id).length > 0)
  );
}

/** Bluetooth is the only way to the device. */
export const isBleOnly = (device: DeviceRecord): boolean => !isCloudCapable(device);

export const isCellInterface = (device: DeviceRecord): boolean => device.network_interface === 'cellular';
export const isEthernetInterface = (device: DeviceRecord): boolean => device.network_interface === 'ethernet';

/** The device has told the cloud nothing since that moment, in epoch milliseconds. */
export const isSilentSince = (
  { last_connected_at: connectedAt, status }: Omit<DeviceRecord, 'id'>,
  moment: number,
): boolean => moment > Math.max(toMillis(connectedAt ?? 0), toMillis(status?.status_updated_at ?? 0));

/** The device has found a cellular network. */
function isCellNetworkStatus(device: DeviceRecord): boolean {
  const { network_type, network_operator } = device.status?.cellular_network_status ?? {};
  return network_type !== 'Unknown' && typeof network_operator === 'string';
}

/** When a device that sleeps by a plan last had to wake up. */
function lastWakeTime(device: DeviceRecord): number {
  const clock = wallClock(device);
  const now = trueNow();
  const today = clock.dayAt(now);
  const times = (device.cellular_settings?.sleep_settings ?? []).flatMap(
    ({ time_to_wake_mins_from_midnight: minutes }) =>
      minutes === undefined ? [] : [clock.momentAt(today, minutes), clock.momentAt(today - 1, minutes)],
  );
  return Math.max(...times.filter(time => time <= now));
}

/** The device sleeps as planned: it was online at its last wake time and will be at the next. */
export function isAsleep(device: DeviceRecord): boolean {
  if (device.status?.cellular_network_status?.is_asleep !== true) return false;
  const wokeUp = lastWakeTime(device);
  const connected = device.last_connected_at;
  return Number.isFinite(wokeUp) && (connected === undefined || toMillis(connected) > wokeUp);
}

function isOnline(device: DeviceRecord): boolean {
  if (device.is_connected === true) return true;
  const connected = device.last_connected_at;
  const isRecent = connected !== undefined && diffIn(undefined, connected, 'minutes') <= recentMinutes;
  return (isCellInterface(device) && isRecent) || isAsleep(device);
}

function isReached(device: DeviceRecord, visited: ReadonlySet<string>): boolean {
  if (visited.has(device.id) || !isOnline(device)) return false;
  if (isOfAnotherOwner(device)) return true;
  if (deviceIsa(device, 'comm-model/cellular-reports'))
    return isCellInterface(device) && isCellNetworkStatus(device);
  const seen = new Set(visited).add(device.id);
  if (usesMesh(device)) {
    const bridge = bridgeForMeshId(device.mesh_id);
    return bridge !== undefined && deviceIsa(bridge, 'device-feature/mesh-bridge') && isReached(bridge, seen);
  }
  if (!usesTopology(device)) return true;
  return bridgesForNetworkTopologyId(device.network_topology_id).some(bridge => isReached(bridge, seen));
}

/** The device is online in the cloud now; one behind a hub is only as much online as its hub. */
export const isCloudConnected = (device: DeviceRecord): boolean => isReached(device, new Set());

/**
 * Whether the cloud hasn't heard what the device did until that moment: nobody knows then that it did nothing. One that
 * sleeps waters all the same, and tells it when it wakes up.
 */
export const isUnheard = (device: DeviceRecord, until = trueNow()): boolean =>
  isBleOnly(device) || ((isAsleep(device) || !isCloudConnected(device)) && isSilentSince(device, until));

/** As long as its hub isn't loaded nobody can say whether the device is online. */
export const isCloudLinkKnown = (device: DeviceRecord): boolean =>
  !needsHub(device) ||
  !isOnline(device) ||
  (usesMesh(device) ? isBridgeKnown(device.mesh_id) : areBridgesKnown(device.network_topology_id));

export const isCellConnected = (device: DeviceRecord): boolean =>
  isCellInterface(device) && isCloudConnected(device);
export const isEthernetConnected = (device: DeviceRecord): boolean =>
  isEthernetInterface(device) && isCloudConnected(device);
