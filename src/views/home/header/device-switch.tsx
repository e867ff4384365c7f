import { Icon, Pressable, Text, View } from '@/components/core';
import type { ReactNode } from 'react';
import { columnStyle } from '@/components/page/column';
import { navigate } from '@/lib/navigation';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/locales/core';

type SwitchRoute = 'home.switch-device' | 'fs-home.switch-device';

interface HeaderProps {
  readonly route: SwitchRoute;
  readonly children: ReactNode;
}

/** The header of a home. Wherever nothing else can be pressed it leads to the other devices, as its name does. */
export function SwitchingHeader({ route, children }: HeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Pressable
      logId="header"
      accessible={false}
      accessibilityRole={undefined}
      tabIndex={-1}
      pressedColor="transparent"
      onPress={() => navigate(route)}
      style={['nav.header-style', { paddingTop: top + 8 }]}
    >
      <View style={[columnStyle, 'ph-16', 'pb-4']}>{children}</View>
    </Pressable>
  );
}

interface DeviceSwitchProps {
  /** What people work with now. */
  readonly name: string;
  readonly route: SwitchRoute;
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
