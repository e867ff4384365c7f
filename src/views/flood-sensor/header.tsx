import { ChatButton } from '@/components/buttons/chat-button';
import { DeviceSwitch } from '@/views/home/header/device-switch';
import { Logo } from '@/components/art/logo';
import { View } from '@/components/core';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/locales/core';

/** Says that these are the flood sensors, and leads to the other devices. */
export function FloodSensorHeader() {
  const t = useT();
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[
        'nav.header-style',
        'row',
        'align-center',
        'justify-between',
        'ph-16',
        'pb-4',
        { paddingTop: top + 8, gap: 12 },
      ]}
    >
      <DeviceSwitch name={t('flood-sensors')} route="fs-home.switch-device" />
      <View style={['row', 'align-center', { gap: 4 }]}>
        <Logo style={{ height: 18, opacity: 0.7 }} />
        <ChatButton />
      </View>
    </View>
  );
}
