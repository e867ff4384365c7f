/*
 * Describes the devices of the demo garden and one timer of another owner as plain constants,
 * without network keys or times of last contact, which seedDemo adds when it stores them. The ids,
 * MAC addresses and group names given here are read again by the seeding of groups, logs and
 * authorizations, so a change carries over to those. The programs, however, name their devices by
 * literal ids such as 'front_garden' and have to be changed along with them. The place is shared
 * further still: the timers of the park and of the keeper's clients start from it, and the latter
 * replace street and location.
 */
import type { DeviceRecord, DeviceStatus, Zone } from '@/schema/device';
import { people } from './people';
import { zonesOf } from './zones';

/** The garden lies by a mild coast, but in the time zone of the machine, so that its times read as one expects. */
export const place = {
  timezone: { timezone_id: Intl.DateTimeFormat().resolvedOptions().timeZone },
  address: {
    street: '12 Orchard Lane',
    city: 'Santa Barbara',
    state: 'CA',
    postal_code: '93101',
    country: 'US',
  },
  location: { type: 'Point', coordinates: [-119.6982, 34.4208] },
} as const;

/**
 * One object shared by several timers, so it must not be changed in place. The back garden spreads
 * it into a status of its own to add a rain sensor.
 */
const idle: DeviceStatus = { run_mode: 'auto', rain_delay: 0, watering_status: null, rssi: -58 };

/** A zone behind the flow meter, with what was measured of it. */
const measured = (gpm: number, pump: number): Partial<Zone> => ({
  pump_ids: [pump],
  rain_sensor_ids: [0],
  flow_sensor_ids: [0],
  flow_data: { flow_rate_gpm: gpm },
});

/**
 * Spread at the end of each entry in the list below, so its owner and place win over fields of the
 * same name written earlier. A device that should lie elsewhere needs its own values after the
 * spread.
 */
const owned = { user_id: people.demo.id, ...place };

/** A hub's MAC address, and the text by which its devices name it. */
const hubMac = '0a1b2c000003';

/**
 * The order counts, because seedDemo stores the entries as listed and brings in the park when it
 * comes to laundry. A mesh_id or network_topology_id makes a device part of a group and keeps it
 * from getting a key of its own; the hub has both, as it serves the greenhouse in one and balcony,
 * laundry and cellar in the other. Each timer lists as many zones as num_stations says. Battery
 * figures agree with each other: percent is (mv - 2000) / 10, so 2,840 mV goes with 84.
 */
export const devices = {
  frontGarden: {
    id: 'front_garden',
    type: 'sprinkler_timer',
    name: 'Front garden',
    mac_address: '0a1b2c000001',
    hardware_version: 'RK42-0001',
    firmware_version: '0042',
    num_stations: 6,
    zones: zonesOf(
      ['Front lawn', 'lawn'],
      ['Side lawn', 'lawn'],
      ['Roses', 'shrubs'],
      ['Herb bed', 'bed'],
      ['Hedge', 'shrubs'],
      ['Porch pots', 'bed'],
    ),
    status: idle,
    ...owned,
  },
  backGarden: {
    id: 'back_garden',
    type: 'sprinkler_timer',
    name: 'Back garden',
    mac_address: '0a1b2c000002',
    hardware_version: 'JNV-0001',
    firmware_version: '0017',
    num_stations: 12,
    network_interface: 'wifi',
    zones: zonesOf(
      ['Terrace pots', 'bed', measured(0.8, 0)],
      ['Upper lawn', 'lawn', measured(7.4, 0)],
      ['Lower lawn', 'lawn', measured(8.1, 0)],
      ['Vegetables', 'bed', measured(2.6, 0)],
      ['Tomatoes', 'bed', measured(1.4, 0)],
      ['Berries', 'shrubs', measured(1.9, 0)],
      ['Apple trees', 'trees', measured(2.2, 1)],
      ['Pear trees', 'trees', measured(2.1, 1)],
      ['Shrubs', 'shrubs', measured(1.7, 1)],
      ['Long hedge', 'shrubs', measured(3.3, 1)],
      ['Pond edge', 'shrubs', measured(1.2, 1)],
      ['Meadow', 'meadow', measured(9.6, 1)],
    ),
    pumps: [
      { pump_id: 0, pump_start_delay_sec: 15, pump_interzone_delay_sec: 5 },
      { pump_id: 1, pump_start_delay_sec: 60, pump_interzone_delay_sec: 10 },
    ],
    flow_sensors: [{ flow_sensor_id: 0, brand: 'Rillwell', model: 'RW-100', k_value: 0.261, offset: 0.28 }],
    status: { ...idle, rain_sensors: ['dry'] },
    ...owned,
  },
  hub: {
    id: 'garden_hub',
    type: 'bridge',
    name: 'Garden hub',
    mac_address: hubMac,
    hardware_version: 'TL1G2-0001',
    firmware_version: '0031',
    mesh_id: 'garden_mesh',
    network_topology_id: 'garden_network',
    status: { rssi: -49 },
    ...owned,
  },
  greenhouse: {
    id: 'greenhouse',
    type: 'sprinkler_timer',
    name: 'Greenhouse',
    mac_address: '0a1b2c000004',
    hardware_version: 'DP41-0001',
    firmware_version: '0028',
    num_stations: 1,
    zones: zonesOf(['Greenhouse', 'bed']),
    mesh_id: 'garden_mesh',
    device_gateway_topic: `${hubMac}-garden_mesh`,
    battery: { mv: 2_840, percent: 84 },
    status: idle,
    ...owned,
  },
  balcony: {
    id: 'balcony',
    type: 'sprinkler_timer',
    name: 'Balcony',
    mac_address: '0a1b2c000005',
    hardware_version: 'DP52-0001',
    firmware_version: '0009',
    num_stations: 2,
    zones: zonesOf(['Planters', 'bed'], ['Window boxes', 'bed']),
    network_topology_id: 'garden_network',
    battery: { mv: 2_370, percent: 37 },
    status: idle,
    ...owned,
  },
  laundry: {
    id: 'laundry',
    type: 'flood_sensor',
    name: 'Laundry room',
    location_name: 'Laundry room',
    mac_address: '0a1b2c000006',
    hardware_version: 'WD1-0001',
    firmware_version: '0012',
    network_topology_id: 'garden_network',
    battery: { mv: 2_960, percent: 96 },
    status: { flood_alarm_status: 'ok', temp_alarm_status: 'ok', temp_f: 68, rssi: -61 },
    ...owned,
  },
  cellar: {
    id: 'cellar',
    type: 'flood_sensor',
    name: 'Cellar',
    location_name: 'Next to the boiler',
    mac_address: '0a1b2c000007',
    hardware_version: 'WD1-0001',
    firmware_version: '0012',
    network_topology_id: 'garden_network',
    battery: { mv: 2_710, percent: 71 },
    status: { flood_alarm_status: 'ok', temp_alarm_status: 'ok', temp_f: 57, rssi: -74 },
    ...owned,
  },
  allotment: {
    id: 'allotment',
    type: 'sprinkler_timer',
    name: 'Allotment',
    mac_address: '0a1b2c000008',
    hardware_version: 'RK41G2-0001',
    firmware_version: '0036',
    num_stations: 4,
    zones: zonesOf(['Beans', 'bed'], ['Potatoes', 'bed'], ['Salad', 'bed'], ['Strawberries', 'bed']),
    status: idle,
    ...owned,
  },
} satisfies Readonly<Record<string, DeviceRecord>>;

/** One of the first timers with Wi-Fi. Its owner has no other device. */
export const orchard = {
  id: 'orchard',
  type: 'sprinkler_timer',
  name: 'Orchard',
  mac_address: '0a1b2c000009',
  hardware_version: 'RK41-0001',
  firmware_version: '0024',
  num_stations: 3,
  zones: zonesOf(['Cherries', 'trees'], ['Plums', 'trees'], ['Currants', 'shrubs']),
  status: idle,
  ...place,
  user_id: people.grower.id,
} satisfies DeviceRecord;
