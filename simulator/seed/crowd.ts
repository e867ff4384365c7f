import type { Simulator } from '../simulator';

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
