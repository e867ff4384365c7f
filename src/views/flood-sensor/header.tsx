import { BesideLogo } from '@/views/home/header/beside-logo';
import { ChatButton } from '@/components/buttons/chat-button';
import { DeviceSwitch } from '@/views/home/header/device-switch';
import { View } from '@/components/core';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/locales/core';

/** Says that these are the flood sensors, and leads to the other devices. */
export function FloodSensorHeader() {
  const t = useT();
  const { top } = useSafeAreaInsets();
  return (
    <View style={['nav.header-style', 'row', 'ph-16', 'pb-4', { paddingTop: top + 8 }]}>
      <BesideLogo>
        <DeviceSwitch name={t('flood-sensors')} route="fs-home.switch-device" />
      </BesideLogo>
      <ChatButton />
    </View>
  );
}
