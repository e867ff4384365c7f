import type { DailyPlan, SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import type { DeviceRecord } from '@/schema/device';
import { budgetedRunTimes } from '@/models/sprinkler-timer-program';
import { dayOfDate } from './watering-days';
import { wallClock } from '@/util/wall-clock';

/** What a smart program has planned for the device's day of that moment. */
export function getWateringPlanForDate(
  device: DeviceRecord,
  plans: readonly DailyPlan[] | undefined,
  moment: number,
): DailyPlan | undefined {
  const clock = wallClock(device);
  return plans?.find(plan => dayOfDate(plan.date, device, clock) === clock.dayAt(moment));
}

/** What the program waters on that day, in the order of the stations, the watering budget applied. */
export const runTimesAt = (
  device: DeviceRecord,
  program: SprinklerTimerProgram,
  moment: number,
): readonly StationRunTime[] =>
  budgetedRunTimes({
    ...program,
    run_times: getWateringPlanForDate(device, program.watering_plan, moment)?.run_times ?? program.run_times,
  });
