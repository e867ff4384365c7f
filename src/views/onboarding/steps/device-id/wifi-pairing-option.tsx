import { Text, TextButton, View } from '@/components/core';
import { deviceModels, isa } from '@/models/device-hierarchy';
import { connectToTimerAp } from '@/data/onboarding/device-id/timer-wifi';
import { modelToFind } from '@/data/onboarding/device-id/candidates';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/** For timers without Bluetooth, which have a Wi-Fi of their own. */
export function WifiPairingOption() {
  const t = useT();
  const model = useTracked(modelToFind);
  const isOne =
    model !== undefined && deviceModels.some(one => isa(one, 'comm-model/wifi-json') && isa(one, model));
  if (!isOne) return null;
  return (
    <View style={['align-center', { gap: 4 }]}>
      <Text style={['text-muted', 'text-center']}>{t('onboarding.device.still-cant-see-device?')}</Text>
      <TextButton logId="timer-wifi" onPress={() => void connectToTimerAp()}>
        {t('onboarding.device.cant-see-device')}
      </TextButton>
    </View>
  );
}
