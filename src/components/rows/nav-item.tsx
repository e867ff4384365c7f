import { Pressable, type PressableProps } from '../pressable';
import type { RouteName, RouteParams } from '@/schema/routes';
import { Icon } from '../icons/icon';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { View } from '../view';
import { navigate } from '@/lib/navigation';

interface NavItemProps extends Omit<PressableProps, 'children' | 'style'> {
  readonly route?: RouteName;
  readonly params?: RouteParams;
  /** In place of the chevron. */
  readonly rightIcon?: ReactNode;
  readonly containerStyle?: StyleRef;
  /** A text, or something else that is shown as it is. */
  readonly children: ReactNode;
}

/** A row over the full width that leads somewhere: to its route, or wherever its own press does. */
export function NavItem({
  route,
  params,
  rightIcon = <Icon name="chevron-right" style="text-muted" accessibilityLabel="" />,
  containerStyle,
  children,
  logId = 'nav-item',
  onPress = () => {
    if (route !== undefined) navigate(route, params);
  },
  ...props
}: NavItemProps) {
  return (
    <View style={['nav-item', containerStyle]}>
      <Pressable
        {...props}
        logId={logId}
        onPress={onPress}
        style={['row', 'align-center', 'pv-10', { gap: 12, minHeight: 52 }]}
      >
        <View style="flex-1">
          {typeof children === 'string' ? <Text style="base-text">{children}</Text> : children}
        </View>
        {rightIcon}
      </Pressable>
    </View>
  );
}
