/** Whether the finger pressed the same spot a moment ago; browsers count that themselves. Keys have no such event. */
export const isPressedAgain = ({ nativeEvent: touch }: { readonly nativeEvent?: object }): boolean =>
  touch !== undefined && 'detail' in touch && Number(touch.detail) > 1;
