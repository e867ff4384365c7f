import { useEffect, useRef, useState } from 'react';
import { askToTryAgain } from '@/data/form';
import { isModalOpen } from '@/db/core';

/** How something goes that a press began; nothing before the first press and once it went well. */
export type AttemptState = 'busy' | 'failed' | undefined;

/**
 * Something that takes a moment and may fail, for a button and the words beside it. Pressing again while it runs does
 * nothing, and who leaves hears no more of it.
 */
export function useAttempt(
  run: (signal: AbortSignal) => Promise<unknown>,
): readonly [AttemptState, () => void] {
  const [state, setState] = useState<AttemptState>();
  const [visit] = useState(() => new AbortController());
  // A second press may come before the first one shows.
  const isRunning = useRef(false);
  useEffect(() => () => visit.abort(), [visit]);

  async function attempt(): Promise<void> {
    if (isRunning.current) return;
    isRunning.current = true;
    setState('busy');
    const outcome = await run(visit.signal).then(
      () => undefined,
      () => 'failed' as const,
    );
    isRunning.current = false;
    if (!visit.signal.aborted) setState(outcome);
  }
  return [state, () => void attempt()];
}

/**
 * The same for what a dialog asks: it tells of a failure itself. Who has gone on meanwhile is told wherever they are, and
 * can try again there.
 */
export const useAttemptIn = (modal: string, run: (signal: AbortSignal) => Promise<unknown>) =>
  useAttempt(async signal => {
    const attempt = async (): Promise<unknown> => {
      try {
        return await run(signal);
      } catch (failure) {
        if (isModalOpen(modal) || !(await askToTryAgain('dropped'))) throw failure;
        return attempt();
      }
    };
    return attempt();
  });
