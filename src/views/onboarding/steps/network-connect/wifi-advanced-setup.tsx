/*
 * Lets people type a network by name and joins it. The form lives in the step state, apart from
 * that of the network list. Next opens when `isReadyToJoin` agrees, but a missing password is only
 * told when it is pressed.
 */
import { isReadyToJoin, lacksPassword, typedWifi } from '@/data/networking/wifi';
import { StepScreen } from '../../step-screen';
import { WifiByName } from '@/components/network/wifi-by-name';
import type { WifiForm } from '@/schema/network';
import { connectAp } from '@/data/onboarding/network/wifi';
import { useField } from '@/components/core';
import { useRead } from '@/db/core';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** A Wi-Fi that doesn't tell its name, or one that hands out no addresses. */
export function WifiAdvancedSetupScreen() {
  const t = useT();
  const current = useRead('onboarding.current-device');
  // Adds an empty id where there is none, yet leaves a missing device undefined.
  const device = current && { ...current, id: current.id ?? '' };
  const { value: form = {}, onValueChange } = useField(
    'onboarding.step-state.network-connect.wifi-ap-advanced.ap',
  );
  // Holds the very form object that was refused. The error compares by identity, so it goes away
  // once an edit puts another object in its place.
  const [lacking, setLacking] = useState<WifiForm>();
  return (
    <StepScreen
      question={t('onboarding.ap.connect.which-by-name')}
      next={{
        label: t('onboarding.ap.connect.connect-to-network'),
        logId: 'connect-wifi',
        disabled: !isReadyToJoin(device, form),
        // `typedWifi` builds what is sent from the device and the form, so the raw form never
        // reaches `connectAp`.
        onPress: () => (lacksPassword(form) ? setLacking(form) : void connectAp(typedWifi(device, form))),
      }}
    >
      <WifiByName
        device={device}
        value={form}
        onValueChange={onValueChange}
        error={lacking === form ? t('onboarding.ap.connect.password-required') : undefined}
      />
    </StepScreen>
  );
}
