/*
 * Turns what happens on the simulated device into the message that a linked phone receives.
 * messageFor finds the writer by the event's name and hands it the event, the device's state and
 * the time. Some writers translate the event's own fields, while the general status events are
 * only a cue to describe the whole state anew. Units and numbering change on the way: stations
 * count from 0 in messages, run times go in seconds, and lists of slots, days or stations become
 * bit flags. Fields may be left undefined, since the encoder skips them.
 */
import type { DeviceEvent, EventName } from '@/lib/protocol/events';
import type { ProgramFrequency, StationRunTime } from '@/schema/watering';
import type { DeviceState } from '../../devices/state';
import type { Message } from './wire';

const letters = 'abcdefg';

/**
 * The bits 0 and 2 give 1 + 4 = 5. Powers are added instead of using bitwise operators, which
 * would make bit 31 negative. For the same reason a bit may come only once: twice bit 0 would read
 * as bit 1.
 */
const flagsOf = (bits: readonly number[]) => bits.reduce((flags, bit) => flags + 2 ** bit, 0);
/**
 * Each slot has to be one letter from a to g, because its place in the alphabet is its bit.
 */
const slotFlags = (slots: readonly string[]) => flagsOf(slots.map(slot => letters.indexOf(slot)));

/**
 * Fractions of a second are cut off, and a missing date stays missing.
 */
const secondsOf = (iso: string | undefined) =>
  iso === undefined ? undefined : Math.floor(Date.parse(iso) / 1_000);

/**
 * Station 1 with 1.5 minutes becomes id 0 with 90 seconds. Rounding keeps the seconds whole for
 * run times such as a third of a minute.
 */
const stationInfo = (stations: readonly StationRunTime[] = []) =>
  stations.map(({ station, run_time }) => ({
    stationId: station - 1,
    runTimeSec: Math.round(run_time * 60),
  }));

/**
 * The mode's name gets "Mode" behind it, so auto becomes autoMode. A program named "manual" stands
 * for stations run by hand and isn't a slot, so it gets no flags; "ab" gives flags of 3.
 */
const timerMode = ({ mode = 'auto', stations, program }: Partial<DeviceEvent<'change_mode'>>): Message => ({
  mode: `${mode}Mode`,
  ...(mode === 'manual' && {
    manualModeParams: {
      stationInfo: stationInfo(stations),
      ...(program !== undefined &&
        program !== 'manual' && { activeProgramFlags: slotFlags(program.split('')) }),
    },
  }),
});

/**
 * A delay of 1.5 hours gives 90 minutes. Its end is the start plus the hours in seconds, and can
 * be told only if the start is known.
 */
const rainDelay = (hours = 0, startedAt?: string): Message => ({
  rainDelayTimeMins: Math.round(hours * 60),
  delayType: 0,
  ...(startedAt !== undefined && { delayEndTimeSecEpochUtc: (secondsOf(startedAt) ?? 0) + hours * 3_600 }),
});

type Progress = DeviceEvent<'watering_in_progress' | 'watering_in_progress_notification'>;

/**
 * Without a current station the event counts as being about the first one, which has the id 0.
 */
const wateringStatus = (event: Omit<Progress, 'event'>): Message => ({
  currentProgramId: event.program,
  currentStationId: (event.current_station ?? 1) - 1,
  currentTimeRemainingSec: event.time_remaining_sec,
  totalRunTimeSec: event.total_run_time_sec,
  status: event.status,
  waterEventQueue: event.water_event_queue?.map(({ program, station, run_time_sec }) => ({
    stationId: station - 1,
    programId: program,
    runTimeSec: run_time_sec,
  })),
  rainSensorHold: event.rain_sensor_hold,
});

/** What the device is at, read off its state. */
function progressOf({ run, status }: DeviceState, now: number): Message | undefined {
  // The first step of a run is the one under way, so its end gives the time that remains.
  const [step] = run?.steps ?? [];
  if (run === undefined || step === undefined) return undefined;
  // The status and the times may belong to a pump delay, but the queue lists stations only, so
  // those pauses are filtered out. A station that is being watered is still in the queue.
  return wateringStatus({
    program: run.program,
    current_station: step.station,
    time_remaining_sec: Math.round((step.end - now) / 1_000),
    total_run_time_sec: step.ms / 1_000,
    status: step.isPumpDelay ? 'pumpDelay' : 'wateringInProgress',
    rain_sensor_hold: status.watering_status?.rain_sensor_hold,
    water_event_queue: run.steps
      .filter(({ isPumpDelay }) => !isPumpDelay)
      .map(({ station, ms }) => ({ program: run.program, station, run_time_sec: ms / 1_000 })),
  });
}

/**
 * Stations 1 to 32 land on the bits 0 to 31. Higher ones have no bit in this field and are left
 * out. Accessory faults are bit numbers already and aren't shifted.
 */
const faults = ({ stations = [], ...others }: Omit<DeviceEvent<'fault_status'>, 'event'>): Message => ({
  stationFaultFlags_0_31: flagsOf(stations.filter(station => station <= 32).map(station => station - 1)),
  smartAccessoryFaultFlags: flagsOf(others.smart_accessory_fault ?? []),
  pumpFault: others.pump_fault,
  batteryFault: others.battery_fault,
});

/**
 * Serves every event that calls for the full status. The state and the time alone decide what it
 * says.
 */
function wholeStatus(state: DeviceState, now: number): Message {
  const { status, battery, run } = state;
  const { rain_delay, rain_delay_started_at, run_mode: mode, station_faults = [] } = status;
  const progress = progressOf(state, now);
  // With no step under way it says wateringComplete, so one of the two watering fields is always
  // there. A run lends its stations and program to the timer mode, but these are sent only if the
  // mode is manual. Faults are mentioned only if there are some.
  return {
    batteryStatus: battery && { mv: battery.mv, charging: false },
    timerMode: timerMode({ mode, ...(run && { stations: run.stations, program: run.program }) }),
    rainDelay: rainDelay(rain_delay, rain_delay_started_at),
    ...(progress === undefined ? { wateringComplete: {} } : { wateringStatus: progress }),
    ...(station_faults.length > 0 && { faultStatus: faults({ stations: station_faults }) }),
  };
}

/**
 * The result is spread into the program's message, which is why the hours of an interval stand
 * beside it and not inside. The kinds without details send an empty message, whose mere presence
 * tells the kind.
 */
function daysOf(frequency: ProgramFrequency | null | undefined): Message {
  switch (frequency?.type) {
    case 'days':
      return { programTypeDayOfWeek: { dayFlags: flagsOf(frequency.days ?? []) } };
    case 'interval':
      return {
        programTypeInterval: {
          intervalDays: frequency.interval,
          intervalStartTimeIso8601: frequency.interval_start_time,
        },
        intervalHours: frequency.interval_hours,
      };
    case 'odd':
      return { programTypeOdd: {} };
    case 'even':
      return { programTypeEven: {} };
    default:
      // A program without a frequency, or with one of type not-set, says so outright.
      return { programTypeNotSet: {} };
  }
}

/**
 * "06:30" gives 6 * 60 + 30 = 390. A part that is missing counts as 0.
 */
const minutesOf = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
};

/**
 * A missing budget is sent as 100 percent. Only changes made over ble or local keep their way; all
 * others, unknown ones included, are told as coming over Wi-Fi.
 */
const program = (event: DeviceEvent<'set_program'>): Message => ({
  programId: event.program,
  programName: event.name,
  basicProgramMode: event.is_basic_program,
  budgetPercent: event.budget ?? 100,
  startDateSecEpochUtc: secondsOf(event.program_start_date),
  stopDateSecEpochUtc: secondsOf(event.program_end_date),
  startTimesMinsFromMidnight: event.start_times?.map(minutesOf),
  stationInfo: stationInfo(event.run_times),
  lastChangeId: ['ble', 'local'].includes(event.updated_via ?? '')
    ? `${event.updated_via}Interface`
    : 'wifiInterface',
  ...daysOf(event.frequency),
});

type Write<Name extends EventName> = (event: DeviceEvent<Name>, state: DeviceState, now: number) => Message;

const progress: Write<'watering_in_progress' | 'watering_in_progress_notification'> = event => ({
  wateringStatus: wateringStatus(event),
});

/** How the device tells each thing to a phone that is linked to it. Of the rest it says nothing there. */
const writes: { readonly [Name in EventName]?: Write<Name> } = {
  // The event's own fields are ignored: the state must already be up to date when this is called.
  device_status: (_event, state, now) => ({ deviceStatusInfo: wholeStatus(state, now) }),
  fs_status_update: (_event, state, now) => ({ deviceStatusInfo: wholeStatus(state, now) }),
  // The id stands beside the device info, as the raw bytes of the hex MAC address.
  device_info: ({ num_stations, hw_version, fw_version }, { mac_address }) => ({
    id: Buffer.from(mac_address, 'hex'),
    deviceInfo: { numStations: num_stations, hwVersion: hw_version, fwVersion: fw_version },
  }),
  battery_status: ({ mv, charging }) => ({ batteryStatus: { mv, charging } }),
  // The network's name goes as bytes, and cellStatus is left out if the event has none.
  network_status: event => ({
    networkStatus: {
      networkInterface: event.network_interface,
      networkInterfaceState: event.network_interface_state,
      networkInterfaceStatus: event.network_interface_status,
      serverInterfaceState: event.server_interface_state,
      serverInterfaceStatus: event.server_interface_status,
      ssid: event.ssid === undefined ? undefined : Buffer.from(event.ssid),
      cellStatus: event.cell_status && {
        networkType: event.cell_status.network_type,
        networkOperator: event.cell_status.network_operator,
        isAsleep: event.cell_status.is_asleep,
        rssi: event.cell_status.rssi,
        imsi: event.cell_status.imsi,
      },
    },
  }),
  cellular_settings: ({ sleep_settings = [] }) => ({
    cellularSettings: {
      sleepSettings: sleep_settings.map(setting => ({
        timeToWakeMinsFromMidnight: setting.time_to_wake_mins_from_midnight,
        timeToSleepMinsFromMidnight: setting.time_to_sleep_mins_from_midnight,
      })),
    },
  }),
  // Serial numbers turn from hex text into bytes. The map holds bit numbers from 0, so 0 and 2
  // give 5 without a shift. Stations present are sent only if they are known, whereas a missing
  // map is sent as 0.
  set_smart_accessories: ({ entries = [] }) => ({
    setSmartAccessories: {
      entries: entries.map(({ serial_number = '', stations_map = [], ...module }) => ({
        type: module.type === 'flow-meter-valve' ? 1 : undefined,
        firmwareVersion: module.firmware_version === undefined ? undefined : Number(module.firmware_version),
        serialNumber: Buffer.from(serial_number, 'hex'),
        isConnected: module.is_connected,
        stationBitmapConfig: flagsOf(stations_map),
        stationBitmapPresent: module.stations_present && flagsOf(module.stations_present),
        flowSensorBitmap: module.flow_sensor_bitmap,
      })),
    },
  }),
  ap_list: ({ entries = [] }) => ({
    apList: {
      entries: entries.map(({ ssid = '', sec_type, rssi }) => ({
        ssid: Buffer.from(ssid),
        secType: sec_type,
        rssi,
      })),
    },
  }),
  fault_status: event => ({ faultStatus: faults(event) }),
  no_fault_status: (_event, state, now) => ({ deviceStatusInfo: wholeStatus(state, now) }),
  change_mode: event => ({ timerMode: timerMode(event) }),
  watering_in_progress: progress,
  watering_in_progress_notification: progress,
  // The empty content still goes out as a field of length 0, and that is the whole news.
  skip_active_station: () => ({ skipCurrentStation: {} }),
  watering_complete: () => ({ wateringComplete: {} }),
  flow_sensor_state_changed: event => ({
    flowSensorData: {
      cycleRunTimeSec: event.cycle_run_time_sec,
      flowRateGpm: event.flow_rate_gpm,
      cycleVolumeGal: event.cycle_volume_gal,
    },
  }),
  // The event's delay is in hours. The same content goes under rainDelay when it is part of the
  // whole status.
  rain_delay: ({ delay, rain_delay_started_at }) => ({
    setRainDelay: rainDelay(delay, rain_delay_started_at),
  }),
  set_program: event => ({ setProgramSchedule: program(event) }),
  active_programs: ({ programs = [] }) => ({
    activePrograms: { activeProgramFlags: slotFlags(programs) },
  }),
};

export function messageFor(event: DeviceEvent, state: DeviceState, now: number): Message | undefined {
  // The table's types say that the name and the fields belong together.
  const write = writes[event.event] as Write<EventName> | undefined;
  // An event without a writer gives undefined instead of an empty message.
  return write?.(event, state, now);
}
