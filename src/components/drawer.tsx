import { Animated, type GestureResponderEvent, useWindowDimensions } from 'react-native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StyleRef } from '@/styles/theme';
import { View } from './view';
import { covered } from '@/platform/layout';
import { dismissKeyboard } from '@/platform/keyboard';
import { moveTo } from './motion';
import { useTheme } from '@/styles/core';

interface DrawerProps {
  readonly open: boolean;
  /** Somebody pushes the drawer aside; whoever holds `open` decides. */
  readonly onRequestClose: () => void;
  /** Somebody pulls it out from the edge. Without this nobody can. */
  readonly onRequestOpen?: (() => void) | undefined;
  readonly onOpen?: () => void;
  readonly onClose?: () => void;
  /** Draws what lies in the drawer, from the first opening on. It keeps its state while the drawer is closed. */
  readonly content: () => ReactNode;
  readonly style?: StyleRef;
  readonly children: ReactNode;
}

const none = { x: 0, y: 0 };
/** A stroke to the side moves the drawer, one up or down belongs to what lies in it. */
const isAside = (dx: number, dy: number) => dx > 12 && dx > 2 * Math.abs(dy);

interface Stroke {
  readonly to: 'left' | 'right';
  /** Whether a stroke that begins there is meant. */
  readonly from?: (x: number) => boolean;
  readonly onMove: (dx: number) => void;
  readonly onRelease: (dx: number) => void;
}

/** The handlers that let a finger move something to the side; tells how far it went, and when it has left. */
function useStroke({ to, from = () => true, onMove, onRelease }: Stroke) {
  const start = useRef(none);
  const way = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const dx = pageX - start.current.x;
    return [Math.max(0, to === 'right' ? dx : -dx), pageY - start.current.y] as const;
  };
  return {
    onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      start.current = { x: pageX, y: pageY };
      return false;
    },
    onMoveShouldSetResponderCapture: (event: GestureResponderEvent) =>
      from(start.current.x) && isAside(...way(event)),
    onResponderMove: (event: GestureResponderEvent) => onMove(way(event)[0]),
    onResponderRelease: (event: GestureResponderEvent) => onRelease(way(event)[0]),
    onResponderTerminate: () => onRelease(0),
  };
}

/** How close to the edge a stroke has to begin to pull the drawer out. */
const edge = 24;

/** Slides in over everything else, from the right and over the full width. */
export function Drawer({
  open,
  onRequestClose,
  onRequestOpen,
  onOpen,
  onClose,
  content,
  style,
  children,
}: DrawerProps) {
  const theme = useTheme();
  const { width } = useWindowDimensions();
  /** How far the drawer is pushed out: from 0, in full sight, to 1. */
  const [shift] = useState(() => new Animated.Value(1));
  const [isInSight, setInSight] = useState(open);
  const [wasUsed, setUsed] = useState(open);
  if (open && !isInSight) setInSight(true);
  if (open && !wasUsed) setUsed(true);

  const arrive = useEffectEvent(() => onOpen?.());
  const leave = useEffectEvent(() => {
    dismissKeyboard();
    onClose?.();
  });
  useEffect(() => {
    if (!open) return undefined;
    arrive();
    return () => leave();
  }, [open]);
  useEffect(() => {
    const movement = moveTo(shift, open ? 0 : 1);
    movement.start(({ finished }) => {
      if (finished && !open) setInSight(false);
    });
    return () => movement.stop();
  }, [open, shift]);

  const push = useStroke({
    to: 'right',
    onMove: dx => shift.setValue(dx / width),
    onRelease: dx => (dx > width / 3 ? onRequestClose() : moveTo(shift, 0).start()),
  });
  const pull = useStroke({
    to: 'left',
    from: x => onRequestOpen !== undefined && x > width - edge,
    onMove: dx => {
      setUsed(true);
      setInSight(true);
      shift.setValue(1 - dx / width);
    },
    onRelease: dx => {
      if (dx > width / 3) onRequestOpen?.();
      else moveTo(shift, 1).start(({ finished }) => finished && setInSight(false));
    },
  });

  return (
    <View style="flex-1">
      <View {...pull} {...covered(open)} style="flex-1">
        {children}
      </View>
      {wasUsed && (
        <Animated.View
          {...push}
          {...covered(!open)}
          style={[
            theme.style(['absolute-fill', 'bg-app', style]),
            {
              display: isInSight ? 'flex' : 'none',
              transform: [{ translateX: Animated.multiply(shift, width) }],
            },
          ]}
        >
          {content()}
        </Animated.View>
      )}
    </View>
  );
}
