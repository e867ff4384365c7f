import type { ProgramFrequency, SprinklerTimerProgram } from '@/schema/watering';
import { isAfter, now } from '@/util/time';
import { isReadable } from './places';
import { stationOfSlot } from '@/data/schedule/slots';

const everyDay: ProgramFrequency = { type: 'interval', interval: 1 };

/** Every few days, but not from a day on that is still to come: that would hold the program back where nobody sees it. */
function beginToday(frequency: ProgramFrequency): ProgramFrequency {
  const { interval_start_time: first, ...rest } = frequency;
  return isAfter(first ?? 0, now()) ? rest : frequency;
}

/**
 * The program from that day on. Every few days count from there as well, also once people come back to them from other
 * kinds of days.
 */
export const beginOn = (program: SprinklerTimerProgram, date: string): SprinklerTimerProgram => ({
  ...program,
  program_start_date: date,
  ...(isReadable(program) && { frequency: { ...program.frequency, interval_start_time: date } }),
});

/** The program as its simple kind: one outlet, one start, every so many hours or days. */
export function toBasicProgram(program: SprinklerTimerProgram): SprinklerTimerProgram {
  const { program: slot, start_times = [], run_times = [], frequency } = program;
  const station = stationOfSlot(slot ?? '');
  return {
    ...program,
    start_times: start_times.slice(0, 1),
    run_times: run_times.filter(entry => entry.station === station).slice(0, 1),
    program_start_date: null,
    program_end_date: null,
    budget: 100,
    is_basic_program: true,
    frequency: frequency?.type === 'interval' ? beginToday(frequency) : everyDay,
  };
}

type Step = Required<Pick<ProgramFrequency, 'interval' | 'interval_hours'>>;

/** Within a day only these make whole days again; 0 is the day itself. */
const moreHours = new Map([
  [1, 3],
  [3, 6],
  [6, 12],
  [12, 0],
]);
const fewerHours = new Map([...moreHours].map(([from, to]) => [to, from]));
const mostDays = 32;

/** More time between two runs: first hours, then days, and after the most of them the fewest hours. */
export function longerInterval({ interval = 1, interval_hours = 0 }: ProgramFrequency): Step {
  const hours = interval === 1 ? moreHours.get(interval_hours) : undefined;
  if (hours !== undefined) return { interval: 1, interval_hours: hours };
  return interval === mostDays
    ? { interval: 1, interval_hours: 1 }
    : { interval: interval + 1, interval_hours: 0 };
}

/** Less time between two runs. */
export function shorterInterval({ interval = 1, interval_hours = 0 }: ProgramFrequency): Step {
  const hours = interval === 1 ? fewerHours.get(interval_hours) : undefined;
  if (hours !== undefined) return { interval: 1, interval_hours: hours };
  return { interval: interval === 1 ? mostDays : interval - 1, interval_hours: 0 };
}

/** Steps through the days alone, from 1 to 32 and round again. */
export function nextInterval(interval: number, step: 1 | -1): number {
  const next = interval + step;
  return next > mostDays ? 1 : next < 1 ? mostDays : next;
}
