import { useIsNarrowWindow } from './hooks/short-window';
import { useRead } from '@/db/core';

/** How wide a bold letter of a long word is on average. */
const letterWidth = 8.8;

export type ShareOfRow = '33.3%' | '50%' | '100%';

/** Three pictures fit side by side, or as many as leave room for each word of the names below them. */
export function useShareOfRow(names: readonly string[]): ShareOfRow {
  const { width = 390, fontScale = 1 } = useRead('system.dimensions') ?? {};
  const words = names.flatMap(name => name.split(/[ \u00AD-]/));
  const longest = Math.max(...words.map(word => word.length)) * letterWidth * fontScale;
  const isNarrow = useIsNarrowWindow();
  const hasRoomFor = (count: number) => longest <= (width - 32) / count - 8;
  if (!isNarrow && hasRoomFor(3)) return '33.3%';
  return hasRoomFor(2) ? '50%' : '100%';
}
