import { type StorePath, clear, read, write } from '@/db/core';
import type { BusyOrError } from '@/schema/onboarding';
import { stepSignal } from './pass';

/** The dialog about work between two steps. One serves all screens of a set-up. */
export const interstepModalPath = 'onboarding.step-state.interstep';

/** Without a pass there is nothing to tell: a late answer must not bring one back. */
const isUnderWay = () => read('onboarding') !== undefined;

export function showInterstep(status: string): void {
  if (isUnderWay()) write(interstepModalPath, { 'show-modal': true, status });
}

export function showInterstepError(error: string, retry: () => void): void {
  if (isUnderWay()) write(interstepModalPath, { 'show-modal': true, error, 'retry-fn': retry });
}

export const closeInterstep = (): void => clear(interstepModalPath);

interface Between<Result> {
  /** What is being done, for people to read. */
  readonly status: string;
  /** What they read when it fails; "Try again" then does it once more. */
  readonly failure: string;
  readonly work: (signal: AbortSignal) => Promise<Result>;
}

/**
 * Does the work behind the dialog between two steps, then goes on with its result. Who closes the dialog stays where
 * they are, and so does who has gone on meanwhile.
 */
export async function betweenSteps<Result>(
  { status, failure, work }: Between<Result>,
  goOn: (result: Result) => unknown,
): Promise<void> {
  const signal = stepSignal();
  showInterstep(status);
  const isWanted = () => !signal.aborted && read(interstepModalPath) !== undefined;
  try {
    const result = await work(signal);
    if (!isWanted()) return;
    closeInterstep();
    await goOn(result);
  } catch {
    if (isWanted()) showInterstepError(failure, () => void betweenSteps({ status, failure, work }, goOn));
  }
}

/** Notes for a screen what is being done, or what went wrong: of both, the error. With neither, its dialog closes. */
export function setBusyOrErrorState(prefix: StorePath, { busy, error }: BusyOrError = {}): void {
  const place = [...(typeof prefix === 'string' ? prefix.split('.') : prefix)];
  clear([...place, 'busy'], [...place, 'error']);
  if (error !== undefined) write([...place, 'error'], error);
  else if (busy !== undefined) write([...place, 'busy'], busy);
}
