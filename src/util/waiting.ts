/** What ends a wait when nothing else does: a time limit, the signal of whoever waits, or both. */
export type Limits =
  | { readonly timeoutMs: number; readonly signal?: AbortSignal | undefined }
  | { readonly timeoutMs?: undefined; readonly signal: AbortSignal };

/** Told apart from other failures by whoever treats a missing answer differently. */
export class TimedOut extends Error {
  override readonly name = 'TimedOut';
}

/** The work's outcome, unless a limit comes first. The work itself goes on; its late outcome is ignored. */
export async function within<T>(
  work: Promise<T>,
  { timeoutMs, signal }: Limits,
  timedOut: Error = new TimedOut('Timed out'),
): Promise<T> {
  let free = () => {};
  const limit = new Promise<never>((_resolve, reject) => {
    const abort = () => reject(signal?.reason);
    const timer = timeoutMs === undefined ? undefined : setTimeout(() => reject(timedOut), timeoutMs);
    signal?.addEventListener('abort', abort);
    free = () => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', abort);
    };
    if (signal?.aborted === true) abort();
  });
  try {
    return await Promise.race([work, limit]);
  } finally {
    free();
  }
}

/**
 * Runs the work with a controller that also ends with the signal of whoever waits. Nothing of it stays with that signal:
 * a phone's `AbortSignal.any` would listen there until it fires, which may be never.
 */
export async function endingWith<T>(
  signal: AbortSignal | undefined,
  run: (own: AbortController) => T | Promise<T>,
): Promise<T> {
  const own = new AbortController();
  const end = () => own.abort(signal?.reason);
  signal?.addEventListener('abort', end);
  if (signal?.aborted === true) end();
  try {
    return await run(own);
  } finally {
    signal?.removeEventListener('abort', end);
  }
}

/** The outcome of whichever work succeeds first; rejects only when all have failed. */
export const firstSuccess = <T>(works: readonly Promise<T>[]): Promise<T> =>
  new Promise((resolve, reject) => {
    let left = works.length;
    const fail = (failure: unknown) => {
      left -= 1;
      if (left === 0) reject(failure);
    };
    for (const work of works) work.then(resolve, fail);
  });

/** Resolves after the time, or at once when the signal fires. */
export const sleep = (ms: number, signal?: AbortSignal): Promise<void> =>
  new Promise(resolve => {
    if (signal?.aborted === true) return resolve();
    const wake = () => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', wake);
      resolve();
    };
    const timer = setTimeout(wake, ms);
    signal?.addEventListener('abort', wake);
  });
