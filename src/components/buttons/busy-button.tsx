import { Button, type ButtonProps } from './button';
import { ActivityIndicator } from '../activity-indicator';
import { useTheme } from '@/styles/core';

interface BusyButtonProps extends Omit<ButtonProps, 'accessibilityLabel'> {
  /** What the button began is still under way. */
  readonly busy: boolean;
  readonly children: string;
}

/** Does something that takes a moment, and shows that it does. */
export function BusyButton({ busy, children, ...props }: BusyButtonProps) {
  const { colors } = useTheme();
  return (
    <Button {...props} accessibilityLabel={children}>
      {busy ? <ActivityIndicator size="small" color={colors.ink} /> : children}
    </Button>
  );
}
