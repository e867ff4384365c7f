/*
 * Describes a device record from the outside in: its zones, status, accessories, sensors, pumps
 * and place each have a reader, and the device reader puts them together. A part that makes no
 * sense is dropped at its own level, so the rest of the device stays usable. The order of the
 * constants matters, because record takes the read function of each field at once: a reader has to
 * stand above those that use it, or loading the module fails.
 */
import type {
  Alert,
  CellularNetworkStatus,
  DeviceRecord,
  DeviceStatus,
  FlowSensor,
  GeoLocation,
  Pump,
  ScheduledMode,
  SmartAccessory,
  Zone,
} from '@/schema/device';
import {
  type Reader,
  amount,
  count,
  either,
  flag,
  list,
  moment,
  needed,
  number,
  only,
  orElse,
  record,
  row,
  text,
  word,
} from './forms';
import { flowData, wateringStatus } from './watering';
import { landscapeFigures } from './landscape';

/**
 * Loses just the entries that are no numbers: [1, 'x', 3] is read as [1, 3].
 */
const numbers = list(number);

/**
 * Without a station a zone is dropped from its list, since nothing else tells which one it is. The
 * catch cups are a row: [10, null, 12] costs all the volumes, where the lists of ids would lose
 * one entry.
 */
export const zone: Reader<Zone> = record<Zone>({
  station: needed(count),
  name: text,
  image_url: text,
  geometry: record({ type: text, radius: amount, length: amount, width: amount, angle: amount }),
  pump_ids: numbers,
  rain_sensor_ids: numbers,
  flow_sensor_ids: numbers,
  smart_watering_enabled: flag,
  soil_type: text,
  landscape_type: text,
  sprinkler_type: text,
  sun_shade: text,
  drought_level: text,
  slope_grade: number,
  slope_type: text,
  rainfall_type: text,
  set_landscape_description: landscapeFigures,
  num_sprinklers: count,
  catch_cup_volumes: row(amount),
  catch_cup_run_time: amount,
  flow_data: flowData,
  image_data: text,
});

export const alert = record<Alert>({
  alert: needed(text),
  alert_at: moment,
  stations: numbers,
  smart_accessories: numbers,
  index: count,
  type: word,
});

/**
 * Signal strengths are read as numbers and not as amounts, which would leave out anything below
 * zero.
 */
export const cellularNetworkStatus = record<CellularNetworkStatus>({
  network_type: text,
  network_operator: text,
  is_asleep: flag,
  rssi: number,
  rsrq: number,
  imsi: text,
  imei: text,
  ip_address: text,
  time_to_connect: number,
  num_socket_disconnects: number,
  num_network_disconnects: number,
});

/**
 * No field is needed, so even an empty status is one. The rain sensors count as a whole, and one
 * bad entry takes them all; station faults and alerts lose only the entry itself.
 */
export const deviceStatus = record<DeviceStatus>({
  status_updated_at: moment,
  run_mode: word,
  watering_status: wateringStatus,
  rain_delay: number,
  rain_delay_started_at: moment,
  rain_delay_cause: text,
  rain_delay_weather_type: text,
  rain_sensors: row(text),
  station_faults: numbers,
  alerts: list(alert),
  rssi: number,
  timestamp: moment,
  temp_f: number,
  flood_alarm_status: word,
  temp_alarm_status: word,
  last_flood_alarm_at: moment,
  last_temp_alarm_at: moment,
  cellular_network_status: cellularNetworkStatus,
});

/**
 * With no needed field, only what is no plain object fails as a whole. In the list below, [null,
 * accessory] becomes [{}, accessory], so the second keeps its place, and no flaw is noted for the
 * first.
 */
const smartAccessory = record<SmartAccessory>({
  type: text,
  serial_number: text,
  is_connected: flag,
  firmware_version: text,
  stations_map: numbers,
  stations_present: numbers,
  flow_sensor_bitmap: number,
});

/** Alerts name them by their places: one that can't be read keeps its own. */
export const smartAccessories = list(orElse(smartAccessory, {}));

/**
 * The id is needed because edits are merged sensor by sensor under it. An offset may be negative.
 */
export const flowSensor = record<FlowSensor>({
  flow_sensor_id: needed(number),
  k_value: number,
  offset: number,
  brand: text,
  model: text,
});

/**
 * Delays and times start at zero: one of -5 is left out, and the pump stays.
 */
export const pump = record<Pump>({
  pump_id: needed(number),
  pump_start_delay_sec: amount,
  pump_interzone_delay_sec: amount,
  max_run_till_recharge_sec: amount,
  recharge_fill_delay_sec: amount,
});

export const sleepSettings = list(
  record<{ time_to_wake_mins_from_midnight?: number; time_to_sleep_mins_from_midnight?: number }>({
    time_to_wake_mins_from_midnight: amount,
    time_to_sleep_mins_from_midnight: amount,
  }),
);

/** A place on the earth; half of one is none. */
const coordinates = only<NonNullable<GeoLocation['coordinates']>>(value => {
  // What is no list gives two undefined halves, and both fail the test below. Longitude comes
  // first.
  const [longitude, latitude] = Array.isArray(value) ? (value as readonly unknown[]) : [];
  // The limits themselves pass, NaN does not.
  const isWithin = (degrees: unknown, most: number) =>
    typeof degrees === 'number' && Math.abs(degrees) <= most;
  // With [-111.9, 40.7] both halves fit; turned round, -111.9 is too much for a latitude and the
  // pair is left out.
  return isWithin(longitude, 180) && isWithin(latitude, 90);
});

/**
 * Bad coordinates go alone, so a location may be left with nothing but its type.
 */
export const geoLocation = record<GeoLocation>({ type: text, coordinates });

/** A day that was taken out again is an empty text. */
const dayOrNone = either(
  moment,
  only<''>(value => value === ''),
);

/**
 * The empty day passes as a value and is not deleted like a missing one, because record compares
 * with undefined and not with what is falsy.
 */
const scheduledMode = record<ScheduledMode>({ at: dayOrNone, repeat_every_year: flag });

/**
 * Only the id is needed. A field that isn't listed here stays in the record and adds no flaw.
 */
export const device = record<DeviceRecord>({
  id: needed(text),
  type: word,
  name: text,
  user_id: text,
  user: record({ id: text, first_name: text, last_name: text }),
  mac_address: text,
  hardware_version: text,
  firmware_version: text,
  update_firmware_version_to: text,
  device_model: text,
  num_stations: count,
  zones: list(zone),
  location_name: text,
  address: record({
    street: text,
    'line-2': text,
    city: text,
    state: text,
    postal_code: text,
    country: text,
  }),
  location: geoLocation,
  full_location: record({
    geometry: record({ location: record({ lat: number, lng: number }) }),
  }),
  timezone: record({ timezone_id: text }),
  weather_station_id: text,
  set_weather_station: text,
  weather_delay_thresholds: record({
    precip_prob: number,
    precip_in: number,
    wind_speed_mph: number,
    freeze_temp_f: number,
  }),
  image_url: text,
  image_data: text,
  mesh_id: text,
  network_topology_id: text,
  network_interface: word,
  device_gateway_topic: text,
  ble_network_key: text,
  is_connected: flag,
  created_at: moment,
  last_connected_at: moment,
  cellular_settings: record({ sleep_settings: sleepSettings }),
  battery: record({ mv: number, percent: number, charging: flag }),
  smart_accessories: smartAccessories,
  flow_sensors: list(flowSensor),
  pumps: list(pump),
  local_ui_settings: record({ ui_lockout_enabled: flag, ui_lights_enabled: flag }),
  manual_preset_runtime_sec: amount,
  water_sense_mode: word,
  flume_device_id: text,
  notes: text,
  auto_shutoff: flag,
  temp_alarm_thresholds: record({ high_temp_f: number, low_temp_f: number }),
  restricted_frequency: record({
    type: word,
    days: numbers,
    restricted_times: list(record({ start_time: text, stop_time: text })),
  }),
  smart_watering_enabled: flag,
  suggested_start_time: text,
  scheduled_modes: record({ auto: scheduledMode, off: scheduledMode }),
  force_attributes: flag,
  status: deviceStatus,
});
