/*
 * Turns a scanned label into a proposal of devices, which the confirm screen then takes up from
 * `choicePath`. A code without devices keeps people here with a warning. Those who would rather
 * choose by hand reach the same confirm screen, with neither list filled in.
 */
import { Notice, Screen, Text, TextButton, View } from '@/components/core';
import { DeviceIdScanner } from '../device-id/scanner';
import { Footer } from '@/components/page/page';
import { choicePath } from '@/data/onboarding/flood-sensors/choose';
import { navigate } from '@/lib/navigation';
import { useIsShown } from '@/components/hooks/shown';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { write } from '@/db/core';

/** Reads from the label of the box which devices are in it. */
export function FsQrScanScreen() {
  // The choice has to be written before navigating, on both ways, since the next screen is opened
  // without parameters.
  const t = useT();
  const isShown = useIsShown();
  const [isForeign, setForeign] = useState(false);
  // The type is derived from the `onRead` prop of the scanner, so the two can't drift apart.
  const choose = (devices: Parameters<Parameters<typeof DeviceIdScanner>[0]['onRead']>[0]) => {
    // The camera tells of a code again and again, also while the next screen slides in.
    if (!isShown) return;
    // Set on each reading, so a good code after a foreign one takes the warning away.
    setForeign(devices === undefined);
    if (devices === undefined) return;
    // All scanned devices start out selected: two devices on the label give two addresses here.
    write(choicePath, {
      'scanned-devices': devices,
      'selected-devices': devices.map(({ mac_address }) => mac_address),
    });
    navigate('onboarding.device-id.fs-confirm-scan');
  };
  const chooseByHand = () => {
    write(choicePath, {});
    navigate('onboarding.device-id.fs-confirm-scan');
  };
  return (
    <Screen>
      <DeviceIdScanner onRead={choose} />
      <Footer>
        {isForeign && <Notice look="warning">{t('onboarding.flood-sensors.qr-code-error')}</Notice>}
        <Text accessibilityRole="header" style={['h1', 'text-center']}>
          {t('onboarding.flood-sensors.find-quick-step-guide')}
        </Text>
        <View style="align-center">
          <TextButton logId="select-manually" onPress={chooseByHand}>
            {t('onboarding.flood-sensors.select-manually')}
          </TextButton>
        </View>
      </Footer>
    </Screen>
  );
}
