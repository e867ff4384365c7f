/*
 * Makes network keys and stores the two groups around the hub: a mesh with the greenhouse, and a
 * network with balcony, laundry and cellar. The keys belong to the groups, since seedDemo gives
 * these devices none.
 */
import type { World } from '../world';
import { devices } from './devices';
import { people } from './people';
import { randomBytes } from 'node:crypto';

/**
 * Sixteen random bytes make 24 characters of base64; each call gives a new key.
 */
export const newNetworkKey = () => randomBytes(16).toString('base64');

/**
 * Read while the module loads, so devices.ts must not import from here: in such a cycle devices
 * might not exist yet.
 */
const { hub, greenhouse, balcony, laundry, cellar } = devices;

/** The hub, and what reaches the cloud through it. */
export function seedGroups({ tables }: World): void {
  tables.meshes.put({
    id: hub.mesh_id,
    user_id: people.demo.id,
    name: 'Garden',
    ble_network_key: newNetworkKey(),
    bridge_device_id: hub.id,
    devices: [
      { device_id: hub.id, ble_device_id: '1' },
      { device_id: greenhouse.id, ble_device_id: '2' },
    ],
  });
  // Members are known by the last six digits of their MAC address: 0a1b2c000005 gives 000005 for
  // the balcony.
  tables.network_topologies.put({
    id: hub.network_topology_id,
    user_id: people.demo.id,
    network_key: newNetworkKey(),
    bridge_devices: [{ device_id: hub.id }],
    devices: [balcony, laundry, cellar].map(({ id, mac_address }) => ({
      device_id: id,
      network_device_id: mac_address.slice(6),
    })),
  });
}
