import { Icon, Pressable, Text } from '@/components/core';
import { navigate } from '@/navigators/core';
import { useT } from '@/locales/core';

interface DeviceSwitchProps {
  /** What people work with now. */
  readonly name: string;
  readonly route: 'home.switch-device' | 'fs-home.switch-device';
}

/** The title of a home; a press leads to the other devices. */
export function DeviceSwitch({ name, route }: DeviceSwitchProps) {
  const t = useT();
  return (
    <Pressable
      fades
      logId="switch-device"
      accessibilityLabel={`${name}, ${t('switch-devices.title')}`}
      onPress={() => navigate(route)}
      style={['row', 'flex-shrink-1', { gap: 4 }]}
    >
      <Text accessibilityRole="header" numberOfLines={1} style={['fs-22', 'bold', 'text-white']}>
        {name}
      </Text>
      <Icon name="chevron-down" style="color-header-muted" accessibilityLabel="" />
    </Pressable>
  );
}
