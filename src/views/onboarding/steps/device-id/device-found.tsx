/*
 * Shows a found device with its address, so that people can compare it with the label before it is
 * chosen. The route carries only the address; the record itself is read from the Bluetooth devices
 * in the store, once, when the screen is first rendered. A yes hands that record to
 * `chooseDevice`, a no leads to the rescan.
 */
import { DeviceImage, OutlineButton, Text, View } from '@/components/core';
import { read, useRead } from '@/db/core';
import type { RouteTable } from '@/schema/routes';
import { StepScreen } from '../../step-screen';
import { chooseDevice } from '@/data/onboarding/device-id/choose';
import { fmtMac } from '@/util/strings';
import { navigate } from '@/lib/navigation';
import { usePictureSize } from '@/components/hooks/short-window';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** The address as it stands on the label. */
export function MacAddress({ address }: { readonly address: string }) {
  const t = useT();
  return (
    <View style={['card', 'align-center', 'pv-16', { gap: 2 }]}>
      <Text style={['fs-13', 'text-muted']}>{t('onboarding.device.mac-address')}</Text>
      <Text style="h2">{fmtMac(address)}</Text>
    </View>
  );
}

/** Shows the device that was found, for people to compare it with theirs. */
export function DeviceFoundScreen({ mac_address }: RouteTable['onboarding.device-id.device-found']) {
  const t = useT();
  // The picture's width, worked out from a wanted 220.
  const width = usePictureSize(220);
  // Another search may begin while the device is saved.
  const [device] = useState(() => read(['sockets', 'ble', 'devices', mac_address]));
  // With one device already set up in this pass the question speaks of the hose timer as the next
  // one; with none, or no list at all, it is the general one.
  const isSecond = (useRead('onboarding.devices-onboarded')?.length ?? 0) > 0;
  // The record may have been gone from the store when the screen opened. There is nothing to
  // choose then, so people are sent back to search again.
  const take = () => {
    if (device === undefined) navigate('onboarding.device-id.find-device');
    else void chooseDevice(device);
  };
  // The address comes from the route, not from the record, so it is shown even if the record is
  // missing. The picture needs only the model.
  return (
    <StepScreen
      question={t(isSecond ? 'onboarding.device.now-hose-timer' : 'onboarding.device.we-found-device')}
      why={t('onboarding.device.confirm-mac-address-matches')}
      next={{ label: t('onboarding.device.matches-my-device'), logId: 'my-device', onPress: take }}
      others={
        <OutlineButton logId="not-my-device" onPress={() => navigate('onboarding.device-id.rescan')}>
          {t('onboarding.device.not-my-device')}
        </OutlineButton>
      }
    >
      <DeviceImage
        useDefaultImage
        device={{ id: '', device_model: device?.['device-model'] }}
        style={{ width }}
      />
      <MacAddress address={mac_address} />
    </StepScreen>
  );
}
