import { CircleButton } from './circle-button';
import { View } from '../../view';
import { type ComponentProps, useState } from 'react';

/** A round button as large as its place allows. */
export function FlexCircleButton({
  containerStyle,
  ...button
}: Omit<ComponentProps<typeof CircleButton>, 'size'>) {
  const [size, setSize] = useState(0);
  return (
    <View
      style={['flex-1', 'center-center', containerStyle]}
      onLayout={({ nativeEvent: { layout } }) => {
        const side = Math.min(layout.width, layout.height);
        // A screen behind another has no size.
        if (side > 0) setSize(side);
      }}
    >
      {size > 0 && <CircleButton {...button} size={size} />}
    </View>
  );
}
