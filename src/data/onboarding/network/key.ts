import { generateMeshDeviceId, getBridgedMeshes, loadHubs, withMember } from '@/data/networking/meshes';
import { joinOwnTopology, ownTopology } from '@/data/onboarding/network/own-topology';
import { read, write } from '@/db/core';
import type { Mesh } from '@/schema/records';
import type { NetworkStep } from '@/schema/network';
import type { OnboardingDevice } from '@/schema/onboarding';
import { currentDevice } from './line';
import { deviceIsa } from '@/models/device-models';
import { fetch } from '@/data/fetch';
import { isEqual } from '@/util/equal';
import { passSignal } from '../pass';
import { randomNetworkKey } from '@/lib/ble/core';
import { saveCurrentDevice } from '../save-device';
import { saveMesh } from '@/data/networking/save-group';

const path = 'onboarding.step-state.network-connect';

export const networkState = (): NetworkStep => read(path, {});

export const keep = (news: NetworkStep): void => write(path, { ...networkState(), ...news });

const isHub = (device: OnboardingDevice) => deviceIsa(device, 'device-feature/mesh-bridge');

/** Whether the device can join one of the person's hubs, whose key it then gets. */
export const canJoinHub = (device: OnboardingDevice): boolean =>
  deviceIsa(device, 'comm-model/ble-mesh') &&
  networkState()['alone?'] !== true &&
  getBridgedMeshes().length > 0;

/** Whether the device has a group of its own: as the hub of others, or because there is no hub. */
export const hasOwnMesh = (device: OnboardingDevice): boolean =>
  isHub(device) || (deviceIsa(device, 'comm-model/ble-mesh') && !canJoinHub(device));

/** The device may be in a group without knowing it: the cloud made one, and its answer got lost. */
const meshWith = ({ id }: OnboardingDevice): Mesh | undefined =>
  Object.values(read('records.meshes', {})).find(({ devices = [] }) =>
    devices.some(({ device_id }) => device_id === id),
  );

/** The group from an earlier attempt, or from before a reset: with a new one, those in it would lose their hub. */
function knownMesh(device: OnboardingDevice): Mesh | undefined {
  const mesh = read(['records', 'meshes', device.mesh_id ?? '']) ?? meshWith(device);
  const isOwn = isHub(device)
    ? mesh?.bridge_device_id === device.id
    : mesh?.devices?.every(member => member.device_id === device.id);
  return isOwn === true ? mesh : undefined;
}

async function keyFor(device: OnboardingDevice): Promise<string> {
  const known = deviceIsa(device, 'device-feature/uses-network-topology')
    ? (await ownTopology()).network_key
    : (knownMesh(device)?.ble_network_key ?? device.ble_network_key);
  return known ?? randomNetworkKey();
}

function numberFor(device: OnboardingDevice): number {
  const member = knownMesh(device)?.devices?.find(({ device_id }) => device_id === device.id);
  return member?.ble_device_id === undefined ? generateMeshDeviceId() : Number(member.ble_device_id);
}

/** Chooses the key that will open the device, once in a pass. */
export async function chooseKey(signal: AbortSignal): Promise<void> {
  const device = currentDevice();
  if (networkState()['network-key'] === undefined && !canJoinHub(device)) {
    const key = await keyFor(device);
    signal.throwIfAborted();
    keep({ 'network-key': key });
  }
  if (networkState()['mesh-device-id'] === undefined && deviceIsa(device, 'device-feature/uses-mesh')) {
    keep({ 'mesh-device-id': numberFor(device) });
  }
}

/** The cloud has the key before the device does: whoever loses it has to reset the device. */
export async function saveKey(): Promise<void> {
  const ble_network_key = networkState()['network-key'];
  if (currentDevice().ble_network_key === ble_network_key) return;
  // Who cancels this attempt may try again in the same set-up, and then needs the key that the cloud has.
  const pass = passSignal();
  const saved = await saveCurrentDevice({ ble_network_key });
  pass.throwIfAborted();
  keep({ 'network-key': saved.ble_network_key ?? ble_network_key });
}

/** Puts the device into the group of that id, as it is by now, or into a new one, and notes which it is. */
export async function saveMembership(
  groupId: string | undefined,
  changes: Partial<Mesh>,
  signal: AbortSignal,
): Promise<void> {
  const { id = '', mesh_id } = currentDevice();
  const mesh = groupId === undefined ? {} : await fetch('mesh', groupId, { signal });
  // Without an answer nobody knows who has joined it since.
  if (mesh === undefined) throw new Error('The group is not known');
  const devices = withMember(mesh, id, networkState()['mesh-device-id'] ?? 0);
  const saved = await saveMesh({ ...mesh, ...changes, devices }, signal);
  if (saved.id === mesh_id) return;
  const pass = passSignal();
  const { mesh_id: now = saved.id } = await saveCurrentDevice({ mesh_id: saved.id });
  pass.throwIfAborted();
  if (now === saved.id) return;
  // Those were for a group of its own: the next attempt takes the key and the number that it has in the other one.
  if (groupId === undefined) keep({ 'network-key': undefined, 'mesh-device-id': undefined });
  throw new Error('Another phone has put the device into another group');
}

/** A group with the device alone in it: that of a new hub, or of a hose timer without one. */
export async function saveOwnMesh(signal: AbortSignal): Promise<void> {
  const device = currentDevice();
  const known = knownMesh(device);
  const changes = {
    ble_network_key: networkState()['network-key'],
    ...(isHub(device) && { bridge_device_id: device.id }),
  };
  const isNoted = known !== undefined && known.id === device.mesh_id;
  if (!isNoted || !isEqual({ ...known, ...changes }, known)) await saveMembership(known?.id, changes, signal);
}

/** Takes the device into the person's network. The hubs in there are known from then on. */
export async function joinNetwork(signal: AbortSignal): Promise<void> {
  const { id = '', ...device } = currentDevice();
  const { id: network_topology_id, bridge_devices = [] } = await joinOwnTopology({ ...device, id }, signal);
  await loadHubs(
    bridge_devices.map(({ device_id }) => device_id),
    signal,
  );
  if (device.network_topology_id !== network_topology_id) await saveCurrentDevice({ network_topology_id });
}
