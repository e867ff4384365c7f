import type { TroubleWording } from '@/schema/network';
import { isDenied } from '@/lib/permissions';
import { openSettings } from '@/platform/linking';
import { read } from '@/db/core';
import { t } from '@/locales/core';

/** People don't let the app call the timer. Only Android tells. */
export const isCallDenied = (failure: unknown): boolean => isDenied(failure, 'local-network');

/** Why the phone has no line to a timer in whose own Wi-Fi it should be. */
export function ownWifiTrouble(failure: unknown): TroubleWording {
  if (isCallDenied(failure)) {
    return { text: t('ble-connect-modal.nearby-devices'), 'open-settings': openSettings };
  }
  const text = t('onboarding.timer-wifi.no-answer');
  if (read('system.os') !== 'ios') return { text };
  return { text, hints: [t('onboarding.timer-wifi.local-network')], 'open-settings': openSettings };
}
