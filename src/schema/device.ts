import type { FlowData, WateringStatus } from './watering';
import type { LandscapeDescription } from './landscape';
import type { OrNewer } from './newer';

/** One watering station of a device; stations are numbered from 1 and kept in that order. */
export interface Zone {
  readonly station: number;
  readonly name?: string;
  readonly image_url?: string;
  readonly geometry?: ZoneGeometry;
  readonly pump_ids?: readonly number[];
  readonly rain_sensor_ids?: readonly number[];
  readonly flow_sensor_ids?: readonly number[];
  readonly smart_watering_enabled?: boolean;
  /** The keys of the landscape tables that describe the zone. */
  readonly soil_type?: string | null;
  readonly landscape_type?: string | null;
  readonly sprinkler_type?: string | null;
  readonly sun_shade?: string | null;
  readonly drought_level?: string | null;
  readonly slope_grade?: number | null;
  /** Only zones of controllers have these two. */
  readonly slope_type?: string | null;
  readonly rainfall_type?: string | null;
  /** Figures of its ground and plants on their way to the cloud, which keeps them in a record of their own. */
  readonly set_landscape_description?: Partial<LandscapeDescription>;
  readonly num_sprinklers?: number;
  readonly catch_cup_volumes?: readonly number[];
  /** Minutes. */
  readonly catch_cup_run_time?: number;
  readonly flow_data?: FlowData;
  /** A photo just taken, as base64; only in an edited copy until it is saved. */
  readonly image_data?: string;
}

export interface ZoneGeometry {
  readonly type?: string;
  readonly radius?: number;
  readonly length?: number;
  readonly width?: number;
  readonly angle?: number;
}

export interface DeviceTimezone {
  readonly timezone_id?: string;
}

export interface Address {
  readonly street?: string;
  readonly 'line-2'?: string;
  readonly city?: string;
  readonly state?: string;
  readonly postal_code?: string;
  readonly country?: string;
}

/** The times of day between which a timer must not water, as "HH:MM". Half of one is not valid. */
export interface TimeWindow {
  readonly start_time?: string;
  readonly stop_time?: string;
}

/** When a timer may water: on these weekdays (0 is Sunday), or on even or odd days of the month. */
export interface WateringRestrictions {
  readonly type?: OrNewer<'days' | 'even' | 'odd'>;
  readonly days?: readonly number[];
  readonly restricted_times?: readonly TimeWindow[];
}

/** A position as the cloud keeps it: longitude first. */
export interface GeoLocation {
  readonly type?: string;
  readonly coordinates?: readonly [longitude: number, latitude: number];
}

export interface Battery {
  readonly mv?: number;
  readonly percent?: number;
  readonly charging?: boolean;
}

export interface SmartAccessory {
  /** "flow-meter-valve" for a valve that measures its water. */
  readonly type?: string;
  readonly serial_number?: string;
  readonly is_connected?: boolean;
  readonly firmware_version?: string;
  /** The stations that it serves and those that it has outputs for, counted from 0. */
  readonly stations_map?: readonly number[];
  readonly stations_present?: readonly number[];
  readonly flow_sensor_bitmap?: number;
}

export interface FlowSensor {
  readonly flow_sensor_id: number;
  readonly k_value?: number;
  readonly offset?: number;
  readonly brand?: string;
  readonly model?: string;
}

export interface Pump {
  readonly pump_id: number;
  readonly pump_start_delay_sec?: number;
  readonly pump_interzone_delay_sec?: number;
  readonly max_run_till_recharge_sec?: number;
  readonly recharge_fill_delay_sec?: number;
}

export interface ScheduledMode {
  /** ISO date-time of the day the mode begins; an empty text when unset. */
  readonly at?: string;
  readonly repeat_every_year?: boolean;
}

export interface CellularSettings {
  readonly sleep_settings?: readonly {
    readonly time_to_wake_mins_from_midnight?: number;
    readonly time_to_sleep_mins_from_midnight?: number;
  }[];
}

export interface CellularNetworkStatus {
  readonly network_type?: string;
  readonly network_operator?: string;
  readonly is_asleep?: boolean;
  readonly rssi?: number;
  readonly rsrq?: number;
  readonly imsi?: string;
  readonly imei?: string;
  readonly ip_address?: string;
  readonly time_to_connect?: number;
  readonly num_socket_disconnects?: number;
  readonly num_network_disconnects?: number;
}

/** A fault of the device as people see it. */
export interface Alert {
  /** The fault's name, such as "station_fault". */
  readonly alert: string;
  readonly alert_at?: string;
  readonly stations?: readonly number[];
  /** Positions in the device's list of smart accessories. */
  readonly smart_accessories?: readonly number[];
  /** Where the alert stands in the list it came from, and which list that is. */
  readonly index?: number;
  readonly type?: 'active' | 'history';
}

export type RunMode = 'auto' | 'manual' | 'off';
export type DeviceType = 'sprinkler_timer' | 'flood_sensor' | 'bridge';

/** What the device last reported of itself. */
export interface DeviceStatus {
  readonly status_updated_at?: string;
  readonly run_mode?: OrNewer<RunMode>;
  readonly watering_status?: WateringStatus | null;
  readonly rain_delay?: number;
  readonly rain_delay_started_at?: string;
  readonly rain_delay_cause?: string;
  readonly rain_delay_weather_type?: string;
  readonly rain_sensors?: readonly string[];
  readonly station_faults?: readonly number[];
  readonly alerts?: readonly Alert[];
  readonly rssi?: number;
  readonly timestamp?: string;
  readonly temp_f?: number;
  readonly flood_alarm_status?: OrNewer<'ok' | 'alarm'>;
  readonly temp_alarm_status?: OrNewer<'ok' | 'high_temp_alarm' | 'low_temp_alarm'>;
  readonly last_flood_alarm_at?: string;
  readonly last_temp_alarm_at?: string;
  readonly cellular_network_status?: CellularNetworkStatus;
}

export interface WeatherDelayThresholds {
  readonly precip_prob?: number;
  readonly precip_in?: number;
  readonly wind_speed_mph?: number;
  readonly freeze_temp_f?: number;
}

/** A device of the account: the cloud's record with the live state merged in. */
export interface DeviceRecord {
  readonly id: string;
  readonly type?: OrNewer<DeviceType>;
  readonly name?: string;
  readonly user_id?: string;
  readonly user?: { readonly id?: string; readonly first_name?: string; readonly last_name?: string };
  readonly mac_address?: string;
  readonly hardware_version?: string;
  readonly firmware_version?: string;
  readonly update_firmware_version_to?: string | null;
  readonly device_model?: string;
  readonly num_stations?: number;
  readonly zones?: readonly Zone[];
  readonly location_name?: string;
  readonly address?: Address;
  readonly location?: GeoLocation | null;
  /** What was found at its address. */
  readonly full_location?: {
    readonly geometry?: { readonly location?: { readonly lat?: number; readonly lng?: number } };
  };
  readonly timezone?: DeviceTimezone;
  /** The record of the weather station that it goes by. */
  readonly weather_station_id?: string;
  /** Only in an edited copy: the station that people want, by its own name. */
  readonly set_weather_station?: string;
  /** From when on the weather holds back the programs: percent, inches, miles an hour and °F. */
  readonly weather_delay_thresholds?: WeatherDelayThresholds | null;
  readonly image_url?: string;
  /** A photo just taken, as base64; only in an edited copy until it is saved. */
  readonly image_data?: string;
  readonly mesh_id?: string | null;
  readonly network_topology_id?: string | null;
  readonly network_interface?: OrNewer<'wifi' | 'ethernet' | 'cellular'>;
  readonly device_gateway_topic?: string;
  readonly ble_network_key?: string;
  readonly is_connected?: boolean;
  /** When the device was set up. */
  readonly created_at?: string;
  readonly last_connected_at?: string;
  readonly cellular_settings?: CellularSettings;
  readonly battery?: Battery;
  readonly smart_accessories?: readonly SmartAccessory[];
  readonly flow_sensors?: readonly FlowSensor[];
  readonly pumps?: readonly Pump[];
  readonly local_ui_settings?: {
    readonly ui_lockout_enabled?: boolean;
    readonly ui_lights_enabled?: boolean;
  };
  readonly manual_preset_runtime_sec?: number;
  /** Whether the weather holds back its programs. */
  readonly water_sense_mode?: 'auto' | 'off';
  /** The water meter behind which it stands; without one that of the account. */
  readonly flume_device_id?: string | null;
  readonly notes?: string;
  /** A flood sensor that shuts the water off, and the temperatures between which it stays quiet. */
  readonly auto_shutoff?: boolean;
  readonly temp_alarm_thresholds?: { readonly high_temp_f?: number; readonly low_temp_f?: number };
  readonly restricted_frequency?: WateringRestrictions | null;
  /** Whether its zones may have smart watering. */
  readonly smart_watering_enabled?: boolean;
  /** When smart watering starts, as "HH:MM"; without one it chooses the time itself. */
  readonly suggested_start_time?: string | null;
  readonly scheduled_modes?: { readonly auto?: ScheduledMode; readonly off?: ScheduledMode };
  /** Set on a save that relays what the device itself reported. */
  readonly force_attributes?: boolean;
  readonly status?: DeviceStatus;
}
