import { use, useCallback, useSyncExternalStore } from 'react';
import { NavigationContext } from '@react-navigation/native';

/** Whether people are on the screen that the component stands on: others stay as they were, behind it. */
export function useIsShown(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const stops = (['focus', 'blur'] as const).map(event => navigation?.addListener(event, listener));
      return () => stops.forEach(stop => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
