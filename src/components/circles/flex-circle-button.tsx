import { type ComponentProps, useState } from 'react';
import { CircleButton } from './circle-button';
import { View } from '../view';

/** A round button as large as its place allows; in one without a height of its own it is as high as wide. */
export function FlexCircleButton({
  containerStyle,
  ...button
}: Omit<ComponentProps<typeof CircleButton>, 'size'>) {
  const [size, setSize] = useState(0);
  const [isFree, setFree] = useState(false);
  return (
    <View
      style={['flex-1', 'center-center', isFree && { minHeight: size }, containerStyle]}
      onLayout={({ nativeEvent: { layout } }) => {
        // A screen behind another has no size.
        if (layout.width === 0) return;
        const hasNoHeight = isFree || layout.height === 0;
        setFree(hasNoHeight);
        setSize(hasNoHeight ? layout.width : Math.min(layout.width, layout.height));
      }}
    >
      {size > 0 && <CircleButton {...button} size={size} />}
    </View>
  );
}
