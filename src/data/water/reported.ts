import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceStatus } from '@/schema/device';
import type { StationRunTime } from '@/schema/watering';
import { runOf } from '@/data/watering-status/run';

/** A run of water, as a device reports it. */
export interface ReportedRun {
  /** The letters of the slots, or "manual". */
  readonly program: string;
  /** The station that is on now. */
  readonly station?: number | undefined;
  readonly stations: readonly StationRunTime[];
}

/** Whether it is a run of one of the programs in these slots. */
export const runsOneOf = ({ program }: ReportedRun, slots: string): boolean =>
  program !== 'manual' && program.split('').some(slot => slots.includes(slot));

/** What a report says of the device's water. Of what is missing here it says nothing. */
export interface Reported {
  readonly mode?: DeviceStatus['run_mode'];
  /** "idle": it waters nothing. "over": a run has ended, and the next one may follow. */
  readonly run?: ReportedRun | 'idle' | 'over';
}

type Progress = Omit<DeviceEvent<'watering_in_progress'>, 'event'>;

/** The stations of a run. Some devices report only those that are still to come. */
export const stationsIn = ({
  stations = [],
  water_event_queue: queue = [],
}: Progress): readonly StationRunTime[] =>
  stations.length > 0
    ? stations
    : queue.map(({ station, run_time_sec }) => ({ station, run_time: run_time_sec / 60 }));

/**
 * The program that waters. The cloud may name it only with each station of the queue, whose first is the one that is on.
 * Where another station is on, as with water by hand, the queue only waits.
 */
export const programIn = ({
  program,
  current_station: current,
  water_event_queue: [first] = [],
}: Progress): string | undefined =>
  program ?? (current === undefined || current === first?.station ? first?.program : undefined);

const runIn = (report: Progress, before: DeviceStatus | undefined): ReportedRun => ({
  program: programIn(report) ?? runOf({ status: before })?.program ?? 'manual',
  station: report.current_station,
  stations: stationsIn(report),
});

/** What the device reports by its mode: it is off, waters by hand, or is back in its usual mode. */
function reportedByMode(
  { mode, program, stations = [] }: DeviceEvent<'change_mode'>,
  before: DeviceStatus | undefined,
): Reported {
  if (mode === 'off') return { mode, run: 'idle' };
  if (mode === 'manual' && (program !== undefined || stations.length > 0))
    return { mode, run: { program: program ?? 'manual', stations } };
  // Back in its usual mode it waters nothing by hand. A program runs on.
  const run = runOf({ status: before });
  const endsRun = mode === 'auto' && run !== undefined && (run.program ?? 'manual') === 'manual';
  return { mode, ...(endsRun && { run: 'over' }) };
}

/** Reads from an event what the device reports of its water; nobody else does. `before` is its status until then. */
export function reported(event: DeviceEvent, before: DeviceStatus | undefined): Reported {
  switch (event.event) {
    case 'change_mode':
      return reportedByMode(event, before);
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
