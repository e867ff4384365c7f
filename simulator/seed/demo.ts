import { describeZones } from '../cloud/resources/landscape';
import type { World } from '../world';
import { devices } from './devices';
import { seedGroups } from './groups';
import { withPhotos } from './photos';
import { seedPast } from './past';
import { people, seedPeople } from './people';
import { programs } from './programs';

const hourMs = 3_600_000;

const nameOf = ({ first_name, last_name, email }: (typeof people)['demo']) => ({
  first_name,
  last_name,
  email,
});

function seedAuthorizations({ tables }: World) {
  const grant = (device_id: string, person: (typeof people)['demo'], manage_users: boolean) =>
    tables.device_authorizations.put({
      id: `${device_id}_${person.id}`,
      device_id,
      user_id: person.id,
      ...nameOf(person),
      user: nameOf(person),
      abilities: { manage_users, control_device: true },
    });
  for (const { id } of Object.values(devices)) grant(id, people.demo, true);
  grant(devices.frontGarden.id, people.neighbour, false);
}

function seedFloodLogs({ tables, clock }: World) {
  const log = (device: (typeof devices)['cellar'], hoursAgo: number, message_type: string, data: object) =>
    tables.event_logs.put({
      id: `${device.id}_${hoursAgo}`,
      device_id: device.id,
      device_name: device.name,
      device_type: device.type,
      message_type,
      timestamp: clock.iso(-hoursAgo * hourMs),
      data,
    });
  log(devices.cellar, 5, 'battery_ok', { percent: devices.cellar.battery.percent });
  log(devices.cellar, 74, 'fs_alarm_change', { ...devices.cellar.status });
  log(devices.cellar, 75, 'fs_alarm_change', { ...devices.cellar.status, flood_alarm_status: 'alarm' });
  log(devices.laundry, 200, 'connection_status_change', { is_connected: true });
}

/** What the devices run is also the newest that there is. */
function seedFirmware({ tables, files }: World) {
  for (const { hardware_version, firmware_version } of Object.values(devices)) {
    const id = hardware_version.toLowerCase().replace('-', '_');
    const image = new Uint8Array(4_096).fill(Number(firmware_version));
    tables.firmware_versions.put({
      id,
      hardware_version: hardware_version.toLowerCase(),
      firmware_version,
      url: files.keep(image, `${id}.bin`),
      firmware_file: `${id}.bin`,
      firmware_file_size: image.length,
    });
  }
}

function seedPartners({ tables }: World) {
  const user_id = people.demo.id;
  const meter = { id: 'flume_meter', type: 2, name: 'Water meter', last_seen: new Date().toISOString() };
  const valve = { uid: 'main_valve', name: 'Main valve', motor_state: 'opened' };
  tables.flume_locations.put({ id: 'flume_home', user_id, name: 'Home', devices: [meter] });
  tables.derovive_locations.put({
    id: 'derovive_home',
    uid: 'home',
    user_id,
    name: 'Home',
    devices: [valve],
  });
}

/** An account worth looking at, with all its times told from today; and one without any device yet. */
export function seedDemo(world: World): void {
  const { tables, clock, faults } = world;
  seedPeople(world);
  for (const device of Object.values(devices)) {
    const told = clock.iso(device === devices.allotment ? -70 * hourMs : 0);
    const status = { status_updated_at: told, timestamp: told, ...device.status };
    const record = tables.devices.put(withPhotos({ ...device, status, last_connected_at: told }, world));
    describeZones(tables, record, new Map());
  }
  faults.add({ device: devices.allotment.mac_address, fault: 'offline' });
  for (const program of programs) tables.sprinkler_timer_programs.put(program);
  seedAuthorizations(world);
  seedGroups(world);
  seedFloodLogs(world);
  seedFirmware(world);
  seedPartners(world);
  seedPast(world);
}
