import { DateTime } from 'luxon';
import type { DeviceRecord } from '@/schema/device';
import type { IrrigationEvent } from '@/schema/records';
import { daysKept } from '../cloud/days';
import { keepRuns } from '../cloud/reports';
import { warmthOn, weatherOn } from '../cloud/weather';
import { taskOf } from '../devices/behaviours/runs-programs';
import { startsOn } from '../devices/due';
import { programInstructions } from '../devices/instructions';
import type { SlotProgram } from '../devices/state';
import { stepsOf, wateredIn } from '../devices/steps';
import type { World } from '../world';

const isWet = (date: string) => weatherOn(date).weather === 'rain';

/** The budget that the owner had set then: more in summer, less in winter, and as now at this time of the year. */
function budgetOn(date: string, today: string): number {
  const need = (day: string) => 1 + warmthOn(day) * 0.4;
  return Math.round((need(date) / need(today)) * 10) * 10;
}

function runsOn(midnight: DateTime, today: string, device: DeviceRecord, programs: readonly SlotProgram[]) {
  const date = midnight.toISODate() ?? '';
  if (isWet(date)) return [];
  const { zones = [], pumps = [] } = device;
  return programs.flatMap(program =>
    startsOn(midnight, program).flatMap(start => {
      const { stations } = taskOf({ ...program, budget: budgetOn(date, today) });
      return stepsOf({ zones, pumps }, stations, start.toMillis())
        .filter(step => !step.isPumpDelay)
        .map(step => wateredIn({ zones }, program.program, step));
    }),
  );
}

/** Worked out once a day: a garden is sown anew for each test. */
const known = new Map<string, readonly IrrigationEvent[]>();

function pastOf(device: DeviceRecord, programs: readonly SlotProgram[], today: DateTime) {
  const name = `${device.id} ${today.toISODate()} ${today.zoneName}`;
  const found = known.get(name);
  if (found) return found;
  const midnight = today.startOf('day');
  const days = Array.from({ length: daysKept }, (_, ago) => midnight.minus({ days: ago })).toReversed();
  const runs = days.flatMap(day => runsOn(day, today.toISODate() ?? '', device, programs));
  known.set(name, runs);
  return runs;
}

/** What the programs have watered so far, as if they had always been there; on wet days nothing ran. */
export function seedPast({ clock, tables }: World): void {
  for (const device of tables.devices.all) {
    const zone = device.timezone?.timezone_id ?? 'UTC';
    const heardLast = device.status?.timestamp ?? clock.iso();
    const programs = tables.sprinkler_timer_programs.all.filter(({ device_id: id }) => id === device.id);
    const runs = pastOf(
      device,
      programInstructions(programs, {}),
      DateTime.fromMillis(clock.now(), { zone }),
    );
    keepRuns(
      tables,
      device.id,
      runs.filter(run => (run.end_time ?? '') < heardLast),
    );
  }
}
