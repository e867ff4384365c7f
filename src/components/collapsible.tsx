import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { View } from './view';
import { moveTo } from './motion';

interface CollapsibleProps {
  readonly collapsed: boolean;
  readonly duration?: number;
  readonly children: ReactNode;
}

/** A section that folds away; what is folded is not there, for nobody. */
export function Collapsible({ collapsed, duration = 200, children }: CollapsibleProps) {
  const [height, setHeight] = useState(collapsed ? 0 : undefined);
  const [openness] = useState(() => new Animated.Value(collapsed ? 0 : 1));
  const [isFolded, setFolded] = useState(collapsed);

  useEffect(() => {
    const movement = moveTo(openness, collapsed ? 0 : 1, { duration, native: false });
    movement.start(({ finished }) => {
      if (finished) setFolded(collapsed);
    });
    return () => movement.stop();
  }, [collapsed, duration, openness]);

  return (
    <Animated.View
      style={{
        overflow: 'hidden',
        height: height === undefined ? undefined : Animated.multiply(openness, height),
      }}
    >
      <View
        // On phones nothing gets a height of its own within a box that has none, unless it lies over it.
        style={height !== undefined && ['absolute', { left: 0, right: 0 }]}
        onLayout={({ nativeEvent: { layout } }) => setHeight(layout.height)}
      >
        {(!collapsed || !isFolded) && children}
      </View>
    </Animated.View>
  );
}
