import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import type { Styled } from './styled';
import { useTheme } from '@/styles/core';

export type TextProps = Styled<NativeTextProps>;

export const Text = ({ style, logId, ...props }: TextProps) => (
  <NativeText {...props} testID={logId} style={useTheme().style(['text', 'flex-shrink-1', style])} />
);

/** A part of a text, such as a bold word: it looks like the text around it but for its own style. */
export const TextPart = ({ style, logId, ...props }: TextProps) => (
  <NativeText {...props} testID={logId} style={useTheme().style(style)} />
);
