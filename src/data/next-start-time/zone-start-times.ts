import type { DeviceRecord, Zone } from '@/schema/device';
import { getWateringPlanForDate, runTimesAt } from '@/data/schedule/daily-plan';
import { programStarts, startMinutes, startMoments } from '@/data/schedule/watering-days';
import type { SprinklerTimerProgram } from '@/schema/watering';
import type { StationRun } from '@/data/schedule/types';
import { runStations } from '@/data/schedule/runs';
import { safeZone } from '@/data/device/zones';
import { wallClock } from '@/util/wall-clock';

/** One zone's part of a run that is to come. */
export interface ZoneStartTime extends StationRun {
  readonly zone: Zone | undefined;
}

/** The zones that the program waters from the moment, usually its next start, to the end of that day. */
export function computeStartTimes(
  device: DeviceRecord,
  program: SprinklerTimerProgram,
  moment: number | undefined,
): readonly ZoneStartTime[] {
  if (moment === undefined) return [];
  const clock = wallClock(device);
  const day = clock.dayAt(moment);
  const plan = getWateringPlanForDate(device, program.watering_plan, moment);
  const startsOn =
    program.is_smart_program === true
      ? () => startMinutes(plan?.start_times ?? program.start_times)
      : programStarts(program, device, clock);
  return startMoments(startsOn, day, clock)
    .filter(start => start >= moment)
    .flatMap(start => runStations(runTimesAt(device, program, moment), start))
    .map(run => ({ ...run, zone: safeZone(device, run.station) }));
}
