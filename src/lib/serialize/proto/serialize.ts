/*
 * Turns a command of the app into the message object that encodeMessage writes. serialize() brings
 * the names into one style and looks for a builder in `serializers`; a command without one goes
 * out under its own name, which the encoder matches by its letters. Builders rename, nest and
 * convert units, but leave dates, times of day and flag lists to the encoder. They rely on it to
 * skip fields that are undefined.
 */
import type { CommandName, DeviceCommand } from '@/lib/protocol/commands';
import type { ProgramFrequency, StationRunTime } from '@/schema/watering';
import type { BleMessage } from '@/schema/ble';
import type { Shape } from './shape';
import { compactMap } from '@/util/collection';
import { interfaceOf } from './names';
import { modeNames } from './names';
import { print } from '@/util/log';
import { programFlags } from './transformers';
import { snakeifyEvent } from '../common';

type MessageShape = Shape<'Message', 'encode'>;

/** Whole seconds. Minutes that came from seconds may lie a trace below them. */
const secondsOf = (minutes: number) => Math.trunc(60 * minutes + 1e-6);

/**
 * Stations count from 0 in the message and run for seconds: station 3 for 5 minutes becomes
 * stationId 2 with 300.
 */
const stationsToStationInfo = (stations: readonly StationRunTime[]) =>
  stations.map(({ station, run_time }) => ({ stationId: station - 1, runTimeSec: secondsOf(run_time) }));

/** The slots that the text names; what was started by hand has none. */
const getProgramFlags = (program = '') =>
  program === 'manual' ? [] : programFlags.filter(letter => program.includes(letter));

/**
 * An empty flag list would still be written, as a mask of 0; undefined leaves the field out.
 */
const unlessEmpty = <Item>(items: readonly Item[] | undefined) => (items?.length === 0 ? undefined : items);

function timerMode({ mode, stations = [], program }: DeviceCommand<'change_mode'>): MessageShape {
  const params = compactMap({
    stationInfo: unlessEmpty(stationsToStationInfo(stations)),
    activeProgramFlags: unlessEmpty(getProgramFlags(program)),
  });
  // Without stations and programs the params must be undefined, since an empty object would still
  // go out as a field of length 0. The key count relies on compactMap to drop undefined entries.
  return {
    timerMode: {
      mode: modeNames[mode],
      manualModeParams: Object.keys(params).length === 0 ? undefined : params,
    },
  };
}

/**
 * Gives a single key, which programSchedule spreads into its message. The empty objects matter:
 * they are written with length 0, and their presence alone tells the type.
 */
function programType({ type, days, interval = 1, interval_start_time }: ProgramFrequency) {
  switch (type) {
    case 'days':
      return { programTypeDayOfWeek: { dayFlags: days } };
    case 'interval':
      return {
        programTypeInterval: { intervalDays: interval, intervalStartTimeIso8601: interval_start_time },
      };
    case 'odd':
      return { programTypeOdd: {} };
    case 'even':
      return { programTypeEven: {} };
    // Takes in 'not-set' as well as a missing type or frequency.
    default:
      return { programTypeNotSet: {} };
  }
}

/**
 * A missing budget becomes 100, but 0 stays 0, which `||` would lose. An unknown or missing
 * updated_via counts as wifi.
 */
const programSchedule = (program: DeviceCommand<'set_program'>): MessageShape => ({
  setProgramSchedule: {
    programId: program.program as (typeof programFlags)[number],
    programName: program.name,
    basicProgramMode: program.is_basic_program,
    budgetPercent: program.budget ?? 100,
    startDateSecEpochUtc: program.program_start_date,
    stopDateSecEpochUtc: program.program_end_date,
    startTimesMinsFromMidnight: program.start_times,
    stationInfo: program.run_times && stationsToStationInfo(program.run_times),
    lastChangeId: interfaceOf(program.updated_via) ?? 'wifiInterface',
    intervalHours: program.frequency?.interval_hours,
    ...programType(program.frequency ?? {}),
  },
});

/** Smart accessories count stations from 0, but their bit masks are given as station numbers. */
const stationNumbers = (indexes: readonly number[] | undefined) => indexes?.map(index => index + 1);

/** The commands whose message is more than their own name and fields. */
const serializers: {
  readonly [Name in CommandName]?: (command: DeviceCommand<Name>) => MessageShape;
} = {
  change_mode: timerMode,
  // Stopping is manual mode without stations or programs.
  stop_watering: () => timerMode({ event: 'change_mode', mode: 'manual' }),
  set_program: programSchedule,
  skip_active_station: () => ({ skipCurrentStation: {} }),
  // Hours become whole minutes, 24 giving 1440. A delay of 0 is written too.
  rain_delay: ({ delay }) => ({ setRainDelay: { rainDelayTimeMins: Math.round(60 * delay) } }),
  set_manual_preset_runtime: ({ preset_run_time_sec }) => ({
    manualPresetRunTime: { presetRunTimeSec: preset_run_time_sec },
  }),
  // Unlike in timerMode, an empty list is kept here and written as a mask of 0.
  set_active_programs: ({ programs }) => ({ setActivePrograms: { activeProgramFlags: programs } }),
  get_network_status: ({ network_interface }) => ({
    getNetworkStatus: { networkInterface: interfaceOf(network_interface) },
  }),
  // "Cfg" and "configs" differ in their letters, so the encoder would not find the command's own
  // name.
  get_station_configs: () => ({ getStationCfg: {} }),
  get_pump_config: () => ({ getPumpCfg: {} }),
  set_pump_configs: ({ pumps }) => ({
    setPumpCfg: {
      entries: pumps.map(pump => ({
        pumpId: pump.pump_id,
        pumpStartDelaySec: pump.pump_start_delay_sec,
        pumpInterZoneDelaySec: pump.pump_interzone_delay_sec,
        maxRunTillRechargeSec: pump.max_run_till_recharge_sec,
        rechargeFillDelaySec: pump.recharge_fill_delay_sec,
      })),
    },
  }),
  // A blank name is left out; any other is sent untrimmed.
  set_station_configs: ({ stations }) => ({
    setStationCfg: {
      stationCfg: {
        entries: stations.map(({ station, name = '', ...ids }) => ({
          stationId: station - 1,
          stationName: name.trim() === '' ? undefined : name,
          flowSensorIds: unlessEmpty(ids.flow_sensor_ids),
          pumpIds: unlessEmpty(ids.pump_ids),
          sensorIds: unlessEmpty(ids.rain_sensor_ids),
        })),
      },
    },
  }),
  flow_sensor_params: ({ flow_sensors }) => ({
    flowSensorParams: {
      entries: flow_sensors.map(({ k_value, offset, flow_sensor_id }) => ({
        kValue: k_value,
        offset,
        flowSensorId: flow_sensor_id,
      })),
    },
  }),
  set_smart_accessories: ({ smart_accessories }) => ({
    setSmartAccessories: {
      entries: smart_accessories.map(accessory => ({
        type: accessory.type === 'flow-meter-valve' ? 1 : undefined,
        firmwareVersion: accessory.firmware_version,
        serialNumber: accessory.serial_number,
        stationBitmapConfig: stationNumbers(accessory.stations_map),
        stationBitmapPresent: stationNumbers(accessory.stations_present),
        flowSensorBitmap: accessory.flow_sensor_bitmap,
      })),
    },
  }),
  // Picks its fields, so that extras such as `rssi` are dropped. A command without a builder, such
  // as network_connect, hands on what it is given, and the encoder refuses unknown fields.
  ap_connect: ({ ssid, password, sec_type, ...command }) => ({
    networkConnect: {
      interface: 'wifiInterface',
      ssid,
      passphrase: password,
      secType: sec_type as 'unknown' | undefined,
      useDhcp: command.use_dhcp,
      ipv4Address: command.ipv4_address,
      ipv4SubnetMask: command.ipv4_subnet_mask,
      ipv4Gateway: command.ipv4_gateway,
      ipv4PrimaryDns: command.ipv4_primary_dns,
      ipv4SecondaryDns: command.ipv4_secondary_dns,
    },
  }),
};

/** The message that carries the command. Most go out under their own name, with their fields as they are. */
export function serialize(command: BleMessage): MessageShape {
  // The device_id is no part of the message and has to go before the fields are passed on.
  const { event = '', device_id: _device, ...fields } = snakeifyEvent(command) as BleMessage;
  // A plain lookup would also find inherited names such as `toString`.
  const own = Object.hasOwn(serializers, event) ? serializers[event as CommandName] : undefined;
  const message =
    own === undefined
      ? ({ [event]: fields } as MessageShape)
      : (own as (command: BleMessage) => MessageShape)({ event, ...fields });
  // Logged before the bytes are written, so a command that the encoder refuses shows up too. Both
  // objects can hold a network password, which proto.test.ts requires to stay out of the log.
  print('Proto Serialize:', command, '=>', message);
  return message;
}
