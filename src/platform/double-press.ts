import type { GestureResponderEvent } from 'react-native';

/** Whether the finger pressed the same spot a moment ago; browsers count that themselves. */
export const isPressedAgain = ({ nativeEvent }: GestureResponderEvent): boolean =>
  'detail' in nativeEvent && Number(nativeEvent.detail) > 1;
