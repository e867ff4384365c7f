import * as networking from '@/data/networking/attempt';
import type { NetworkAttempt } from '@/schema/network';
import { read } from '@/db/core';
import { stepSignal } from '../pass';

/** An attempt to bring the device online that is being set up. It ends with its step. */
export const attempt = (
  shown: NetworkAttempt,
  work: (signal: AbortSignal) => Promise<() => unknown>,
): Promise<void> =>
  read('onboarding') === undefined ? Promise.resolve() : networking.attempt(stepSignal(), shown, work);
