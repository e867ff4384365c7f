import { runCommand } from '@/data/command/run';
import { t } from '@/locales/core';

/** Lets the device follow its programs, or water nothing at all. It shows what it does once it has said so. */
export const setRunMode = (deviceId: string, mode: 'auto' | 'off'): Promise<boolean> =>
  runCommand(
    deviceId,
    { event: 'change_mode', mode },
    {
      title: t('device-details.run-mode'),
      body: t(mode === 'off' ? 'device-details.switching-off' : 'home-screen.enabling-watering'),
    },
  );
