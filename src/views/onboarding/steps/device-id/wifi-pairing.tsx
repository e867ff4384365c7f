/*
 * Leads people by hand into the timer's Wi-Fi: the numbered steps are given ownWifiPrefix, a
 * button calls openWifiSettings, and the main button hands over to confirmTimerWifi.
 */
import { Section, TextButton } from '@/components/core';
import { NumberedSteps } from '@/components/numbered-steps';
import { StepScreen } from '../../step-screen';
import { confirmTimerWifi } from '@/data/onboarding/device-id/timer-wifi';
import { openWifiSettings } from '@/lib/open-link';
import { ownWifiPrefix } from '@/lib/protocol/tcp';
import { useT } from '@/locales/core';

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
        // The press is only people's word that they are connected. The screen neither looks at the
        // network nor navigates, so what follows is up to confirmTimerWifi.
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
