/*
 * Draws the platform's view with styles resolved by the theme, and passes logId on as its testID.
 */
import { View as NativeView, type ViewProps as NativeViewProps } from 'react-native';
import type { Styled } from './styled';
import { useTheme } from '@/styles/core';

export type ViewProps = Styled<NativeViewProps>;

export const View = ({ style, logId, ...props }: ViewProps) => (
  <NativeView {...props} testID={logId} style={useTheme().style(style)} />
);
