import { Icon, Pressable, Text, View } from '@/components/core';
import { Picture } from '@/components/art/picture';
import { isPro } from '@/db/core';
import { navigate } from '@/navigators/core';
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
      <Pressable
        fades
        logId="switch-device"
        accessibilityLabel={`${t('flood-sensors')}, ${t('switch-devices.title')}`}
        onPress={() => navigate('fs-home.switch-device')}
        style={['row', 'align-center', 'flex-shrink-1', { gap: 4 }]}
      >
        <Text accessibilityRole="header" numberOfLines={1} style={['fs-22', 'bold', 'text-white']}>
          {t('flood-sensors')}
        </Text>
        <Icon name="chevron-down" style="color-header-muted" accessibilityLabel="" />
      </Pressable>
      <Picture
        name={isPro() ? 'tavlo-pro-logo-white' : 'tavlo-logo-white'}
        style={{ height: 18, opacity: 0.7 }}
      />
    </View>
  );
}
