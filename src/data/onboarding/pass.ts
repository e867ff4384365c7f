import { clear, read, watch, write } from '@/db/core';
import type { Flow } from '@/schema/onboarding';
import type { Onboarding } from '@/schema/onboarding';
import { isaFlow } from '@/models/onboarding';
import { removeHalfMade } from '@/data/onboarding/half-made';

let pass = new AbortController();
let step = new AbortController();
let forget = () => {};

/** Tells all work of the pass that it is no longer wanted: what it learns later writes and opens nothing. */
function stopWork(): void {
  void removeHalfMade();
  pass.abort();
  step.abort();
  forget();
}

/** Begins a pass in place of the one before, of which nothing remains. It ends with the session at the latest. */
export function beginPass(onboarding: Onboarding): void {
  stopWork();
  pass = new AbortController();
  step = new AbortController();
  write('onboarding', onboarding);
  forget = watch('common.session.user_id', endPass);
}

export function endPass(): void {
  stopWork();
  clear('onboarding');
}

/** Ends what the step before may still be doing. Gives the signal for the work of the next one. */
export function beginStep(): AbortSignal {
  step.abort();
  step = new AbortController();
  return stepSignal();
}

/** Fires when the pass ends, however that comes. */
export const passSignal = (): AbortSignal => pass.signal;

/** Fires when the pass goes on to another step, or ends. */
export const stepSignal = (): AbortSignal => AbortSignal.any([pass.signal, step.signal]);

/** Whether this pass sets up that kind of device, or connects it that way. */
export const flowIsa = (flow: Flow): boolean => isaFlow(read('onboarding.flow'), flow);
