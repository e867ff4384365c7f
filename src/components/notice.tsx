import { Icon, type IconName } from './icons/icon';
import { Text } from './text';
import { View } from './view';
import { useSpoken } from './spoken';

/** How good or bad something is, as a sign. */
export const noticeSigns = {
  alarm: 'alert-circle',
  warning: 'alert',
  leaf: 'check-circle',
} as const satisfies Readonly<Record<string, IconName>>;

interface NoticeProps {
  readonly look?: keyof typeof noticeSigns;
  readonly children: string | undefined;
}

/** What went wrong, or well, or needs care, on ground of its own. */
export function Notice({ look = 'alarm', children }: NoticeProps) {
  useSpoken(children);
  if (children === undefined) return null;
  return (
    <View
      accessibilityRole="alert"
      style={['row', 'align-center', 'r-16', 'p-16', `bg-${look}-ground`, { gap: 12 }]}
    >
      <Icon name={noticeSigns[look]} style={`color-${look}`} accessibilityLabel="" />
      <Text style={['flex-1', `text-${look}`]}>{children}</Text>
    </View>
  );
}
