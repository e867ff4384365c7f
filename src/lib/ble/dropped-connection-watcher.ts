import { connectedDeviceId, stateIsa } from './state-machine';
import { error, warn } from '@/util/log';
import { isActive } from '../app-state';
import { read } from '@/db/core';

const soonMs = 500;
/**
 * The device may have been switched off, or people have walked away: to look all the time would cost battery. While the
 * cloud reaches the device, the phone looks ever less often.
 */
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

/** Nobody needs the link at once: the device hears of everything through the cloud. */
function isReachedByCloud(): boolean {
  const device = read(['records', 'devices', connectedDeviceId() ?? '']);
  return device?.is_connected === true && read('common.network-connected') !== false;
}

/** While the cloud reaches the device: how many looks for it the phone has left out, and how many it will. */
let rest = { taken: 0, wanted: 0 };
const longestRest = 40;

async function tryAgain(again: () => Promise<void>): Promise<void> {
  if (rest.taken < rest.wanted && isReachedByCloud()) {
    rest = { ...rest, taken: rest.taken + 1 };
    return wait(laterMs);
  }
  rest = { taken: 0, wanted: Math.min(2 * rest.wanted + 1, longestRest) };
  warn('Attempting to reconnect to dropped device.');
  try {
    await again();
  } catch (failure) {
    error('Could not reconnect to dropped device!', failure);
    if (isActive() && stateIsa('ble-state/dropped-device-not-found')) wait(laterMs);
  }
  return undefined;
}

function wait(ms: number): void {
  clearTimeout(next);
  const again = reconnect;
  if (again !== undefined) next = setTimeout(() => void tryAgain(again), ms);
}

/** Brings the link back in a moment, if anybody wants it. */
export function lookAgain(): void {
  rest = { taken: 0, wanted: 0 };
  wait(soonMs);
}
