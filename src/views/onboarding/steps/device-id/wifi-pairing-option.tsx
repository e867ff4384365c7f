/*
 * Offers the way over a timer's own Wi-Fi, which a press begins with connectToTimerAp.
 */
import { Text, TextButton, View } from '@/components/core';
import { connectToTimerAp } from '@/data/onboarding/device-id/timer-wifi';
import { mayLackBluetooth } from '@/data/onboarding/device-id/candidates';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/** For timers without Bluetooth, which have a Wi-Fi of their own. */
export function WifiPairingOption() {
  const t = useT();
  // Tracked rather than read once, so the option comes and goes with the data while the screen
  // stands open.
  if (!useTracked(mayLackBluetooth)) return null;
  return (
    <View style={['align-center', { gap: 4 }]}>
      <Text style={['text-muted', 'text-center']}>{t('onboarding.device.still-cant-see-device?')}</Text>
      <TextButton logId="timer-wifi" onPress={() => void connectToTimerAp()}>
        {t('onboarding.device.cant-see-device')}
      </TextButton>
    </View>
  );
}
