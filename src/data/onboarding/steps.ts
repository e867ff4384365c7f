import { flowMeterConnect, pumpConnect, rainSensorConnect } from './zones/attached';
import type { Step } from './runner';
import { bootloaderRecovery } from './firmware/rescue';
import { deviceId } from './device-id/step';
import { deviceLocation } from './device-location';
import { deviceName } from './device-name';
import { finishSetup } from './finish-setup';
import { firmwareUpdater } from './firmware/update';
import { floodSensorSetup } from './flood-sensors/limits';
import { networkConnect } from './network/network-connect';
import { preinstruction } from './preinstruction';
import { setupOnboarding } from './network/setup-onboarding';
import { smartSetup } from './smart-setup/step';
import { zoneConnect } from './zones/zone-connect';
import { zoneTest } from './zones/zone-test';

/** All steps of a set-up, in their order. */
export const steps: readonly Step[] = [
  setupOnboarding,
  preinstruction,
  deviceId,
  bootloaderRecovery,
  networkConnect,
  firmwareUpdater,
  deviceName,
  deviceLocation,
  zoneConnect,
  pumpConnect,
  rainSensorConnect,
  flowMeterConnect,
  zoneTest,
  smartSetup,
  floodSensorSetup,
  finishSetup,
];
