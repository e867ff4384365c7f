import * as NativeSplash from 'expo-splash-screen';
import { Dimensions, StatusBar, View } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { isSignedIn, read, useRead } from '@/db/core';
import { AskedLinkModal } from '@/views/home/connection/link-modal';
import { CommandModal } from '@/components/sprinkler-timer/command-modal';
import { FloodSensorModal } from '@/views/modals/flood-sensor-modal';
import { ModalHost } from '@/components/modal/host';
import { NavigationContainer } from '@/navigators/core';
import { ProgramsAtWork } from '@/views/programs/dialogs';
import type { RouteName } from '@/schema/routes';
import { SaveFailedDialog } from '@/components/inputs/save-failed-dialog';
import { SavingDialog } from '@/views/modals/wait-dialog';
import { SmartWateringModals } from '@/components/sprinkler-timer/smart-watering/modals';
import { SplashScreen } from '@/views/splash-screen';
import { StackNavigator } from '@/navigators/stack-navigator';
import { SwitchDeviceModal } from '@/views/modals/switch-device-modal';
import { SystemStatusOverlay } from '@/views/system-status/core';
import { ThemeProvider } from '@/styles/core';
import { build } from '@/config/settings';
import { homeGroup } from '@/data/home/group';
import { openAddress } from '@/navigators/address';
import { outermost } from '@/platform/layout';
import { stackRoutes } from '@/navigators/routes/core';
import { useEffect } from 'react';

/** Where the phone's edges are is known from the start; a browser would have to draw once to find out. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

function firstRoute(): RouteName {
  if (!isSignedIn()) return 'session.login';
  if (read('forms.download-data') !== undefined) return 'session.download-data-screen';
  return homeGroup();
}

function Screens() {
  useEffect(() => {
    NativeSplash.hide();
    if (build.environment === 'dev') openAddress(Object.keys(stackRoutes));
  }, []);
  return (
    <>
      <FloodSensorModal />
      <NavigationContainer>
        <StackNavigator routes={stackRoutes} initialRouteName={firstRoute()} />
      </NavigationContainer>
    </>
  );
}

export function Root() {
  const isLoading = useRead('common.session.loading') === true;
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeProvider>
        <View {...outermost} style={{ flex: 1 }}>
          <StatusBar barStyle="light-content" />
          {isLoading ? <SplashScreen /> : <Screens />}
          <SavingDialog />
          <SaveFailedDialog />
          <ProgramsAtWork />
          <SmartWateringModals />
          <CommandModal />
          <AskedLinkModal />
          <SwitchDeviceModal />
          <SystemStatusOverlay />
          <ModalHost />
        </View>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
