/*
 * Changes the interval of the edited program one step at a time. The result of a step is laid over
 * the old frequency, so fields that it does not return stay as they were; a program without a
 * frequency starts from an empty one.
 */
import { longerInterval, shorterInterval } from '@/data/program';
import { Interval } from '@/views/programs/components/interval';
import type { ProgramFrequency } from '@/schema/watering';
import { changeProgram } from '@/data/program/form';

type Step = (frequency: ProgramFrequency) => ProgramFrequency;

/** Steps to more or less time between two runs, from an hour to 32 days. */
export const stepInterval = (step: Step) => () =>
  changeProgram(program => ({
    ...program,
    frequency: { ...program.frequency, ...step(program.frequency ?? {}) },
  }));

export const BasicInterval = ({ frequency }: { readonly frequency: ProgramFrequency }) => (
  <Interval
    frequency={frequency}
    onIncrease={stepInterval(longerInterval)}
    onDecrease={stepInterval(shorterInterval)}
  />
);
