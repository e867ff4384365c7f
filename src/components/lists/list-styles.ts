/*
 * Turns the style names given to a list into styles for React Native. The flat list and the
 * section list both spread the result after their own props, so that it replaces the names there.
 */
import type { StyleRef } from '@/styles/theme';
import { useClearOfLowerEdge } from '../page/lower-edge';
import { useTheme } from '@/styles/core';

/** The parts of a list that take styles by name. */
export interface ListStyles {
  readonly style?: StyleRef;
  readonly contentContainerStyle?: StyleRef;
  readonly ListHeaderComponentStyle?: StyleRef;
  readonly ListFooterComponentStyle?: StyleRef;
}

export function useListStyles(styles: ListStyles & { readonly horizontal?: boolean | null }) {
  const theme = useTheme();
  // The direction goes along because the content style depends on it, too.
  const content = useClearOfLowerEdge(styles.contentContainerStyle, styles.horizontal);
  return {
    style: theme.style(styles.style),
    contentContainerStyle: content,
    ListHeaderComponentStyle: theme.style(styles.ListHeaderComponentStyle),
    ListFooterComponentStyle: theme.style(styles.ListFooterComponentStyle),
  };
}
