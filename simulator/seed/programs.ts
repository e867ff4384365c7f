import type { DateTime } from 'luxon';
import type { SprinklerTimerProgram } from '@/schema/watering';

type Minutes = Readonly<Record<number, number>>;
type Rhythm = NonNullable<SprinklerTimerProgram['frequency']>;

function program(
  device_id: string,
  slot: string,
  name: string,
  frequency: Rhythm,
  start: string,
  minutes: Minutes,
) {
  return {
    id: `${device_id}_${slot}`,
    device_id,
    program: slot,
    name,
    enabled: true,
    budget: 100,
    frequency,
    start_times: [start],
    run_times: Object.entries(minutes).map(([station, run_time]) => ({ station: Number(station), run_time })),
    is_basic_program: false,
    is_smart_program: false,
  } satisfies SprinklerTimerProgram;
}

/** On a timer with several outlets, the simple kind of program: it serves the outlet of its slot. */
const basic = (made: ReturnType<typeof program>) => ({ ...made, is_basic_program: true });

/** The days are told from today, so that on any day of the week the same comes next. */
export function programsFrom(today: DateTime): readonly (SprinklerTimerProgram & { readonly id: string })[] {
  const inDays = (...ahead: readonly number[]): Rhythm => ({
    type: 'days',
    days: ahead.map(days => today.plus({ days }).weekday % 7).toSorted((one, other) => one - other),
  });
  const daily = inDays(0, 1, 2, 3, 4, 5, 6);
  /** Counted from a first day that lies more than two years back. */
  const every = (interval: number, next: number): Rhythm => {
    const first = today.startOf('day').plus({ days: next - interval * Math.ceil(800 / interval) });
    return { type: 'interval', interval, interval_start_time: first.toISO() ?? '' };
  };
  return [
    program('front_garden', 'a', 'Lawns', inDays(1, 3, 5), '05:30', { 1: 14, 2: 10 }),
    program('front_garden', 'b', 'Flowers and herbs', inDays(0, 2, 4, 6), '06:15', { 3: 8, 4: 6 }),
    program('front_garden', 'c', 'Hedge and pots', daily, '19:00', { 5: 5, 6: 3 }),
    // It has no slot and waits until somebody wants it.
    {
      ...program('front_garden', 'saved', 'Quick soak', daily, '06:00', {
        1: 5,
        2: 5,
        3: 5,
        4: 5,
        5: 5,
        6: 5,
      }),
      program: null,
      enabled: false,
    },
    program('back_garden', 'a', 'Lawns and meadow', { type: 'even' }, '04:00', { 2: 18, 3: 18, 12: 20 }),
    program('back_garden', 'b', 'Kitchen garden', inDays(1, 2, 4, 6), '06:00', { 4: 12, 5: 9, 6: 10 }),
    program('back_garden', 'c', 'Trees and shrubs', every(7, 2), '20:00', { 7: 30, 8: 30, 9: 15, 10: 20 }),
    program('back_garden', 'd', 'Terrace and pond', daily, '18:30', { 1: 4, 11: 6 }),
    program('greenhouse', 'a', 'Morning drink', daily, '07:30', { 1: 5 }),
    basic(program('balcony', 'a', 'Planters', every(1, 0), '08:00', { 1: 4 })),
    basic(
      program('balcony', 'b', 'Window boxes', { ...every(1, 0), interval_hours: 8 }, '05:00', { 2: 1.5 }),
    ),
    program('allotment', 'a', 'Vegetables', inDays(1, 4), '06:30', { 1: 12, 2: 15, 3: 8, 4: 10 }),
  ];
}
