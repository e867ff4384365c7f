import { clear, read, write } from '@/db/core';
import { Trouble } from '@/data/networking/attempt';
import type { TroubleWording } from '@/schema/network';
import { error } from '@/util/log';
import { stepSignal } from './pass';

/** The dialog about work between two steps. One serves all screens of a set-up. */
export const interstepModalPath = 'onboarding.step-state.interstep';

/** Without a pass there is nothing to tell: a late answer must not bring one back. */
const isUnderWay = () => read('onboarding') !== undefined;

function showInterstep(status: string): void {
  if (isUnderWay()) write(interstepModalPath, { 'show-modal': true, status });
}

export function showInterstepError(
  error: string,
  retry: () => void,
  settings?: TroubleWording['open-settings'],
): void {
  if (!isUnderWay()) return;
  write(interstepModalPath, { 'show-modal': true, error, 'retry-fn': retry, 'open-settings': settings });
}

export const closeInterstep = (): void => clear(interstepModalPath);

interface Between<Result> {
  /** What is being done, for people to read. */
  readonly status: string;
  /** What they read when it fails; "Try again" then does it once more. */
  readonly failure: string | ((failure: unknown) => TroubleWording);
  readonly work: (signal: AbortSignal) => Promise<Result>;
}

const told = (failure: unknown, usual: Between<unknown>['failure']): TroubleWording =>
  failure instanceof Trouble ? failure.wording : typeof usual === 'string' ? { text: usual } : usual(failure);

let newest: object | undefined;

/**
 * Does the work behind the dialog between two steps, then goes on with its result. Who closes the dialog stays where
 * they are, and so does who has gone on meanwhile. A second press while it runs does nothing.
 */
export async function betweenSteps<Result>(
  task: Between<Result>,
  goOn: (result: Result) => unknown,
): Promise<void> {
  if (read(interstepModalPath)?.status !== undefined) return;
  const own = {};
  newest = own;
  const signal = stepSignal();
  const isWanted = () => newest === own && !signal.aborted && read(interstepModalPath) !== undefined;
  showInterstep(task.status);
  try {
    const result = await task.work(signal);
    if (!isWanted()) return;
    closeInterstep();
    await goOn(result);
  } catch (failure) {
    const { text, hints = [], 'open-settings': settings } = told(failure, task.failure);
    error(text, failure);
    if (!isWanted()) return;
    showInterstepError([text, ...hints].join('\n'), () => void betweenSteps(task, goOn), settings);
  }
}
