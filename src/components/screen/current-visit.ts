import { error } from '@/util/log';

interface Visit {
  /** Runs as people come. What it starts may go on until the signal says that they have left. */
  readonly begin: (signal: AbortSignal) => void;
  /** Runs as they leave. */
  readonly end?: () => void;
}

let leave: (() => void) | undefined;
let current = AbortSignal.abort();

/** Fires when people leave the screen that they are on. */
export const visitSignal = (): AbortSignal => current;

/** A screen's own code may fail without taking the way between screens with it. */
function attempt(run: (() => void) | undefined): void {
  try {
    run?.();
  } catch (failure) {
    error('Error while changing screens:', failure);
  }
}

/**
 * People are on one screen at a time: a visit begins when the one before it has ended. Returns how to end it,
 * which may be called again.
 */
export function startVisit({ begin, end }: Visit): () => void {
  leave?.();
  const owner = new AbortController();
  const leaveThis = () => {
    if (owner.signal.aborted) return;
    if (leave === leaveThis) leave = undefined;
    owner.abort();
    attempt(end);
  };
  leave = leaveThis;
  current = owner.signal;
  attempt(() => begin(owner.signal));
  return leaveThis;
}
