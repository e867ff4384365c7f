import type { ProgramFrequency, SprinklerTimerProgram } from '@/schema/watering';
import { type WallClock, dayMs } from '@/util/wall-clock';
import { type Zone, fromIso, startTimeToMinutesInDay } from '@/util/time';
import { hoursBetweenStarts } from '@/models/sprinkler-timer-program';

const minutesADay = 1440;

/** The starts of a program on a day in minutes after midnight, in any order; none when it rests. */
export type StartsOn = (day: number) => readonly number[];

/** The moments of a day's starts, the earliest first. Where a clock change makes two of them one, it is one start. */
export function startMoments(startsOn: StartsOn, day: number, clock: WallClock): readonly number[] {
  const moments = startsOn(day).map(minutes => clock.momentAt(day, minutes));
  return moments.length < 2 ? moments : [...new Set(moments)].toSorted((a, b) => a - b);
}

type IsWateringDay = (day: number) => boolean;

const noStarts: readonly number[] = [];
const dayOfMonth = (day: number) => new Date(day * dayMs).getUTCDate();
/** From 0, Sunday, to 6. */
const weekday = (day: number) => (day + 4) % 7;

/** The calendar day that a record's date means where the device waters; undefined where it names none. */
export function dayOfDate(
  date: string | null | undefined,
  device: Zone,
  clock: WallClock,
): number | undefined {
  if (typeof date !== 'string' || date === '') return undefined;
  const moment = fromIso(date, device);
  return moment.isValid ? clock.dayAt(moment.toMillis()) : undefined;
}

/** Start times that are times of day, in minutes after midnight. */
export const startMinutes = (startTimes: readonly string[] | undefined): readonly number[] =>
  (startTimes ?? []).flatMap(time => startTimeToMinutesInDay(time) ?? []);

/** Every so many days, counted from the first. */
export const everyDays =
  (interval: number, first: number): IsWateringDay =>
  day =>
    interval > 0 && day >= first && (day - first) % interval === 0;

function wateringDays(frequency: ProgramFrequency | undefined, first: number): IsWateringDay {
  switch (frequency?.type) {
    case 'days': {
      const days = new Set(frequency.days);
      return day => days.has(weekday(day));
    }
    case 'interval':
      return everyDays(frequency.interval ?? 1, first);
    case 'odd':
      return day => dayOfMonth(day) % 2 === 1;
    case 'even':
      return day => dayOfMonth(day) % 2 === 0;
    default:
      return () => false;
  }
}

/** Every so many hours from the first start on: a day's starts follow on from those of the day before. */
function everyHours(hours: number, firstDay: number, firstStart: number): StartsOn {
  const step = hours * 60;
  return day => {
    const midnight = (day - firstDay) * minutesADay;
    const starts: number[] = [];
    const next = Math.max(0, Math.ceil((midnight - firstStart) / step)) * step + firstStart;
    for (let start = next - midnight; start < minutesADay; start += step) starts.push(start);
    return starts;
  };
}

/** The starts of a smart program: on each day what it has planned for that day. */
function plannedStarts(program: SprinklerTimerProgram, device: Zone, clock: WallClock): StartsOn {
  const plans = (program.watering_plan ?? []).map(plan => ({
    planned: dayOfDate(plan.date, device, clock),
    starts: startMinutes(plan.start_times),
  }));
  return day => plans.flatMap(({ planned, starts }) => (planned === day ? starts : []));
}

/** When a program starts, day by day on the device's calendar: by its frequency, from its first day to its end. */
export function programStarts(program: SprinklerTimerProgram, device: Zone, clock: WallClock): StartsOn {
  if (program.is_smart_program === true) return plannedStarts(program, device, clock);
  const { frequency, program_start_date, program_end_date } = program;
  const starts = startMinutes(program.start_times);
  const [firstStart] = starts;
  if (firstStart === undefined) return () => noStarts;

  const begins = dayOfDate(program_start_date, device, clock);
  const ends = dayOfDate(program_end_date, device, clock);
  const countedFrom = dayOfDate(frequency?.interval_start_time, device, clock) ?? begins ?? 0;
  const hours = hoursBetweenStarts(frequency);
  const isWateringDay = wateringDays(frequency, countedFrom);
  const startsOn: StartsOn =
    hours === undefined
      ? day => (isWateringDay(day) ? starts : noStarts)
      : everyHours(hours, countedFrom, firstStart);
  return day => (day >= (begins ?? -Infinity) && day < (ends ?? Infinity) ? startsOn(day) : noStarts);
}
