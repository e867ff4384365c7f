import type { ProgramTiming, ScheduleDay } from './types';
import { type WallClock, minuteMs, wallClock } from '@/util/wall-clock';
import { type Plan, plansForDevice } from './plans';
import type { DeviceRecord } from '@/schema/device';
import { rainDelayEnd } from '@/data/device/status';
import { runModes } from './run-mode';
import { runStations } from './runs';

function runPlan({ program, source, runTimes }: Plan, start: number): ProgramTiming {
  const wateringEvents = runStations(runTimes, start);
  return { start, end: wateringEvents.at(-1)?.end ?? start, wateringEvents, program, source };
}

/** The runs of one day: a program whose turn comes while another waters begins when that one has ended. */
function runsOn(
  day: number,
  plans: readonly Plan[],
  clock: WallClock,
  allowedFrom: number,
): readonly ProgramTiming[] {
  const starts = plans.flatMap(plan =>
    plan.startsOn(day).map(minutes => ({ plan, at: clock.momentAt(day, minutes) })),
  );
  let free = -Infinity;
  return starts
    .filter(({ at }) => at >= allowedFrom)
    .toSorted((a, b) => a.at - b.at)
    .map(({ plan, at }) => {
      const timing = runPlan(plan, Math.max(at, free));
      free = timing.end;
      return timing;
    });
}

/** The run with what would still water at the moment cut off. */
function cutAt(moment: number, timing: ProgramTiming): ProgramTiming {
  const wateringEvents = timing.wateringEvents
    .filter(run => run.start < moment)
    .map(run =>
      run.end <= moment ? run : { ...run, end: moment, run_time: (moment - run.start) / minuteMs },
    );
  return { ...timing, wateringEvents, isCanceled: true };
}

/** A day's first program stops whatever still waters or waits from the day before. */
function cutByNextDay(
  today: readonly ProgramTiming[],
  [first]: readonly ProgramTiming[],
): readonly ProgramTiming[] {
  if (first === undefined || today.every(timing => timing.end <= first.start)) return today;
  return today
    .filter(timing => timing.start <= first.start)
    .map(timing => (timing.end <= first.start ? timing : cutAt(first.start, timing)));
}

/**
 * What the device is going to water, one entry for each of its days from one moment up to another. The past is
 * not planned anymore: the first day is today at the earliest, or the day on which a rain delay ends.
 */
export function scheduleDays(device: DeviceRecord, until: number, from = Date.now()): readonly ScheduleDay[] {
  const now = Date.now();
  const clock = wallClock(device);
  const allowed = rainDelayEnd(device, now);
  const begins = Math.max(from, allowed);
  const plans = plansForDevice(device, clock);
  const modeAt = runModes(device, clock, now);
  const waterOn = (day: number) => {
    const isOff = modeAt(clock.momentAt(day, 0)) === 'off';
    return isOff ? [] : runsOn(day, plans, clock, allowed > now ? allowed : -Infinity);
  };

  const days: ScheduleDay[] = [];
  let number = clock.dayAt(begins);
  let today = waterOn(number);
  for (let day = clock.momentAt(number, 0); day < until; day = clock.momentAt(number, 0)) {
    const tomorrow = waterOn(number + 1);
    const programs = cutByNextDay(today, tomorrow);
    days.push({ day, programs: day < begins ? programs.filter(timing => timing.end >= begins) : programs });
    today = tomorrow;
    number += 1;
  }
  return days;
}
