import { btOnlyFlowOf, networkFlowOf } from '@/models/onboarding';
import { read, write } from '@/db/core';
import { nextStep } from '../runner';

/** Goes on with a device that is used over Bluetooth alone. */
export function goOnWithoutNetwork(): Promise<void> {
  const flow = read('onboarding.flow');
  write('onboarding.flow', btOnlyFlowOf(flow) ?? flow);
  return nextStep('network-connect');
}

/** Gives people who come back after that the choice again. */
export function undoSkip(): void {
  const flow = read('onboarding.flow');
  write('onboarding.flow', networkFlowOf(flow) ?? flow);
}
