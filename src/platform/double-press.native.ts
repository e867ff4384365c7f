import type { GestureResponderEvent } from 'react-native';

type Touch = Pick<GestureResponderEvent['nativeEvent'], 'timestamp' | 'pageX' | 'pageY'>;

/** From one release to the next. Nobody reads a new screen in that time. */
const soonMs = 400;
/** In points; no two targets are so close together. */
const sameSpot = 24;

let last: Touch | undefined;

/** Whether the finger pressed the same spot a moment ago. A screen reader's presses have neither time nor place. */
export function isPressedAgain({ nativeEvent: touch }: { readonly nativeEvent: Touch }): boolean {
  const before = last;
  last = touch;
  return (
    before !== undefined &&
    touch.timestamp - before.timestamp < soonMs &&
    Math.hypot(touch.pageX - before.pageX, touch.pageY - before.pageY) < sameSpot
  );
}
