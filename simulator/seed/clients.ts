/*
 * Fills a world with 59 more account holders and their 241 sprinkler timers, all of which the
 * keeper may manage and control. For each client the account is created first, then each timer is
 * put, its owner entered and an authorization for the keeper added. Names, streets, positions and
 * MAC addresses are derived from the client's number, so they come out the same on every run,
 * while network keys are random. The devices are told to follow once, when all timers are in the
 * table.
 */
import type { DeviceRecord } from '@/schema/device';
import type { World } from '../world';
import { enterOwner } from '../cloud/owners';
import { newNetworkKey } from './groups';
import { people } from './people';
import { place } from './devices';
import { zonesOf } from './zones';

const firstNames = ['Ada', 'Bo', 'Cleo', 'Dan', 'Eve', 'Finn', 'Gia', 'Hugo', 'Ida', 'Jon'];
const lastNames = ['Adler', 'Brook', 'Clay', 'Dale', 'Elm', 'Ford'];
const streets = ['Hill Road', 'Mill Lane', 'Rose Street', 'Park Avenue', 'Lake View', 'Station Road'];

/** Every client has the first four. With those of the demo garden and the park the keeper has 266 to look after. */
const parts = ['Front garden', 'Back garden', 'Terrace', 'Driveway', 'Pool'];
const poolOwners = 5;

/**
 * The keeper makes a living of it: besides the demo garden there are the gardens of 59 more people, whose timers are
 * all called alike.
 */
export function addClients({ tables, accounts, clock, devices }: World): void {
  const told = clock.iso();
  const { first_name, last_name, email, id: keeper } = people.keeper;
  // Starts at 1, so 59 of the 60 possible full names are used and none comes twice: client 23 is
  // Dan Clay, from 23 % 10 = 3 and floor(23 / 10) = 2.
  for (let client = 1; client < firstNames.length * lastNames.length; client++) {
    const user_id = `client${client}`;
    const name = {
      first_name: firstNames[client % firstNames.length],
      last_name: lastNames[Math.floor(client / firstNames.length)],
    };
    accounts.create({ ...name, email: `${user_id}@tavlo.test`, password: 'green-garden' }, user_id);
    const street = `${client} ${streets[client % streets.length]}`;
    // A grid with twelve gardens to a row and a sixtieth of a degree between neighbours: client 23
    // stands in column 11 of row 1, both counted from 0.
    const coordinates = [-119.8 + (client % 12) / 60, 34.4 + Math.floor(client / 12) / 60] as const;
    // Clients 1 to 5 get five timers and the other 54 get four: 25 + 216 = 241. The index goes
    // into the id and the MAC address, which keeps the timers of one client apart.
    for (const [index, part] of parts.slice(0, client <= poolOwners ? 5 : 4).entries()) {
      const timer: DeviceRecord = {
        ...place,
        address: { ...place.address, street },
        location: { type: 'Point', coordinates },
        id: `${user_id}_${index}`,
        type: 'sprinkler_timer',
        name: part,
        user_id,
        mac_address: `0a1b2cc0${client.toString(16).padStart(2, '0')}0${index}`,
        hardware_version: 'RK42-0001',
        firmware_version: '0042',
        num_stations: 6,
        zones: zonesOf(['Grass', 'lawn'], ['Border', 'shrubs']),
        ble_network_key: newNetworkKey(),
        is_connected: true,
        last_connected_at: told,
        status: { run_mode: 'auto', rain_delay: 0, watering_status: null, rssi: -64, timestamp: told },
      };
      const device = tables.devices.put(timer);
      enterOwner(tables, device);
      tables.device_authorizations.put({
        id: `${device.id}_${keeper}`,
        device_id: device.id,
        user_id: keeper,
        first_name,
        last_name,
        user: { first_name, last_name, email },
        abilities: { manage_users: true, control_device: true },
      });
    }
  }
  devices.follow();
}
