import type { Step } from './runner';
import { deviceName } from './device-name';
import { finishSetup } from './finish-setup';

/** All steps of a set-up, in their order. */
export const steps: readonly Step[] = [deviceName, finishSetup];
