import type { GestureResponderEvent, LayoutChangeEvent } from 'react-native';
import { View, type ViewProps } from '../view';
import { useRef } from 'react';

/** Where the finger is on the widget, how far it came, and how large the widget is. */
export interface PanEvent {
  readonly x: number;
  readonly y: number;
  readonly dx: number;
  readonly dy: number;
  readonly width: number;
  readonly height: number;
}

interface PanHandlers {
  readonly onStart?: (pan: PanEvent) => void;
  readonly onMove?: (pan: PanEvent) => void;
  /** The finger left, or a list around the widget took the gesture to scroll. */
  readonly onMoveEnd?: (pan: PanEvent, taken: boolean) => void;
  /** Lets a list around the widget scroll when the finger moves up or down. */
  readonly scrolls?: boolean;
}

/** The properties that make a view follow the finger, from where it touches until it leaves. */
export function usePan({ onStart, onMove, onMoveEnd, scrolls = false }: PanHandlers) {
  const size = useRef({ width: 0, height: 0 });
  const start = useRef({ x: 0, y: 0, pageX: 0, pageY: 0 });
  const finger = useRef({ pageX: 0, pageY: 0 });

  const panAt = ({ nativeEvent }: GestureResponderEvent): PanEvent => {
    // An iPhone's list that begins to scroll asks for the finger without saying where it is.
    if (nativeEvent.pageX !== undefined) finger.current = nativeEvent;
    const { x, y, pageX, pageY } = start.current;
    const [dx, dy] = [finger.current.pageX - pageX, finger.current.pageY - pageY];
    return { x: x + dx, y: y + dy, dx, dy, ...size.current };
  };
  const claim = (event: GestureResponderEvent) => {
    const { locationX, locationY, pageX, pageY } = event.nativeEvent;
    start.current = { x: locationX, y: locationY, pageX, pageY };
    onStart?.(panAt(event));
    return !scrolls;
  };
  const mayTake = (event: GestureResponderEvent) => {
    const { dx, dy } = panAt(event);
    return scrolls && Math.abs(dy) > Math.abs(dx);
  };

  return {
    pointerEvents: 'box-only',
    // A mouse takes the keyboard's focus with it. If that went elsewhere, a browser would end the gesture.
    tabIndex: -1,
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      size.current = { width: layout.width, height: layout.height };
    },
    onStartShouldSetResponder: () => true,
    onResponderGrant: claim,
    onResponderMove: (event: GestureResponderEvent) => onMove?.(panAt(event)),
    onResponderRelease: (event: GestureResponderEvent) => onMoveEnd?.(panAt(event), false),
    onResponderTerminationRequest: mayTake,
    onResponderTerminate: (event: GestureResponderEvent) => onMoveEnd?.(panAt(event), true),
  } as const;
}

/** An area that tells where a finger is on it: for gauges and dials that are set by dragging. */
export function PanResponder({ onStart, onMove, onMoveEnd, scrolls, ...props }: PanHandlers & ViewProps) {
  return <View {...props} {...usePan({ onStart, onMove, onMoveEnd, scrolls })} />;
}
