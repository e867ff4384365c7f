import { Icon, type IconName } from '../icons/icon';
import { Pressable, type PressableProps } from '../pressable';
import type { ReactNode } from 'react';
import type { StyleRef } from '@/styles/theme';
import { Text } from '../text';
import { View } from '../view';
import { useTheme } from '@/styles/core';

interface CircleProps {
  /** From edge to edge. */
  readonly size?: number;
  /** The circle's ground and border, and the colour and weight of what stands in it. */
  readonly style?: StyleRef;
  readonly icon?: IconName;
  /** A figure or letter, drawn as large as fits, or anything else. */
  readonly children?: ReactNode;
}

/** A round sign with an icon, a letter or a figure in its middle. */
export function Circle({ size = 50, style, icon, children }: CircleProps) {
  const theme = useTheme();
  const { color, fontSize, fontWeight, ...face } = theme.style([
    'center-center',
    'bg-sun',
    'text-ink',
    style,
  ]);
  const isText = typeof children === 'string' || typeof children === 'number';
  return (
    <View style={[face, { width: size, height: size, borderRadius: size / 2 }]}>
      {icon !== undefined && (
        <Icon name={icon} style={{ color, fontSize: fontSize ?? 0.6 * size }} accessibilityLabel="" />
      )}
      {isText ? (
        <Text allowFontScaling={false} style={{ color, fontWeight, fontSize: fontSize ?? 0.5 * size }}>
          {children}
        </Text>
      ) : (
        children
      )}
    </View>
  );
}

interface CircleButtonProps
  extends CircleProps, Pick<PressableProps, 'logId' | 'accessibilityLabel' | 'disabled' | 'onPress'> {
  readonly containerStyle?: StyleRef;
  /** For one that is chosen or not: a screen reader says which. */
  readonly selected?: boolean;
}

export function CircleButton({
  selected,
  size = 50,
  containerStyle,
  logId = 'circle-button',
  accessibilityLabel,
  disabled,
  onPress,
  ...circle
}: CircleButtonProps) {
  return (
    <Pressable
      logId={logId}
      accessibilityLabel={accessibilityLabel}
      {...(selected !== undefined && {
        accessibilityRole: 'checkbox',
        accessibilityState: { checked: selected },
      })}
      disabled={disabled}
      pressedColor="transparent"
      style={['center-center', 'align-self-center', disabled === true && { opacity: 0.4 }, containerStyle]}
      onPress={onPress}
    >
      {({ pressed }) => (
        <View>
          <Circle size={size} {...circle} />
          {pressed && <View pointerEvents="none" style={['absolute-fill', 'r-50', 'bg-pressed']} />}
        </View>
      )}
    </Pressable>
  );
}
