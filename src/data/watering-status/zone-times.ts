import { runOf, stationStartedAt } from './run';
import type { DeviceRecord } from '@/schema/device';
import type { StationRun } from '@/data/schedule/types';
import { metaWateringStatus } from './meta';
import { minuteMs } from '@/util/wall-clock';
import { runStations } from '@/data/schedule/runs';
import { toMillis } from '@/util/time';
import { trueNow } from '@/util/true-time';

export interface ZoneTimes {
  readonly finished: readonly StationRun[];
  readonly next: readonly StationRun[];
}

/**
 * When the other zones of the run in progress were watered and will be, in the order of the run. It goes by how
 * far the device really is: zones that were skipped or waited for a pump move all that follow.
 */
export function zoneTimes(device: DeviceRecord, now = trueNow()): ZoneTimes {
  const run = metaWateringStatus(device, now);
  if (!run.isWatering) return { finished: [], next: [] };
  const before = run.stations.slice(0, run.turn);
  const currentStart = stationStartedAt(device, now);
  const planned = before.reduce((sum, { run_time }) => sum + run_time, 0) * minuteMs;
  const started = runOf(device)?.started_watering_at;
  const start = started === undefined ? currentStart - planned : toMillis(started);
  return {
    finished: runStations(before, start).map(zone => ({
      ...zone,
      start: Math.min(zone.start, currentStart),
      end: Math.min(zone.end, currentStart),
    })),
    next: runStations(run.stations.slice(run.turn + 1), Math.max(run.stationEndTime, now)),
  };
}
