import { Pressable as NativePressable, type PressableProps as NativeProps, Platform } from 'react-native';
import type { ColorName } from '@/styles/palette';
import type { Styled } from './styled';
import { isMeant } from './touch/meant';
import { press } from './touch/press';
import { useIsFixed } from './settable';
import { useTheme } from '@/styles/core';

export type PressableProps = Styled<NativeProps, 'onPress' | 'android_ripple'> & {
  readonly onPress?: () => void;
  /** For presses that belong to typing, such as showing the password. */
  readonly keepKeyboard?: boolean;
  readonly pressedColor?: ColorName;
  /** Fades while pressed in place of changing its ground: for texts and icons on their own. */
  readonly fades?: boolean;
};

/** Whatever can be pressed is this, at least 44 points high and wide. */
export function Pressable({
  style,
  logId = 'default',
  onPress,
  keepKeyboard,
  pressedColor = 'pressed',
  fades = false,
  ...props
}: PressableProps) {
  const theme = useTheme();
  const isFixed = useIsFixed();
  const color = theme.colors[pressedColor];
  const isRow = theme.style(style).flexDirection === 'row';
  const resting = theme.style([isRow ? 'target-row' : 'target', style]);
  const ripples = Platform.OS === 'android' && !fades;
  const pressed = fades ? { opacity: 0.4 } : { backgroundColor: color };
  return (
    <NativePressable
      accessibilityRole="button"
      {...props}
      disabled={isFixed || props.disabled}
      testID={logId}
      onPress={event => {
        if (isMeant(event, logId)) press(logId, onPress, keepKeyboard);
      }}
      android_ripple={ripples ? { color } : undefined}
      style={state => (state.pressed && !ripples ? [resting, pressed] : resting)}
    />
  );
}
