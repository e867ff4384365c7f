import type { IrrigationEvent, WateringEvent } from '@/schema/records';
import { pastDays } from '../cloud/days';
import { weatherOn } from '../cloud/weather';
import type { World } from '../world';
import { programs } from './programs';

type Program = (typeof programs)[number];

const minuteMs = 60_000;
const gallonsPerMinute = 2.4;

/** One zone after the other, from the program's start time on. */
function runsOn(date: string, program: Program): readonly IrrigationEvent[] {
  let start = new Date(`${date}T${program.start_times[0]}`).getTime();
  return program.run_times.map(({ station, run_time }) => {
    const end = start + run_time * minuteMs;
    const run = {
      id: `${program.id}_${date.replaceAll('-', '')}_${station}`,
      station,
      program: program.program,
      start_time: new Date(start).toISOString(),
      end_time: new Date(end).toISOString(),
      run_time,
      water_volume_gal: Math.round(run_time * gallonsPerMinute * 10) / 10,
    };
    start = end;
    return run;
  });
}

const isDry = (date: string) => !['rain', 'snow'].includes(weatherOn(date).weather ?? '');

/** What the programs have watered so far, as if they had always been there; on wet days nothing ran. */
export function seedPast({ clock, tables }: World): void {
  const now = clock.iso();
  for (const date of pastDays(clock).filter(isDry).toReversed()) {
    const weekday = new Date(`${date}T12:00`).getDay();
    for (const deviceId of new Set(programs.map(program => program.device_id))) {
      const irrigation = programs
        .filter(program => program.device_id === deviceId && program.frequency.days.includes(weekday))
        .flatMap(program => runsOn(date, program))
        .filter(run => run.start_time < now);
      const event: WateringEvent = {
        id: `${deviceId}_${date.replaceAll('-', '')}`,
        device_id: deviceId,
        irrigation,
      };
      if (irrigation.length > 0) tables.watering_events.put(event);
    }
  }
}
