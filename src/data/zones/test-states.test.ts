/*
 * Feeds the state functions of zone tests with timed moments and compares the states that come
 * out. A case is a list folded from `noTests`: a function stands for what people ask, an event for
 * what the device or the clock says. Seconds count from one fixed start, so no real clock or
 * device takes part. The later tests check the end time read from different forms of message, and
 * the queue that the device shall water.
 */
import { type TestEvent, follow } from './test-events';
import { ask, noTests, queueOf } from '@/data/zones/test-states';
import { expect, it } from 'vitest';
import type { ZoneTests } from '@/schema/watering';

const start = Date.parse('2026-06-01T12:00:00Z');
const at = (second: number) => start + second * 1_000;
const iso = (second: number) => new Date(at(second)).toISOString();

/** What the device, the clock or people do in that second. */
type Moment = readonly [second: number, what: TestEvent | ((tests: ZoneTests, now: number) => ZoneTests)];

/**
 * Gives a function that still lacks the tests and the time, so that `after` can supply both. The
 * zones of one call share their `added-at` and get one minute each.
 */
const test =
  (...stations: readonly number[]) =>
  (tests: ZoneTests, now: number) =>
    ask(tests, stations, 1, now);
const takes = (...stations: readonly number[]): TestEvent => ({
  event: 'change_mode',
  mode: 'manual',
  stations: stations.map(station => ({ station, run_time: 1 })),
});
/** The first of these gets water now. */
const waters = (...queue: readonly number[]): TestEvent => ({
  event: 'watering_in_progress',
  status: 'wateringInProgress',
  current_station: queue[0] ?? 0,
  time_remaining_sec: 60,
  water_event_queue: queue.map(station => ({ station, run_time_sec: 60 })),
});
const complete: TestEvent = { event: 'watering_complete' };
const second: TestEvent = { event: 'second' };
const broken = (...stations: readonly number[]): TestEvent => ({ event: 'fault_status', stations });

/**
 * The order in the list counts, not the seconds: nothing is sorted, and moments of the same second
 * are applied as they stand.
 */
const after = (moments: readonly Moment[]) =>
  moments.reduce(
    (tests, [seconds, what]) =>
      typeof what === 'function' ? what(tests, at(seconds)) : follow(tests, what, at(seconds)),
    noTests,
  );
const statuses = (tests: ZoneTests) =>
  Object.fromEntries(Object.values(tests.entries).map(({ station, status }) => [station, status]));

// Water from second 2 with 60 seconds left is due to end at 62: zone 1 gone from the queue at 62
// is a success, at 30 it is stopped. `ask` makes a fresh waiting entry but leaves `faults` alone,
// so a run that completes without water shows the old fault, while one that waters ends in
// success. Of the runs told afterwards, the one from second -900 lies before the request and must
// not count, which leaves zone 3 with 0.2 of its 1 minute.
it.each<[string, readonly Moment[], object]>([
  [
    'waits until the device says that it waters',
    [
      [0, test(1)],
      [1, takes(1)],
    ],
    { 1: 'waiting' },
  ],
  [
    'hears the end of an older run before its own',
    [
      [0, test(1)],
      [1, complete],
    ],
    { 1: 'waiting' },
  ],
  [
    'gets no water while its pump starts',
    [
      [0, test(1)],
      [1, takes(1)],
      [2, { ...waters(1), status: 'pumpDelay' } as TestEvent],
    ],
    { 1: 'waiting' },
  ],
  [
    'has had its time',
    [
      [0, test(1)],
      [1, waters(1)],
      [61, complete],
    ],
    { 1: 'success' },
  ],
  [
    'has had its time, though the end got lost',
    [
      [0, test(1)],
      [1, waters(1)],
      [62, second],
      [64, second],
    ],
    { 1: 'success' },
  ],
  [
    'was stopped early',
    [
      [0, test(1)],
      [1, waters(1)],
      [20, complete],
    ],
    { 1: 'stopped' },
  ],
  [
    'makes room for the next one',
    [
      [0, test(1, 2)],
      [1, takes(1, 2)],
      [2, waters(1, 2)],
      [62, waters(2)],
    ],
    { 1: 'success', 2: 'testing' },
  ],
  [
    'was skipped',
    [
      [0, test(1, 2)],
      [1, takes(1, 2)],
      [2, waters(1, 2)],
      [30, waters(2)],
    ],
    { 1: 'stopped', 2: 'testing' },
  ],
  [
    'stays passed, whatever comes late',
    [
      [0, test(1, 2)],
      [2, waters(1, 2)],
      [62, waters(2)],
      [63, waters(1, 2)],
      [64, waters(2)],
    ],
    { 1: 'success', 2: 'testing' },
  ],
  [
    'has a fault, and stays so',
    [
      [0, test(1, 2)],
      [1, takes(1, 2)],
      [2, broken(1)],
      [2, waters(2)],
      [62, complete],
    ],
    { 1: 'failed', 2: 'success' },
  ],
  [
    'still has the fault of its last test',
    [
      [0, test(1)],
      [1, broken(1)],
      [5, test(1)],
      [6, takes(1)],
      [6, complete],
    ],
    { 1: 'failed' },
  ],
  [
    'was mended',
    [
      [0, test(1)],
      [1, broken(1)],
      [5, test(1)],
      [6, takes(1)],
      [7, waters(1)],
      [67, complete],
    ],
    { 1: 'success' },
  ],
  ['has a fault that nobody has asked for', [[0, broken(2, 4)]], { 2: 'failed', 4: 'failed' }],
  [
    'was passed without a drop',
    [
      [0, test(1, 2, 3)],
      [1, takes(1, 2, 3)],
      [2, waters(1, 2, 3)],
      [62, waters(3)],
    ],
    { 1: 'success', 2: 'stopped', 3: 'testing' },
  ],
  [
    'is to come again when all are tested anew',
    [
      [0, test(1, 2)],
      [2, waters(1, 2)],
      [62, waters(2)],
      [70, test(1, 2)],
      [70, waters(2)],
      [71, takes(1, 2)],
      [72, waters(1, 2)],
    ],
    { 1: 'testing', 2: 'waiting' },
  ],
  [
    'never came, as the device says on return',
    [
      [0, test(1, 2)],
      [1, takes(1, 2)],
      [2, waters(1, 2)],
      [300, { event: 'device_status', watering_status: null }],
    ],
    { 1: 'success', 2: 'stopped' },
  ],
  [
    'got its water while the phone was away',
    [
      [0, test(1, 2, 3)],
      [1, takes(1, 2, 3)],
      [2, waters(1, 2, 3)],
      [300, { event: 'device_status', watering_status: null }],
      [
        301,
        {
          event: 'watered',
          runs: [
            { station: 2, run_time: 1, start: at(62) },
            { station: 3, run_time: 0.2, start: at(122) },
            { station: 3, run_time: 9, start: at(-900) },
          ],
        },
      ],
    ],
    { 1: 'success', 2: 'success', 3: 'stopped' },
  ],
])('a zone %s', (_what, moments, expected) => {
  expect(statuses(after(moments))).toEqual(expected);
});

// The expected seconds count from second 0. A start 10 seconds ago takes 10 off the run: 300 - 10
// = 290, and 1 minute gives 60 - 10 = 50. Half a minute without a start gives 30. With no time
// told at all, 60 are expected.
it.each<[string, TestEvent, seconds: number]>([
  ['what is left', { event: 'watering_in_progress', current_station: 4, time_remaining_sec: 95 }, 95],
  [
    'minutes',
    { event: 'watering_in_progress', current_station: 4, stations: [{ station: 4, run_time: 0.5 }] },
    30,
  ],
  [
    'the queue and the start',
    {
      event: 'watering_in_progress_notification',
      current_station: 4,
      started_watering_station_at: iso(-10),
      water_event_queue: [{ station: 4, run_time_sec: 300 }],
    },
    290,
  ],
  [
    'its status',
    {
      event: 'device_status',
      watering_status: {
        current_station: 4,
        started_watering_station_at: iso(-10),
        stations: [{ station: 4, run_time: 1 }],
      },
    },
    50,
  ],
  ['nothing but the zone', { event: 'watering_in_progress', current_station: 4 }, 60],
])('counts down where the device tells %s', (_what, event, seconds) => {
  // Zone 4 was never asked for, as `noTests` is empty, and still gets an entry once the device
  // waters it.
  expect(follow(noTests, event, at(0)).entries[4]).toMatchObject({
    status: 'testing',
    'ends-at': at(seconds),
  });
});

it('asks for the rest of the zone that waters, then for the others in their order', () => {
  const tests = after([
    [0, test(3)],
    [1, waters(3)],
    [5, test(5)],
    [9, test(2, 1)],
  ]);
  const minute = (station: number) => ({ station, run_time: 1 });
  // Zone 3 waters from second 1 with 60 left, so it ends at 61, and at 31 there remain 30 / 60 =
  // 0.5 minutes. Zone 5 was asked for at 5, before the others at 9. Those two share their
  // `added-at`, so they come by station, not as 2, 1.
  expect(queueOf(tests, at(31))).toEqual([{ station: 3, run_time: 0.5 }, minute(5), minute(1), minute(2)]);
  // At 70 the end of zone 3 is 9 seconds past, so its rest is negative and `queueOf` drops it.
  expect(queueOf(tests, at(70))).toEqual([minute(5), minute(1), minute(2)]);
});
