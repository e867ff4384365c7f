import { Keyboard, Platform, View, type ViewInstance } from 'react-native';
import { type ReactNode, useEffect, useRef, useState } from 'react';

/**
 * Ends where Android's keyboard begins, wherever on the screen it starts; what scrolls in it then keeps the field that
 * is typed in in sight. On iOS scrolling widgets do so by themselves.
 */
export function AboveKeyboard({ children }: { readonly children: ReactNode }) {
  const view = useRef<ViewInstance>(null);
  const [covered, setCovered] = useState(0);
  const measure = () => {
    const keyboardTop = Keyboard.metrics()?.screenY;
    if (keyboardTop === undefined) setCovered(0);
    else
      view.current?.measureInWindow((_x, y, _width, height) =>
        setCovered(Math.max(0, y + height - keyboardTop)),
      );
  };
  useEffect(() => {
    if (Platform.OS !== 'android') return undefined;
    const events = ['keyboardDidShow', 'keyboardDidHide'] as const;
    const subscriptions = events.map(event => Keyboard.addListener(event, measure));
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);
  return (
    <View
      ref={view}
      onLayout={Platform.OS === 'android' ? measure : undefined}
      style={{ flex: 1, paddingBottom: covered }}
    >
      {children}
    </View>
  );
}
