import type { DeviceRecord, DeviceStatus } from '@/schema/device';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { WateringStatus } from '@/schema/watering';
import { compactMap } from '@/util/collection';
import { earliest, toIso } from '@/util/time';
import { isEqual } from '@/util/equal';
import { isInRainDelay } from '@/data/device/status';
import { runOf, stationRunTime } from '@/data/watering-status/run';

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
 * When the station that waters now started. It is worked out from what is left of its time, so that it holds on a
 * phone whose clock is wrong. Where its whole time isn't known either, only what is left can be told.
 */
function stationStart(device: DeviceRecord, event: InProgress, now: number): WateringStatus {
  const { current_station, status, total_run_time_sec } = event;
  const queued = event.water_event_queue?.find(({ station }) => station === current_station)?.run_time_sec;
  const minutes = stationRunTime(device, current_station) ?? (queued === undefined ? undefined : queued / 60);
  const isPumpDelay = snakeify(status) === 'pump_delay';
  const remaining = event.time_remaining_sec ?? (event.run_time ?? minutes ?? 0) * 60;
  const total = isPumpDelay
    ? (total_run_time_sec ?? remaining)
    : minutes === undefined
      ? undefined
      : minutes * 60;
  if (total === undefined) return { time_remaining_sec: remaining };
  return { started_watering_station_at: toIso(now - (total - remaining) * 1000) };
}

/** The stations of the run with their minutes; some reports tell them only as what is still to come. */
const stationsIn = ({ stations = [], water_event_queue: queue = [] }: InProgress) =>
  stations.length > 0
    ? stations
    : queue.map(({ station, run_time_sec }) => ({ station, run_time: run_time_sec / 60 }));

/** The event tells of another program than this run's, or of a station that this run does not have. */
function isOfOtherRun(
  { program: own = 'manual', stations = [] }: WateringStatus,
  event: InProgress,
): boolean {
  const { program = own, current_station: current } = event;
  const isKnown = stations.length === 0 || stations.some(({ station }) => station === current);
  return program !== own || (current !== undefined && !isKnown);
}

/** The device waters: its run as it is now. Nothing is taken over from another run. */
export function wateringInProgress(device: DeviceRecord, event: InProgress, now = Date.now()): DeviceRecord {
  const before = runOf(device) ?? {};
  const run = isOfOtherRun(before, event) ? undefined : before;
  const started = earliest(run?.started_watering_at, event.started_watering_station_at);
  const watering = withStatus(device, {
    watering_status: {
      ...run,
      ...compactMap({
        program: event.program,
        current_station: event.current_station,
        started_watering_station_at: event.started_watering_station_at,
        started_watering_at: started && toIso(started),
        time_remaining_sec: event.time_remaining_sec,
        total_run_time_sec: event.total_run_time_sec,
        rain_sensor_hold: event.rain_sensor_hold,
      }),
      stations: (run?.stations ?? []).length > 0 ? run?.stations : stationsIn(event),
      pump_status: snakeify(event.status),
    },
  });
  return withRun(watering, stationStart(watering, event, now));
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

/** Someone chose another run mode, or what to water by hand: other stations are another run. */
export function modeChanged(device: DeviceRecord, event: DeviceEvent<'change_mode'>): DeviceRecord {
  const { mode, program, stations = [] } = event;
  const before = runOf(device);
  const isOther = stations.length > 0 && !isEqual(stations, before?.stations);
  const run = isOther ? { stations } : before;
  const named = program === undefined || run?.program !== undefined ? run : { ...run, program };
  return withStatus(device, {
    ...(mode !== undefined && { run_mode: mode }),
    ...(named !== undefined && { watering_status: named }),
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
    rain_delay_started_at: event.rain_delay_started_at ?? event.timestamp ?? toIso(),
    rain_sensors: event.rain_sensors ?? [],
  });
}
