import type { ProgramTiming, ScheduleDay, StationRun } from './types';
import { type WallClock, wallClock } from '@/util/wall-clock';
import { type Plan, plansForDevice } from './plans';
import type { DeviceRecord } from '@/schema/device';
import { getRainDelay } from '@/data/device/status';
import { runModes } from './run-mode';

const minuteMs = 60_000;
const hourMs = 3_600_000;

function runPlan(plan: Plan, start: number): ProgramTiming {
  let end = start;
  const wateringEvents = plan.runTimes.map(({ station, run_time }): StationRun => {
    const begins = end;
    end += Math.round(run_time * minuteMs);
    return { station, run_time, start: begins, end };
  });
  return { start, end, wateringEvents, program: plan.program, source: plan.source };
}

/** The runs of one day: a program whose turn comes while another waters begins when that one has ended. */
function runsOn(day: number, plans: readonly Plan[], clock: WallClock): readonly ProgramTiming[] {
  const starts = plans.flatMap(plan =>
    plan.startsOn(day).map(minutes => ({ plan, at: clock.momentAt(day, minutes) })),
  );
  let free = -Infinity;
  return starts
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
  if (first === undefined || today.every(timing => timing.end < first.start)) return today;
  return today
    .filter(timing => timing.start <= first.start)
    .map(timing => (timing.end < first.start ? timing : cutAt(first.start, timing)));
}

/**
 * What the device is going to water, day by day and without end: take only the days you need. It begins with
 * the day of `from`, or with the day on which a rain delay ends when that is later.
 */
export function* scheduleSeq(
  device: DeviceRecord | undefined,
  from = Date.now(),
): Generator<ScheduleDay, void, undefined> {
  if (device === undefined) return;
  const now = Date.now();
  const clock = wallClock(device);
  const delay = Math.max(0, getRainDelay(device) ?? 0) * hourMs;
  const begins = Math.max(from, now + delay);
  const plans = plansForDevice(device, clock);
  const modeAt = runModes(device, clock, now);
  const waterOn = (day: number) =>
    modeAt(clock.momentAt(day, 0)) === 'off' ? [] : runsOn(day, plans, clock);

  const isAhead = (timing: ProgramTiming) => (delay > 0 ? timing.start : timing.end) >= begins;
  const first = clock.dayAt(begins);
  let today = waterOn(first);
  for (let day = first; ; day += 1) {
    const tomorrow = waterOn(day + 1);
    const programs = cutByNextDay(today, tomorrow);
    yield { day: clock.momentAt(day, 0), programs: day === first ? programs.filter(isAhead) : programs };
    today = tomorrow;
  }
}
