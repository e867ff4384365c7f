import type { Saved } from './saved';
import { followAbsence } from '@/lib/app-state';
import { problemOf } from './problem';

interface Attempted<Answer> {
  readonly answer: Answer;
  /** The phone slept meanwhile, and the network failed. People are back, so it is tried again before they are asked. */
  readonly brokeOff: boolean;
}

/**
 * A phone that sleeps in a pocket breaks off what it sends, and nobody can answer a question there. Such a failure says
 * nothing about the cloud: it waits until people are back.
 */
export async function throughSleep<Answer extends Saved<unknown>>(
  attempt: () => Promise<Answer>,
): Promise<Attempted<Answer>> {
  const absence = followAbsence();
  try {
    const answer = await attempt();
    const isLost = answer.failure !== undefined && problemOf(answer.failure, 'kept').kind === 'kept';
    return { answer, brokeOff: isLost && (await absence.isBack()) };
  } finally {
    absence.stop();
  }
}
