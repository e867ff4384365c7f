import { useRef, useState } from 'react';
import type { BleError } from '@/schema/ble';
import type { FindOutcome } from '@/data/onboarding/device-id/find';
import { visitSignal } from '@/components/screen/current-visit';

export type SearchState = 'searching' | 'not-found' | BleError | undefined;

type Look = (signal: AbortSignal) => Promise<FindOutcome>;

/** A search that a press begins. It ends when people cancel it, when they leave, and when they begin another one. */
export function useSearch() {
  const [state, setState] = useState<SearchState>();
  const current = useRef<AbortController>(undefined);

  const stop = () => {
    current.current?.abort();
    setState(undefined);
  };

  /** What was found; nothing when people read of it here, or when nobody waits for it any more. */
  const search = async (look: Look) => {
    stop();
    const own = new AbortController();
    current.current = own;
    const signal = AbortSignal.any([own.signal, visitSignal()]);
    setState('searching');
    const found = await look(signal);
    if (own.signal.aborted) return undefined;
    setState(
      found.outcome === 'refused' ? found.reason : found.outcome === 'not-found' ? 'not-found' : undefined,
    );
    const isAnswer = found.outcome === 'found' || found.outcome === 'in-use';
    return isAnswer && !signal.aborted ? found : undefined;
  };
  return { state, search, stop };
}
