import type { SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { type StartsOn, dayOfDate, everyDays, programStarts, startMinutes } from './watering-days';
import { type WallClock, dayMs } from '@/util/wall-clock';
import { budgetedRunTimes, bySlot } from '@/models/sprinkler-timer-program';
import type { DeviceRecord } from '@/schema/device';
import type { ProgramTiming } from './types';
import { findMany } from '@/db/core';
import { runStations } from './runs';

/** A program, or a part of a smart one, as the schedule asks it day by day. */
export interface Plan {
  readonly program: string;
  readonly source: ProgramTiming['source'];
  readonly startsOn: StartsOn;
  /** The stations that water, in their order, with the minutes that the budget leaves them. */
  readonly runTimes: readonly StationRunTime[];
  /** How long a run takes, in milliseconds. */
  readonly duration: number;
}

type Programs = readonly SprinklerTimerProgram[];

const isSmart = (program: SprinklerTimerProgram) => program.is_smart_program === true;

/** The device's enabled programs by slot letter: those with a rhythm of their own, and the smart ones. */
function programsForDevice(device: DeviceRecord): readonly [regular: Programs, smart: Programs] {
  const programs = findMany('records.sprinkler_timer_programs', { device_id: device.id, enabled: true })
    .filter(program => isSmart(program) || (program.start_times ?? []).length > 0)
    .toSorted(bySlot);
  return [programs.filter(program => !isSmart(program)), programs.filter(isSmart)];
}

type Runs = Pick<SprinklerTimerProgram, 'run_times' | 'budget'>;

function planOf(
  { program }: SprinklerTimerProgram,
  source: Plan['source'],
  runs: Runs,
  startsOn: StartsOn,
): Plan {
  const runTimes = budgetedRunTimes(runs).filter(({ run_time }) => run_time > 0);
  const duration = runStations(runTimes, 0).at(-1)?.end ?? 0;
  return { program: program ?? '', source, startsOn, runTimes, duration };
}

const startsWhen =
  (starts: readonly number[], isWateringDay: (day: number) => boolean): StartsOn =>
  day =>
    isWateringDay(day) ? starts : [];

/** What a smart program waters on the days that it has planned one by one. */
function dailyPlans(smart: SprinklerTimerProgram, device: DeviceRecord, clock: WallClock): readonly Plan[] {
  return (smart.watering_plan ?? []).map(plan => {
    const planned = dayOfDate(plan.date, device, clock);
    const startsOn = startsWhen(startMinutes(plan.start_times), day => day === planned);
    return planOf(smart, 'smart', { run_times: plan.run_times, budget: smart.budget }, startsOn);
  });
}

const monthOf = (day: number) => new Date(day * dayMs).getUTCMonth();

/** What a smart program will water later on, month by month, counted from the last day that it has planned. */
function longTermPlans(
  smart: SprinklerTimerProgram,
  device: DeviceRecord,
  clock: WallClock,
): readonly Plan[] {
  const { run_times, start_times, frequency, budgets } = smart.long_term_program ?? {};
  const starts = startMinutes(start_times);
  const lastPlanned = dayOfDate(smart.watering_plan?.at(-1)?.date, device, clock) ?? 0;
  return (frequency?.intervals ?? []).map((interval, month) => {
    const isDue = everyDays(interval, lastPlanned + interval);
    const startsOn = startsWhen(starts, day => isDue(day) && monthOf(day) === month);
    return planOf(smart, 'long-term-smart', { run_times, budget: budgets?.[month] }, startsOn);
  });
}

/** Everything that can water on a day, in the order in which programs of the same start time take their turn. */
export function plansForDevice(device: DeviceRecord, clock: WallClock): readonly Plan[] {
  const [regular, smart] = programsForDevice(device);
  return [
    ...regular.map(program => planOf(program, 'custom', program, programStarts(program, device, clock))),
    ...smart.flatMap(program => dailyPlans(program, device, clock)),
    ...smart.flatMap(program => longTermPlans(program, device, clock)),
  ].filter(plan => plan.runTimes.length > 0);
}
