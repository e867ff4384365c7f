import { type Onboarding, type OnboardingDevice, type StepId, stepIds } from '@/schema/onboarding';
import type { Flow } from '@/schema/onboarding';
import { beginStep } from './pass';
import { error } from '@/util/log';
import { isaFlow } from '@/models/onboarding';
import { noteUsable } from '@/data/onboarding/half-made';
import { read } from '@/db/core';
import { showInterstepError } from './progress';
import { t } from '@/locales/core';

/** What decides which steps concern a device. */
export interface Situation {
  readonly device: OnboardingDevice | undefined;
  readonly flowIsa: (flow: Flow) => boolean;
  readonly onboarding: Onboarding;
}

type Outcome = 'done' | undefined;

export interface Step {
  readonly id: StepId;
  /** Whether it concerns this flow and this device; without a rule it always does. */
  readonly applies?: (situation: Situation) => boolean;
  /**
   * Opens its first screen, which ends the step by `nextStep`, or does its work and says "done". The signal fires when
   * the pass has gone on or ended.
   */
  readonly start: (signal: AbortSignal) => Outcome | void | Promise<Outcome | void>;
}

/** The first step after that one, or of all, that concerns the device. */
export const stepAfter = (
  steps: readonly Step[],
  after: StepId | undefined,
  situation: Situation,
): Step | undefined => {
  const position = after === undefined ? -1 : steps.findIndex(({ id }) => id === after);
  if (after !== undefined && position === -1) return undefined;
  return steps.slice(position + 1).find(({ applies }) => applies?.(situation) !== false);
};

let steps: readonly Step[] = [];

/** The table of all steps; who begins a pass hands it in. */
export function setSteps(table: readonly Step[]): void {
  steps = table;
}

export function situationNow(): Situation {
  const onboarding = read('onboarding') ?? {};
  return {
    device: onboarding['current-device'],
    flowIsa: flow => isaFlow(onboarding.flow, flow),
    onboarding,
  };
}

/** Goes on with whatever comes after the step, or from the beginning. Without a pass there is nothing to go on with. */
export async function nextStep(after?: StepId): Promise<void> {
  if (read('onboarding') === undefined) return;
  const step = stepAfter(steps, after, situationNow());
  if (step === undefined) return;
  const signal = beginStep();
  if (stepIds.indexOf(step.id) > stepIds.indexOf('network-connect')) {
    noteUsable(read('onboarding.current-device'));
  }
  try {
    const outcome = await step.start(signal);
    if (outcome === 'done' && !signal.aborted) return await nextStep(step.id);
  } catch (failure) {
    if (signal.aborted) return;
    error(`The step "${step.id}" failed`, failure);
    showInterstepError(t('onboarding.step-failed'), () => void nextStep(after));
  }
}
