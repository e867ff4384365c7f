/*
 * Wraps its children in a view that reports its width and height, once from a layout effect and
 * then from `onLayout`, so `onSize` may get the same numbers twice.
 */
import { type ComponentRef, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { ViewProps } from './view';
import { useTheme } from '@/styles/core';

interface MeasuredProps extends Pick<ViewProps, 'style' | 'children'> {
  readonly onSize: (width: number, height: number) => void;
}

/** Tells its size before it is seen for the first time, and whenever that changes. */
export function Measured({ onSize, style, children }: MeasuredProps) {
  const theme = useTheme();
  const view = useRef<ComponentRef<typeof View>>(null);
  // As an effect event it calls the `onSize` of the latest render, though the effect below runs
  // only on mounting.
  const measure = useEffectEvent(() => {
    if (view.current !== null) onSize(view.current.offsetWidth, view.current.offsetHeight);
  });
  useLayoutEffect(() => measure(), []);
  return (
    <View
      ref={view}
      onLayout={({ nativeEvent: { layout } }) => onSize(layout.width, layout.height)}
      style={theme.style(style)}
    >
      {children}
    </View>
  );
}
