import { Art } from './picture';
import { Icon } from '../icon';
import { tabs } from './tabs';
import { useTheme } from '@/styles/core';

interface TabIconProps {
  readonly name: keyof typeof tabs | 'alerts';
  /** Its height in points. */
  readonly size: number;
  readonly focused: boolean;
}

/** The words below it say where the tab leads, so a screen reader passes over the icon. */
export function TabIcon({ name, size, focused }: TabIconProps) {
  const color = useTheme().colors[focused ? 'tavlo-yellow' : 'tab-inactive'];
  if (name === 'alerts') return <Icon name="alert" style={{ color }} accessibilityLabel="" />;
  return <Art drawing={tabs[name]} style={{ height: size }} tint={color} />;
}
