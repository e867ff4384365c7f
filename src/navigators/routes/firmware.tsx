/*
 * Registers the screens for updating and downgrading firmware, and for the updater and bootloader
 * recovery of onboarding. The first two take route params and leave headerLeft unset; the
 * onboarding pair takes none and spreads noWayBack, whose null makes React draw nothing on the
 * left of the header.
 */
import { BootloaderRecoveryScreen, FirmwareUpdaterScreen } from '@/views/onboarding/steps/firmware/update';
import {
  DowngradeFirmwareScreen,
  UpdateFirmwareScreen,
} from '@/views/my-tavlo/devices/device-detail/firmware';
import type { SomeRoutes } from '../route';

/** It goes on, whatever people look at. */
const noWayBack = { headerLeft: () => null } as const;

/** New software for a device. */
export const firmwareRoutes = {
  'my-tavlo.device-detail.update-firmware': {
    title: 'updates',
    screen: params => <UpdateFirmwareScreen {...params} />,
  },
  'my-tavlo.device-detail.downgrade-firmware': {
    title: 'downgrade-firmware',
    screen: params => <DowngradeFirmwareScreen {...params} />,
  },
  'onboarding.firmware-updater': { ...noWayBack, title: 'updates', screen: () => <FirmwareUpdaterScreen /> },
  'onboarding.bootloader-recovery': {
    ...noWayBack,
    title: 'updates',
    screen: () => <BootloaderRecoveryScreen />,
  },
} satisfies SomeRoutes;
