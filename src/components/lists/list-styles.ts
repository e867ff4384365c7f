import type { StyleRef } from '@/styles/theme';
import { useTheme } from '@/styles/core';

/** The parts of a list that take styles by name. */
export interface ListStyles {
  readonly style?: StyleRef;
  readonly contentContainerStyle?: StyleRef;
  readonly ListHeaderComponentStyle?: StyleRef;
  readonly ListFooterComponentStyle?: StyleRef;
}

export function useListStyles(styles: ListStyles) {
  const theme = useTheme();
  return {
    style: theme.style(styles.style),
    contentContainerStyle: theme.style(styles.contentContainerStyle),
    ListHeaderComponentStyle: theme.style(styles.ListHeaderComponentStyle),
    ListFooterComponentStyle: theme.style(styles.ListFooterComponentStyle),
  };
}
