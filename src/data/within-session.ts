import { watch } from '@/db/core';

/** Runs the work with a signal that also fires when the session ends in which it began. */
export async function withinSession<Result>(
  outer: AbortSignal | undefined,
  run: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const session = new AbortController();
  const stop = watch('common.session.user_id', () => session.abort());
  try {
    return await run(outer === undefined ? session.signal : AbortSignal.any([outer, session.signal]));
  } finally {
    stop();
  }
}
