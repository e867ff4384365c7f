import { type DeviceEvent, type EventName, programFields } from './events';
import {
  type Fields,
  type ValuesOf,
  any,
  flag,
  flowSensors,
  mode,
  moment,
  networkInterface,
  number,
  optional,
  pumps,
  sleepSettings,
  smartAccessories,
  stations,
  text,
  texts,
  zoneConfigs,
} from './fields';

interface CommandRow {
  readonly fields: Fields;
  /** Any of these, from the device that was asked, says that the command arrived. */
  readonly answers?: readonly EventName[];
  /** How long the device may take to answer. */
  readonly withinMs?: number;
}

const answeredWithin = <Names extends readonly EventName[]>(withinMs: number, ...answers: Names) =>
  ({ answers, withinMs }) as const;

const answeredBy = <Names extends readonly EventName[]>(...answers: Names) =>
  answeredWithin(30_000, ...answers);

const startsWatering = [
  'watering_in_progress_notification',
  'skip_active_station',
  'watering_in_progress',
  'change_mode',
] as const;

/** A fixed address in dotted form, for networks that hand out none. */
const ipv4 = {
  use_dhcp: optional(flag),
  ipv4_address: optional(text),
  ipv4_subnet_mask: optional(text),
  ipv4_gateway: optional(text),
  ipv4_primary_dns: optional(text),
  ipv4_secondary_dns: optional(text),
};

/** What changes nothing: also who may only look at a device can ask it. */
export const questions = {
  get_active_programs: { fields: {}, ...answeredWithin(5_000, 'active_programs') },
  get_device_info: { fields: {}, ...answeredWithin(20_000, 'device_info') },
  /** Over Bluetooth a device tells its status in parts. They come all at once, and one of these is among them. */
  get_device_status_info: {
    fields: {},
    ...answeredWithin(
      5_000,
      'device_status',
      'fs_status_update',
      'change_mode',
      'rain_delay',
      'watering_in_progress',
    ),
  },
  get_device_health: { fields: {}, ...answeredBy('battery_status') },
  get_battery_status: { fields: {}, ...answeredBy('battery_status') },
  /** A device that is busy with its network may miss this. */
  get_network_status: {
    fields: { network_interface: networkInterface },
    ...answeredWithin(10_000, 'network_status'),
  },
  get_cellular_status: { fields: {} },
  get_cellular_settings: { fields: {}, ...answeredBy('cellular_settings') },
  get_station_configs: { fields: {} },
  get_pump_config: { fields: {} },
  get_smart_accessories: { fields: {} },
  get_instantaneous_flow: { fields: {}, ...answeredBy('flow_sensor_state_changed') },
  /** Asks for a report of the flow every so often, for as long as said. */
  get_flow_sensor_data: {
    fields: { send_data_duration_sec: number, send_data_interval_milli_sec: number },
    ...answeredBy('flow_sensor_state_changed'),
  },
  get_ap_list: { fields: {}, ...answeredWithin(60_000, 'ap_list') },
  /** Of a timer in its own Wi-Fi: whoever answers has not left that for another network. */
  get_ap_connect_status: { fields: {}, ...answeredWithin(5_000, 'ap_connect_status') },
  /** Asks the cloud to send the device's events to this app. */
  subscribe_device: { fields: {} },
} as const satisfies Readonly<Record<string, CommandRow>>;

/** What the app asks of devices, by the name in `event`. On its way each command carries its `device_id`. */
export const commands = {
  ...questions,

  /**
   * Mode "manual" waters the stations, or the programs of the slots whose letters `program` holds ("a", "abd");
   * without any station it stops.
   */
  change_mode: {
    fields: { mode, stations: optional(stations), program: optional(text) },
    ...answeredBy(...startsWatering),
  },
  stop_watering: { fields: {}, ...answeredBy('watering_complete', 'change_mode') },
  skip_active_station: { fields: {}, ...answeredBy(...startsWatering, 'watering_complete') },
  /** Hours; 0 ends a delay. */
  rain_delay: { fields: { delay: number }, ...answeredBy('rain_delay') },

  set_program: { fields: programFields },
  /** The letters of the slots that shall be switched on; all others are off. */
  set_active_programs: { fields: { programs: texts } },

  /** The garden's time with its offset. */
  set_date_time: { fields: { current_time_iso8601: moment } },
  set_epoch_time: { fields: { time_sec_epoch_utc: number, timezone_offset_sec: number } },
  set_manual_preset_runtime: { fields: { preset_run_time_sec: number } },
  set_settings: {
    fields: { ui_lockout_enabled: optional(flag), ui_lights_enabled: optional(flag) },
  },
  set_pump_configs: { fields: { pumps } },
  set_station_configs: { fields: { stations: zoneConfigs } },
  flow_sensor_params: { fields: { flow_sensors: flowSensors } },
  set_smart_accessories: { fields: { smart_accessories: smartAccessories } },
  set_cellular_sleep_settings: { fields: { sleep_settings: sleepSettings } },

  /** Joins a Wi-Fi network. */
  ap_connect: {
    fields: { ssid: text, password: optional(text), sec_type: optional(text), sec: optional(any), ...ipv4 },
  },
  /** Uses the cable. */
  network_connect: { fields: { interface: text, ...ipv4 } },
  connect_cellular: { fields: { sleep_settings: optional(sleepSettings) } },
  /** The key of the link, in base64, for all links to come. */
  set_network_enc_key: { fields: { network_enc_key: text } },
  set_server_host_name: { fields: { server_host_name: text } },
  mesh_assign_bridge_device_id: { fields: { bridge_device_id: number } },
  /** Gives a device its number in a mesh that it joins. */
  mesh_assign_device_id: { fields: { mesh_device_id: number } },
  /** Lets a device forget its mesh. */
  clear_network_settings: { fields: {} },
  set_mesh_device_id: { fields: { mesh_device_id: number } },

  /** Asks the device to bring itself and the cloud in step. Only those with modules answer. */
  sync_request: { fields: {}, ...answeredBy('set_smart_accessories') },

  /* For the cloud itself. */
  /** Lets a flood sensor blink, for people to know which it is. */
  fs_identify: { fields: { identify_time_ms: number } },
  /** The device is set up. */
  onboarding_complete: { fields: {} },
  /** Lets all that share the network tell how well they are heard. */
  send_network_topology: { fields: { network_topology_id: text } },

  reset_device: { fields: {} },
  reset_device_connection: { fields: {} },
  /** Restarts the device in the bootloader, where some take new firmware. */
  set_bootloader_mode: { fields: {} },
  enable_debug_output: { fields: { enabled: flag } },
  update_firmware: {
    fields: { firmware_version: text, url: text, firmware_file: text, firmware_file_size: number },
  },
} as const satisfies Readonly<Record<string, CommandRow>>;

export type CommandName = keyof typeof commands;

/** One thing that the app asks of a device. */
export type DeviceCommand<Name extends CommandName = CommandName> = {
  readonly [One in Name]: { readonly event: One } & ValuesOf<(typeof commands)[One]['fields']>;
}[Name];

type AnsweredName = {
  [Name in CommandName]: (typeof commands)[Name] extends { answers: unknown } ? Name : never;
}[CommandName];

/** A command that the device answers. */
export type AnsweredCommand = DeviceCommand<AnsweredName>;

/** What the device says to that command. */
export type AnswerTo<Command extends AnsweredCommand> = DeviceEvent<
  (typeof commands)[Command['event']]['answers'][number]
>;
