import { Icon, type IconName, Pressable, Text, View } from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import type { Route } from './route';
import type { RouteName } from '@/schema/routes';
import { columnStyle } from '@/components/page/column';
import { navigate } from '@/lib/navigation';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** A screen that stands beside others, with its place in the bar. */
export interface Tab extends Route {
  readonly name: RouteName;
  readonly icon: IconName;
  /** Below the icon and, unless there is another title, in the header. */
  readonly label: TextKey;
  /** In place of opening the tab. */
  readonly onPress?: () => void;
}

interface TabBarProps {
  readonly tabs: readonly Tab[];
  /** The position of the tab that people are on. */
  readonly chosen: number;
}

export function TabBar({ tabs, chosen }: TabBarProps) {
  const t = useT();
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="navigation" style={['tab-bar', { paddingBottom: bottom }]}>
      <View accessibilityRole="tablist" style={[columnStyle, 'row']}>
        {tabs.map(({ name, icon, label, onPress = () => navigate(name) }, position) => {
          const isChosen = position === chosen;
          const color = isChosen ? 'text-sun' : 'text-tab-inactive';
          return (
            <Pressable
              key={name}
              accessibilityRole="tab"
              aria-selected={isChosen}
              fades
              onPress={onPress}
              style={['align-center', 'pv-7', { flexGrow: 1, flexShrink: 1, gap: 4 }]}
            >
              <Icon name={icon} style={color} accessibilityLabel="" />
              <Text
                numberOfLines={1}
                // Five words side by side have no room to grow; a long one takes some from the others.
                allowFontScaling={false}
                style={['semibold', color, { fontSize: 11 }]}
              >
                {t(label)}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}
