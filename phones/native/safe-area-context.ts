/*
 * Hands out one fixed set of margins and a frame as large as the screen, from the top left corner,
 * the same on both platforms.
 */
import { screenSize } from './react-native/views';

/* react-native-safe-area-context 5.11, SafeAreaContextModule.kt and RNCSafeAreaContext.mm. */

const insets = { top: 47, right: 0, bottom: 34, left: 0 };
const none = { top: 0, right: 0, bottom: 0, left: 0 };

export const safeAreaContext = {
  getConstants: () => ({
    initialWindowMetrics: {
      insets,
      verticalCornerAdaptedInsets: none,
      horizontalCornerAdaptedInsets: none,
      frame: { x: 0, y: 0, ...screenSize },
    },
  }),
};
