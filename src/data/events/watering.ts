import type { DeviceRecord, DeviceStatus } from '@/schema/device';
import type { StationRunTime, WateringStatus } from '@/schema/watering';
import { earliest, toIso } from '@/util/time';
import { getStations, runOf, stationRunTime } from '@/data/watering-status/run';
import { programIn, reported, stationsIn } from '@/data/water/reported';
import type { DeviceEvent } from '@/lib/protocol/events';
import { compactMap } from '@/util/collection';
import { isEqual } from '@/util/equal';
import { isInRainDelay } from '@/data/device/status';
import { stationTime } from '@/data/watering-status/station-time';
import { trueNow } from '@/util/true-time';

type InProgress = DeviceEvent<'watering_in_progress' | 'watering_in_progress_notification'>;

export const withStatus = (device: DeviceRecord, change: DeviceStatus): DeviceRecord => ({
  ...device,
  status: { ...device.status, ...change },
});

const withRun = (device: DeviceRecord, change: WateringStatus | undefined) =>
  withStatus(device, { watering_status: { ...runOf(device), ...change } });

/** Devices write their state in two ways: "pumpDelay" and "pump_delay" are the same. */
const snakeify = (state: string | undefined) =>
  state?.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`);

/**
 * When the station that waters now started. It is worked out from what is left of its time, so that it holds whatever
 * the clocks of the phone and the device say. Where its whole time isn't known, it starts now with what is left.
 */
function stationStart(device: DeviceRecord, event: InProgress, now: number): string {
  const known = runOf(device)?.pump_status === 'pump_delay' ? undefined : stationRunTime(device);
  const { total, left } = stationTime(event, known, now);
  return toIso(now - (total - left) * 1000);
}

type Stations = readonly StationRunTime[];

/** The stations of the run: as they are told now, unless these are only the last ones of those that are known. */
function stationsOf(known: Stations, event: InProgress): Stations {
  const told = stationsIn(event);
  const isRest = told.length === 0 || isEqual(known.slice(-told.length), told);
  const hasCurrent = told.some(({ station }) => station === event.current_station);
  return known.length > 0 && (isRest || !hasCurrent) ? known : told;
}

/** The place of the current station in the run, by what is still to come or by where the run was last. */
function turnOf(stations: Stations, event: InProgress, last: number | undefined): number | undefined {
  const { current_station: current, water_event_queue: queue } = event;
  const byQueue = queue === undefined ? -1 : stations.length - queue.length;
  if (stations[byQueue]?.station === current) return byQueue;
  if (last === undefined) return undefined;
  const next = stations.findIndex(({ station }, place) => place >= last && station === current);
  return next === -1 ? undefined : next;
}

/** The event tells of another program than this run's, or of a station that this run does not have. */
function isOfOtherRun(
  { program: own = 'manual', stations = [] }: WateringStatus,
  event: InProgress,
): boolean {
  const { program = own, current_station: current } = event;
  const isKnown = stations.length === 0 || stations.some(({ station }) => station === current);
  return program !== own || (current !== undefined && !isKnown);
}

/** The event with the station that is on. Where it names none the run goes on where it was, or begins at its first. */
function withStation(before: WateringStatus, event: InProgress): InProgress {
  if (event.current_station !== undefined) return event;
  const station = isOfOtherRun(before, event) ? stationsIn(event)[0]?.station : before.current_station;
  return { ...event, ...compactMap({ current_station: station }) };
}

/** What lasts for the whole run, whichever station is on. */
const lasting = ({ program, stations, turn, started_watering_at }: WateringStatus) =>
  compactMap({ program, stations, turn, started_watering_at });

/**
 * The device with its run as it is now. Of what was known all stays at the same station, only what lasts at another one
 * or as a pump starts, and nothing in another run.
 */
export function wateringInProgress(device: DeviceRecord, report: InProgress, now = trueNow()): DeviceRecord {
  const before = runOf(device) ?? {};
  const event = withStation(before, { ...report, ...compactMap({ program: programIn(report) }) });
  const pump_status = snakeify(event.status);
  const isSameStep = before.current_station === event.current_station && before.pump_status === pump_status;
  const known = isOfOtherRun(before, event) ? {} : isSameStep ? before : lasting(before);
  const stations = stationsOf(known.stations ?? [], event);
  const watering = withStatus(device, {
    watering_status: {
      ...known,
      ...compactMap({
        program: event.program,
        current_station: event.current_station,
        time_remaining_sec: event.time_remaining_sec,
        total_run_time_sec: event.total_run_time_sec,
        rain_sensor_hold: event.rain_sensor_hold,
      }),
      stations,
      turn: turnOf(stations, event, known.turn),
      pump_status,
    },
  });
  const started = stationStart(watering, event, now);
  const began = earliest(known.started_watering_at, started);
  return withRun(watering, {
    // A program that is changed later changes nothing of a run in progress.
    stations: getStations(watering, now),
    started_watering_station_at: started,
    started_watering_at: began && toIso(began),
  });
}

/** The device has stopped to water, or says that it does nothing. */
export const runEnded = (device: DeviceRecord): DeviceRecord =>
  runOf(device) === undefined ? device : withStatus(device, { watering_status: null });

/** The water that flows, for as long as the device waters. */
export const flowMeasured = (
  device: DeviceRecord,
  { flow_rate_gpm, cycle_volume_gal, cycle_run_time_sec }: DeviceEvent<'flow_sensor_state_changed'>,
): DeviceRecord =>
  runOf(device) === undefined
    ? device
    : withRun(device, { flow_sensor: compactMap({ flow_rate_gpm, cycle_volume_gal, cycle_run_time_sec }) });

/** Stations that somebody has just asked for. Until the device tells more, it is at the first. */
function newRun(stations: Stations): WateringStatus {
  const started = toIso(trueNow());
  return {
    stations,
    ...compactMap({ current_station: stations[0]?.station }),
    started_watering_station_at: started,
    started_watering_at: started,
  };
}

/** Someone chose another run mode, or what to water by hand: other stations are another run. */
export function modeChanged(device: DeviceRecord, event: DeviceEvent<'change_mode'>): DeviceRecord {
  const { mode, program, stations = [] } = event;
  const before = runOf(device);
  const isOther = stations.length > 0 && !isEqual(stations, before?.stations);
  const run = isOther ? newRun(stations) : before;
  const named = program === undefined || run?.program !== undefined ? run : { ...run, program };
  const isOver = typeof reported(event, device.status).run === 'string';
  return withStatus(isOver ? runEnded(device) : device, {
    ...(mode !== undefined && { run_mode: mode }),
    ...(named !== undefined && !isOver && { watering_status: named }),
  });
}

/** A pause in watering began, changed or ended. */
export function rainDelayChanged(device: DeviceRecord, event: DeviceEvent<'rain_delay'>): DeviceRecord {
  const { delay } = event;
  if (delay === undefined) return device;
  const {
    rain_delay_started_at: _started,
    rain_delay_weather_type,
    rain_delay_cause,
    ...rest
  } = device.status ?? {};
  if (delay === 0) return { ...device, status: { ...rest, rain_delay: 0 } };
  return withStatus(device, {
    rain_delay: delay,
    rain_delay_cause:
      event.rain_delay_cause ?? (isInRainDelay(device) ? rain_delay_cause : undefined) ?? 'manual',
    rain_delay_weather_type: event.rain_delay_weather_type ?? rain_delay_weather_type ?? 'rain',
    rain_delay_started_at: event.rain_delay_started_at ?? event.timestamp ?? toIso(trueNow()),
    ...compactMap({ rain_sensors: event.rain_sensors }),
  });
}
