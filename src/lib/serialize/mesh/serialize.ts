/*
 * Turns an app command into the mesh messages that tell a device the same thing. The command's
 * name is normalized and looked up in a table of serializers, whose results, one message or
 * several, are flattened into one list. On the way, hours and minutes become seconds, stations are
 * counted from 0, and dates become days in the time zone of the place. Names without a row give an
 * empty list, while a program that can't be expressed throws.
 */
import type { CommandName, DeviceCommand } from '@/lib/protocol/commands';
import { type MeshMessageId, noStartTime } from '@/lib/protocol/mesh';
import { TranscodingError, snakeifyEvent } from '../common';
import { type Zone, datetime, daysSinceEpoch, startTimeToMinutesInDay } from '@/util/time';
import type { BleMessage } from '@/schema/ble';
import type { MeshMessage } from './core';
import { compactMap } from '@/util/collection';
import { print } from '@/util/log';
import { programFlags } from '../proto/transformers';
import { vecToBitwise } from '../proto/bitwise-vectors';

/**
 * Any key compiles here, so the type checker does not notice a misspelled field name.
 */
type Body = Readonly<Record<string, unknown>>;

/** Tells the device something. */
const meshWrite = (id: MeshMessageId, payload: Body = {}): MeshMessage => ({
  'message-id': id,
  command: 'write',
  payload,
});

/** Asks the device for something. */
const meshRead = (id: MeshMessageId): MeshMessage => ({ 'message-id': id, command: 'read' });

/**
 * The `command` in the payload says what the device should do; the one in the message itself stays
 * 'write'.
 */
const control = (command: string, fields: Body = {}) => meshWrite('device-control', { command, ...fields });
const configure = (setting: string, id?: number) =>
  meshWrite('configure-device', compactMap({ setting, 'device-id': id }));

/**
 * Only the first station is used, as the message has room for one; further stations in the command
 * are ignored.
 */
function changeMode({ mode, stations = [], program }: DeviceCommand<'change_mode'>): MeshMessage {
  if (mode !== 'manual') return control('set-run-mode', { 'run-mode': mode });
  const [first] = stations;
  if (first !== undefined) {
    // Run times come in minutes and may be fractions: 1.5 becomes 90 seconds.
    const seconds = Math.round(60 * first.run_time);
    return control('run-manual-station', { station: first.station - 1, 'run-time-secs': seconds });
  }
  // This has to come before the fallback below, which would stop the watering when asked to start
  // a program.
  if (program !== undefined) throw new TranscodingError('This device runs no program by hand');
  return control('stop-watering');
}

/**
 * 'not-set' is a key like the others, so it passes isProgramType even though it has no type to
 * send.
 */
const programTypes = {
  days: 'day-of-week',
  interval: 'interval',
  odd: 'odd-days',
  even: 'even-days',
  'not-set': undefined,
} as const;
/**
 * The position is the day's number in the command, with Sunday as 0, and the names are payload
 * fields, so neither order nor spelling may change.
 */
const weekdays = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'];

/**
 * All four slots are filled, so a shorter list also clears the old times behind it: ['06:30']
 * gives 390 and three times noStartTime. Times after the fourth are dropped. With ?? a start at
 * minute 0 is kept.
 */
const startTimes = (times: readonly string[] = []) =>
  Object.fromEntries(
    [0, 1, 2, 3].map(slot => [
      `start-time-${slot}-mins`,
      startTimeToMinutesInDay(times[slot]) ?? noStartTime,
    ]),
  );

const isProgramType = (type: string | undefined): type is keyof typeof programTypes =>
  type !== undefined && Object.hasOwn(programTypes, type);

/** The device waters by its own calendar: days are those of the place where it is. */
function setProgram(command: DeviceCommand<'set_program'>, place: Zone | undefined): readonly MeshMessage[] {
  const { program, frequency, budget, is_basic_program, is_smart_program, run_times, start_times } = command;
  // Without a frequency the type stays undefined and the check below throws. An interval without a
  // length runs daily.
  const { type, days = [], interval = 1, interval_start_time } = frequency ?? {};
  if (!isProgramType(type))
    throw new TranscodingError('The program does not say on which days it runs, or in a way of its own');
  // A missing date stays undefined, so that each use can choose its own fallback.
  const dayOf = (date: string | undefined) =>
    date === undefined ? undefined : daysSinceEpoch(datetime(date, place));
  const { program_start_date: first, program_end_date: last } = command;
  // The schedule info takes the program's start date, or else that of the interval, and gets
  // weekday flags only for the type 'days'; spreading false adds nothing. In the valid times a
  // missing date is 0. Only the first run time is sent, for station 0, and 0 seconds if there is
  // none.
  return [
    meshWrite(
      'schedule-info-0',
      compactMap({
        program,
        'program-type': programTypes[type],
        'start-day-epoch-days': dayOf(first ?? interval_start_time),
        'interval-days': type === 'interval' ? interval : undefined,
        budget: budget ?? 100,
        'is-basic-program': is_basic_program,
        'is-smart-program': is_smart_program,
        ...(type === 'days' &&
          Object.fromEntries(weekdays.map((day, index) => [day, days.includes(index) ? 1 : 0]))),
      }),
    ),
    meshWrite('schedule-valid-times', {
      program,
      'program-start-day': dayOf(first) ?? 0,
      'program-stop-day': dayOf(last) ?? 0,
    }),
    meshWrite('schedule-start-times', { program, ...startTimes(start_times) }),
    meshWrite('schedule-station-run-time', {
      program,
      station: 0,
      'station-order': 0,
      'run-time-secs': Math.round(60 * (run_times?.[0]?.run_time ?? 0)),
    }),
  ];
}

const utcTime = (seconds: number, offsetMinutes: number) =>
  meshWrite('utc-time', {
    'utc-time-secs': Math.trunc(seconds),
    'local-time-offset-mins': Math.trunc(offsetMinutes),
  });

/** Commands that mean nothing to these devices, and get no answer. Each other one has its row below. */
type Unknown =
  | 'get_network_status'
  | 'get_cellular_status'
  | 'get_cellular_settings'
  | 'get_station_configs'
  | 'get_pump_config'
  | 'get_smart_accessories'
  | 'get_ap_list'
  | 'get_ap_connect_status'
  | 'subscribe_device'
  | 'set_settings'
  | 'set_pump_configs'
  | 'set_station_configs'
  | 'flow_sensor_params'
  | 'set_smart_accessories'
  | 'set_cellular_sleep_settings'
  | 'ap_connect'
  | 'network_connect'
  | 'connect_cellular'
  | 'set_network_enc_key'
  | 'set_server_host_name'
  | 'sync_request'
  | 'fs_identify'
  | 'onboarding_complete'
  | 'send_network_topology'
  | 'reset_device_connection'
  | 'enable_debug_output'
  | 'update_firmware';

/**
 * The mapped type demands a row for each command that is not listed in Unknown, so a new command
 * name does not compile until it is put in one of the two.
 */
const serializers: {
  readonly [Name in Exclude<CommandName, Unknown>]: (
    command: DeviceCommand<Name>,
    place: Zone | undefined,
  ) => MeshMessage | readonly MeshMessage[];
} = {
  change_mode: changeMode,
  stop_watering: () => control('stop-watering'),
  skip_active_station: () => control('skip-current-station'),
  // The delay comes in hours: 24 becomes 86,400 seconds.
  rain_delay: ({ delay }) => meshWrite('rain-delay', { 'delay-secs': Math.round(3600 * delay) }),

  set_program: setProgram,
  // Each program sets the bit of its position in programFlags; the first and the third together
  // give 1 + 4 = 5.
  set_active_programs: ({ programs }) =>
    meshWrite('active-programs', { 'program-flags': vecToBitwise<string>(programFlags, programs) }),
  get_active_programs: () => meshRead('active-programs'),

  get_device_info: () => meshRead('device-info'),
  get_device_status_info: () => meshRead('device-status'),
  get_device_health: () => meshRead('device-health'),
  // The battery level is part of the health message, so both requests read the same one.
  get_battery_status: () => meshRead('device-health'),
  get_instantaneous_flow: () => meshRead('instantaneous-flow'),
  get_flow_sensor_data: command =>
    meshWrite('enable-flow-sensor', {
      'send-time-secs': command.send_data_duration_sec,
      'send-interval-ms': command.send_data_interval_milli_sec,
    }),

  // The offset sent is that of the place at that moment, not the one written in the text.
  set_date_time: ({ current_time_iso8601 }, place) => {
    const time = datetime(current_time_iso8601, place);
    return utcTime(time.toSeconds(), time.offset);
  },
  // The offset comes in seconds and is sent in minutes: 7,200 becomes 120.
  set_epoch_time: ({ time_sec_epoch_utc, timezone_offset_sec }) =>
    utcTime(time_sec_epoch_utc, timezone_offset_sec / 60),
  set_manual_preset_runtime: ({ preset_run_time_sec }) =>
    meshWrite('manual-preset-run', { 'run-time-secs': preset_run_time_sec }),

  set_mesh_device_id: ({ mesh_device_id }) => configure('mesh-device-id', mesh_device_id),
  mesh_assign_device_id: ({ mesh_device_id }) => configure('mesh-device-id', mesh_device_id),
  mesh_assign_bridge_device_id: ({ bridge_device_id }) => configure('bridge-device-id', bridge_device_id),
  clear_network_settings: () => configure('clear-network-settings'),
  reset_device: () => configure('reset-device'),
  set_bootloader_mode: () => configure('bootloader-mode'),
};

/** The messages that carry the command to a device at the place; none when such devices do not know it. */
export function serialize(command: BleMessage, place?: Zone): readonly MeshMessage[] {
  // Must precede the lookup, because the table's keys are in snake case and callers may write
  // 'rain-delay'.
  const event = snakeifyEvent(command) as BleMessage;
  const name = event.event ?? '';
  // Object.hasOwn keeps out inherited names such as 'constructor', which a plain lookup would find
  // and call.
  const own = Object.hasOwn(serializers, name) ? serializers[name as keyof typeof serializers] : undefined;
  // An unknown command becomes an empty list, and flat() makes one message and several look alike.
  const messages = [(own as ((...args: unknown[]) => MeshMessage) | undefined)?.(event, place) ?? []].flat();
  // A `command` field in the event overrides the way of each message but leaves the payload, so a
  // rain delay with 'read' still carries its seconds.
  const as = event['command'] as MeshMessage['command'];
  const sent = as === undefined ? messages : messages.map(message => ({ ...message, command: as }));
  print('Mesh Serialize:', command, '=>', sent);
  return sent;
}
