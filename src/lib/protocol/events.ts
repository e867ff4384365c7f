import {
  type PartOf,
  accessPoints,
  alerts,
  any,
  cellularStatus,
  flag,
  floodAlarm,
  frequency,
  moment,
  number,
  numbers,
  optional,
  program,
  queue,
  sleepSettings,
  smartAccessories,
  stations,
  tempAlarm,
  text,
  texts,
  toldMode,
  watering,
} from './fields';

const wateringInProgress = {
  /** The slot letter, or "manual". */
  program: text,
  current_station: number,
  stations,
  water_event_queue: queue,
  /** "pumpDelay" or "pump_delay", "wateringInProgress" or "watering_in_progress". */
  status: text,
  rain_sensor_hold: flag,
  started_watering_station_at: moment,
  /** What is left of the station's time, or of the pump delay. */
  time_remaining_sec: number,
  total_run_time_sec: number,
  /** Minutes. */
  run_time: number,
};

/** The whole of what the device knows of itself at the moment. */
const status = {
  status_updated_at: moment,
  timestamp: moment,
  run_mode: toldMode,
  watering_status: watering,
  rain_delay: number,
  rain_delay_started_at: moment,
  rain_delay_cause: text,
  rain_delay_weather_type: text,
  rain_sensors: texts,
  station_faults: numbers,
  alerts,
  rssi: number,
  temp_f: number,
  flood_alarm_status: floodAlarm,
  temp_alarm_status: tempAlarm,
  last_flood_alarm_at: moment,
  last_temp_alarm_at: moment,
  cellular_network_status: cellularStatus,
};

/** The fields of a program as devices keep it in one of their slots. */
export const programFields = {
  program: text,
  name: optional(text),
  enabled: optional(flag),
  budget: optional(number),
  frequency: optional(frequency),
  start_times: optional(texts),
  run_times: optional(stations),
  is_basic_program: optional(flag),
  is_smart_program: optional(flag),
  program_start_date: optional(moment),
  program_end_date: optional(moment),
  /** The way by which it was changed last: "ble", "wifi" and so on. */
  updated_via: optional(text),
};

/**
 * What devices say, by the name in `event`. A sender may leave out any field. Over the cloud each event carries
 * the `device_id` of its device.
 */
export const events = {
  device_connected: { num_stations: number, timestamp: moment },
  device_status: status,
  /** What flood sensors call their status. */
  fs_status_update: status,
  device_info: { id: text, num_stations: number, fw_version: text, hw_version: text },
  battery_status: { mv: number, charging: flag },
  network_status: {
    network_interface: text,
    network_interface_state: text,
    network_interface_status: text,
    server_interface_state: text,
    server_interface_status: text,
    /** The Wi-Fi that it is in. */
    ssid: text,
    cell_status: cellularStatus,
  },
  cellular_settings: { sleep_settings: sleepSettings },
  /** The Wi-Fi networks that the device hears. */
  ap_list: { entries: accessPoints },
  /** How the timer got on with the network that it was told to join. */
  ap_connect_status: { status: text },
  set_smart_accessories: { entries: smartAccessories },

  /** The faults there are now. Each field that is neither empty nor false is one; `stations` are faulty zones. */
  fault_status: {
    timestamp: moment,
    stations: numbers,
    /** Positions in the device's list of smart accessories. */
    smart_accessory_fault: numbers,
    pump_fault: any,
    battery_fault: any,
    general_fault: any,
    valve_on_high_flow_detected: any,
    valve_on_low_flow_detected: any,
    valve_on_no_flow_detected: any,
    valve_off_flow_detected: any,
    voltage_boost_circuit_fail: any,
  },
  no_fault_status: { timestamp: moment },

  change_mode: { mode: toldMode, program: text, stations, timestamp: moment },
  watering_in_progress: wateringInProgress,
  watering_in_progress_notification: wateringInProgress,
  skip_active_station: {},
  watering_complete: {},
  device_idle: {},
  flow_sensor_state_changed: {
    cycle_run_time_sec: number,
    flow_rate_gpm: number,
    cycle_volume_gal: number,
  },

  rain_delay: {
    /** Hours; 0 for none. */
    delay: number,
    rain_delay_cause: text,
    rain_delay_weather_type: text,
    rain_delay_started_at: moment,
    timestamp: moment,
    rain_sensors: texts,
  },

  /** The cloud's record of a program changed; with the phase "destroy" it is gone. */
  program_changed: { program, lifecycle_phase: text },
  /** A slot of the device; the frequency "not-set" says that it is empty. */
  set_program: programFields,
  /** The letters of the slots that are switched on. */
  active_programs: { programs: texts },

  firmware_update_progress: { offset: number, size: number, total_timeout_at: moment },
} as const;

export type EventName = keyof typeof events;

/** One thing that a device said. */
export type DeviceEvent<Name extends EventName = EventName> = {
  readonly [One in Name]: { readonly event: One; readonly device_id?: string } & PartOf<(typeof events)[One]>;
}[Name];
