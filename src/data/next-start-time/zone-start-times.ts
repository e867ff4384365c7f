import type { DeviceRecord, Zone } from '@/schema/device';
import type { SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { getWateringPlanForDate, runTimesOn } from '@/data/schedule/daily-plan';
import { programStarts, startMinutes } from '@/data/schedule/watering-days';
import { hoursBetweenStarts } from '@/models/sprinkler-timer-program';
import { safeZone } from '@/data/device/zones';
import { wallClock } from '@/util/wall-clock';

const minuteMs = 60_000;

/** One zone of a run: when it starts, in epoch milliseconds, and for how many minutes it waters. */
export interface ZoneStartTime extends StationRunTime {
  readonly zone: Zone | undefined;
  readonly start_time: number;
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
  const starts =
    hoursBetweenStarts(program.frequency) === undefined
      ? startMinutes(plan?.start_times ?? program.start_times)
      : programStarts(program, device, clock)(day);
  return starts
    .map(minutes => clock.momentAt(day, minutes))
    .filter(start => start >= moment)
    .flatMap(start => {
      let next = start;
      return runTimesOn(device, program, moment).map(entry => {
        const start_time = next;
        next += Math.round(entry.run_time * minuteMs);
        return { ...entry, zone: safeZone(device, entry.station), start_time };
      });
    });
}
