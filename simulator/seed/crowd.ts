import type { Simulator } from '../simulator';
import { newNetworkKey } from './groups';

/** Gives the demo garden so many more timers, and lists its flood sensors behind them: on a later page of devices. */
export function addTimers({ tables }: Simulator, count: number): void {
  for (let number = 1; number <= count; number++) {
    const mac_address = `0a1b2d${number.toString(16).padStart(6, '0')}`;
    tables.devices.put({
      id: `bed${number}`,
      type: 'sprinkler_timer',
      name: `Bed ${number}`,
      mac_address,
      hardware_version: 'RK42-0001',
      user_id: 'demo',
      num_stations: 6,
      zones: [{ station: 1, name: 'Bed' }],
      is_connected: true,
    });
  }
  for (const sensor of tables.devices.all.filter(({ type }) => type === 'flood_sensor')) {
    tables.devices.remove(sensor.id);
    tables.devices.put(sensor);
  }
}

/** A second hub at the other end of the demo garden, with a group of its own and nothing in it yet. */
export function addOrchardHub({ tables, clock }: Simulator): void {
  tables.devices.put({
    id: 'orchard_hub',
    type: 'bridge',
    name: 'Orchard hub',
    user_id: 'demo',
    mac_address: '0a1b2c0000f1',
    hardware_version: 'TL1G2-0001',
    firmware_version: '0031',
    mesh_id: 'orchard_mesh',
    is_connected: true,
    last_connected_at: clock.iso(),
  });
  tables.meshes.put({
    id: 'orchard_mesh',
    user_id: 'demo',
    ble_network_key: newNetworkKey(),
    bridge_device_id: 'orchard_hub',
    devices: [{ device_id: 'orchard_hub', ble_device_id: '7' }],
  });
}
