import { useRead } from '@/db/core';
import { useWindowDimensions } from 'react-native';

/** The smallest phones have only room for what people need most. */
export const useIsShortWindow = (): boolean => useWindowDimensions().height < 640;

/** How high the window is, counted in its texts: pictures get what these leave free. */
export function useHeightInTexts(): number {
  const { height = 844, fontScale = 1 } = useRead('system.dimensions') ?? {};
  return height / fontScale;
}

/** How large a picture may be: on small phones and with large texts, what people read and press comes first. */
export const usePictureSize = (usual: number): number => (useHeightInTexts() < 640 ? usual * 0.6 : usual);

/** On a small phone with large texts, what otherwise stands side by side stands below each other. */
export function useIsNarrowWindow(): boolean {
  const { width = 390, fontScale = 1 } = useRead('system.dimensions') ?? {};
  return width / fontScale < 300;
}
