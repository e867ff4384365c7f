import { appState, onAppState } from '@/platform/app-state';
import { trueNow } from '@/util/true-time';

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;
let stopHearing: (() => void) | undefined;

/** The time, to the whole second, by the clock that the devices go by. */
export const currentSecond = (): number => Math.floor(trueNow() / 1000) * 1000;

function schedule(): void {
  clearTimeout(timer);
  if (listeners.size > 0 && appState() === 'active') timer = setTimeout(tick, 1000 - (trueNow() % 1000));
}

function tick(): void {
  for (const listener of listeners) listener();
  schedule();
}

/**
 * Calls the listener as each second begins; returns how to stop it. One timer serves all, and none runs while
 * nobody sees the app.
 */
export function onSecond(listener: () => void): () => void {
  listeners.add(listener);
  if (listeners.size === 1) {
    stopHearing = onAppState(tick);
    schedule();
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearTimeout(timer);
    stopHearing?.();
  };
}
