/*
 * Fills a fresh world with the demo garden: accounts, devices, programs, authorizations, groups,
 * logs, firmware and the watering of past days. The simulator runs seedDemo when its options name
 * no other seed, and again at each reset. The fixed descriptions of devices and people come from
 * their own modules; here they get what depends on the moment, such as times, network keys and
 * photos. Most steps only write to the world's tables, but seedPast reads devices and programs
 * back from them, so it has to come after both.
 */
import { devices, orchard } from './devices';
import { newNetworkKey, seedGroups } from './groups';
import { people, seedPeople } from './people';
import { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import type { World } from '../world';
import { describeZones } from '../cloud/resources/landscape';
import { keepFirmware } from '../cloud/firmware';
import { keepLog } from '../cloud/reports';
import { landscapesOf } from './zones';
import { models } from '../devices/models';
import { programsFrom } from './programs';
import { seedEstate } from './estate';
import { seedPast } from './past';
import { stationFor } from '../cloud/weather-stations';
import { withPhotos } from './photos';

const hourMs = 3_600_000;

/**
 * Leaves out the person's id on purpose: the result is spread into an authorization after that
 * record's own id and would otherwise replace it.
 */
const nameOf = ({ first_name, last_name, email }: (typeof people)['demo']) => ({
  first_name,
  last_name,
  email,
});

function seedAuthorizations({ tables }: World) {
  // The id joins device and person, as in front_garden_keeper, so there is one id for each pair.
  // Everybody granted access here can control the device; manage_users is what sets the neighbour
  // apart from the owner and the keeper.
  const grant = (device_id: string, person: (typeof people)['demo'], manage_users: boolean) =>
    tables.device_authorizations.put({
      id: `${device_id}_${person.id}`,
      device_id,
      user_id: person.id,
      ...nameOf(person),
      user: nameOf(person),
      abilities: { manage_users, control_device: true },
    });
  for (const { id } of Object.values(devices)) {
    grant(id, people.demo, true);
    grant(id, people.keeper, true);
  }
  grant(devices.frontGarden.id, people.neighbour, false);
}

/** What people find when they look back. */
function seedLogs({ tables, clock }: World) {
  const { cellar, laundry, frontGarden } = devices;
  // Takes hours before now and turns them into a negative offset in milliseconds: 5 hours become
  // -18,000,000.
  const log = (device: DeviceRecord, hoursAgo: number, type: string, data: object) =>
    keepLog(tables, device, type, clock.iso(-hoursAgo * hourMs), data);
  log(cellar, 5, 'battery_ok', { percent: cellar.battery.percent });
  // Together with the next entry this tells of an alarm that began 75 hours ago and was over an
  // hour later. The status is the fixed one from the device list, without the timestamps that
  // seedDemo adds to the stored record.
  log(cellar, 74, 'fs_alarm_change', cellar.status);
  log(cellar, 75, 'fs_alarm_change', { ...cellar.status, flood_alarm_status: 'alarm' });
  log(laundry, 200, 'connection_status_change', { is_connected: true });
  log(frontGarden, 500, 'st_station_fault', { stations: [4] });
}

/** What the devices run is also the newest that there is, as is what comes out of the shop. Older ones remain. */
function seedFirmware(world: World) {
  const known = [...Object.values(devices), ...Object.values(models)];
  for (const { hardware_version, firmware_version } of known) {
    // Turns '0042' into 42, which yields versions 40, 41 and 42. The filter matters for low
    // numbers: a newest version of 1 would give -1, 0 and 1, and only 1 is kept. Devices with the
    // same hardware, such as laundry and cellar, lead to the same versions being passed on twice.
    const newest = Number(firmware_version);
    const versions = [newest - 2, newest - 1, newest].filter(version => version > 0);
    for (const version of versions) keepFirmware(world, hardware_version, version);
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
  // Devices are put in the order in which they are listed. When the loop reaches laundry, the
  // park's 17 timers are put first.
  for (const device of Object.values(devices)) {
    // Of all that the keeper looks after, the flood sensors come last.
    if (device === devices.laundry) seedEstate(world);
    // The allotment was last heard 70 hours ago. This time also ends up in its status, where
    // seedPast reads it and leaves out waterings that ended later.
    const told = clock.iso(device === devices.allotment ? -70 * hourMs : 0);
    const status = { status_updated_at: told, timestamp: told, ...device.status };
    // What belongs to a group shares the group's key.
    const key =
      'network_topology_id' in device || 'mesh_id' in device ? {} : { ble_network_key: newNetworkKey() };
    const record = tables.devices.put(
      withPhotos(
        { ...device, ...key, status, last_connected_at: told, weather_station_id: stationFor(device) },
        world,
      ),
    );
    // Uses the record that put returned. A device without zones, such as the hub, yields an empty
    // map.
    describeZones(tables, record, landscapesOf(record.zones));
  }
  // Put on its own because it belongs to the grower: it is not in the device list, so
  // seedAuthorizations gives neither the demo owner nor the keeper access to it.
  tables.devices.put({ ...orchard, last_connected_at: clock.iso() });
  // The zone decides which weekday counts as today, and the programs count their days from there.
  const zone = devices.frontGarden.timezone.timezone_id;
  for (const program of programsFrom(DateTime.fromMillis(clock.now(), { zone }))) {
    tables.sprinkler_timer_programs.put(program);
  }
  seedAuthorizations(world);
  seedGroups(world);
  seedLogs(world);
  seedFirmware(world);
  seedPartners(world);
  seedPast(world);
  // From here on the devices are there.
  faults.add({ device: devices.allotment.mac_address, fault: 'offline' });
}
