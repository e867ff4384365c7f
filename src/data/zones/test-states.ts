import type { ZoneTestEntry, ZoneTests } from '@/schema/watering';
import type { StationRunTime } from '@/schema/watering';
import { byStation } from '@/models/sprinkler-timer';

export const noTests: ZoneTests = { entries: {}, faults: [] };

/** It waits for water, or gets it. */
export const isOpen = ({ status }: ZoneTestEntry): boolean => status === 'waiting' || status === 'testing';

/** Some wait for water, or get it. */
export const areOpen = (tests: ZoneTests): boolean => Object.values(tests.entries).some(isOpen);

/** The same tests, with each zone as that makes it. */
export const change = (tests: ZoneTests, next: (entry: ZoneTestEntry) => ZoneTestEntry): ZoneTests => ({
  ...tests,
  entries: Object.fromEntries(Object.values(tests.entries).map(entry => [entry.station, next(entry)])),
});

/** The zone in its new state. What only counts while it waits or waters is forgotten. */
export const become = (
  { 'accepted?': _accepted, 'ends-at': _end, seconds: _seconds, ...entry }: ZoneTestEntry,
  status: ZoneTestEntry['status'],
): ZoneTestEntry => ({ ...entry, status });

/** The device has taken these in. */
export const accept = (tests: ZoneTests, stations: readonly StationRunTime[]): ZoneTests =>
  change(tests, entry =>
    entry.status === 'waiting' && stations.some(({ station }) => station === entry.station)
      ? { ...entry, 'accepted?': true }
      : entry,
  );

/** People want these zones tested, in this order; what was known of them is over. */
export function ask(tests: ZoneTests, stations: readonly number[], run_time: number, now: number): ZoneTests {
  const asked = stations.map(
    station => [station, { station, status: 'waiting', run_time, 'added-at': now }] as const,
  );
  return { ...tests, entries: { ...tests.entries, ...Object.fromEntries(asked) } };
}

const without = (tests: ZoneTests, isMeant: (entry: ZoneTestEntry) => boolean): ZoneTests => ({
  ...tests,
  entries: Object.fromEntries(Object.entries(tests.entries).filter(([, entry]) => !isMeant(entry))),
});

/** The device could not be told of what was asked for until then. */
export const takeBack = (tests: ZoneTests, until: number): ZoneTests =>
  without(
    tests,
    entry => entry.status === 'waiting' && entry['accepted?'] !== true && entry['added-at'] <= until,
  );

/** Nothing is known of the zone any more, and nothing wanted. */
export const forget = (tests: ZoneTests, station: number): ZoneTests =>
  without(tests, entry => entry.station === station);

/** No more zones are wanted. */
export const stopping = (tests: ZoneTests): ZoneTests => without(tests, ({ status }) => status === 'waiting');

/** The water is off: what got some has not had enough to be called tested. */
export const stopped = (tests: ZoneTests): ZoneTests =>
  change(tests, entry => (entry.status === 'testing' ? become(entry, 'stopped') : entry));

/** What didn't pass counts as untested again. */
export const clearResults = (tests: ZoneTests): ZoneTests =>
  without(tests, ({ status }) => status !== 'success');

/** What the device shall water now: the rest of the zone that it is at, then those that wait. */
export function queueOf({ entries }: ZoneTests, now: number): readonly StationRunTime[] {
  const all = Object.values(entries);
  const current = all
    .filter(({ status }) => status === 'testing')
    .map(({ station, run_time, 'ends-at': end = now }) => ({
      station,
      run_time: Math.min(run_time, Math.ceil((end - now) / 1_000) / 60),
    }));
  const waiting = all
    .filter(({ status }) => status === 'waiting')
    .toSorted(byStation)
    .toSorted((one, other) => one['added-at'] - other['added-at'])
    .map(({ station, run_time }) => ({ station, run_time }));
  return [...current, ...waiting].filter(({ run_time }) => run_time > 0);
}
