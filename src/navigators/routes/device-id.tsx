/*
 * Ties the steps that find, confirm, reset and pair a device to their screens. Only the two found
 * screens take route params; the others are rendered without props and must get what they need
 * elsewhere. Several steps share a title key, so the header text does not tell them apart.
 */
import { DeviceFoundScreen } from '@/views/onboarding/steps/device-id/device-found';
import { FindDeviceScreen } from '@/views/onboarding/steps/device-id/find-device';
import { JnvFoundScreen } from '@/views/onboarding/steps/device-id/jnv-found';
import { RescanScreen } from '@/views/onboarding/steps/device-id/rescan';
import { ResetScreen } from '@/views/onboarding/steps/device-id/reset';
import type { SomeRoutes } from '../route';
import { WifiPairingScreen } from '@/views/onboarding/steps/device-id/wifi-pairing';

/** Which device it is that people set up. */
export const deviceIdRoutes = {
  'onboarding.device-id.find-device': {
    title: 'onboarding.find-device.title',
    screen: () => <FindDeviceScreen />,
  },
  'onboarding.device-id.device-found': {
    title: 'onboarding.device-found.title',
    // The key makes React mount a fresh screen when mac_address changes, so local state from one
    // device is not carried over to the next.
    screen: params => <DeviceFoundScreen key={params.mac_address} {...params} />,
  },
  'onboarding.device-id.jnv-found': {
    title: 'onboarding.device-found.title',
    // Keyed by mac_address for the same reason as the screen above.
    screen: params => <JnvFoundScreen key={params.mac_address} {...params} />,
  },
  'onboarding.device-id.rescan': { title: 'onboarding.find-device.title', screen: () => <RescanScreen /> },
  'onboarding.device-id.reset': { title: 'device-reset', screen: () => <ResetScreen /> },
  'onboarding.device-id.wifi-pairing': {
    title: 'onboarding.timer-wifi.title',
    screen: () => <WifiPairingScreen />,
  },
} satisfies SomeRoutes;
