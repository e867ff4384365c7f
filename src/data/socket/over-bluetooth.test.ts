/*
 * Passes commands and events between the app's codecs and the dialects of simulated devices, and
 * compares what arrives with what was sent. The hardware version given to `speaks` picks the
 * device, and with it protobuf or mesh. The examples in `asked` serve three checks: that the table
 * of commands is covered, that a device understands each of them, and that it answers those for
 * which the table lists answers. Events then go the other way, and the last test checks the time
 * that the app gives them.
 */
import * as meshCodec from '@/lib/serialize/mesh/core';
import * as protoCodec from '@/lib/serialize/proto/core';
import { type CommandName, type DeviceCommand, commands } from '@/lib/protocol/commands';
import { beforeEach, expect, it, vi } from 'vitest';
import type { DeviceEvent } from '@/lib/protocol/events';
import { deserialize } from '@/lib/serialize/mesh/deserialize';
import { dialectOf } from '@simulator/bluetooth/dialect';
import { garden } from '@simulator/devices/testing';
import { messageFlags } from '@/lib/protocol/ble';
import { noteCloudTime } from '@/util/true-time';
import { serialize } from '@/lib/serialize/mesh/serialize';

/*
 * The app and the simulated devices each have a reader and a writer of their own. What one side says the other must
 * understand as the same.
 */

const time = '2026-06-01T12:00';
const start = '2026-06-01T06:00:00.000Z';
/**
 * Run times are in minutes. The 1.5 stands for 90 seconds, so a codec that drops fractions on the
 * way is noticed.
 */
const stations = [
  { station: 1, run_time: 1.5 },
  { station: 32, run_time: 20 },
];
/**
 * Days 0 and 6 and the times 00:00 and 23:59 lie at the ends of their ranges, where a reader or
 * writer that is off by one would show. The program goes both ways, as a command and as an event,
 * so a change here touches both tables.
 */
const week = {
  program: 'b',
  name: 'Rosen',
  budget: 80,
  frequency: { type: 'days', days: [0, 6] },
  start_times: ['00:00', '23:59'],
  run_times: stations,
  is_basic_program: false,
  updated_via: 'ble',
} as const;
const hourly = { type: 'interval', interval: 1, interval_hours: 6, interval_start_time: start } as const;

beforeEach(() => {
  // 18:00 UTC is noon at an offset of -6 hours. That is the very moment in the `set_date_time`
  // example, and -21,600 seconds is the same offset in `set_epoch_time`.
  vi.useFakeTimers({ now: Date.parse('2026-06-01T18:00:00Z') });
  vi.spyOn(console, 'log').mockReturnValue();
});

const speaks = (hardware_version: string) => dialectOf(garden(time, [], { hardware_version }).device);

/** Every command, with all that can be said in it. */
const asked: readonly DeviceCommand[] = [
  { event: 'change_mode', mode: 'off' },
  { event: 'change_mode', mode: 'manual', stations },
  { event: 'change_mode', mode: 'manual', program: 'ac' },
  { event: 'stop_watering' },
  { event: 'skip_active_station' },
  { event: 'rain_delay', delay: 48 },
  { event: 'set_program', ...week, program_start_date: start },
  { event: 'set_program', ...week, frequency: hourly },
  { event: 'set_program', ...week, frequency: { type: 'odd' } },
  { event: 'set_program', ...week, frequency: { type: 'not-set' } },
  { event: 'set_active_programs', programs: ['a', 'g'] },
  { event: 'get_active_programs' },
  { event: 'get_device_info' },
  { event: 'get_device_status_info' },
  { event: 'get_battery_status' },
  { event: 'get_network_status', network_interface: 'cellular_interface' },
  { event: 'get_ap_list' },
  { event: 'get_flow_sensor_data', send_data_duration_sec: 60, send_data_interval_milli_sec: 1_000 },
  { event: 'set_date_time', current_time_iso8601: '2026-06-01T12:00:00.000-06:00' },
  { event: 'set_epoch_time', time_sec_epoch_utc: 1_780_000_000, timezone_offset_sec: -21_600 },
  { event: 'set_manual_preset_runtime', preset_run_time_sec: 600 },
  { event: 'set_settings', ui_lockout_enabled: false },
  {
    event: 'set_pump_configs',
    pumps: [{ pump_id: 1, pump_start_delay_sec: 5, pump_interzone_delay_sec: 0 }],
  },
  {
    event: 'set_station_configs',
    stations: [{ station: 2, name: 'Beet', pump_ids: [1], rain_sensor_ids: [2] }],
  },
  { event: 'flow_sensor_params', flow_sensors: [{ flow_sensor_id: 1, k_value: 1.5, offset: 0.25 }] },
  { event: 'set_smart_accessories', smart_accessories: [{ serial_number: '0a1b', stations_map: [0, 5] }] },
  { event: 'set_cellular_sleep_settings', sleep_settings: [{ time_to_wake_mins_from_midnight: 300 }] },
  { event: 'set_server_host_name', server_host_name: 'garden.test' },
  {
    event: 'ap_connect',
    ssid: 'Gärten',
    password: 'löwenzahn',
    sec_type: 'wpa2',
    use_dhcp: false,
    ipv4_address: '192.168.1.200',
    ipv4_subnet_mask: '255.255.255.0',
    ipv4_gateway: '192.168.1.1',
    ipv4_primary_dns: '9.9.9.9',
    ipv4_secondary_dns: '1.1.1.1',
  },
  { event: 'network_connect', interface: 'ethernetInterface', use_dhcp: true },
  {
    event: 'connect_cellular',
    sleep_settings: [{ time_to_wake_mins_from_midnight: 300, time_to_sleep_mins_from_midnight: 360 }],
  },
  { event: 'set_network_enc_key', network_enc_key: 'AAECAwQFBgcICQoLDA0ODw==' },
  { event: 'get_pump_config' },
  { event: 'get_device_health' },
  { event: 'get_cellular_status' },
  { event: 'get_cellular_settings' },
  { event: 'get_station_configs' },
  { event: 'get_smart_accessories' },
  { event: 'get_instantaneous_flow' },
  { event: 'set_mesh_device_id', mesh_device_id: 7 },
  { event: 'reset_device' },
  { event: 'reset_device_connection' },
  { event: 'mesh_assign_device_id', mesh_device_id: 65_533 },
  { event: 'mesh_assign_bridge_device_id', bridge_device_id: 7 },
  { event: 'sync_request' },
  { event: 'enable_debug_output', enabled: true },
];

/** What only the cloud is told, or a device that talks in another way than by protobuf. */
const otherwise: readonly CommandName[] = [
  'get_ap_connect_status',
  'clear_network_settings',
  'set_bootloader_mode',
  'subscribe_device',
  'fs_identify',
  'onboarding_complete',
  'send_network_topology',
  'update_firmware',
];

it('leaves out no command', () => {
  // A command that is added to the table fails here until it has an example in `asked` or stands
  // in `otherwise`. The message of the failure lists the names that are left.
  const known = [...asked.map(({ event }) => event), ...otherwise];
  const left = Object.keys(commands).filter(name => !known.some(one => one === name));
  expect(left, 'Write an example of it into "asked"').toEqual([]);
});

it.each(asked)('a device understands %j', command => {
  const frame = { type: messageFlags.protobuf, body: Buffer.from(protoCodec.transcode(command)) };
  const { commands: heard } = speaks('JNV-0001').hear(frame);
  // The list must hold exactly one command. It may carry more fields than were sent, but none of
  // those sent may be missing or changed.
  expect(heard, 'Let simulator/bluetooth/protobuf/commands.ts read it').toMatchObject([command]);
});

/**
 * Pairs a command with the answers that the table lists for it. Rows without answers drop out, as
 * do commands without an example. Where `asked` has several examples of one command, `find` takes
 * the first: `change_mode` is tried with the mode "off" and not with stations.
 */
const answered = Object.entries(commands).flatMap(([name, row]) => {
  const command = asked.find(({ event }) => event === name);
  return command !== undefined && 'answers' in row ? [[command, row.answers] as const] : [];
});

it.each(answered)('a device answers %j by one of %j', (command, answers) => {
  const { ask, pass, device } = garden(time, [], {
    hardware_version: 'PDG-0001',
    battery: { mv: 4_100 },
  });
  const told: unknown[] = [];
  // What the device says goes through its own writer and the app's reader before it is noted, so
  // the name that counts is the one that the app ends up with. One message may hold several items,
  // and an event for which the dialect has no words adds none.
  const hear = (event: DeviceEvent) => {
    const { items } = protoCodec.partitionStream(dialectOf(device).say(event)?.body ?? new Uint8Array());
    told.push(...items.map(item => item?.['event']));
  };
  // Connected before the question, so that `hear` is there to catch whatever the device says to
  // it.
  device.connect({ send: hear, drop: () => {} });
  ask(command);
  pass(1);
  const whatToDo =
    'Let one of simulator/devices/behaviours say it, simulator/bluetooth/protobuf/events.ts write it, and src/lib/serialize/proto/deserialize.ts read it where its name differs';
  // One of the listed answers is enough, and the device may say other things besides.
  expect(
    told.filter(event => answers.some(answer => answer === event)),
    whatToDo,
  ).not.toEqual([]);
});

// The numbers of the run in progress belong together: 1.5 minutes are 90 seconds, of which 30 are
// left, so the station started 60 seconds before the faked 18:00:00, at 17:59:00 UTC.
it.each<DeviceEvent>([
  { event: 'device_info', id: '0a1b2c0000aa', num_stations: 4, hw_version: 'JNV-0001', fw_version: '0043' },
  {
    event: 'network_status',
    network_interface: 'cellularInterface',
    network_interface_status: 'networkInterfaceStatus_error_noSimDetected',
    cell_status: { network_operator: 'Meadow Mobile', rssi: -90 },
  },
  { event: 'battery_status', mv: 3_000, charging: false },
  { event: 'change_mode', mode: 'manual', stations },
  { event: 'rain_delay', delay: 24 },
  {
    event: 'watering_in_progress',
    program: 'manual',
    current_station: 1,
    status: 'wateringInProgress',
    time_remaining_sec: 30,
    total_run_time_sec: 90,
    started_watering_station_at: '2026-06-01T17:59:00.000Z',
    water_event_queue: [{ program: 'manual', station: 1, run_time_sec: 90 }],
    stations: [{ station: 1, run_time: 1.5 }],
  },
  { event: 'watering_complete' },
  { event: 'fault_status', stations: [1, 4], pump_fault: true },
  { event: 'flow_sensor_state_changed', cycle_run_time_sec: 60, flow_rate_gpm: 2.5, cycle_volume_gal: 1.25 },
  { event: 'active_programs', programs: ['a', 'b'] },
  { event: 'set_program', ...week },
  { event: 'set_program', ...week, frequency: hourly },
  { event: 'ap_list', entries: [{ ssid: 'Gärten', sec_type: 'wpa2', rssi: -50 }] },
  { event: 'cellular_settings', sleep_settings: [{ time_to_wake_mins_from_midnight: 300 }] },
  {
    event: 'set_smart_accessories',
    entries: [{ type: 'flow-meter-valve', serial_number: '0a1b', stations_map: [0, 5] }],
  },
])('the app understands %j', event => {
  const { body } = speaks('JNV-0001').say(event)!;
  const [told] = protoCodec.partitionStream(body).items;
  const at = told?.['started_watering_station_at'];
  // The same moment can be written with another offset: 11:59:00-06:00 becomes 17:59:00.000Z.
  // Without this the comparison of texts could fail although the time is right. Events without a
  // start get no such field.
  const utc = at === undefined ? {} : { started_watering_station_at: new Date(at as string).toISOString() };
  expect({ ...told, ...utc }).toMatchObject(event);
});

const ten = [{ station: 1, run_time: 10 }];

// The last row empties a slot: its frequency is "not-set" and both lists are empty.
it.each<DeviceCommand>([
  { event: 'change_mode', mode: 'off' },
  { event: 'change_mode', mode: 'manual', stations: ten },
  { event: 'stop_watering' },
  { event: 'skip_active_station' },
  { event: 'rain_delay', delay: 24 },
  { event: 'get_device_status_info' },
  { event: 'set_active_programs', programs: ['b'] },
  { event: 'set_epoch_time', time_sec_epoch_utc: 1_780_000_000, timezone_offset_sec: -21_600 },
  {
    event: 'set_program',
    program: 'b',
    budget: 80,
    frequency: week.frequency,
    start_times: ['06:30'],
    run_times: ten,
  },
  { event: 'set_program', program: 'b', frequency: { type: 'not-set' }, start_times: [], run_times: [] },
])('a mesh timer understands %j', command => {
  // One timer hears all messages of a command, since `serialize` may split it into several.
  // Together they must give exactly one command again.
  const timer = speaks('DP41-0001');
  const heard = serialize(command).flatMap(message => {
    const frame = { type: messageFlags.mesh, body: Buffer.from(meshCodec.encode(message)) };
    return timer.hear(frame).commands;
  });
  expect(heard).toMatchObject([command]);
});

// A mesh timer's bare status reaches the app as two events, the run mode and that it is idle.
// Number and order have to match.
it.each<[DeviceEvent, readonly object[]]>([
  [{ event: 'battery_status', mv: 2_900 }, [{ event: 'battery_status', mv: 2_900 }]],
  [{ event: 'rain_delay', delay: 24 }, [{ event: 'rain_delay', delay: 24 }]],
  [{ event: 'device_status' }, [{ event: 'change_mode', mode: 'auto' }, { event: 'device_idle' }]],
])('the app understands a mesh timer: %j', (event, expected) => {
  const items = deserialize(meshCodec.decode(speaks('DP41-0001').say(event)!.body));
  expect(items.map(({ deserialized }) => deserialized)).toMatchObject(expected);
});

it('what a device says has the right time also on a phone whose clock is wrong', () => {
  const hour = 3_600_000;
  // The cloud is five hours ahead, so a phone that shows 18:00 has to date the event 23:00. The
  // text made by `toUTCString` has no milliseconds; the difference is still exact because the
  // faked clock stands at a full second.
  noteCloudTime(new Date(Date.now() + 5 * hour).toUTCString(), Date.now());
  const { body } = speaks('JNV-0001').say({ event: 'rain_delay', delay: 24 })!;
  const [event] = protoCodec.partitionStream(body).items;
  expect(Date.parse(event?.['timestamp'] as string) - Date.now()).toBe(5 * hour);
  // The noted time outlives this test, so the cloud and the phone are made to agree again.
  noteCloudTime(new Date().toUTCString(), Date.now());
});
