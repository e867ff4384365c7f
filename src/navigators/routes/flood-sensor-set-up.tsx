/*
 * Lists the steps for setting up flood sensors: instructions, scanning, choice, location and
 * limits. No screen here receives route params, so what one step finds out must reach the next
 * through something other than this table. The order of the rows has no effect; the screens or
 * their callers decide what comes next.
 */
import {
  FsLinkSensorsScreen,
  FsPlaceSensorsScreen,
  FsPreinstructionScreen,
} from '@/views/onboarding/steps/flood-sensors/instructions';
import { FsChoiceScreen } from '@/views/onboarding/steps/flood-sensors/choice';
import { FsDeviceLocationScreen } from '@/views/onboarding/steps/flood-sensors/place';
import { FsQrScanScreen } from '@/views/onboarding/steps/flood-sensors/qr-scan';
import { FsSettingsScreen } from '@/views/onboarding/steps/flood-sensors/limits';
import type { SomeRoutes } from '../route';

/** Several flood sensors and their hub, set up in one pass. */
export const floodSensorSetUpRoutes = {
  'onboarding.preinstruction.fs-preinstruction': {
    title: 'onboarding.flood-sensors.title',
    screen: () => <FsPreinstructionScreen />,
  },
  'onboarding.preinstruction.fs-link-sensors': {
    title: 'onboarding.flood-sensors.title',
    screen: () => <FsLinkSensorsScreen />,
  },
  'onboarding.preinstruction.fs-place-sensors': {
    title: 'onboarding.flood-sensors.title',
    screen: () => <FsPlaceSensorsScreen />,
  },
  'onboarding.device-id.fs-qr-scan': {
    title: 'onboarding.find-device.title',
    // Scanning and confirming share a title key, so the header text stays the same from one to the
    // other.
    screen: () => <FsQrScanScreen />,
  },
  'onboarding.device-id.fs-confirm-scan': {
    title: 'onboarding.find-device.title',
    // The route is named for confirming a scan, but it renders the choice screen.
    screen: () => <FsChoiceScreen />,
  },
  'onboarding.device-location.fs-device-location': {
    title: 'device-location',
    screen: () => <FsDeviceLocationScreen />,
  },
  'onboarding.flood-sensor-setup.settings': {
    title: 'flood-sensor.settings.title',
    screen: () => <FsSettingsScreen />,
  },
} satisfies SomeRoutes;
