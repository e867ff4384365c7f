import { Platform, Switch as NativeSwitch, type SwitchProps as NativeProps } from 'react-native';
import type { Styled } from './impl/styled';
import { dismissKeyboard } from '@/platform/keyboard';
import { useTheme } from '@/styles/core';

export type SwitchProps = Styled<NativeProps, 'onValueChange'> & {
  readonly onValueChange?: (value: boolean) => void;
};

export function Switch({ style, logId, onValueChange, ...props }: SwitchProps) {
  const { colors, style: resolve } = useTheme();
  return (
    <NativeSwitch
      trackColor={{ false: colors.track, true: colors['switch-track-yellow'] }}
      thumbColor={colors.white}
      ios_backgroundColor={colors.track}
      {...props}
      testID={logId}
      style={resolve([Platform.OS === 'web' && 'h-30', style])}
      onValueChange={value => {
        dismissKeyboard();
        onValueChange?.(value);
      }}
    />
  );
}
