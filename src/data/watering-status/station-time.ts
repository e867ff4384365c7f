import type { DeviceEvent } from '@/lib/protocol/events';
import { toMillis } from '@/util/time';

type Report = Pick<
  DeviceEvent<'watering_in_progress'>,
  | 'current_station'
  | 'stations'
  | 'water_event_queue'
  | 'started_watering_station_at'
  | 'time_remaining_sec'
  | 'total_run_time_sec'
  | 'run_time'
>;

interface StationTime {
  /** The seconds of water that the station gets in all. */
  readonly total: number;
  readonly left: number;
}

const secondsOf = (minutes: number | undefined) => (minutes === undefined ? undefined : minutes * 60);

/** A clock by which the station's time would be over is wrong: the station has just begun. */
function leftOf(total: number, began: string | undefined, now: number): number {
  const elapsed = began === undefined ? 0 : (now - toMillis(began)) / 1_000;
  return elapsed > 0 && elapsed < total ? total - elapsed : total;
}

/**
 * How much water the station gets that is on now. Devices tell it in several ways, or leave it to the minutes that are
 * `known`.
 */
export function stationTime(report: Report, known: number | undefined, now: number): StationTime {
  const { current_station: current, stations = [], water_event_queue: queue = [] } = report;
  const told = secondsOf(report.run_time);
  const total =
    report.total_run_time_sec ??
    queue.find(({ station }) => station === current)?.run_time_sec ??
    secondsOf(stations.find(({ station }) => station === current)?.run_time ?? known) ??
    told ??
    0;
  const left = report.time_remaining_sec ?? told ?? leftOf(total, report.started_watering_station_at, now);
  return { total: Math.max(total, left), left };
}
