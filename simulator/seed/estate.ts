/*
 * Adds the 17 timers of a park to the world under the keeper's name, and can later hand them over
 * to the owner of the demo garden. Both functions go through the same list and derive the ids from
 * the names, which is how joinEstate finds what seedEstate stored; it therefore has to run second.
 */
import { landscapesOf, zonesOf } from './zones';
import type { DeviceRecord } from '@/schema/device';
import type { World } from '../world';
import { describeZones } from '../cloud/resources/landscape';
import { enterOwner } from '../cloud/owners';
import { newNetworkKey } from './groups';
import { people } from './people';
import { place } from './devices';

const names = [
  'Boat house',
  'Bowling club',
  'Car park',
  'Chapel',
  'Cricket field',
  'Duck pond',
  'Entrance',
  'Fountain',
  'Kiosk',
  'Monument',
  'Museum',
  'Playground',
  'Riverside',
  'Skate park',
  'Tennis court',
  'Tower',
  'Vineyard',
];

/**
 * Replaces the first space only, which is enough for names of one or two words: 'Boat house'
 * becomes boat_house. Ids share one table with the demo garden, so a name like 'Greenhouse' would
 * clash.
 */
const idOf = (name: string) => name.toLowerCase().replace(' ', '_');

/** The timers of a whole park: with those of the demo garden they are more than a page of the cloud's list holds. */
export function seedEstate({ tables, clock }: World): void {
  for (const [index, name] of names.entries()) {
    const told = clock.iso();
    const timer: DeviceRecord = {
      ...place,
      id: idOf(name),
      type: 'sprinkler_timer',
      name,
      user_id: people.keeper.id,
      mac_address: `0a1b2c0001${(index + 1).toString(16).padStart(2, '0')}`,
      hardware_version: 'RK42-0001',
      firmware_version: '0042',
      num_stations: 6,
      zones: zonesOf(['Grass', 'lawn'], ['Border', 'shrubs']),
      ble_network_key: newNetworkKey(),
      last_connected_at: told,
      status: { run_mode: 'auto', rain_delay: 0, watering_status: null, rssi: -64, timestamp: told },
    };
    describeZones(tables, tables.devices.put(timer), landscapesOf(timer.zones));
    enterOwner(tables, timer);
  }
}

/** The owner of the demo garden owns the park, too. */
export function joinEstate({ tables }: World): void {
  for (const name of names) {
    const device = tables.devices.merge(idOf(name), { user_id: people.demo.id });
    // Clears every authorization of the timer, the keeper's included, before the new owner is
    // entered.
    tables.device_authorizations.removeWhere(({ device_id }) => device_id === device.id);
    enterOwner(tables, device);
  }
}
