import type { ProgramFrequency, SprinklerTimerProgram, StationRunTime } from '@/schema/watering';
import { type TextKey, t } from '@/locales/core';
import { clear, write } from '@/db/core';
import { hoursBetweenStarts } from '@/models/sprinkler-timer-program';
import { startTimeToMinutesInDay } from '@/util/time';

const validStartTimes = (times: readonly string[] = []): boolean =>
  times.length > 0 && times.every(time => startTimeToMinutesInDay(time) !== undefined);

const validRunTimes = (runTimes: readonly StationRunTime[] = []): boolean =>
  runTimes.some(({ run_time }) => run_time > 0);

/** A kind that this app doesn't know was chosen in a newer one. */
const validFrequency = ({ type, days = [] }: ProgramFrequency = {}): boolean =>
  type === 'days' ? days.length > 0 : type !== undefined && type !== 'not-set';

/** Every few hours counts from one start. */
export const validIntervalHoursAndStartTimes = ({ frequency, start_times = [] }: SprinklerTimerProgram) =>
  hoursBetweenStarts(frequency) === undefined || start_times.length < 2;

/** What a program can lack, in the order in which people read it. */
const rules = {
  'invalid-start-times': ({ start_times }) => validStartTimes(start_times),
  'invalid-run-times': ({ run_times }) => validRunTimes(run_times),
  'invalid-frequency': ({ frequency }) => validFrequency(frequency),
  'invalid-interval-hours': validIntervalHoursAndStartTimes,
} satisfies Readonly<Record<string, (program: SprinklerTimerProgram) => boolean>>;

export type ValidationKey = keyof typeof rules;

const texts: Readonly<Record<ValidationKey, TextKey>> = {
  'invalid-start-times': 'programs.incomplete-program.start-times',
  'invalid-run-times': 'programs.incomplete-program.run-times',
  'invalid-frequency': 'programs.incomplete-program.frequency',
  'invalid-interval-hours': 'programs.incomplete-program.interval-hours',
};

const keyToString = (key: ValidationKey): string => t(texts[key]);

const messagePath = 'forms.incomplete-program-message';

/** Tells that a program which waters every few hours takes no second start. */
export const refuseSecondStart = (): void => write(messagePath, keyToString('invalid-interval-hours'));

/** What the program still lacks; the store holds it in words, for the dialog that tells it. */
export function validateProgram(program: SprinklerTimerProgram): readonly ValidationKey[] {
  const failed = (Object.keys(rules) as ValidationKey[]).filter(key => !rules[key](program));
  if (failed.includes('invalid-interval-hours')) refuseSecondStart();
  else if (failed.length > 0) {
    write(messagePath, t('programs.incomplete-program-message', failed.map(keyToString).join(', ')));
  } else clear(messagePath);
  return failed;
}

export const validProgram = (program: SprinklerTimerProgram): boolean =>
  validateProgram(program).length === 0;
