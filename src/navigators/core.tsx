import { DefaultTheme, NavigationContainer as PlatformContainer } from '@react-navigation/native';
import { type ReactNode, useEffect, useMemo } from 'react';
import { goBack } from '@/lib/navigation';
import { onBackPress } from '@/platform/back-button';
import { useTheme } from '@/styles/core';

/** Holds the navigator with all screens; it stands once in the root component. */
export function NavigationContainer({ children }: { readonly children: ReactNode }) {
  const { scheme, colors } = useTheme();
  const theme = useMemo(
    () => ({
      ...DefaultTheme,
      dark: scheme === 'dark',
      colors: {
        primary: colors.sun,
        background: colors.app,
        card: colors.header,
        text: colors.text,
        border: colors.line,
        notification: colors.alarm,
      },
    }),
    [scheme, colors],
  );
  // What no screen makes of the back button; in a browser nothing else goes back.
  useEffect(() => onBackPress(goBack), []);
  return <PlatformContainer theme={theme}>{children}</PlatformContainer>;
}
