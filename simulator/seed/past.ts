import { plannedSlots, programInstructions } from '../devices/instructions';
import { stepsOf, wateredIn } from '../devices/steps';
import { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import type { IrrigationEvent } from '@/schema/records';
import type { SlotProgram } from '../devices/state';
import type { World } from '../world';
import { daysKept } from '../cloud/days';
import { keepRuns } from '../cloud/reports';
import { startsOn } from '../devices/due';
import { taskOf } from '../devices/behaviours/runs-programs';
import { warmthOn } from '../cloud/weather';

/** The budget that the owner had set then: more in summer, less in winter, and as now at this time of the year. */
function budgetOn(date: string, today: string): number {
  const need = (day: string) => 1 + warmthOn(day) * 0.4;
  return Math.round((need(date) / need(today)) * 10) * 10;
}

/** Worked out once a day: a garden is sown anew for each test. */
const known = new Map<string, readonly IrrigationEvent[]>();

function pastOf(device: DeviceRecord, programs: readonly SlotProgram[], { clock, weather }: World) {
  const { id, zones = [], pumps = [], timezone } = device;
  const midnight = DateTime.fromMillis(clock.now(), { zone: timezone?.timezone_id ?? 'UTC' }).startOf('day');
  const today = midnight.toISODate() ?? '';
  const name = `${id} ${midnight.toISO()}`;
  const found = known.get(name);
  if (found) return found;

  const days = Array.from({ length: daysKept }, (_, ago) => midnight.minus({ days: ago })).toReversed();
  const runs = days.flatMap(day => {
    const date = day.toISODate() ?? '';
    if (weather(date).weather === 'rain') return [];
    const budget = budgetOn(date, today);
    return programs.flatMap(program =>
      startsOn(day, program)
        .flatMap(start =>
          stepsOf({ zones, pumps }, taskOf({ ...program, budget }).stations, start.toMillis()),
        )
        .filter(step => !step.isPumpDelay)
        .map(step => wateredIn({ zones, clogged: [] }, program.program, step)),
    );
  });
  known.set(name, runs);
  return runs;
}

/** What the programs have watered so far, as if they had always been there; on wet days nothing ran. */
export function seedPast(world: World): void {
  const { tables, clock } = world;
  for (const device of tables.devices.all) {
    const heardLast = device.status?.timestamp ?? clock.iso();
    const programs = tables.sprinkler_timer_programs.all.filter(({ device_id: id }) => id === device.id);
    const runs = pastOf(device, programInstructions(plannedSlots(programs), {}), world);
    keepRuns(
      tables,
      device.id,
      runs.filter(run => (run.end_time ?? '') <= heardLast),
    );
  }
}
