/*
 * Times the projection of a year of watering for a device with 48 stations. Four daily programs
 * are written to the store under the device id that the projection is then asked for, so the write
 * has to come before the first run. The same projection runs once alone, 50 times more for a
 * middle and a slowest value, and once in another time zone.
 */
import { scheduleDays, wateringEvents } from '@/data/schedule';
import { now } from '@/util/time';
import { performance } from 'node:perf_hooks';
import { write } from '@/db/core';

const zones = Array.from({ length: 48 }, (_, i) => ({ station: i + 1 }));
const run_times = zones.map(zone => ({ ...zone, run_time: 5 }));
const slots = ['a', 'b', 'c', 'd'];
const programs = slots.map((program, i) => ({
  id: program,
  device_id: 'd',
  program,
  enabled: true,
  frequency: { type: 'days', days: [0, 1, 2, 3, 4, 5, 6] } as const,
  start_times: [`0${i}:00`],
  run_times,
}));
write('records.sprinkler_timer_programs', Object.fromEntries(programs.map(program => [program.id, program])));

function projectYear(timezone_id: string): number {
  let runs = 0;
  const started = performance.now();
  const inAYear = Date.now() + 366 * 86_400_000;
  for (const day of scheduleDays({ id: 'd', zones, timezone: { timezone_id } }, inAYear)) {
    for (const timing of day.programs) runs += wateringEvents(timing).length;
  }
  const ms = performance.now() - started;
  // The bar is 17,568, one run for each station and day, so that an empty projection cannot pass
  // for a fast one.
  if (runs < 366 * 48) throw new Error(`Only ${runs} runs were projected`);
  return ms;
}

// The app has shown times long before it opens the calendar: loading the time zones is not part of this.
now('UTC');
const first = projectYear('America/Denver');
const times = Array.from({ length: 50 }, () => projectYear('America/Denver')).toSorted((a, b) => a - b);
const otherZone = projectYear('Europe/Berlin');
const shown = (ms: number | undefined) => `${ms?.toFixed(1)} ms`;
console.log('A year of watering, 48 stations, 4 daily programs');
console.log(`first ${shown(first)}, then ${shown(times[25])} (slowest ${shown(times.at(-1))})`);
console.log(`first in another time zone ${shown(otherZone)}`);
