import { interfaceName, modeName } from './names';
import type { BleMessage } from '@/schema/ble';
import type { Shape } from './shape';
import { compactMap } from '@/util/collection';
import { snakeifyEvent } from '../common';
import { toIso } from '@/util/time';
import { trueNow } from '@/util/true-time';

type Decoded = Shape<'Message', 'decode'>;
type DecodedField<Name extends keyof Decoded> = NonNullable<Decoded[Name]>;
type StationInfo = NonNullable<DecodedField<'setProgramSchedule'>['stationInfo']>;

/* A field that holds 0 may be left out on the way: station 0 and no time left are what a missing one means. */

const stationOf = (stationId = 0) => stationId + 1;

const stationInfoToStations = (info: StationInfo = []) =>
  info.map(({ stationId, runTimeSec = 0 }) => ({ station: stationOf(stationId), run_time: runTimeSec / 60 }));

function timerMode({ mode, manualModeParams }: DecodedField<'timerMode'>): BleMessage {
  const { stationInfo, activeProgramFlags = [] } = manualModeParams ?? {};
  return {
    event: 'change_mode',
    mode: modeName(mode),
    stations: stationInfo && stationInfoToStations(stationInfo),
    program: activeProgramFlags.length === 0 ? undefined : activeProgramFlags.join(''),
  };
}

/** Hours, as the app counts them; a delay that has just begun to run out is still a whole one. */
function rainDelay({
  rainDelayTimeMins = 0,
  delayEndTimeSecEpochUtc: end = 0,
}: DecodedField<'setRainDelay'>): BleMessage {
  const delay = Math.ceil(rainDelayTimeMins / 60);
  const since = { rain_delay_started_at: toIso((end - delay * 3_600) * 1_000) };
  return { event: 'rain_delay', delay, ...(delay > 0 && end > 0 && since) };
}

/** A run as it is now. When its station started follows from what is left of the station's time. */
function wateringInProgress(run: DecodedField<'wateringStatus'>): BleMessage {
  const { currentStationId = 0, currentTimeRemainingSec = 0, waterEventQueue: queue = [] } = run;
  const seconds =
    queue.find(({ stationId = 0 }) => stationId === currentStationId)?.runTimeSec ?? run.totalRunTimeSec;
  return {
    event: 'watering_in_progress',
    stations: stationInfoToStations(queue),
    current_station: stationOf(currentStationId),
    water_event_queue: queue.map(({ programId, stationId, runTimeSec = 0 }) =>
      compactMap({ program: programId, station: stationOf(stationId), run_time_sec: runTimeSec }),
    ),
    status: run.status,
    time_remaining_sec: currentTimeRemainingSec,
    program: run.currentProgramId,
    started_watering_station_at:
      seconds === undefined ? undefined : toIso(trueNow() - (seconds - currentTimeRemainingSec) * 1000),
    total_run_time_sec: run.totalRunTimeSec,
    rain_sensor_hold: run.rainSensorHold,
  };
}

function frequency(program: DecodedField<'setProgramSchedule'>) {
  const { programTypeInterval: interval, programTypeDayOfWeek: week } = program;
  return {
    ...(interval !== undefined &&
      compactMap({
        type: 'interval',
        interval: interval.intervalDays,
        interval_start_time: interval.intervalStartTimeIso8601 ?? program.startDateSecEpochUtc,
        interval_hours: program.intervalHours,
      })),
    ...(week !== undefined && { type: 'days', days: week.dayFlags ?? [] }),
    ...(program.programTypeOdd !== undefined && { type: 'odd' }),
    ...(program.programTypeEven !== undefined && { type: 'even' }),
    ...(program.programTypeNotSet !== undefined && { type: 'not-set' }),
  };
}

const programSchedule = (program: DecodedField<'setProgramSchedule'>): BleMessage => ({
  event: 'set_program',
  program: program.programId,
  name: program.programName,
  is_basic_program: program.basicProgramMode,
  budget: program.budgetPercent,
  program_start_date: program.startDateSecEpochUtc,
  program_end_date: program.stopDateSecEpochUtc,
  start_times: program.startTimesMinsFromMidnight,
  run_times: program.stationInfo && stationInfoToStations(program.stationInfo),
  frequency: frequency(program),
  updated_via: interfaceName(program.lastChangeId) ?? 'ble',
});

const faultStatus = ({
  smartAccessoryFaultFlags,
  stationFaultFlags_0_31: low = [],
  stationFaultFlags_32_63: high = [],
  ...faults
}: DecodedField<'faultStatus'>): BleMessage => ({
  event: 'fault_status',
  stations: [...low, ...high],
  smart_accessory_fault: smartAccessoryFaultFlags,
  ...faults,
});

const activePrograms = ({ activeProgramFlags = [] }: DecodedField<'activePrograms'>): BleMessage => ({
  event: 'active_programs',
  programs: activeProgramFlags,
});

const stationIndexes = (numbers: readonly number[] | undefined) => numbers?.map(number => number - 1);

const smartAccessories = ({ entries = [] }: DecodedField<'setSmartAccessories'>): BleMessage => ({
  event: 'set_smart_accessories',
  entries: entries.map(({ type, stationBitmapConfig, stationBitmapPresent, ...accessory }) =>
    compactMap({
      ...accessory,
      type: type === 1 ? 'flow-meter-valve' : undefined,
      stationsMap: stationIndexes(stationBitmapConfig),
      stationsPresent: stationIndexes(stationBitmapPresent),
    }),
  ),
});

/**
 * The device's report, as one event for each thing that it tells. A whole one has the run mode: without water in it the
 * device rests, and without faults it has none. Of what is missing from a part, such as the battery alone, that part
 * says nothing.
 */
function deviceStatusInfo(status: DecodedField<'deviceStatusInfo'>): readonly BleMessage[] {
  const { batteryStatus, timerMode: mode, rainDelay: delay, wateringStatus, faultStatus: faults } = status;
  const isWhole = mode !== undefined;
  const rests = wateringStatus === undefined && (isWhole || status.wateringComplete !== undefined);
  return [
    ...(batteryStatus === undefined ? [] : [{ event: 'batteryStatus', ...batteryStatus }]),
    ...(mode === undefined ? [] : [timerMode(mode)]),
    ...(delay === undefined ? [] : [rainDelay(delay)]),
    ...(wateringStatus === undefined ? [] : [wateringInProgress(wateringStatus)]),
    ...(rests ? [{ event: 'deviceIdle' }] : []),
    ...(faults === undefined ? [] : [faultStatus(faults)]),
    ...(isWhole && faults === undefined ? [{ event: 'noFaultStatus' }] : []),
  ];
}

/** The messages that tell more, or other things, than an event of their own name with their fields. */
const deserializers: {
  readonly [Name in keyof Decoded]?: (
    data: DecodedField<Name>,
    message: Decoded,
  ) => BleMessage | readonly BleMessage[];
} = {
  deviceInfo: (info, { id }) => ({ event: 'deviceInfo', id, ...info }),
  deviceStatusInfo,
  timerMode,
  setRainDelay: rainDelay,
  wateringStatus: wateringInProgress,
  flowSensorData: data => ({ event: 'flow_sensor_state_changed', ...data }),
  setProgramSchedule: programSchedule,
  activePrograms,
  setActivePrograms: activePrograms,
  setSmartAccessories: smartAccessories,
  skipCurrentStation: () => ({ event: 'skip_active_station' }),
  faultStatus,
};

function eventsOf(message: Decoded, name: keyof Decoded): BleMessage | readonly BleMessage[] {
  const own = deserializers[name] as ((data: unknown, message: Decoded) => BleMessage) | undefined;
  return own === undefined ? { event: name, ...(message[name] as object) } : own(message[name], message);
}

/** What the message tells, in the words of the app's events, each with its time. */
export function deserialize(message: Decoded): readonly BleMessage[] {
  const names = (Object.keys(message) as (keyof Decoded)[]).filter(name => name !== 'id');
  return names
    .flatMap(name => eventsOf(message, name))
    .map(event => ({ timestamp: toIso(trueNow()), ...snakeifyEvent(compactMap(event)) }));
}
