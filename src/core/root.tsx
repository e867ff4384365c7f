import { getLocale, setLocale } from '@/locales/common';
import { init, write } from '@/db/core';
import { ModalHost } from '@/components/modal/host';
import { NavigationContainer } from '@/navigators/core';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { StackNavigator } from '@/navigators/stack-navigator';
import { ThemeProvider } from '@/styles/core';
import { build } from '@/config/settings';
import { openAddress } from '@/navigators/address';
import { stackRoutes } from '@/navigators/routes/core';
import { Dimensions, useColorScheme } from 'react-native';
import { useEffect } from 'react';

void init(build.environment);
setLocale(getLocale());

/** Where the phone's edges are is known from the start; a browser would have to draw once to find out. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function Root() {
  const scheme = useColorScheme() === 'dark' ? 'dark' : 'light';
  useEffect(() => write('system.color_scheme', scheme), [scheme]);
  useEffect(() => {
    if (build.environment === 'dev') openAddress();
  }, []);
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeProvider>
        <NavigationContainer>
          <StackNavigator routes={stackRoutes} initialRouteName="sprinkler-timer" />
        </NavigationContainer>
        <ModalHost />
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
