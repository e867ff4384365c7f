/*
 * Translates a decoded message from the app into the commands that the simulated device carries
 * out. commandsIn takes the message field by field, finds the reader for each name and hands it
 * the content along with the device's state. The readers lean on small helpers that put 0, an
 * empty text or an empty list in place of what wasn't sent. On the way, station numbers go from
 * counting at 0 to counting at 1, seconds become minutes, and bit flags become lists.
 */
import type { ProgramFrequency, StationRunTime } from '@/schema/watering';
import { DateTime } from 'luxon';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceState } from '../../devices/state';
import type { Message } from './wire';
import type { protoMessages } from '@/lib/protocol/proto';

/**
 * The place in this list is the bit number in the program flags, so the order must stay as it is.
 */
const letters = ['a', 'b', 'c', 'd', 'e', 'f', 'g'];

/**
 * A field that the app left out arrives as undefined and counts as 0 here. Where absence means
 * something else, the caller has to test for undefined first.
 */
const numberOf = (value: unknown): number => (typeof value === 'number' ? value : 0);
const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
/**
 * Only null and undefined are replaced. The cast checks nothing, so any other value passes through
 * as it is.
 */
const messageOf = (value: unknown): Message => (value ?? {}) as Message;
const messagesOf = (value: unknown): readonly Message[] => (value ?? []) as readonly Message[];
const numbersOf = (value: unknown): readonly number[] => (value ?? []) as readonly number[];

/**
 * Keeps the items whose place has its bit set: flags of 5 pick the first and the third. The shift
 * works on 32 bits, so a list may hold at most 32 items, or bits would be read twice.
 */
const chosen = <Item>(items: readonly Item[], flags: unknown): readonly Item[] =>
  items.filter((_item, bit) => ((numberOf(flags) >>> bit) & 1) === 1);

/**
 * A date that wasn't sent stays undefined, while a sent 0 becomes the start of 1970.
 */
const isoOf = (seconds: unknown) =>
  seconds === undefined ? undefined : new Date(numberOf(seconds) * 1_000).toISOString();

/**
 * 390 minutes after midnight give 06:30.
 */
const clockTime = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map(part => String(part).padStart(2, '0')).join(':');

/**
 * Station 0 with 90 seconds becomes station 1 with 1.5 minutes.
 */
const stationsOf = (value: unknown): readonly StationRunTime[] =>
  messagesOf(value).map(({ stationId, runTimeSec }) => ({
    station: numberOf(stationId) + 1,
    run_time: numberOf(runTimeSec) / 60,
  }));

/**
 * A name that isn't listed here, the empty one included, leaves updated_via undefined.
 */
const ways: Readonly<Record<string, string>> = {
  wifiInterface: 'wifi',
  ethernetInterface: 'ethernet',
  cellularInterface: 'cellular',
  bleInterface: 'ble',
  localInterface: 'local',
};

/**
 * The kind of schedule is told by which field is present, not by a value. If several are there,
 * days win over interval, interval over odd, and odd over even.
 */
function frequencyOf(program: Message): ProgramFrequency {
  const {
    programTypeDayOfWeek: days,
    programTypeInterval: interval,
    programTypeOdd,
    programTypeEven,
  } = program;
  if (days !== undefined) {
    // Days count from bit 0, so dayFlags of 10 (binary 1010) give the days 1 and 3.
    return { type: 'days', days: chosen([0, 1, 2, 3, 4, 5, 6], messageOf(days).dayFlags) };
  }
  if (interval !== undefined) {
    // The interval's days and start lie in a message of their own, but intervalHours lies beside
    // it in the program. Both optional parts are left out when they weren't sent, rather than set
    // to 0 or an empty text.
    const { intervalDays, intervalStartTimeIso8601: start } = messageOf(interval);
    return {
      type: 'interval',
      interval: numberOf(intervalDays),
      ...(start !== undefined && { interval_start_time: textOf(start) }),
      ...(program.intervalHours !== undefined && { interval_hours: numberOf(program.intervalHours) }),
    };
  }
  if (programTypeOdd !== undefined) return { type: 'odd' };
  return { type: programTypeEven === undefined ? 'not-set' : 'even' };
}

/**
 * The state is needed only for the enabled flag, since the app's message doesn't carry it. A slot
 * that the device doesn't hold yet counts as switched off. Name and budget go through unchanged
 * and stay undefined when they weren't sent.
 */
function programOf(program: Message, { programs }: DeviceState): DeviceCommand<'set_program'> {
  const slot = textOf(program.programId);
  return {
    event: 'set_program',
    program: slot,
    name: program.programName as string | undefined,
    // Whether a slot is switched on is told apart from what is in it.
    enabled: programs[slot]?.enabled ?? false,
    budget: program.budgetPercent as number | undefined,
    frequency: frequencyOf(program),
    start_times: numbersOf(program.startTimesMinsFromMidnight).map(clockTime),
    run_times: stationsOf(program.stationInfo),
    is_basic_program: program.basicProgramMode === true,
    program_start_date: isoOf(program.startDateSecEpochUtc),
    program_end_date: isoOf(program.stopDateSecEpochUtc),
    updated_via: ways[textOf(program.lastChangeId)],
  } as DeviceCommand<'set_program'>;
}

function modeOf({ mode, manualModeParams }: Message): DeviceCommand {
  // Any mode besides manualMode and offMode, a missing one included, ends up as auto.
  if (mode !== 'manualMode') return { event: 'change_mode', mode: mode === 'offMode' ? 'off' : 'auto' };
  const { stationInfo, activeProgramFlags } = messageOf(manualModeParams);
  // Flags of 3 give the text "ab": several programs run by hand travel as one string of letters.
  const slots = chosen(letters, activeProgramFlags).join('');
  const stations = stationsOf(stationInfo);
  // Who waters nothing by hand stops.
  if (slots === '' && stations.length === 0) return { event: 'stop_watering' };
  // If the app names both programs and stations, the programs win and the stations are dropped.
  return { event: 'change_mode', mode: 'manual', ...(slots === '' ? { stations } : { program: slots }) };
}

const interfaces = {
  ethernetInterface: 'ethernet_interface',
  cellularInterface: 'cellular_interface',
} as const;

const sleepSettingsOf = ({ sleepSettings }: Message) =>
  messagesOf(sleepSettings).map(
    ({ timeToWakeMinsFromMidnight: wake, timeToSleepMinsFromMidnight: sleep }) => ({
      time_to_wake_mins_from_midnight: numberOf(wake),
      time_to_sleep_mins_from_midnight: numberOf(sleep),
    }),
  );

/**
 * Names and passwords travel as bytes and are read as UTF-8. Missing bytes give an empty text.
 */
const bytesOf = (value: unknown) => Buffer.from((value ?? []) as Uint8Array).toString();

/**
 * The address is one 32-bit number with its first part in the lowest byte: 0x04030201 gives the
 * parts 1, 2, 3 and 4 in that order. The "| 0" wraps numbers from 2^31 up into the signed range,
 * because writeInt32LE throws on anything beyond it.
 */
const addressOf = (value: unknown) => {
  const bytes = Buffer.alloc(4);
  bytes.writeInt32LE(numberOf(value) | 0);
  return [...bytes].join('.');
};

const ipv4Fields = {
  ipv4Address: 'ipv4_address',
  ipv4SubnetMask: 'ipv4_subnet_mask',
  ipv4Gateway: 'ipv4_gateway',
  ipv4PrimaryDns: 'ipv4_primary_dns',
  ipv4SecondaryDns: 'ipv4_secondary_dns',
} as const;

/** The network that the device is to join: by its cable, or the Wi-Fi of that name. */
function networkOf({ ssid, passphrase, secType, ...network }: Message): DeviceCommand {
  // Only the addresses that were sent are passed on, each under the command's own name for it.
  const addresses = Object.entries(ipv4Fields).flatMap(([theirs, ours]) =>
    network[theirs] === undefined ? [] : [[ours, addressOf(network[theirs])]],
  );
  // DHCP is off only if the app says so outright; a missing field means on.
  const ipv4 = { use_dhcp: network.useDhcp !== false, ...Object.fromEntries(addresses) };
  if (network.interface === 'ethernetInterface') {
    return { event: 'network_connect', interface: 'ethernetInterface', ...ipv4 };
  }
  // Any other interface, or none, is taken as Wi-Fi. A passphrase that is sent but empty still
  // gives an empty password, while a missing one leaves the field out.
  return {
    event: 'ap_connect',
    ssid: bytesOf(ssid),
    ...(passphrase !== undefined && { password: bytesOf(passphrase) }),
    ...(secType !== undefined && { sec_type: textOf(secType) }),
    ...ipv4,
  };
}

type Field = keyof typeof protoMessages.Message;
type Read = (content: Message, state: DeviceState) => DeviceCommand;

/** What each message of the app asks for. */
const reads: { readonly [Name in Field]?: Read } = {
  getDeviceInfo: () => ({ event: 'get_device_info' }),
  getDeviceStatusInfo: () => ({ event: 'get_device_status_info' }),
  getDeviceHealth: () => ({ event: 'get_device_health' }),
  getBatteryStatus: () => ({ event: 'get_battery_status' }),
  // Wi-Fi has no entry in the table of interfaces: it is the answer for every name not found
  // there.
  getNetworkStatus: ({ networkInterface }) => ({
    event: 'get_network_status',
    network_interface: interfaces[networkInterface as keyof typeof interfaces] ?? 'wifi_interface',
  }),
  getCellularStatus: () => ({ event: 'get_cellular_status' }),
  getCellularSettings: () => ({ event: 'get_cellular_settings' }),
  getPumpCfg: () => ({ event: 'get_pump_config' }),
  getStationCfg: () => ({ event: 'get_station_configs' }),
  getSmartAccessories: () => ({ event: 'get_smart_accessories' }),
  getInstantaneousFlow: () => ({ event: 'get_instantaneous_flow' }),
  getFlowSensorData: ({ sendDataDurationSec, sendDataIntervalMilliSec }) => ({
    event: 'get_flow_sensor_data',
    send_data_duration_sec: numberOf(sendDataDurationSec),
    send_data_interval_milli_sec: numberOf(sendDataIntervalMilliSec),
  }),
  getApList: () => ({ event: 'get_ap_list' }),
  getActivePrograms: () => ({ event: 'get_active_programs' }),

  timerMode: modeOf,
  skipCurrentStation: () => ({ event: 'skip_active_station' }),
  manualPresetRunTime: ({ presetRunTimeSec }) => ({
    event: 'set_manual_preset_runtime',
    preset_run_time_sec: numberOf(presetRunTimeSec),
  }),
  // Minutes become hours, so 90 give a delay of 1.5.
  setRainDelay: ({ rainDelayTimeMins }) => ({ event: 'rain_delay', delay: numberOf(rainDelayTimeMins) / 60 }),
  setProgramSchedule: programOf,
  setActivePrograms: ({ activeProgramFlags }) => ({
    event: 'set_active_programs',
    programs: chosen(letters, activeProgramFlags),
  }),
  // setZone keeps the offset that stands in the text; without it luxon would convert the time to
  // the zone of the machine running the simulator. A text that isn't a date gives null from toISO
  // and so an empty string.
  setDateTime: ({ currentTimeIso8601 }) => ({
    event: 'set_date_time',
    current_time_iso8601: DateTime.fromISO(textOf(currentTimeIso8601), { setZone: true }).toISO() ?? '',
  }),
  setEpochTime: ({ timeSecEpochUTC, timezoneOffsetSec }) => ({
    event: 'set_epoch_time',
    time_sec_epoch_utc: numberOf(timeSecEpochUTC),
    timezone_offset_sec: numberOf(timezoneOffsetSec),
  }),
  // A setting that wasn't sent is left out, so that it can't be mistaken for one switched off.
  setSettings: ({ uiLockoutEnabled, uiLightsEnabled }) => ({
    event: 'set_settings',
    ...(uiLockoutEnabled !== undefined && { ui_lockout_enabled: uiLockoutEnabled === true }),
    ...(uiLightsEnabled !== undefined && { ui_lights_enabled: uiLightsEnabled === true }),
  }),
  // Pump ids are passed on as sent, unlike station numbers, which are moved up by one.
  setPumpCfg: ({ entries }) => ({
    event: 'set_pump_configs',
    pumps: messagesOf(entries).map(pump => ({
      pump_id: numberOf(pump.pumpId),
      pump_start_delay_sec: numberOf(pump.pumpStartDelaySec),
      pump_interzone_delay_sec: numberOf(pump.pumpInterZoneDelaySec),
      max_run_till_recharge_sec: numberOf(pump.maxRunTillRechargeSec),
      recharge_fill_delay_sec: numberOf(pump.rechargeFillDelaySec),
    })),
  }),
  // The entries sit one level deeper than for pumps, inside stationCfg. A zone's name is left out
  // if it wasn't sent, but its missing id lists become empty ones.
  setStationCfg: ({ stationCfg }) => ({
    event: 'set_station_configs',
    stations: messagesOf(messageOf(stationCfg).entries).map(zone => ({
      station: numberOf(zone.stationId) + 1,
      ...(zone.stationName !== undefined && { name: textOf(zone.stationName) }),
      pump_ids: numbersOf(zone.pumpIds),
      rain_sensor_ids: numbersOf(zone.sensorIds),
      flow_sensor_ids: numbersOf(zone.flowSensorIds),
    })),
  }),
  flowSensorParams: ({ entries }) => ({
    event: 'flow_sensor_params',
    flow_sensors: messagesOf(entries).map(sensor => ({
      flow_sensor_id: numberOf(sensor.flowSensorId),
      k_value: numberOf(sensor.kValue),
      offset: numberOf(sensor.offset),
    })),
  }),
  // The map keeps bare bit numbers from 0 to 31: a bitmap of 5 gives 0 and 2, with no step up to
  // station numbers. The serial number turns from bytes into hex text.
  setSmartAccessories: ({ entries }) => ({
    event: 'set_smart_accessories',
    smart_accessories: messagesOf(entries).map(({ type, serialNumber, stationBitmapConfig }) => ({
      ...(type === 1 && { type: 'flow-meter-valve' }),
      serial_number: Buffer.from(serialNumber as Uint8Array).toString('hex'),
      stations_map: chosen([...Array(32).keys()], stationBitmapConfig),
    })),
  }),
  setCellularSleepSettings: content => ({
    event: 'set_cellular_sleep_settings',
    sleep_settings: sleepSettingsOf(content),
  }),
  connectCellular: content => ({ event: 'connect_cellular', sleep_settings: sleepSettingsOf(content) }),
  networkConnect: networkOf,
  setNetworkEncKey: ({ networkEncKey }) => ({
    event: 'set_network_enc_key',
    network_enc_key: bytesOf(networkEncKey),
  }),
  setServerHostName: ({ serverHostName }) => ({
    event: 'set_server_host_name',
    server_host_name: textOf(serverHostName),
  }),
  setMeshDeviceId: ({ meshDeviceId }) => ({
    event: 'set_mesh_device_id',
    mesh_device_id: numberOf(meshDeviceId),
  }),
  meshAssignDeviceId: ({ meshDeviceId }) => ({
    event: 'mesh_assign_device_id',
    mesh_device_id: numberOf(meshDeviceId),
  }),
  meshAssignBridgeDeviceId: ({ bridgeDeviceId }) => ({
    event: 'mesh_assign_bridge_device_id',
    bridge_device_id: numberOf(bridgeDeviceId),
  }),
  syncRequest: () => ({ event: 'sync_request' }),
  resetDevice: () => ({ event: 'reset_device' }),
  resetDeviceConnection: () => ({ event: 'reset_device_connection' }),
  enableDebugOutput: ({ enabled }) => ({ event: 'enable_debug_output', enabled: enabled === true }),
};

/** The commands in what the app sent. What the device doesn't know it passes over. */
export const commandsIn = (message: Message, state: DeviceState): readonly DeviceCommand[] =>
  Object.entries(message).flatMap(([name, content]) => {
    const read = reads[name as Field];
    // Commands come out in the order of the message's fields. A reader gets an empty message if
    // the content is null or undefined, so it can take fields apart without a check.
    return read === undefined ? [] : [read(messageOf(content), state)];
  });
