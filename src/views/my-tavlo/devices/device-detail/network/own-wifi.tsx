/*
 * Guides people through the two steps by hand that bring the phone into a timer's own Wi-Fi. The
 * first screen shows what to do at the timer and passes on to goToTimer; the second names the
 * Wi-Fi by its prefix and waits until people say that they have joined. Neither keeps state: both
 * hand the device's id and the signal of the current visit to the data layer, which does the work.
 */
import { Section, TextButton } from '@/components/core';
import { confirmTimer, goToTimer } from '@/data/device-settings/network/own-wifi';
import { NetworkScreen } from './network-screen';
import { NumberedSteps } from '@/components/numbered-steps';
import { PagePicture } from '@/components/page/page-picture';
import type { RouteTable } from '@/schema/routes';
import { openWifiSettings } from '@/lib/open-link';
import { ownWifiPrefix } from '@/lib/protocol/tcp';
import { useT } from '@/locales/core';
import { visitSignal } from '@/components/screen/current-visit';

/** A timer without Bluetooth is told its new Wi-Fi in its own: how people open that. */
export function OpenOwnWifiScreen({
  'device-id': id,
}: RouteTable['my-tavlo.device-detail.update-wifi-g1-step1']) {
  const t = useT();
  // Nothing runs on focus here: goToTimer starts with the press, so people have time to carry out
  // the step at the timer first.
  return (
    <NetworkScreen
      question={t('device-details.own-wifi.question')}
      why={t('device-details.own-wifi.why')}
      next={{ label: t('next'), onPress: () => void goToTimer(id, visitSignal()) }}
    >
      <PagePicture name="phone-and-timer" />
      <Section>
        <NumberedSteps>{t('updates.update-wifi-settings-g1-instructions-step-1')}</NumberedSteps>
      </Section>
    </NetworkScreen>
  );
}

/** How people take their phone into the timer's own Wi-Fi, where the phone can't do that by itself. */
export function JoinOwnWifiScreen({
  'device-id': id,
}: RouteTable['my-tavlo.device-detail.update-wifi-g1-step2']) {
  const t = useT();
  return (
    <NetworkScreen
      question={t('onboarding.timer-wifi.question')}
      next={{
        label: t('onboarding.device.im-connected'),
        logId: 'in-timer-wifi',
        // The press is people's word that the phone has joined. Opening the Wi-Fi settings below
        // doesn't count as that and starts no check, so people have to come back and press this.
        // The signal is taken at the press, not at render, and so belongs to the visit in which
        // they confirm.
        onPress: () => void confirmTimer(id, visitSignal()),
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
    </NetworkScreen>
  );
}
