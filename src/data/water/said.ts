import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceStatus } from '@/schema/device';
import type { StationRunTime } from '@/schema/watering';
import { runOf } from '@/data/watering-status/run';

/** A run of water, as a device reports it. */
export interface SaidRun {
  /** The letters of the slots, or "manual". */
  readonly program: string;
  /** The one that is on. */
  readonly station?: number | undefined;
  readonly stations: readonly StationRunTime[];
}

/** It is a run of one of the programs in these slots. */
export const runsOneOf = ({ program }: SaidRun, slots: string): boolean =>
  program !== 'manual' && program.split('').some(slot => slots.includes(slot));

/** What a report says of the device's water. Of what is missing here it says nothing. */
export interface Said {
  readonly mode?: DeviceStatus['run_mode'];
  /** "idle": it waters nothing. "over": a run has ended, and the next one may follow. */
  readonly run?: SaidRun | 'idle' | 'over';
}

type Progress = Omit<DeviceEvent<'watering_in_progress'>, 'event'>;

/** What a report tells of the stations; some tell them only as what is still to come. */
export const stationsIn = ({
  stations = [],
  water_event_queue: queue = [],
}: Progress): readonly StationRunTime[] =>
  stations.length > 0
    ? stations
    : queue.map(({ station, run_time_sec }) => ({ station, run_time: run_time_sec / 60 }));

const runIn = (report: Progress, before: DeviceStatus | undefined): SaidRun => ({
  program: report.program ?? runOf({ status: before })?.program ?? 'manual',
  station: report.current_station,
  stations: stationsIn(report),
});

/** It chose another run mode, or what to water by hand. */
function saidOfMode(
  { mode, program, stations = [] }: DeviceEvent<'change_mode'>,
  before: DeviceStatus | undefined,
): Said {
  if (mode === 'off') return { mode, run: 'idle' };
  if (mode === 'manual' && (program !== undefined || stations.length > 0))
    return { mode, run: { program: program ?? 'manual', stations } };
  // Back in its usual mode it waters nothing by hand. A program runs on.
  const run = runOf({ status: before });
  const endsRun = mode === 'auto' && run !== undefined && (run.program ?? 'manual') === 'manual';
  return { mode, ...(endsRun && { run: 'over' }) };
}

/** The one place that reads what a device says of its water. `before` is its status until then. */
export function said(event: DeviceEvent, before: DeviceStatus | undefined): Said {
  switch (event.event) {
    case 'change_mode':
      return saidOfMode(event, before);
    case 'watering_in_progress':
    case 'watering_in_progress_notification':
      return { run: runIn(event, before) };
    case 'watering_complete':
      return { run: 'over' };
    case 'device_idle':
      return { run: 'idle' };
    case 'device_status': {
      const run = runOf({ status: event });
      return { mode: event.run_mode, run: run === undefined ? 'idle' : runIn(run, undefined) };
    }
    default:
      return {};
  }
}
