import { type Plan, plansForDevice } from './plans';
import type { ProgramTiming, ScheduleDay } from './types';
import { type WallClock, wallClock } from '@/util/wall-clock';
import type { DeviceRecord } from '@/schema/device';
import { rainDelayEnd } from '@/data/device/status';
import { runModes } from './run-mode';
import { startMoments } from './watering-days';
import { trueNow } from '@/util/true-time';

const runPlan = ({ program, source, runTimes, duration }: Plan, start: number): ProgramTiming => ({
  start,
  end: start + duration,
  runTimes,
  program,
  source,
});

/* A day has a number, counted on the garden's own calendar, and a moment at which it begins. */

/** The runs of one day: a program whose turn comes while another waters begins when that one has ended. */
function runsOn(
  dayNumber: number,
  plans: readonly Plan[],
  clock: WallClock,
  allowedFrom: number,
): readonly ProgramTiming[] {
  const starts = plans.flatMap(plan =>
    startMoments(plan.startsOn, dayNumber, clock).map(at => ({ plan, at })),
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

/** What `scheduleDays` gives, one day at a time: who looks for a single run can stop once it is found. */
export function* daysAhead(
  device: DeviceRecord,
  until: number,
  from: number,
  now = trueNow(),
): Generator<ScheduleDay> {
  const clock = wallClock(device);
  const allowed = rainDelayEnd(device, now);
  const begins = Math.max(from, allowed);
  const plans = plansForDevice(device, clock);
  const modeAt = runModes(device, clock, now);
  const isOffOn = (dayNumber: number) => modeAt(clock.momentAt(dayNumber, 0)) === 'off';
  const waterOn = (dayNumber: number) =>
    isOffOn(dayNumber) ? [] : runsOn(dayNumber, plans, clock, allowed > now ? allowed : -Infinity);

  /** A new day's first program stops whatever still waters or waits from the days before; so does a day off. */
  const cutByLaterDays = (dayNumber: number, programs: readonly ProgramTiming[]) => {
    const end = programs.at(-1)?.end ?? -Infinity;
    for (let later = dayNumber + 1; clock.momentAt(later, 0) < end; later += 1) {
      const stop = isOffOn(later) ? clock.momentAt(later, 0) : waterOn(later)[0]?.start;
      if (stop !== undefined)
        return programs
          .filter(timing => timing.start <= stop)
          .map(timing => (timing.end <= stop ? timing : { ...timing, canceledAt: stop }));
    }
    return programs;
  };

  const programsOn = (dayNumber: number) => cutByLaterDays(dayNumber, waterOn(dayNumber));

  let dayNumber = clock.dayAt(begins);
  const evening = programsOn(dayNumber - 1).filter(({ end, canceledAt = end }) => canceledAt > begins);
  if (evening.length > 0 && begins < until) {
    yield { day: clock.momentAt(dayNumber - 1, 0), programs: evening };
  }
  for (let day = clock.momentAt(dayNumber, 0); day < until; day = clock.momentAt(dayNumber, 0)) {
    const programs = programsOn(dayNumber);
    yield { day, programs: day < begins ? programs.filter(timing => timing.end >= begins) : programs };
    dayNumber += 1;
  }
}

/**
 * What the device is going to water, one entry for each of its days from one moment up to another. The past is
 * not planned anymore: the first day is today at the earliest, or the day on which a rain delay ends. Only the evening
 * before comes first as long as its programs still water.
 */
export const scheduleDays = (
  device: DeviceRecord,
  until: number,
  from = trueNow(),
): readonly ScheduleDay[] => [...daysAhead(device, until, from)];
