import { Section, TextButton } from '@/components/core';
import { openSettings, sendIntent } from '@/platform/linking';
import { NumberedSteps } from '@/components/numbered-steps';
import { StepScreen } from '../../step-screen';
import { confirmTimerWifi } from '@/data/onboarding/device-id/timer-wifi';
import { ownWifiPrefix } from '@/lib/protocol/tcp';
import { read } from '@/db/core';
import { useT } from '@/locales/core';

const openWifiSettings = () =>
  read('system.os') === 'ios' ? openSettings() : sendIntent('android.settings.WIFI_SETTINGS');

/** How people take their phone into the timer's own Wi-Fi, where the phone can't do that by itself. */
export function WifiPairingScreen() {
  const t = useT();
  return (
    <StepScreen
      question={t('onboarding.timer-wifi.question')}
      why={t('onboarding.timer-wifi.why')}
      next={{
        label: t('onboarding.device.im-connected'),
        logId: 'in-timer-wifi',
        onPress: () => void confirmTimerWifi(),
      }}
      others={
        <TextButton logId="wifi-settings" onPress={() => void openWifiSettings()}>
          {t('onboarding.timer-wifi.open-settings')}
        </TextButton>
      }
    >
      <Section>
        <NumberedSteps>{t('onboarding.device.begin-pairing-process', ownWifiPrefix)}</NumberedSteps>
      </Section>
    </StepScreen>
  );
}
