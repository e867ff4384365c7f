/*
 * Ties a promise to a subject and an attempt count: a change of either aborts the old signal and
 * starts again. The outcome is kept together with its subject.
 */
import { useEffect, useEffectEvent, useState } from 'react';

interface Loaded<Result> {
  readonly result?: Result;
  readonly hasFailed: boolean;
  readonly load: () => void;
}

/** Something that only one screen shows, loaded as it opens and again when people ask. What comes late is dropped. */
export function useLoaded<Result>(
  load: (signal: AbortSignal) => Promise<Result>,
  about: string,
): Loaded<Result> {
  const [attempt, setAttempt] = useState(0);
  const [state, setState] = useState<{
    readonly about: string;
    readonly result?: Result;
    readonly hasFailed: boolean;
  }>();
  const run = useEffectEvent(load);
  useEffect(() => {
    const visit = new AbortController();
    const settle = (next: { readonly result?: Result; readonly hasFailed: boolean }) => {
      if (!visit.signal.aborted) setState({ about, ...next });
    };
    run(visit.signal).then(
      result => settle({ result, hasFailed: false }),
      () => settle({ hasFailed: true }),
    );
    return () => visit.abort();
  }, [about, attempt]);
  // An outcome for another subject counts as not loaded, even in the render before the effect
  // runs; a new attempt keeps showing the last one until it settles.
  const current = state?.about === about ? state : { hasFailed: false };
  return { ...current, load: () => setAttempt(attempt + 1) };
}
