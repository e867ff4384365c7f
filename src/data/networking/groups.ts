import { bridgeForMeshId, isBridgeKnown } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import type { Mesh } from '@/schema/records';
import type { TextKey } from '@/locales/core';
import { getBridgedMeshes } from './meshes';
import { read } from '@/db/core';
import { t } from '@/locales/core';

const byName = (one: Mesh, other: Mesh) => groupName(one).localeCompare(groupName(other));

/** The groups that have a hub, by their names. */
export const groupsWithHub = (): readonly Mesh[] =>
  Object.values(read('records.meshes', {}))
    .filter(({ bridge_device_id: id }) => typeof id === 'string' && id !== '')
    .toSorted(byName);

/** The groups in which the device could be instead of its own. */
export function groupsToMoveTo(deviceId: string): readonly Mesh[] {
  const current = read(['records', 'devices', deviceId])?.mesh_id;
  return getBridgedMeshes()
    .filter(({ id }) => id !== current)
    .toSorted(byName);
}

/** A group that nobody gave a name is called after its hub. */
export const groupName = ({ id, name }: Mesh): string =>
  name ?? t('device-group-name-format', bridgeForMeshId(id)?.name);

/** Whether the group reaches the cloud. Nothing is said before its hub is known. */
export function groupStatus({ id }: Mesh): TextKey | undefined {
  const hub = bridgeForMeshId(id);
  if (hub === undefined) return isBridgeKnown(id) ? 'unbridged' : undefined;
  return hub.is_connected === true && (hub.last_connected_at ?? '') !== '' ? 'connected' : 'disconnected';
}

/** The devices that reach the cloud through the group's hub, as far as the app knows them. */
export const groupMembers = ({ devices = [], bridge_device_id: hub }: Mesh): readonly DeviceRecord[] =>
  devices.flatMap(({ device_id: id }) => (id === hub ? [] : (read(['records', 'devices', id]) ?? [])));
