import {
  type ScrollViewProps as NativeProps,
  ScrollView as NativeScrollView,
  Platform,
  RefreshControl,
  type ScrollViewInstance,
} from 'react-native';
import { AboveKeyboard } from './above-keyboard';
import type { Ref } from 'react';
import type { StyleRef } from '@/styles/theme';
import type { Styled } from './styled';
import { useClearOfLowerEdge } from './page/lower-edge';
import { useTheme } from '@/styles/core';

export type ScrollViewProps = Styled<NativeProps, 'contentContainerStyle' | 'refreshControl'> & {
  readonly ref?: Ref<ScrollViewInstance>;
  readonly contentContainerStyle?: StyleRef;
  /** Pulling down runs this; `refreshing` tells how long the wheel turns. */
  readonly onRefresh?: () => void;
  readonly refreshing?: boolean;
};

/** Its content ends clear of the phone's lower edge. */
export function ScrollView({
  style,
  contentContainerStyle,
  logId,
  onRefresh,
  refreshing = false,
  ...props
}: ScrollViewProps) {
  const theme = useTheme();
  const content = useClearOfLowerEdge(contentContainerStyle, props.horizontal);
  return (
    <NativeScrollView
      {...props}
      testID={logId}
      style={theme.style(style)}
      contentContainerStyle={content}
      // An iPhone would move a page that has room for all of it, too: from under the finger that turns a dial on it.
      alwaysBounceVertical={onRefresh !== undefined}
      refreshControl={
        onRefresh && (
          <RefreshControl refreshing={refreshing} onRefresh={onRefresh} tintColor={theme.colors.text} />
        )
      }
    />
  );
}

/** Keeps the field that is typed in above the keyboard. */
export const KeyboardAwareScrollView = ({ contentContainerStyle, ...props }: ScrollViewProps) => (
  <AboveKeyboard>
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={Platform.OS === 'ios' ? 'interactive' : 'none'}
      {...props}
      contentContainerStyle={['flex-grow-1', contentContainerStyle]}
    />
  </AboveKeyboard>
);
