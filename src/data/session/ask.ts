import type { SessionForm, SessionProblem } from '@/schema/forms/session';
import { clear, isSignedIn, write } from '@/db/core';
import type { HttpRequestOptions } from '@/lib/http';
import { Newest } from '@/util/newest';
import type { Reader } from '@/db/reader';
import { error } from '@/util/log';
import { networkFailure } from '@/lib/http/transport';

type Outcome<Answer> = { readonly answer: Answer } | { readonly problem: SessionProblem };

interface Question<Answer> {
  /** What the log says when it comes to nothing. */
  readonly failure: string;
  readonly send: (
    options: HttpRequestOptions<Answer, Outcome<Answer>, Outcome<Answer>>,
  ) => Promise<Outcome<Answer> | undefined>;
  readonly reads: Reader<Answer>;
  /** What a refusal means to the person. */
  readonly refused: (refusal: unknown) => SessionProblem;
  /** Goes on with the answer, or says what is wrong with it. */
  readonly proceed: (answer: Answer) => SessionProblem | undefined;
  /** Keeps what the cloud has made for somebody who has left the screen meanwhile. Without it the request ends then. */
  readonly keep?: (answer: Answer) => void;
}

function problemOf(failure: unknown): SessionProblem {
  const isOffline = failure instanceof Error && failure.message === networkFailure;
  return isOffline ? 'no-network' : 'cloud-trouble';
}

const asked = new Newest();

/** Says on the screens around signing in what is done, also when people are on another of them by then. */
export function tellDone(done: SessionForm['done']): void {
  if (!isSignedIn()) write('forms.session.done', done);
}

/**
 * Asks the cloud for what the button of a screen is for: once, however often it is pressed, and only while the
 * person stays on the screen. Until the answer the form says that it is busy, then what went wrong. Resolves with
 * that, too.
 */
export async function ask<Answer>({
  failure,
  reads,
  send,
  refused,
  proceed,
  keep,
}: Question<Answer>): Promise<SessionProblem | undefined> {
  if (asked.isRunning) return undefined;
  return asked.run(async signal => {
    write('forms.session.state', { 'busy?': true });
    const outcome = await send({
      ...(keep === undefined && { signal }),
      reads,
      success: answer => ({ answer }),
      error: (reason, _whole, status = 500) => ({
        problem: status < 500 ? refused(reason) : problemOf(reason),
      }),
    });
    if (signal.aborted && outcome !== undefined && 'answer' in outcome) keep?.(outcome.answer);
    if (signal.aborted || outcome === undefined) return undefined;
    const errors = 'answer' in outcome ? proceed(outcome.answer) : outcome.problem;
    if (errors === undefined) {
      clear('forms.session.state');
    } else {
      write('forms.session.state', { errors });
      error(failure, errors);
    }
    return errors;
  });
}

/** The person has left the screen: what went wrong there does not matter any more. */
export function stopAsking(): void {
  asked.end();
  clear('forms.session.state');
}
