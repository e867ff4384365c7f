import { type ListStyles, useListStyles } from './list-styles';
import { FlatList as NativeFlatList, type FlatListProps as NativeProps } from 'react-native';
import type { Ref } from 'react';
import type { StyleRef } from '@/styles/theme';
import type { Styled } from '../styled';
import { useTheme } from '@/styles/core';

type FlatListProps<Item> = Styled<NativeProps<Item>, keyof ListStyles | 'columnWrapperStyle'> &
  ListStyles & {
    readonly ref?: Ref<NativeFlatList<Item>>;
    /** The style of each row, in a list of several columns. */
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
