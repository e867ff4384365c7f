/*
 * Checks `proves` against a table: each row holds a command, the device's status before it, events
 * that must count as proof and events that must not. Small builders make the statuses, events and
 * commands, so that rows differ only in what matters. The same event may prove one command and not
 * another, or depend on the status before.
 */
import { describe, expect, it } from 'vitest';
import type { AnsweredCommand } from '@/lib/protocol/commands';
import type { DeviceEvent } from '@/lib/protocol/events';
import type { DeviceStatus } from '@/schema/device';
import { proves } from './proof';
import { toIso } from '@/util/time';

/**
 * A true part of `both`, with equal minutes for station 3, so that a report of only some of the
 * zones can be told from one of all.
 */
const three = [{ station: 3, run_time: 10 }];
const both = [...three, { station: 4, run_time: 1 }];
const byHand: DeviceStatus = {
  run_mode: 'manual',
  watering_status: { program: 'manual', current_station: 3, stations: three },
};
const program: DeviceStatus = {
  run_mode: 'auto',
  watering_status: { program: 'a', current_station: 1, stations: [{ station: 1, run_time: 5 }] },
};
const rests: DeviceStatus = { run_mode: 'auto', watering_status: null };
/**
 * The delay is 24 hours long: begun 1 hour ago it still holds, begun 25 hours ago it is over
 * although `rain_delay` still says 24. The latter therefore proves `pause(0)`.
 */
const delayed = (hoursAgo: number): DeviceStatus => ({
  rain_delay: 24,
  rain_delay_started_at: toIso(Date.now() - hoursAgo * 3_600_000),
});

const status = (state: DeviceStatus): DeviceEvent => ({ event: 'device_status', ...state });
/**
 * With "manual" and nothing more, the event tells of no run, and the mode alone has to do as
 * proof.
 */
const mode = (name: 'auto' | 'manual' | 'off', more = {}): DeviceEvent => ({
  event: 'change_mode',
  mode: name,
  ...more,
});
/**
 * By default the one station has 5 minutes. So `waters('manual', 3)` doesn't prove `water(three)`,
 * which asked for 10. An empty list is a device that names only the station that is on.
 */
const waters = (
  slot: string,
  current: number,
  stations = [{ station: current, run_time: 5 }],
): DeviceEvent => ({
  event: 'watering_in_progress',
  program: slot,
  current_station: current,
  stations,
});
const complete: DeviceEvent = { event: 'watering_complete' };
const idle: DeviceEvent = { event: 'device_idle' };

/**
 * Without stations this asks for no water, and only the end of a run proves it.
 */
const water = (stations: typeof three): AnsweredCommand => ({
  event: 'change_mode',
  mode: 'manual',
  stations,
});
/**
 * What proves a stop hangs on the run before: a return to "auto" ends water by hand, while a
 * program runs on through it.
 */
const stop: AnsweredCommand = { event: 'stop_watering' };
/**
 * A run proves the skip only if its station differs from the one before: from station 1, a report
 * of station 2 does, another of station 1 doesn't.
 */
const skip: AnsweredCommand = { event: 'skip_active_station' };
/**
 * Less than an hour of difference is allowed, so 23.9 proves 24. An event that tells nothing of a
 * pause, such as `idle`, proves neither a pause nor its end.
 */
const pause = (delay: number): AnsweredCommand => ({ event: 'rain_delay', delay });

type Words = readonly DeviceEvent[];

const rows: readonly (readonly [
  string,
  AnsweredCommand,
  before: DeviceStatus,
  proofs: Words,
  others: Words,
])[] = [
  [
    'waters the zones',
    water(three),
    program,
    [mode('manual', { stations: three }), mode('manual'), waters('manual', 3, three), status(byHand)],
    [
      mode('auto'),
      waters('a', 3, three),
      waters('manual', 3),
      status(program),
      status(rests),
      idle,
      complete,
    ],
  ],
  [
    'waters all of the zones',
    water(both),
    byHand,
    [
      mode('manual', { stations: both }),
      waters('manual', 3, both),
      waters('manual', 3, both.slice(1)),
      waters('manual', 3, []),
    ],
    [
      waters('manual', 5, []),
      mode('manual', { stations: three }),
      waters('manual', 3, three),
      status(byHand),
    ],
  ],
  [
    'runs one of the programs',
    { event: 'change_mode', mode: 'manual', program: 'ad' },
    byHand,
    [mode('manual', { program: 'a', stations: three }), waters('d', 1)],
    [waters('b', 1), waters('manual', 3), status(byHand), mode('auto')],
  ],
  [
    'is off',
    { event: 'change_mode', mode: 'off' },
    program,
    [mode('off'), status({ run_mode: 'off' })],
    // It goes on by itself, and has heard nothing.
    [waters('a', 2), { event: 'skip_active_station' }, mode('auto'), status(rests), complete, idle],
  ],
  [
    'follows its programs',
    { event: 'change_mode', mode: 'auto' },
    { run_mode: 'off' },
    [mode('auto'), status(rests)],
    [mode('off'), waters('a', 1), idle],
  ],
  [
    'has stopped by hand',
    stop,
    byHand,
    [complete, idle, mode('auto'), mode('off'), status(rests)],
    [mode('manual', { stations: three }), waters('manual', 3, three), status(byHand)],
  ],
  [
    'has stopped its program',
    stop,
    program,
    [complete, idle, mode('off'), status(rests)],
    [mode('auto'), waters('a', 2), waters('b', 1), status(program)],
  ],
  ['was given no zones', water([]), byHand, [idle, complete, mode('auto')], [waters('a', 1)]],
  [
    'has left the zone',
    skip,
    program,
    [{ event: 'skip_active_station' }, waters('a', 2), complete, idle, status(rests)],
    [waters('a', 1), status(program), mode('auto')],
  ],
  [
    'pauses',
    pause(24),
    rests,
    [{ event: 'rain_delay', delay: 23.9 }, status(delayed(1))],
    [{ event: 'rain_delay', delay: 0 }, status(delayed(25)), idle],
  ],
  [
    'pauses no more',
    pause(0),
    delayed(1),
    [{ event: 'rain_delay', delay: 0 }, status(delayed(25)), status(rests)],
    [{ event: 'rain_delay', delay: 24 }, status(delayed(1))],
  ],
];

describe('a report of the device', () => {
  it.each(rows)('proves that it %s, or says nothing of that', (_what, command, before, proofs, others) => {
    // Both kinds of mistake land in one list, so a failure shows each misjudged event of the row.
    // As no row leaves either list empty, a `proves` that gave the same answer to everything would
    // fail them all.
    const wrong = [
      ...proofs.filter(event => !proves(event, command, before)),
      ...others.filter(event => proves(event, command, before)),
    ];
    expect(wrong).toEqual([]);
  });
});
