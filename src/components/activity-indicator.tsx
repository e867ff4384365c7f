import {
  ActivityIndicator as NativeIndicator,
  type ActivityIndicatorProps as NativeProps,
} from 'react-native';
import type { Styled } from './styled';
import { useTheme } from '@/styles/core';

export function ActivityIndicator({ style, logId, ...props }: Styled<NativeProps>) {
  const theme = useTheme();
  return (
    <NativeIndicator
      color={theme.colors.muted}
      size="large"
      {...props}
      testID={logId}
      style={theme.style(style)}
    />
  );
}
