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
  /** Lets a list around the widget scroll, unless `holdAside` keeps the finger from it. */
  readonly scrolls?: boolean;
}

/** A finger that goes to the side means what lies under it, one that goes up or down the list around that. */
export const isAside = ({ dx, dy }: PanEvent): boolean => Math.abs(dx) >= 8 && Math.abs(dx) > Math.abs(dy);

/** The properties that make a view follow the finger, from where it touches until it leaves. */
export function usePan({ onStart, onMove, onMoveEnd, scrolls = false }: PanHandlers) {
  const size = useRef({ width: 0, height: 0 });
  const start = useRef({ identifier: 0, x: 0, y: 0, pageX: 0, pageY: 0 });
  const finger = useRef({ pageX: 0, pageY: 0 });

  const panAt = ({ nativeEvent }: GestureResponderEvent): PanEvent => {
    const { identifier, x, y, pageX, pageY } = start.current;
    // Each other finger on the screen tells of itself here, too, and an iPhone's list that begins to scroll of none.
    const own = nativeEvent.changedTouches?.find(touch => touch.identifier === identifier);
    if (own) finger.current = own;
    const [dx, dy] = [finger.current.pageX - pageX, finger.current.pageY - pageY];
    return { x: x + dx, y: y + dy, dx, dy, ...size.current };
  };
  const claim = (event: GestureResponderEvent) => {
    const { identifier, locationX, locationY, pageX, pageY } = event.nativeEvent;
    start.current = { identifier, x: locationX, y: locationY, pageX, pageY };
    onStart?.(panAt(event));
    return !scrolls;
  };

  return {
    pointerEvents: 'box-only',
    // A mouse takes the keyboard's focus with it. If that went elsewhere, a browser would end the gesture.
    tabIndex: -1,
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      size.current = { width: layout.width, height: layout.height };
    },
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponder: (event: GestureResponderEvent) => isAside(panAt(event)),
    onResponderGrant: claim,
    onResponderMove: (event: GestureResponderEvent) => onMove?.(panAt(event)),
    onResponderRelease: (event: GestureResponderEvent) => onMoveEnd?.(panAt(event), false),
    onResponderTerminationRequest: () => scrolls,
    onResponderTerminate: (event: GestureResponderEvent) => onMoveEnd?.(panAt(event), true),
  } as const;
}

/**
 * For a view around one that lets lists scroll: it takes the finger over once that goes to the side, and keeps it. An
 * Android list would take it as soon as it sinks a little on its way.
 */
export const holdAside = (pan: ReturnType<typeof usePan>) => ({
  onMoveShouldSetResponder: pan.onMoveShouldSetResponder,
  onResponderGrant: () => true,
  onResponderMove: pan.onResponderMove,
  onResponderRelease: pan.onResponderRelease,
  onResponderTerminationRequest: () => false,
  onResponderTerminate: pan.onResponderTerminate,
});

/** An area that tells where a finger is on it: for gauges and dials that are set by dragging. */
export function PanResponder({ onStart, onMove, onMoveEnd, scrolls, ...props }: PanHandlers & ViewProps) {
  return <View {...props} {...usePan({ onStart, onMove, onMoveEnd, scrolls })} />;
}
