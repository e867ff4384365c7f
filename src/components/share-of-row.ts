import { useIsNarrowWindow } from './hooks/short-window';
import { useRead } from '@/db/core';

/** Of a bold letter, on average. */
const letterWidth = 8.1;

export type ShareOfRow = '33.3%' | '50%';

/** Three pictures fit side by side, unless a word of the names below them would run into the next one. */
export function useShareOfRow(names: readonly string[]): ShareOfRow {
  const { width = 390, fontScale = 1 } = useRead('system.dimensions') ?? {};
  const words = names.flatMap(name => name.split(/[ \u00AD-]/));
  const longest = Math.max(...words.map(word => word.length)) * letterWidth * fontScale;
  const isNarrow = useIsNarrowWindow();
  return isNarrow || longest > (width - 32) / 3 - 8 ? '50%' : '33.3%';
}
