import { nextStep, setSteps } from './runner';
import type { Flow } from '@/schema/onboarding';
import { beginPass } from './pass';
import { steps } from './steps';

/** Begins to set up a device of that kind. Nothing of an earlier attempt remains. */
export function setupFlow(flow: Flow): Promise<void> {
  setSteps(steps);
  beginPass({ flow, 'devices-onboarded': [] });
  return nextStep();
}
