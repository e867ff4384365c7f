import { endingWith } from '@/util/waiting';
import { watch } from '@/db/core';

/** Runs the work with a signal that also fires when the session ends in which it began. */
export const withinSession = <Result>(
  outer: AbortSignal | undefined,
  run: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> =>
  endingWith(outer, async own => {
    const stop = watch('common.session.user_id', () => own.abort());
    try {
      return await run(own.signal);
    } finally {
      stop();
    }
  });
