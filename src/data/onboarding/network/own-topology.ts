import { findOne, read } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { NetworkTopology } from '@/schema/records';
import { deviceIsa } from '@/models/device-models';
import { fetch } from '@/data/fetch';
import { randomNetworkKey } from '@/lib/ble/core';
import { saveNetworkTopology } from '@/data/networking/save-group';

const ofUser = (user_id: string) => findOne('records.network_topologies', { user_id });

/** Asks the cloud for the person's network. Rejects when it doesn't answer: they may have one all the same. */
async function askFor(user_id: string): Promise<NetworkTopology | undefined> {
  const known = ofUser(user_id);
  // Whoever joins it goes into the newest one: an older one lacks devices that other phones have added since.
  const newest = known && (await fetch('network_topology', known.id));
  if (newest !== undefined) return newest;
  const all = await fetch('network_topologies');
  if (all === undefined) throw new Error('The networks of this person are not known');
  return Object.values(all).find(topology => topology.user_id === user_id);
}

async function findOrMake(user_id: string): Promise<NetworkTopology> {
  const topology = await askFor(user_id);
  if (topology?.network_key !== undefined) return topology;
  return saveNetworkTopology({ ...topology, user_id, network_key: randomNetworkKey() });
}

let underWay: { readonly user_id: string; readonly found: Promise<NetworkTopology> } | undefined;

/**
 * The person's one network: all devices in it are opened by the same key, so a second one would shut them out. It is
 * made only when the cloud has said that there is none, and once however many ask.
 */
export function ownTopology(): Promise<NetworkTopology> {
  const user_id = read('common.session.user_id');
  if (user_id === undefined) return Promise.reject(new Error('Nobody is signed in'));
  if (underWay?.user_id === user_id) return underWay.found;
  const found = findOrMake(user_id).finally(() => {
    if (underWay?.found === found) underWay = undefined;
  });
  underWay = { user_id, found };
  return found;
}

const isMember = ({ devices = [], bridge_devices = [] }: NetworkTopology, { id }: DeviceRecord) =>
  [...devices, ...bridge_devices].some(member => member.device_id === id);

/** Takes the device into the network, as a hub or as one of those behind a hub, and gives the network as it is then. */
export async function joinOwnTopology(device: DeviceRecord, signal: AbortSignal): Promise<NetworkTopology> {
  const topology = await ownTopology();
  signal.throwIfAborted();
  if (isMember(topology, device)) return topology;
  const { devices = [], bridge_devices = [] } = topology;
  const { id: device_id, mac_address = '' } = device;
  const member = deviceIsa(device, 'comm-model/wifi')
    ? { bridge_devices: [...bridge_devices, { device_id }] }
    : { devices: [...devices, { device_id, network_device_id: mac_address.slice(6) }] };
  return saveNetworkTopology({ ...topology, devices, bridge_devices, ...member }, signal);
}
