import { nextStep, setSteps } from './runner';
import type { Flow } from '@/schema/onboarding';
import { beginPass } from './pass';
import { navigate } from '@/lib/navigation';
import { steps } from './steps';

/** Begins to set up a device of that kind. Nothing of an earlier attempt remains. */
export function setupFlow(flow: Flow): Promise<void> {
  setSteps(steps);
  beginPass({ flow, 'devices-onboarded': [] });
  return nextStep();
}

/** Begins to set up a hub, for devices that reach nobody without one. */
export function setUpHub(): void {
  navigate('onboarding.core');
  void setupFlow('onboarding/tl1-flow');
}
