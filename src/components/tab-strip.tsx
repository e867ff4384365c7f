/*
 * Draws a row of equally wide tabs and marks the chosen one with bold text and a bar below. It
 * keeps no state: a press hands the tab's name to onChoose, and the mark moves once the parent
 * passes that name back as chosen. A press on the chosen tab is reported as well.
 */
import { Pressable } from './pressable';
import { Text } from './text';
import { View } from './view';
import { columnStyle } from './page/column';

interface TabStripProps<Name extends string> {
  /**
   * Names must differ, as they also serve as React keys.
   */
  readonly tabs: readonly { readonly name: Name; readonly label: string }[];
  readonly chosen: Name;
  readonly onChoose: (name: Name) => void;
  readonly logId?: string;
}

/** The parts of one screen side by side, such as what is and what was. */
export const TabStrip = <Name extends string>({ tabs, chosen, onChoose, logId }: TabStripProps<Name>) => (
  <View style="divider">
    <View accessibilityRole="tablist" style={[columnStyle, 'row']}>
      {tabs.map(({ name, label }) => (
        <Pressable
          key={name}
          logId={logId}
          accessibilityRole="tab"
          accessibilityState={{ selected: name === chosen }}
          onPress={() => onChoose(name)}
          style={['flex-1', 'align-center']}
        >
          <Text style={name === chosen ? 'bold' : 'text-muted'}>{label}</Text>
          <View
            style={['absolute', name === chosen && 'bg-text', { bottom: 0, left: 16, right: 16, height: 3 }]}
          />
        </Pressable>
      ))}
    </View>
  </View>
);
