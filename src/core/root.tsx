/*
 * Draws the whole app: safe area and theme outside, and within them an error boundary around the
 * screens, dialogs and overlays. The session's loading flag decides what is seen. While it is
 * true, the splash screen shows and the first screen is prepared in a hidden Activity. Once it
 * ends, the same screen becomes visible and its effects run, which hides the native splash.
 */
import * as NativeSplash from 'expo-splash-screen';
import { Activity, useEffect, useState } from 'react';
import { Dimensions, StatusBar, View } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { isSignedIn, read, useRead, useTracked } from '@/db/core';
import { AppFailed } from '@/views/app-failed';
import { AskedLinkModal } from '@/views/home/connection/link-modal';
import { ChatDrawer } from '@/views/chat/drawer';
import { CommandModal } from '@/components/sprinkler-timer/command-modal';
import { Dialogs } from '@/components/modal/dialogs';
import { ErrorBoundary } from '@/components/core';
import { FloodSensorModal } from '@/views/modals/flood-sensor-modal';
import { GroupMoveModals } from '@/views/modals/group-move-modals';
import { ModalHost } from '@/components/modal/host';
import { NavigationContainer } from '@/navigators/core';
import { NextDeviceModal } from '@/views/modals/next-device-modal';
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
import { tellFirstScreen } from '@/util/first-screen';

/** Where the phone's edges are is known from the start; a browser would have to draw once to find out. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * The order matters: login comes before all else, then a download of data that is still open, and
 * home only when neither applies. The answer can change while the session loads.
 */
function firstRoute(): RouteName {
  if (!isSignedIn()) return 'session.login';
  if (read('forms.download-data') !== undefined) return 'session.download-data-screen';
  return homeGroup();
}

function Screens({ first }: { readonly first: RouteName }) {
  // A hidden Activity renders its children without running their effects, so this waits until the
  // screens are really shown, even if they were drawn long before.
  useEffect(() => {
    NativeSplash.hide();
    tellFirstScreen();
    if (build.environment === 'dev') openAddress(Object.keys(stackRoutes));
  }, []);
  return (
    <>
      <FloodSensorModal />
      <NavigationContainer>
        <StackNavigator routes={stackRoutes} initialRouteName={first} />
      </NavigationContainer>
    </>
  );
}

/** Answers that are there at once would only interrupt what is drawn out of sight. */
const quickAnswerMs = 50;

/** The first screen is drawn out of sight while its data are on their way: then only what they change is left. */
function SplashAndScreens() {
  // A flag that isn't set yet counts as not loading.
  const isLoading = useRead('common.session.loading') === true;
  const first = useTracked(firstRoute);
  // Holds the route and flag last drawn. While the held flag is true, a change of either replaces
  // both, during rendering, so React starts over before it draws the old route. The render that
  // sees loading end stores false, and after that nothing is replaced: signing out later makes
  // firstRoute answer session.login, but the navigation isn't rebuilt.
  const [drawn, draw] = useState({ first, isLoading });
  // Where people begin may show only now; once they have begun, it is theirs where they go.
  if (drawn.isLoading && (first !== drawn.first || !isLoading)) draw({ first, isLoading });
  // Turns true 50 ms after mounting and stays so. If loading ends sooner, the screens are mounted
  // visible straight away and never drawn hidden.
  const [isWaiting, setWaiting] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setWaiting(true), quickAnswerMs);
    return () => clearTimeout(timer);
  }, []);
  // The key mounts the navigation anew when the first route changes during loading, as the route
  // is handed over only as an initial one.
  return (
    <>
      {(isWaiting || !isLoading) && (
        <Activity mode={isLoading ? 'hidden' : 'visible'}>
          <Screens key={drawn.first} first={drawn.first} />
        </Activity>
      )}
      {isLoading && <SplashScreen />}
    </>
  );
}

/** They can come up over any screen. */
const dialogs = () => (
  <>
    <SavingDialog />
    <SaveFailedDialog />
    <ProgramsAtWork />
    <SmartWateringModals />
    <CommandModal />
    <AskedLinkModal />
    <SwitchDeviceModal />
    <NextDeviceModal />
    <GroupMoveModals />
  </>
);

/**
 * The boundary lies inside theme and safe area, so AppFailed can use both. The dialogs and
 * overlays stand beside the chat drawer, not in it.
 */
export function Root() {
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeProvider>
        <View {...outermost} style={{ flex: 1 }}>
          <StatusBar barStyle="light-content" />
          <ErrorBoundary fallbackComponent={AppFailed}>
            <ChatDrawer>
              <SplashAndScreens />
            </ChatDrawer>
            <Dialogs>{dialogs}</Dialogs>
            <SystemStatusOverlay />
            <ModalHost />
          </ErrorBoundary>
        </View>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
