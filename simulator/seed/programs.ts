import type { SprinklerTimerProgram } from '@/schema/watering';

type Minutes = Readonly<Record<number, number>>;

const everyDay = [0, 1, 2, 3, 4, 5, 6];

function program(
  device_id: string,
  slot: string,
  name: string,
  days: readonly number[],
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
    frequency: { type: 'days', days },
    start_times: [start],
    run_times: Object.entries(minutes).map(([station, run_time]) => ({ station: Number(station), run_time })),
    is_basic_program: false,
    is_smart_program: false,
  } satisfies SprinklerTimerProgram;
}

export const programs = [
  program('front_garden', 'a', 'Lawns', [1, 3, 5], '05:30', { 1: 14, 2: 10 }),
  program('front_garden', 'b', 'Flowers and herbs', [0, 2, 4, 6], '06:15', { 3: 8, 4: 6 }),
  program('front_garden', 'c', 'Hedge', [6], '07:00', { 5: 25 }),
  program('front_garden', 'd', 'Porch pots', everyDay, '19:00', { 6: 3 }),
  program('back_garden', 'a', 'Lawns and meadow', [1, 4], '04:30', { 2: 18, 3: 18, 12: 20 }),
  program('back_garden', 'b', 'Kitchen garden', [0, 2, 3, 5, 6], '06:00', { 4: 12, 5: 9, 6: 10 }),
  program('back_garden', 'c', 'Trees and shrubs', [0], '20:00', { 7: 30, 8: 30, 9: 15, 10: 20 }),
  program('greenhouse', 'a', 'Morning drink', everyDay, '07:30', { 1: 5 }),
  program('balcony', 'a', 'Planters', everyDay, '08:00', { 1: 4 }),
  program('balcony', 'b', 'Window boxes', everyDay, '20:30', { 2: 3 }),
  program('allotment', 'a', 'Vegetables', [2, 5], '06:30', { 1: 12, 2: 15, 3: 8, 4: 10 }),
];
