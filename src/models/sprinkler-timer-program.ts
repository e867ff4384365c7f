import type { ProgramFrequency, SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { byStation } from './sprinkler-timer';
import { isEqual } from '@/util/equal';

/** The letter of the program's slot; none for one that waits outside of the slots. */
export const slotOf = ({ program }: SprinklerTimerProgram): string => program ?? '';

/** Letters stand in the same order everywhere: home sorts by them, and a phone takes long to find out a language's. */
export const bySlot = (one: SprinklerTimerProgram, other: SprinklerTimerProgram): number =>
  Number(slotOf(one) > slotOf(other)) - Number(slotOf(one) < slotOf(other));

/** The hours between the starts of a program that waters every few hours, whole ones; undefined for any other. */
export function hoursBetweenStarts(frequency: ProgramFrequency | undefined): number | undefined {
  const hours = frequency?.type === 'interval' ? frequency.interval_hours : undefined;
  return hours !== undefined && hours >= 1 && hours < 24 ? hours : undefined;
}

/** The run times as the timer waters them: scaled by the watering budget, in the order of the stations. */
export const budgetedRunTimes = ({
  run_times = [],
  budget,
}: Pick<SprinklerTimerProgram, 'run_times' | 'budget'>): readonly StationRunTime[] =>
  run_times
    .map(entry => ({ ...entry, run_time: (entry.run_time * (budget ?? 100)) / 100 }))
    .toSorted(byStation);

const moment = (iso: string | null | undefined) => (typeof iso === 'string' ? Date.parse(iso) : undefined);

function frequencyOf({ frequency, program_start_date }: SprinklerTimerProgram): unknown {
  if (frequency?.type === 'days')
    return { type: 'days', days: (frequency.days ?? []).toSorted((a, b) => a - b) };
  if (frequency?.type !== 'interval') return { type: frequency?.type };
  const hours = hoursBetweenStarts(frequency);
  const step = hours === undefined ? { days: frequency.interval ?? 1 } : { hours };
  return { type: 'interval', ...step, start: moment(frequency.interval_start_time ?? program_start_date) };
}

/** What the timer does by the program, free of how the cloud and the timer each write it down. */
const scheduleOf = (program: SprinklerTimerProgram) => ({
  slot: program.program ?? '',
  enabled: program.enabled === true,
  budget: program.budget ?? 100,
  frequency: frequencyOf(program),
  startTimes: (program.start_times ?? []).toSorted(),
  runTimes: (program.run_times ?? [])
    .filter(({ run_time }) => run_time > 0)
    .map(({ station, run_time }) => [station, Math.round(run_time * 60)])
    .toSorted(([a = 0], [b = 0]) => a - b),
  from: moment(program.program_start_date),
  until: moment(program.program_end_date),
});

/** True when all of them make the timer do the same; names, ids and the order of lists don't matter. */
export function programsEqual(...programs: readonly SprinklerTimerProgram[]): boolean {
  const [first, ...others] = programs.map(scheduleOf);
  return others.every(other => isEqual(first, other));
}

/** The program's last change came over Bluetooth. */
export const isUpdatedViaBle = (program: SprinklerTimerProgram) => program.updated_via === 'ble';

const smartSlots: ReadonlySet<string | null | undefined> = new Set(['e', 'f', 'g']);

/** What smart watering plans has slots of its own. */
export const isSmartSlot = (slot: string | null | undefined): boolean => smartSlots.has(slot);
