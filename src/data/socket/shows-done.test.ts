/*
 * Checks the two judgements by which a device's message is matched to a command: `showsDone`, for
 * a status that proves the command carried out, and `speaksAgainst`, for a message that
 * contradicts it. Each table row pairs a command with one message on either side of the line, so a
 * judgement that always says the same fails.
 */
import { expect, it } from 'vitest';
import { showsDone, speaksAgainst } from './shows-done';
import type { DeviceCommand } from '@/lib/protocol/commands';
import type { DeviceStatus } from '@/schema/device';
import { toIso } from '@/util/time';
import { waterStations } from './build-commands';

const three = [{ station: 3, run_time: 10 }];
const byHand = { program: 'manual', current_station: 3, stations: three };
/**
 * A pause of 24 hours that began 1 hour ago still holds and counts as 24; one that began 25 hours
 * ago is over and counts as 0, though `rain_delay` still says 24.
 */
const delayed = (hoursAgo: number) => ({
  rain_delay: 24,
  rain_delay_started_at: toIso(Date.now() - hoursAgo * 3_600_000),
});

it.each<[string, DeviceCommand, done: DeviceStatus, notDone: DeviceStatus]>([
  [
    'waters the zones',
    waterStations(three),
    { watering_status: byHand },
    { watering_status: { ...byHand, stations: [{ station: 3, run_time: 5 }] } },
  ],
  [
    'runs one of the programs',
    { event: 'change_mode', mode: 'manual', program: 'bd' },
    { watering_status: { program: 'd' } },
    { watering_status: byHand },
  ],
  ['is switched on', { event: 'change_mode', mode: 'auto' }, { run_mode: 'auto' }, { run_mode: 'off' }],
  ['was given no zones', waterStations([]), {}, { watering_status: { program: 'a' } }],
  ['has stopped', { event: 'stop_watering' }, { watering_status: null }, { watering_status: byHand }],
  [
    'has left the zone',
    { event: 'skip_active_station' },
    { watering_status: { current_station: 2 } },
    { watering_status: { current_station: 1 } },
  ],
  ['pauses', { event: 'rain_delay', delay: 24 }, delayed(1), delayed(25)],
  ['pauses no more', { event: 'rain_delay', delay: 0 }, delayed(25), delayed(1)],
  ['rests', { event: 'rain_delay', delay: 0 }, {}, { rain_delay: 48, rain_delay_started_at: toIso() }],
])('knows from its status that a device %s', (_what, command, done, notDone) => {
  // Only skipping a zone looks at this: going from station 1 to 2 is done, staying at 1 is not.
  const before = { watering_status: { current_station: 1 } };
  const shown = [done, notDone].map(status =>
    showsDone({ event: 'device_status', ...status }, command, before),
  );
  expect(shown).toEqual([true, false]);
});

// In the second row zones 3 and 4 were asked for. The answer names 4 and has 3 as its current
// station, so none is lacking; the report knows only 3, and its matching mode doesn't save it. For
// the pause, 23.9 hours is less than one hour off 24 and passes, while 0 doesn't.
it.each<[DeviceCommand, answer: object, report: object]>([
  [waterStations(three), { mode: 'manual' }, { mode: 'auto' }],
  [
    waterStations([...three, { station: 4, run_time: 1 }]),
    { event: 'watering_in_progress', stations: [{ station: 4 }], current_station: 3 },
    { mode: 'manual', stations: three },
  ],
  [{ event: 'change_mode', mode: 'off' }, { mode: 'off' }, { mode: 'auto' }],
  [{ event: 'stop_watering' }, { mode: 'auto' }, { mode: 'manual' }],
  [
    { event: 'rain_delay', delay: 24 },
    { event: 'rain_delay', delay: 23.9 },
    { event: 'rain_delay', delay: 0 },
  ],
])('tells the answer to %j from a report of how the device is', (command, answer, report) => {
  const told = [answer, report].map(payload => speaksAgainst({ event: 'change_mode', ...payload }, command));
  expect(told).toEqual([false, true]);
  // An empty list of zones means stop, so a mode other than `manual` is no contradiction.
  expect(speaksAgainst({ event: 'change_mode', mode: 'auto' }, waterStations([]))).toBe(false);
});
