import { type ReactNode, useMemo } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { StyleRef } from '@/styles/theme';
import { useTheme } from '@/styles/core';

interface AboveLowerEdgeProps {
  /** For what comes and goes: to leave the frame out would draw all that lies in it anew, under people's fingers. */
  readonly applies?: boolean;
  readonly children: ReactNode;
}

/** Something else lies between its children and the phone's lower edge: they need no room for it. */
export function AboveLowerEdge({ applies = true, children }: AboveLowerEdgeProps) {
  const insets = useSafeAreaInsets();
  const above = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  return (
    <SafeAreaInsetsContext.Provider value={applies ? above : insets}>
      {children}
    </SafeAreaInsetsContext.Provider>
  );
}

/** The content's style with room at its end, so that the last row can be scrolled clear of the phone's edge. */
export function useClearOfLowerEdge(style: StyleRef, horizontal: boolean | null | undefined) {
  const { bottom } = useSafeAreaInsets();
  const content = useTheme().style(style);
  if (horizontal === true || bottom === 0) return content;
  const own = content.paddingBottom ?? content.paddingVertical ?? content.padding ?? 0;
  return typeof own === 'number' ? { ...content, paddingBottom: own + bottom } : content;
}
