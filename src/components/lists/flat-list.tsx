import { type ListStyles, useListStyles } from './list-styles';
import { FlatList as NativeFlatList, type FlatListProps as NativeProps, Platform } from 'react-native';
import { AboveKeyboard } from '../above-keyboard';
import type { Ref } from 'react';
import type { StyleRef } from '@/styles/theme';
import type { Styled } from '../styled';
import { useTheme } from '@/styles/core';

type FlatListProps<Item> = Styled<NativeProps<Item>, keyof ListStyles | 'columnWrapperStyle'> &
  ListStyles & {
    readonly ref?: Ref<NativeFlatList<Item>>;
    /** Of each row, in a list of several columns. */
    readonly columnWrapperStyle?: StyleRef;
  };

/** A long list: only what is in sight is drawn. Rows are told apart by their `id`, or by `keyExtractor`. */
export function FlatList<Item>({
  logId,
  columnWrapperStyle,
  refreshing = false,
  ...props
}: FlatListProps<Item>) {
  const theme = useTheme();
  return (
    <NativeFlatList
      {...props}
      {...useListStyles(props)}
      testID={logId}
      refreshing={refreshing}
      columnWrapperStyle={columnWrapperStyle === undefined ? undefined : theme.style(columnWrapperStyle)}
    />
  );
}

/** A list with a field to type in: the field stays above the keyboard, and rows can be pressed meanwhile. */
export const KeyboardAwareFlatList = <Item,>({ contentContainerStyle, ...props }: FlatListProps<Item>) => (
  <AboveKeyboard>
    <FlatList
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={Platform.OS === 'ios' ? 'interactive' : 'none'}
      {...props}
      contentContainerStyle={['flex-grow-1', contentContainerStyle]}
    />
  </AboveKeyboard>
);
