import {
  ActivityIndicator as NativeIndicator,
  type ActivityIndicatorProps as NativeProps,
} from 'react-native';
import type { Styled } from './styled';
import { useT } from '@/locales/core';
import { useTheme } from '@/styles/core';

/** Something is under way. Who can't see it hears what, or else to wait. */
export function ActivityIndicator({ style, logId, ...props }: Styled<NativeProps>) {
  const theme = useTheme();
  const t = useT();
  return (
    <NativeIndicator
      color={theme.colors.muted}
      size="large"
      accessibilityLabel={t('please-wait')}
      {...props}
      testID={logId}
      style={theme.style(style)}
    />
  );
}
