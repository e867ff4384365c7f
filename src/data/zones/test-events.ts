import type { StationRunTime, ZoneTestEntry, ZoneTests } from '@/schema/watering';
import { accept, become, change } from '@/data/zones/test-states';
import type { DeviceEvent } from '@/lib/protocol/events';
import { stationTime } from '@/data/watering-status/station-time';

/** Devices count in seconds, and clocks differ a little. */
const slackMs = 2_000;
/** What is told of a start may come late, and then the end seems early. So much of its time shows that a zone works. */
const enough = 0.8;

/** What the cloud has in its books of one zone. */
interface Watered extends StationRunTime {
  readonly start: number;
}

/** What a test goes by: the device's own words, the time, and what it did while nobody listened. */
export type TestEvent =
  | DeviceEvent
  | { readonly event: 'second' }
  | { readonly event: 'watered'; readonly runs: readonly Watered[] };

const hasHadItsTime = (
  { status, seconds = 0, 'ends-at': end = Infinity }: ZoneTestEntry,
  now: number,
): boolean => status === 'testing' && now >= end - (1 - enough) * seconds * 1_000;

/** The device is past it. Only what got its water has passed; where a wire is known to be broken, that was why. */
function settle(entry: ZoneTestEntry, { faults }: ZoneTests, now: number): ZoneTestEntry {
  if (hasHadItsTime(entry, now)) return become(entry, 'success');
  return become(entry, entry.status === 'waiting' && faults.includes(entry.station) ? 'failed' : 'stopped');
}

/** A device that was told so long ago has heard it, though its answer got lost. */
const heardWithinMs = 30_000;

const isHeard = (entry: ZoneTestEntry, now: number) =>
  entry['accepted?'] === true || now - entry['added-at'] > heardWithinMs;

/** The device does nothing any more. What it has not been told of yet is still to come. */
const ended = (tests: ZoneTests, now: number): ZoneTests =>
  change(tests, entry =>
    entry.status === 'testing' || (entry.status === 'waiting' && isHeard(entry, now))
      ? settle(entry, tests, now)
      : entry,
  );

type Report = Omit<DeviceEvent<'watering_in_progress'>, 'event'> & {
  readonly isPumpDelay: boolean;
};

/** Whether the device has gone past a zone that it was to water before the one that it is at. */
function isPassed(
  entry: ZoneTestEntry,
  current: ZoneTestEntry | undefined,
  queue: Report['water_event_queue'],
) {
  if (entry['accepted?'] !== true) return false;
  if (queue !== undefined) return queue.every(({ station }) => station !== entry.station);
  return current?.status === 'testing' && entry['added-at'] < current['added-at'];
}

function watering(tests: ZoneTests, report: Report, now: number): ZoneTests {
  const { current_station: current, water_event_queue: queue } = report;
  if (current === undefined) return tests;
  const known = tests.entries[current];
  const next = change(tests, entry => {
    if (entry.station === current) return entry;
    if (entry.status === 'testing') {
      const isStillToCome =
        !hasHadItsTime(entry, now) && queue?.some(({ station }) => station === entry.station);
      return isStillToCome === true
        ? { ...become(entry, 'waiting'), 'accepted?': true }
        : settle(entry, tests, now);
    }
    return entry.status === 'waiting' && isPassed(entry, known, queue) ? settle(entry, tests, now) : entry;
  });
  // No water flows before the pump has started.
  if (report.isPumpDelay || known?.status === 'success') return next;
  const { total, left } = stationTime(report, known?.run_time ?? 1, now);
  const entry: ZoneTestEntry = {
    station: current,
    run_time: known?.run_time ?? total / 60,
    'added-at': known?.['added-at'] ?? now,
    status: 'testing',
    seconds: total,
    'ends-at': now + left * 1_000,
  };
  return {
    ...next,
    entries: { ...next.entries, [current]: entry },
    faults: tests.faults.filter(station => station !== current),
  };
}

/** A wire that was broken before says nothing of a zone whose turn is still to come. */
function faulty(tests: ZoneTests, faults: readonly number[], now: number): ZoneTests {
  const failed = faults
    .filter(station => tests.entries[station]?.status !== 'waiting' || !tests.faults.includes(station))
    .map(station => {
      const { run_time = 1, 'added-at': added = now } = tests.entries[station] ?? {};
      return [station, { station, status: 'failed', run_time, 'added-at': added }] as const;
    });
  return { ...tests, faults, entries: { ...tests.entries, ...Object.fromEntries(failed) } };
}

/** What flowed while the phone was away: enough of it, and the zone works. */
const lookedUp = (tests: ZoneTests, runs: readonly Watered[]): ZoneTests =>
  change(tests, entry => {
    const since = entry['added-at'] - slackMs;
    const hasWatered = runs.some(
      ({ station, run_time, start }) =>
        station === entry.station && start >= since && run_time >= enough * entry.run_time,
    );
    return hasWatered && entry.status !== 'failed' ? become(entry, 'success') : entry;
  });

const isPumpDelay = (status: string | undefined) => status === 'pumpDelay' || status === 'pump_delay';

/** The tests after the device has said something, or a second has passed. */
export function follow(tests: ZoneTests, event: TestEvent, now: number): ZoneTests {
  switch (event.event) {
    case 'watering_in_progress':
    case 'watering_in_progress_notification':
      return watering(tests, { ...event, isPumpDelay: isPumpDelay(event.status) }, now);
    case 'device_status': {
      const { watering_status: run, station_faults: faults = tests.faults } = event;
      const told = { ...tests, faults };
      if (run === undefined || run === null) return ended(told, now);
      const { time_remaining_sec: _old, ...report } = run;
      return watering(told, { ...report, isPumpDelay: isPumpDelay(run.pump_status) }, now);
    }
    case 'change_mode': {
      const { mode, stations = [] } = event;
      return mode === 'manual' ? accept(tests, stations) : ended(tests, now);
    }
    case 'watering_complete':
    case 'device_idle':
      return ended(tests, now);
    case 'fault_status':
      return faulty(tests, event.stations ?? [], now);
    case 'no_fault_status':
      return { ...tests, faults: [] };
    case 'second': {
      // The device itself may say so a moment later.
      const isOver = ({ 'ends-at': end = Infinity }: ZoneTestEntry) => now >= end + slackMs;
      if (!Object.values(tests.entries).some(isOver)) return tests;
      return change(tests, entry => (isOver(entry) ? become(entry, 'success') : entry));
    }
    case 'watered':
      return lookedUp(tests, event.runs);
    default:
      return tests;
  }
}
