import type { DeviceRecord, DeviceStatus, Zone } from '@/schema/device';
import { people } from './people';

/** The garden lies where the machine is, so that its times read as one expects. */
const place = {
  timezone: { timezone_id: Intl.DateTimeFormat().resolvedOptions().timeZone },
  address: { line_1: '12 Orchard Lane', city: 'Boulder', state: 'CO', postal_code: '80301', country: 'US' },
  location: { type: 'Point', coordinates: [-105.2705, 40.015] },
} as const;

const grass = { soil_type: 'loam', landscape_type: 'cool_season_turf', sun_shade: 'mostly_sunny' };

const zones = (names: readonly string[]): readonly Zone[] =>
  names.map((name, index) => ({ station: index + 1, name, ...(name.includes('lawn') ? grass : {}) }));

const idle: DeviceStatus = { run_mode: 'auto', rain_delay: 0, watering_status: null, rssi: -58 };

const frontZones = ['Front lawn', 'Side lawn', 'Roses', 'Herb bed', 'Hedge', 'Porch pots'];
const backZones = [
  'Terrace pots',
  'Upper lawn',
  'Lower lawn',
  'Vegetables',
  'Tomatoes',
  'Berries',
  'Apple trees',
  'Pear trees',
  'Shrubs',
  'Long hedge',
  'Pond edge',
  'Meadow',
];

const owned = { user_id: people.demo.id, ...place };

/** A hub's MAC address, and the text by which its devices name it. */
const hubMac = '0a1b2c000003';

export const devices = {
  frontGarden: {
    id: 'front_garden',
    type: 'sprinkler_timer',
    name: 'Front garden',
    mac_address: '0a1b2c000001',
    hardware_version: 'RK42-0001',
    firmware_version: '0042',
    num_stations: 6,
    zones: zones(frontZones),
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
    zones: zones(backZones),
    status: idle,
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
    zones: zones(['Greenhouse']),
    mesh_id: 'garden_mesh',
    device_gateway_topic: `${hubMac}-garden_mesh`,
    battery: { mv: 2_910, percent: 84 },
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
    zones: zones(['Planters', 'Window boxes']),
    network_topology_id: 'garden_network',
    battery: { mv: 2_640, percent: 37 },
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
    battery: { mv: 2_980, percent: 96 },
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
    battery: { mv: 2_870, percent: 71 },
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
    zones: zones(['Beans', 'Potatoes', 'Salad', 'Strawberries']),
    status: idle,
    ...owned,
  },
} satisfies Readonly<Record<string, DeviceRecord>>;
