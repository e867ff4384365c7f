import { error, warn } from '@/util/log';
import { isActive } from '../app-state';
import { stateIsa } from './state-machine';

const soonMs = 500;
/** The device may have been switched off, or people have walked away: to look all the time would cost battery. */
const laterMs = 15_000;

let reconnect: (() => Promise<void>) | undefined;
let next: ReturnType<typeof setTimeout> | undefined;

/** From now on this brings back a link that gets lost. */
export function start(again: () => Promise<void>): void {
  stop();
  reconnect = again;
}

export function stop(): void {
  clearTimeout(next);
  reconnect = undefined;
}

async function tryAgain(again: () => Promise<void>): Promise<void> {
  warn('Attempting to reconnect to dropped device.');
  try {
    await again();
  } catch (failure) {
    error('Could not reconnect to dropped device!', failure);
    if (isActive() && stateIsa('ble-state/dropped-device-not-found')) lookAgain(laterMs);
  }
}

/** Brings the link back in a moment, if anybody wants it. */
export function lookAgain(inMs = soonMs): void {
  clearTimeout(next);
  const again = reconnect;
  if (again !== undefined) next = setTimeout(() => void tryAgain(again), inMs);
}
