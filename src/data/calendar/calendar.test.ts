/*
 * Plays the calendar against a simulated garden in Denver while the phone's zone is Nairobi, so a
 * day reckoned by the wrong clock shows up. Days are numbers counted from the epoch in the
 * garden's zone. fetchMonth loads what happened, and the queries then combine it with the programs
 * that are still to run. The simulator's clock and the faked Date have to move together, as passTo
 * does, or the two sides disagree on what is past.
 */
import { afterAll, afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import {
  changeMonth,
  dayDetails,
  describeCalendarMonth,
  fetchMonth,
  inOtherMonth,
  isDayMissing,
  isMonthWithinCalendarRange,
  monthWatering,
} from '.';
import { daysSinceEpoch, fromIso } from '@/util/time';
import { read, readDevice, write } from '@/db/core';
import { fetch } from '@/data/fetch';
import { findOneProgram } from '@/data/schedule/queries';
import { saveProgram } from '@/data/program/cloud';
import { startApp } from '@/data/testing/app';

const zone = 'America/Denver';
const at = (time: string) => fromIso(time, zone);
const dayOf = (date: string) => daysSinceEpoch(at(date));

/**
 * Hoisted code runs before the imports, so the app's modules load with the phone's zone already
 * set.
 */
const simulator = await vi.hoisted(async () => {
  // The garden lies in the zone of the machine; the phone is then taken ten zones away from it.
  process.env.TZ = 'America/Denver';
  const { startForApp } = await import('@simulator/testing');
  const started = await startForApp({ now: Date.parse('2027-02-27T12:00-07:00') });
  process.env.TZ = 'Africa/Nairobi';
  return started;
});
const device = () => readDevice('back_garden');
const asleep = { network_type: 'LTE', network_operator: 'Meadow Mobile', is_asleep: true };

function passTo(time: string): void {
  // The clock takes a distance, not a point in time.
  simulator.clock.advance(at(time).toMillis() - simulator.clock.now());
  vi.setSystemTime(simulator.clock.now());
}

/**
 * Keeps the requests whose path ends in a date. For others exec gives null, and the empty list in
 * its place vanishes in flatMap.
 */
const daysAsked = () => simulator.requests.flatMap(({ path }) => /\d{4}-\d\d-\d\d$/.exec(path) ?? []);

beforeEach(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  simulator.reset();
  // Only Date is faked; timers go on in real time, so requests can finish without being driven.
  vi.useFakeTimers({ toFake: ['Date'], now: simulator.clock.now() });
  await startApp(simulator);
  await fetch('device', 'back_garden');
  await fetch('sprinkler_timer_programs', 'back_garden');
  // It waters past midnight.
  const evening = findOneProgram('back_garden', 'd');
  await saveProgram({ ...evening, start_times: ['23:56'] });
});
afterEach(() => void vi.useRealTimers());
afterAll(() => simulator.close());

describe('a month', () => {
  it('plans what the device then does, though its clock changes and the phone is ten zones away', async () => {
    // Makes sure that both zones took effect. The signs run opposite ways: Nairobi, three hours
    // ahead of UTC, gives -180, and Denver, seven hours behind, gives -420.
    expect([new Date().getTimezoneOffset(), at('2027-02-27').offset]).toEqual([-180, -420]);
    const march = () => monthWatering(device(), dayOf('2027-03-01'));
    const planned = march().map(day => day.futurePrograms);
    // Without this, an empty plan would match an empty history below and the test would prove
    // nothing.
    expect(new Set(planned.map(String))).toContain('a,b,c,d');

    passTo('2027-04-01T12:00');
    await fetchMonth(device(), dayOf('2027-03-01'));
    expect(march().map(day => day.historicalPrograms)).toEqual(planned);
    expect(march().flatMap(day => day.futurePrograms)).toEqual([]);
  });

  it.each([
    ['that is offline', '2027-01-02', { status_updated_at: at('2027-02-24').toISO() ?? '' }, [true, true]],
    ['that sleeps', '2027-02-27T06:30', { cellular_network_status: asleep }, [false, true]],
  ])('says of no day that a timer %s was idle, as long as nobody has heard of it', async (...row) => {
    const [, connectedAt, status, expected] = row;
    // It is noon on the 27th, so the 28th is still to come and can't be missing. The offline timer
    // was last heard of on the 24th, which leaves the 26th and 27th open. The sleeping one
    // connected on the 27th at 06:30, which covers the 26th but not the rest of that day.
    const days = ['2027-02-20', '2027-02-26', '2027-02-27', '2027-02-28'].map(dayOf);
    const missing = () => days.map(day => isDayMissing(device(), day));
    await fetchMonth(device(), dayOf('2027-02-27'));
    expect(missing()).toEqual([false, false, false, false]);
    write('records.devices.back_garden', {
      ...device(),
      is_connected: false,
      last_connected_at: at(connectedAt).toISO() ?? '',
      cellular_settings: { sleep_settings: [{ time_to_wake_mins_from_midnight: 360 }] },
      status,
    });
    expect(missing()).toEqual([false, ...expected, false]);
  });

  it('is fetched once; people are told when a part of it is missing', async () => {
    const january = dayOf('2027-01-31');
    const missing = () => read('forms.calendar.incomplete?');
    simulator.faults.add({ path: '/assets/days/*/2027-01-05', fault: 'answers', status: 500, times: 1 });
    await fetchMonth(device(), january);
    expect([daysAsked().length, missing()]).toEqual([33, true]);
    await fetchMonth(device(), january);
    // One request more than before: only the day that failed is asked for again.
    expect([daysAsked().length, missing()]).toEqual([34, false]);
    const before = simulator.requests.length;
    await fetchMonth(device(), january);
    expect(simulator.requests).toHaveLength(before);

    // Who only passes by a month need not wait for it.
    changeMonth(device(), dayOf('2026-11-30'));
    changeMonth(device(), dayOf('2026-12-30'));
    // No day is given, so the month focused last is the one that counts, which is December.
    await fetchMonth(device());
    expect(read('forms.calendar')).toEqual({
      'focused-day': dayOf('2026-12-30'),
      'loading?': false,
      'incomplete?': false,
    });
    expect(monthWatering(device(), dayOf('2026-12-30')).every(day => day.weather !== undefined)).toBe(true);
  });

  // The column counts from Sunday as 0: 1 February 2026 is a Sunday, 1 August 2026 a Saturday and
  // 1 February 2024 a Thursday.
  it.each([
    ['2026-02-14', '2026-02-01', '2026-02-28', 0],
    ['2026-08-31', '2026-08-01', '2026-08-31', 6],
    ['2024-02-29', '2024-02-01', '2024-02-29', 4],
  ])('that holds %s goes from %s to %s', (day, first, last, firstColumn) => {
    expect(describeCalendarMonth(dayOf(day))).toEqual({
      firstDay: dayOf(first),
      lastDay: dayOf(last),
      firstColumn,
    });
  });

  it.each([
    ['2024-03-15', '2022-03-31', '2025-04-01'],
    ['2024-03-01', '2022-03-31', '2025-03-01'],
  ])('can be seen on %s from that of %s to that of %s', (today, first, last) => {
    const isSeen = (day: number) => isMonthWithinCalendarRange(day, dayOf(today));
    // Tries the month before, the month itself and the one after at both ends. A month back from
    // 31 March must land in February; if it spilled over into March, it would wrongly count as
    // seen.
    const around = [first, last].flatMap(date => [-1, 0, 1].map(months => inOtherMonth(dayOf(date), months)));
    expect(around.map(isSeen)).toEqual([false, true, true, true, true, false]);
  });
});

describe('a day', () => {
  const zones = () => dayDetails(device(), dayOf('2027-03-01')).zones;
  const runs = () => zones().flatMap(({ runs: own }) => own.map(run => `${run.station} ${run.program}`));

  it.each(['00:30', '06:15', '12:00', '20:40', '23:58'])(
    'tells at %s what has run and what is still to come, each once',
    async time => {
      passTo(`2027-03-01T${time}`);
      await fetch('device', 'back_garden');
      await fetchMonth(device());
      // At midnight the evening's program waters its second zone.
      const all = ['1 d', '4 b', '5 b', '6 b', '7 c', '8 c', '9 c', '10 c', '11 d'];
      // Sorted by zone, not by time. Program d starts at 23:56 with station 11 and reaches station
      // 1 after midnight, so '1 d' belongs to the evening before and '11 d' to this day's own.
      expect(runs()).toEqual(all);
      // Nine runs but twelve zones: those without a run are listed, too.
      expect(zones()).toHaveLength(12);
    },
  );

  it('has its runs also where nothing is known of the soil', () => {
    passTo('2027-03-01T06:30');
    write('records.device-assets', {});
    expect(runs()).toEqual(['1 d', '7 c', '8 c', '9 c', '10 c']);
    // With the assets emptied, a report holds nothing but its station.
    expect(zones().map(({ report }) => report)).toEqual(device().zones?.map(({ station }) => ({ station })));
  });
});
