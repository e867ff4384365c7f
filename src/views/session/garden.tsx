/*
 * Draws the picture header with the logo, sized to the window and extended under the status bar.
 */
import { Logo } from '@/components/art/logo';
import { Picture } from '@/components/art/picture';
import { View } from '@/components/core';
import { clamp } from '@/util/math';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowDimensions } from 'react-native';

/** The app's name over a garden at night. */
export function Garden() {
  const { top } = useSafeAreaInsets();
  // Three tenths of the window, kept within 130 and 300: a window of 800 gives 240, one of 400
  // gives 130 rather than 120, and one of 1200 gives 300. The top inset is added afterwards, so a
  // notch takes nothing from the picture's share.
  const height = clamp(useWindowDimensions().height * 0.3, 130, 300);
  return (
    <View style={{ height: top + height }}>
      <Picture name="garden-at-night" crop style="absolute-fill" />
      <View accessibilityRole="header" style={['align-center', { paddingTop: top + height * 0.08 }]}>
        <Logo label="Tavlo" style={{ height: height * 0.19 }} />
      </View>
    </View>
  );
}
