/*
 * Draws one radio button for each string and keeps no state of its own: a press hands the index to
 * `onTabPress`, and the mark moves only once the owner passes a new `selectedIndex`.
 */
import { Pressable } from './pressable';
import type { StyleRef } from '@/styles/theme';
import { Text } from './text';
import { View } from './view';

interface SegmentedControlProps {
  /**
   * Each text is also the React key of its choice, so no two may be the same.
   */
  readonly values: readonly string[];
  readonly selectedIndex: number;
  readonly onTabPress: (index: number) => void;
  readonly logId?: string;
  readonly style?: StyleRef;
}

/** A few choices side by side, one of them taken. */
export const SegmentedControl = ({
  values,
  selectedIndex,
  onTabPress,
  logId,
  style,
}: SegmentedControlProps) => (
  <View accessibilityRole="radiogroup" style={['segmented-control', style]}>
    {values.map((value, index) => {
      // An index outside the list, such as -1, leaves all choices unmarked.
      const selected = index === selectedIndex;
      return (
        <Pressable
          key={value}
          logId={logId}
          accessibilityRole="radio"
          accessibilityState={{ checked: selected }}
          onPress={() => onTabPress(index)}
          style={['segmented-control-tab', selected && 'segmented-control-active-tab']}
        >
          <Text style={['segmented-control-tab-text', selected && 'segmented-control-active-tab-text']}>
            {value}
          </Text>
        </Pressable>
      );
    })}
  </View>
);
