import { DateTime } from 'luxon';
import type { SlotProgram } from './state';

const dayMs = 86_400_000;
const minutesADay = 1440;

/** The days of the calendar in one row: each counts as one, however many hours it has. */
const dayNumber = ({ year, month, day }: DateTime) => Date.UTC(year, month - 1, day) / dayMs;

/** The day that a record's date means where the device is. */
const dayOf = (date: string | undefined, { zone }: DateTime) =>
  date === undefined ? undefined : dayNumber(DateTime.fromISO(date, { zone }));

const minutesOf = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
};

/** Every so many hours from the first start on, day and night. */
function hourly(hours: number, first: number, daysPassed: number): readonly number[] {
  const step = hours * 60;
  const passed = daysPassed * minutesADay - first;
  const starts: number[] = [];
  for (let at = passed < 0 ? -passed : (step - (passed % step)) % step; at < minutesADay; at += step) {
    starts.push(at);
  }
  return starts;
}

/** The program's starts on a day by its frequency alone, in minutes after midnight. */
function minutesOn(midnight: DateTime, program: SlotProgram): readonly number[] {
  const { frequency = {}, start_times = [], program_start_date } = program;
  const starts = start_times.map(minutesOf);
  const { type, days = [], interval = 1, interval_hours = 0, interval_start_time } = frequency;
  if (type === 'days') return days.includes(midnight.weekday % 7) ? starts : [];
  if (type === 'even') return midnight.day % 2 === 0 ? starts : [];
  if (type === 'odd') return midnight.day % 2 === 1 ? starts : [];
  if (type !== 'interval') return [];
  const passed = dayNumber(midnight) - (dayOf(interval_start_time ?? program_start_date, midnight) ?? 0);
  if (passed < 0) return [];
  if (interval_hours > 0 && interval_hours < 24) return hourly(interval_hours, starts[0] ?? 0, passed);
  return passed % interval === 0 ? starts : [];
}

/** When the program starts on the day that begins at this midnight of the device. */
export function startsOn(midnight: DateTime, program: SlotProgram): readonly DateTime[] {
  const { enabled, start_times = [], program_start_date, program_end_date } = program;
  if (enabled !== true || start_times.length === 0) return [];
  const day = dayNumber(midnight);
  const hasBegun = day >= (dayOf(program_start_date, midnight) ?? -Infinity);
  const isOver = day >= (dayOf(program_end_date, midnight) ?? Infinity);
  if (!hasBegun || isOver) return [];
  return minutesOn(midnight, program).map(minutes =>
    midnight.set({ hour: Math.floor(minutes / 60), minute: minutes % 60 }),
  );
}

/** The next start within a day or so, and all the programs that are due then, in the order of their slots. */
export function nextStart(now: DateTime, programs: readonly SlotProgram[]) {
  const today = now.startOf('day');
  const starts = [today, today.plus({ days: 1 })].flatMap(midnight =>
    programs.flatMap(program => startsOn(midnight, program).map(at => ({ at: at.toMillis(), program }))),
  );
  const next = Math.min(...starts.map(({ at }) => at).filter(at => at > now.toMillis()));
  if (next === Infinity) return undefined;
  // A clock change can make two start times of a program one: it starts once.
  const due = new Set(starts.filter(({ at }) => at === next).map(({ program }) => program));
  return { at: next, programs: [...due].toSorted((one, other) => one.program.localeCompare(other.program)) };
}
