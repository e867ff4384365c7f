import type { DeroviveConfig, DeroviveLocation } from './derovive';
import type { DeviceRecord, DeviceType } from './device';
import type { HelpCategory, HelpIndex, HelpIndexEntry } from './help';
import type { SprinklerTimerProgram, WaterBook } from './watering';
import type { FlumeLocation } from './flume';
import type { LandscapeDescription } from './landscape';

export type { LandscapeDescription };

export interface UserPreferences {
  readonly units?: 'imperial' | 'metric';
  readonly remember_wifi_credentials?: boolean;
  readonly [preference: string]: unknown;
}

export interface User {
  readonly id: string;
  readonly email?: string;
  readonly first_name?: string;
  readonly last_name?: string;
  readonly business_name?: string;
  readonly roles?: readonly string[];
  readonly preferences?: UserPreferences;
  readonly has_flume?: boolean;
  readonly has_derovive?: boolean;
}

export interface MeshMember {
  readonly device_id: string;
  /** A whole number, written as text. */
  readonly ble_device_id?: string;
}

export interface Mesh {
  readonly id: string;
  readonly name?: string;
  readonly ble_network_key?: string;
  readonly bridge_device_id?: string | null;
  readonly devices?: readonly MeshMember[];
}

export interface NetworkTopology {
  readonly id: string;
  readonly user_id?: string;
  readonly network_key?: string;
  readonly bridge_devices?: readonly { readonly device_id: string }[];
  readonly devices?: readonly { readonly device_id: string; readonly network_device_id?: string }[];
}

/** What someone may do with a device. */
export interface DeviceAuthorization {
  readonly id: string;
  readonly device_id: string;
  readonly user_id?: string;
  /** The six characters that one person makes and the other enters; gone once they were used. */
  readonly authorization_code?: string;
  readonly abilities?: Readonly<
    Partial<Record<'manage_users' | 'control_device' | 'control_derovive', boolean>>
  >;
  readonly user?: Pick<User, 'first_name' | 'last_name' | 'email'>;
  readonly first_name?: string;
  readonly last_name?: string;
  /** When the cloud last told this phone of it, in the person's own authorization. */
  readonly heard_at?: number;
  /** When it last named the device to the person, who may use it therefore, if only to look. */
  readonly named_at?: number;
}

/** What a device has reported, as the cloud keeps it. */
export interface EventLog {
  readonly id?: string;
  readonly device_id?: string;
  readonly device_name?: string;
  readonly device_type?: DeviceRecord['type'];
  /** The event's name behind two letters for the kind of device, as in "st_station_fault". */
  readonly message_type: string;
  readonly timestamp?: string;
  readonly data?: {
    /** Names the exact fault where the event's own name is too general. */
    readonly fault?: string | false;
    readonly stations?: readonly number[];
    /** One number whose bits mark the smart accessories. */
    readonly smart_accessories?: readonly number[];
    readonly is_connected?: boolean;
    readonly percent?: number;
    readonly flood_alarm_status?: string;
    readonly temp_alarm_status?: string;
    readonly temp_f?: number;
  };
}

/** The logs of all devices of a type, and those of single devices by their ids. */
export interface EventLogs extends Readonly<Partial<Record<DeviceType, readonly EventLog[]>>> {
  readonly devices?: Readonly<Record<string, readonly EventLog[]>>;
}

/** A day's runs of a device. */
export interface WateringEvent {
  readonly id: string;
  readonly device_id?: string;
  readonly irrigation?: readonly IrrigationEvent[];
  readonly [field: string]: unknown;
}

export interface ImageRecord {
  readonly station?: number;
  readonly image_url?: string;
  readonly image_data?: string;
}

export interface DeviceImages {
  readonly 'device-image'?: ImageRecord;
  readonly 'zone-images'?: Readonly<Record<string, ImageRecord>>;
}

export interface DeviceLastAccess {
  readonly id: string;
  readonly 'last-accessed': number;
}

/** One past run of a station. */
export interface IrrigationEvent {
  readonly id?: string;
  readonly station: number;
  readonly program?: string;
  readonly start_time: string;
  readonly end_time?: string;
  readonly run_time: number;
  readonly water_volume_gal?: number;
}

export interface ZoneReport {
  readonly station: number;
  readonly [field: string]: unknown;
}

export interface DayWeather {
  readonly weather?: string;
  readonly temp_high?: number;
  readonly temp_low?: number;
  readonly [field: string]: unknown;
}

/** What a device's day held: its runs, its weather and the soil of its zones. */
export interface DeviceDay {
  readonly weather?: DayWeather;
  readonly watering_events?: { readonly irrigation?: readonly IrrigationEvent[] };
  readonly zone_reports?: readonly ZoneReport[];
}

/** Where the cloud has the file of a day, and how new it is. */
export interface DeviceDayFile {
  /** "yyyy-MM-dd" in UTC. */
  readonly date: string;
  readonly url?: string;
  readonly format_version?: number;
  readonly version?: string;
}

export interface DeviceAsset extends DeviceDay, DeviceDayFile {
  readonly device_id: string;
}

type ByDay<Value> = Readonly<Record<string, Readonly<Record<string, Readonly<Record<string, Value>>>>>>;

export interface ForYouCard {
  readonly card_title?: string;
  readonly card_description?: string;
  readonly card_type?: string;
  readonly image_url?: string;
  readonly card_cta?: { readonly cta_text?: string; readonly link_url?: string };
  readonly publish_date?: string;
}

/** A test build of the app that can be installed. */
export interface AppUpdate {
  readonly id?: string;
  readonly os?: string;
  readonly environment?: string;
  readonly build?: string | number;
  readonly date?: string;
  readonly name?: string;
  readonly url?: string;
}

export interface SystemStatus {
  readonly status?: 'ok' | 'maintenance' | 'partial_availability' | 'unavailable';
  readonly message?: string;
  readonly completion_eta?: string;
}

/** Where the cloud reaches one installation of the app. */
export interface MobilePushSubscription {
  readonly id: string;
  readonly user_id: string;
  readonly token: string;
  readonly service: 'fcm' | 'apns';
  readonly app_key: 'tavlo' | 'tavlo_pro';
}

/** A record whose fields only its own area reads. */
export interface OpenRecord {
  readonly id?: string;
  readonly [field: string]: unknown;
}

type ById<Item> = Readonly<Record<string, Item>>;

/** The records by type and id; the type's name is also the cloud's resource. */
export interface Records {
  readonly user?: User;
  readonly users?: ById<User>;
  readonly devices?: ById<DeviceRecord>;
  readonly sprinkler_timer_programs?: ById<SprinklerTimerProgram>;
  readonly meshes?: ById<Mesh>;
  readonly network_topologies?: ById<NetworkTopology>;
  readonly device_authorizations?: ById<DeviceAuthorization>;
  readonly landscape_descriptions?: ById<LandscapeDescription>;
  readonly watering_events?: ById<WateringEvent>;
  readonly event_logs?: EventLogs;
  readonly flume_locations?: ById<FlumeLocation>;
  readonly derovive_locations?: ById<DeroviveLocation>;
  readonly derovive_configs?: ById<DeroviveConfig>;
  readonly mobile_push_subscriptions?: ById<MobilePushSubscription>;
  readonly help_categories?: ById<HelpCategory>;
  readonly help_indexes?: ById<HelpIndex>;
  readonly master_help_index?: ById<HelpIndexEntry>;
  readonly support_chats?: ById<OpenRecord>;
  readonly for_you?: ById<readonly ForYouCard[]>;
  readonly 'app-update'?: AppUpdate;
  readonly 'last-accessed'?: ById<DeviceLastAccess>;
  readonly 'device-assets'?: ById<ByDay<DeviceAsset>>;
  readonly 'device-images'?: ById<DeviceImages>;
  /** By device; only this phone has them. */
  readonly water?: ById<WaterBook>;
}
