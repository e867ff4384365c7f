import { Text as NativeText, type TextProps as NativeTextProps, Platform } from 'react-native';
import type { StyleMap } from '@/styles/types';
import type { Styled } from './styled';
import { read } from '@/db/core';
import { useTheme } from '@/styles/core';

export type TextProps = Styled<NativeTextProps>;

/** Some long words say where they may break. Android breaks them there only when it is asked to. */
const hyphenation = (text: unknown) =>
  typeof text === 'string' && text.includes('\u00AD') ? 'normal' : undefined;

/** Phones know how far a text may grow; in a browser the theme enlarges it, wherever it stands. */
function limited(look: StyleMap, most: number | null | undefined): StyleMap {
  const fontScale = read('system.dimensions.fontScale') ?? 1;
  return Platform.OS === 'web' && typeof most === 'number' && fontScale > most
    ? { ...look, fontSize: (Number(look.fontSize) * most) / fontScale }
    : look;
}

export const Text = ({ style, logId, ...props }: TextProps) => (
  <NativeText
    android_hyphenationFrequency={hyphenation(props.children)}
    {...props}
    testID={logId}
    style={limited(useTheme().style(['text', 'flex-shrink-1', style]), props.maxFontSizeMultiplier)}
  />
);

/** A part of a text, such as a bold word: it looks like the text around it but for its own style. */
export const TextPart = ({ style, logId, ...props }: TextProps) => (
  <NativeText {...props} testID={logId} style={useTheme().style(style)} />
);
