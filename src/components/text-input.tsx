/*
 * Wraps React Native's text field, with colours and named styles taken from the theme.
 */
import {
  type TextInputProps as NativeProps,
  TextInput as NativeTextInput,
  type TextInputInstance,
} from 'react-native';
import type { Ref } from 'react';
import type { Styled } from './styled';
import { useIsFixed } from './settable';
import { useTheme } from '@/styles/core';

export type TextInputProps = Styled<NativeProps> & { readonly ref?: Ref<TextInputInstance> };

/** The phone's own text field in the app's colours. */
export function TextInput({ style, logId, ...props }: TextInputProps) {
  const theme = useTheme();
  const isFixed = useIsFixed();
  // The order matters: a caller's properties replace the colours above them but not what stands
  // below, so a fixed field stays closed even with editable set to true.
  return (
    <NativeTextInput
      placeholderTextColor={theme.colors.muted}
      selectionColor={theme.colors.water}
      keyboardAppearance={theme.scheme}
      {...props}
      editable={!isFixed && props.editable !== false}
      testID={logId}
      style={theme.style(['text-input', style])}
    />
  );
}
