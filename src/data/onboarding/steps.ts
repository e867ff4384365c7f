import type { Step } from './runner';
import { deviceLocation } from './device-location';
import { deviceName } from './device-name';
import { finishSetup } from './finish-setup';
import { networkConnect } from './network/network-connect';
import { preinstruction } from './preinstruction';
import { setupOnboarding } from './network/setup-onboarding';

/** All steps of a set-up, in their order. */
export const steps: readonly Step[] = [
  setupOnboarding,
  preinstruction,
  networkConnect,
  deviceName,
  deviceLocation,
  finishSetup,
];
