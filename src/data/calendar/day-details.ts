import type { DayWeather, IrrigationEvent, ZoneReport } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import { byStation } from '@/models/sprinkler-timer';
import { dateOfDay } from './months';
import { getDeviceAsset } from '@/data/device-assets';
import { isPlanned } from '@/data/schedule';
import { metaWateringStatus } from '@/data/watering-status';
import { minuteMs } from '@/util/wall-clock';
import { plannedRuns } from './planned-runs';
import { trueNow } from '@/util/true-time';

/** One station's watering on a day: done, or still to come. */
interface DayRun {
  readonly station: number;
  readonly program?: string;
  readonly start: number;
  readonly run_time: number;
}

/** A zone's day: when it waters, and what is known of its soil. */
export interface ZoneDay {
  readonly report: ZoneReport;
  readonly runs: readonly DayRun[];
}

export interface DayDetails {
  readonly weather?: DayWeather;
  readonly zones: readonly ZoneDay[];
}

const readRun = ({ station, program, start_time, run_time }: IrrigationEvent): DayRun => ({
  station,
  start: Date.parse(start_time),
  run_time,
  ...(program !== undefined && { program }),
});

function runsAhead(device: DeviceRecord, day: number, done: readonly DayRun[]): readonly DayRun[] {
  const now = trueNow();
  const { isWatering } = metaWateringStatus(device);
  /** The device has told already how the run went, which may have been shorter than planned. */
  const isDone = (run: DayRun) =>
    done.some(
      ({ station, program, start }) =>
        station === run.station && program === run.program && start > run.start - minuteMs,
    );
  return plannedRuns(device, day)
    .filter(run => isPlanned(run) && (isWatering ? run.end : run.start) > now)
    .map(({ station, program, start, run_time }) => ({ station, program, start, run_time }))
    .filter(run => !isDone(run));
}

/** All that is known of a day where the device waters. What ran is never hidden by what is still to come. */
export function dayDetails(device: DeviceRecord, day: number): DayDetails {
  const asset = getDeviceAsset(device, dateOfDay(day));
  const done = (asset?.watering_events?.irrigation ?? []).map(readRun);
  const runs = [...done, ...runsAhead(device, day, done)].toSorted((one, other) => one.start - other.start);
  const told = asset?.zone_reports ?? [];
  const unreported = told.length === 0 && runs.length > 0 ? (device.zones ?? []) : [];
  const reports = new Map<number, ZoneReport>(
    [...unreported, ...runs].map(({ station }) => [station, { station }]),
  );
  for (const report of told) reports.set(report.station, report);
  return {
    zones: [...reports.values()]
      .toSorted(byStation)
      .map(report => ({ report, runs: runs.filter(run => run.station === report.station) })),
    ...(asset?.weather && { weather: asset.weather }),
  };
}
