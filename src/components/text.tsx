import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import type { Styled } from './styled';
import { useTheme } from '@/styles/core';

export type TextProps = Styled<NativeTextProps>;

/** Some long words say where they may break. Android breaks them there only when it is asked to. */
const hyphenation = (text: unknown) =>
  typeof text === 'string' && text.includes('\u00AD') ? 'normal' : undefined;

export const Text = ({ style, logId, ...props }: TextProps) => (
  <NativeText
    android_hyphenationFrequency={hyphenation(props.children)}
    {...props}
    testID={logId}
    style={useTheme().style(['text', 'flex-shrink-1', style])}
  />
);

/** A part of a text, such as a bold word: it looks like the text around it but for its own style. */
export const TextPart = ({ style, logId, ...props }: TextProps) => (
  <NativeText {...props} testID={logId} style={useTheme().style(style)} />
);
