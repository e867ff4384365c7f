import type {
  GroupRunTime,
  ProgramFrequency,
  SprinklerTimerProgram,
  StationRunTime,
} from '@/schema/watering';
import { now, toIso } from '@/util/time';
import type { DeviceRecord } from '@/schema/device';
import { byStation } from '@/models/sprinkler-timer';
import { compactMap } from '@/util/collection';
import { dayAtDevice } from './dates';
import { deviceIsa } from '@/models/device-models';
import { getProgramName } from '@/data/schedule/queries';
import { hoursBetweenStarts } from '@/models/sprinkler-timer-program';
import { isEqual } from '@/util/equal';
import { read } from '@/db/core';
import { startMinutes } from '@/data/schedule/watering-days';
import { withoutGoneStations } from './stations';

/** What belongs to one kind of frequency; a person may have tried others before. Newer kinds stay as they are. */
function frequencyOfKind(frequency: ProgramFrequency): ProgramFrequency {
  const { type = '', days, interval = 1, interval_hours, interval_start_time, ...unknown } = frequency;
  const known = {
    days: { days },
    interval: { interval, interval_hours, interval_start_time },
    even: {},
    odd: {},
    'not-set': {},
  };
  if (!Object.hasOwn(known, type)) return frequency;
  return compactMap({ ...unknown, type, ...known[type as keyof typeof known] });
}

/**
 * A rhythm that nobody has touched keeps its days and what only newer apps know of it. What they know of one kind says
 * nothing of another.
 */
function tidyFrequency(
  { frequency, id = '' }: SprinklerTimerProgram,
  firstDay: string,
): ProgramFrequency | undefined {
  const { frequency: stored } = read(['records', 'sprinkler_timer_programs', id]) ?? {};
  if (frequency === undefined) return undefined;
  if (isEqual(frequency, stored)) return frequencyOfKind(frequency);
  const { type, days, interval, interval_hours, interval_start_time = firstDay } = frequency;
  const inWeek = [...new Set(days)].toSorted((a, b) => a - b);
  const known = compactMap({ type, days: inWeek, interval, interval_hours, interval_start_time });
  return frequencyOfKind(type === stored?.type ? { ...frequency, ...known } : known);
}

const inOrder = (runTimes: readonly StationRunTime[]) => runTimes.toSorted(byStation);

/** The run times of all devices that a program waters; none for one that keeps to its own. */
function groupRunTimes({
  device_id = '',
  run_times = [],
  group_run_times = [],
}: SprinklerTimerProgram): readonly GroupRunTime[] | undefined {
  const others = group_run_times.filter(entry => entry.device_id !== device_id);
  if (others.length === 0) return undefined;
  const isOwnThere = others.length < group_run_times.length;
  const own = { device_id, run_times: inOrder(run_times) };
  return [...group_run_times, ...(isOwnThere ? [] : [own])].map(entry =>
    entry.device_id === device_id ? own : { ...entry, run_times: inOrder(entry.run_times) },
  );
}

/**
 * The program as it is saved: with all that people needn't enter, and without what no longer counts. Where they name no
 * first day, that is the one on which they save it.
 */
export function tidyProgram(program: SprinklerTimerProgram, savedAt?: string): SprinklerTimerProgram {
  const {
    program: slot,
    run_times = [],
    frequency = {},
    program_start_date,
    group_run_times: _,
    ...rest
  } = withoutGoneStations(program);
  const device = read(['records', 'devices', program.device_id ?? '']) ?? { id: '' };
  const firstDay = toIso(dayAtDevice(frequency.interval_start_time ?? program_start_date ?? savedAt, device));
  const hasSlot = (slot ?? '') !== '';
  const name = program.name?.trim() ?? '';
  const group = groupRunTimes(withoutGoneStations(program));
  return {
    budget: 100,
    ...(hasSlot && program.id === undefined && { enabled: true }),
    ...rest,
    ...(slot !== undefined && { program: slot }),
    ...((name !== '' || hasSlot) && { name: name === '' ? getProgramName(program) : name }),
    ...(program.frequency && { frequency: tidyFrequency(program, firstDay) }),
    run_times: inOrder(run_times),
    ...(group !== undefined && { group_run_times: group }),
    ...(program_start_date !== undefined
      ? { program_start_date }
      : deviceIsa(device, 'device-feature/program-start-and-end-dates') && { program_start_date: firstDay }),
  };
}

/** From where days are counted when nobody has said. */
const epoch = '1970-01-01';

/**
 * The day on which a program of every so many days waters next, once it is saved as it is now: of its first one people
 * know nothing any more. Today is none when its last start has passed.
 */
export function nextTurn(program: SprinklerTimerProgram, device: DeviceRecord): string {
  const { frequency = {}, program_start_date, start_times } = tidyProgram(program);
  const begins = frequency.interval_start_time ?? program_start_date ?? epoch;
  const isHourly = hoursBetweenStarts(frequency) !== undefined;
  const interval = isHourly ? 1 : Math.max(1, frequency.interval ?? 1);
  const [time, starts] = [now(device), startMinutes(start_times)];
  const isOver = !isHourly && starts.length > 0 && Math.max(...starts) <= time.hour * 60 + time.minute;
  const [first, start] = [dayAtDevice(begins, device), dayAtDevice(program_start_date ?? epoch, device)];
  const coming = time.startOf('day').plus({ days: isOver ? 1 : 0 });
  const from = start > coming ? start : coming;
  const passed = Math.round(from.diff(first, 'days').days);
  return toIso(passed <= 0 ? first : from.plus({ days: (interval - (passed % interval)) % interval }));
}
