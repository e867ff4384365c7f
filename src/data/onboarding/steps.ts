import type { Step } from './runner';
import { deviceLocation } from './device-location';
import { deviceName } from './device-name';
import { finishSetup } from './finish-setup';
import { preinstruction } from './preinstruction';

/** All steps of a set-up, in their order. */
export const steps: readonly Step[] = [preinstruction, deviceName, deviceLocation, finishSetup];
