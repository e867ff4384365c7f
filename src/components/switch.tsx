import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { Pressable } from './pressable';
import type { StyleRef } from '@/styles/theme';
import { View } from './view';
import { moveTo } from './motion';
import { useIsFixed } from './settable';

/** The knob in its track; it grows as it arrives. */
function Mark({ value }: { readonly value: boolean }) {
  const [place] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    const slide = moveTo(place, value ? 1 : 0);
    slide.start();
    return () => slide.stop();
  }, [place, value]);
  const from = (off: number, on: number) => place.interpolate({ inputRange: [0, 1], outputRange: [off, on] });
  return (
    <View style={['switch', value && 'switch.on']}>
      <Animated.View style={{ transform: [{ translateX: from(0, 20) }, { scale: from(0.75, 1) }] }}>
        <View style={['switch-knob', value ? 'bg-white' : 'bg-muted']} />
      </Animated.View>
    </View>
  );
}

export interface SwitchProps {
  readonly value: boolean | undefined;
  readonly onValueChange?: (value: boolean) => void;
  readonly disabled?: boolean;
  /** What it switches, unless that stands beside it as its children. */
  readonly accessibilityLabel?: string;
  readonly logId?: string;
  readonly style?: StyleRef;
  /** They belong to the switch: a press on them counts, too. */
  readonly children?: ReactNode;
}

/** Something that is on or off, and becomes so at once. */
export const Switch = ({
  value = false,
  onValueChange,
  logId = 'switch',
  style,
  disabled: isDisabled = false,
  children,
  ...props
}: SwitchProps) => {
  const isFixed = useIsFixed();
  const disabled = isFixed || isDisabled;
  return (
    <Pressable
      {...props}
      logId={logId}
      fades
      disabled={disabled}
      accessibilityRole="switch"
      accessibilityState={{ checked: value, disabled }}
      onPress={() => onValueChange?.(!value)}
      style={['row', 'align-center', 'justify-between', { gap: 12 }, isDisabled && { opacity: 0.4 }, style]}
    >
      {children}
      <View style={isFixed && { opacity: 0.4 }}>
        <Mark value={value} />
      </View>
    </Pressable>
  );
};
