import { AccessibilityInfo, Platform } from 'react-native';
import { Text, type TextProps } from './text';
import { useEffect, useEffectEvent } from 'react';
import { useIsShown } from './hooks/shown';

const isBrowser = Platform.OS === 'web';

/** Only a browser finds out by itself what is new in a view: iPhones don't look, and Android misses what has just come. */
export const liveRegion = isBrowser ? 'polite' : 'none';

/** Has the phone's screen reader say the text once it is there, and each that takes its place. */
export function useSpoken(text: string | undefined): void {
  const isShown = useIsShown();
  const speak = useEffectEvent(() => {
    if (isBrowser || !isShown || text === undefined || text === '') return;
    // Whoever has just pressed a button hears what became of that first.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  });
  useEffect(() => speak(), [text]);
}

interface SpokenTextProps extends Omit<TextProps, 'children'> {
  readonly children: string | undefined;
}

/** A text that appears or changes by itself, and is spoken then. */
export function SpokenText({ children, ...props }: SpokenTextProps) {
  useSpoken(children);
  return (
    <Text accessibilityLiveRegion={liveRegion} {...props}>
      {children}
    </Text>
  );
}
