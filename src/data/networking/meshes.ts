import type { Mesh, MeshMember } from '@/schema/records';
import { fetch, isFetchExpired } from '@/data/fetch';
import type { DeviceRecord } from '@/schema/device';
import { deviceIsa } from '@/models/device-models';
import { error } from '@/util/log';
import { isDeviceGone } from '@/data/device/gone';
import { read } from '@/db/core';

const hubOf = ({ bridge_device_id: id }: Mesh) =>
  typeof id === 'string' && id !== '' ? read(['records', 'devices', id]) : undefined;

const isOwnHub = (device: DeviceRecord | undefined) =>
  device?.user_id === read('common.session.user_id') && deviceIsa(device, 'device-feature/mesh-bridge');

/** The groups whose hub is the person's own: hose timers can join them. */
export const getBridgedMeshes = (): readonly Mesh[] =>
  Object.values(read('records.meshes', {})).filter(mesh => isOwnHub(hubOf(mesh)));

/**
 * Fetches those of the hubs that are not among the loaded devices. The cloud is asked twice for each that it doesn't tell
 * of: without its hub a hose timer would be set up alone.
 */
export async function loadHubs(ids: readonly string[], signal: AbortSignal): Promise<void> {
  const isUnknown = (id: string) =>
    id !== '' && read(['records', 'devices', id]) === undefined && !isDeviceGone(id);
  for (let times = 0; times < 2 && !signal.aborted; times += 1)
    await Promise.all(ids.filter(isUnknown).map(id => fetch('device', id, { signal })));
}

/** Fetches the person's groups, and the hubs among their devices that are not loaded yet. Rejects without an answer. */
export async function loadMeshes(signal: AbortSignal): Promise<void> {
  const meshes = await fetch('meshes', undefined, { signal });
  signal.throwIfAborted();
  if (meshes === undefined) throw new Error('The groups of this person are not known');
  await loadHubs(
    Object.values(meshes).flatMap(({ bridge_device_id: id }) => id ?? []),
    signal,
  );
}

const recent = { seconds: 30 };

/** Loads the groups for a screen, which tells by itself what is missing. */
export async function loadMeshesOnce(signal: AbortSignal): Promise<void> {
  if (isFetchExpired('meshes', undefined, recent)) {
    await loadMeshes(signal).catch(failure => {
      if (!signal.aborted) error('The device groups are not loaded:', failure);
    });
  }
}

/** 0 and 65535 mean all devices, or none. */
const numberCount = 65_533;

/** A number for a device in a mesh, which none of the person's devices has. */
export function generateMeshDeviceId(): number {
  const members = Object.values(read('records.meshes', {})).flatMap(({ devices = [] }) => devices);
  const taken = new Set(members.map(member => Number(member.ble_device_id)));
  const free = Array.from({ length: numberCount }, (_, index) => index + 1).filter(
    number => !taken.has(number),
  );
  return free[Math.floor(Math.random() * free.length)] ?? 1;
}

/** The group's members with this one among them, once and under this number. */
export const withMember = (
  { devices = [] }: Pick<Mesh, 'devices'>,
  device_id: string,
  number: number,
): readonly MeshMember[] => [
  { device_id, ble_device_id: String(number) },
  ...devices.filter(member => member.device_id !== device_id),
];
