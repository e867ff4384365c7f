import type { GestureResponderEvent } from 'react-native';

/** Whether the finger pressed the same spot a moment ago; browsers count that themselves. */
export function isPressedAgain(event: GestureResponderEvent): boolean {
  // A key that is pressed tells of no touch.
  const touch = event.nativeEvent as object | undefined;
  return touch !== undefined && 'detail' in touch && Number(touch.detail) > 1;
}
