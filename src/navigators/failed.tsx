import {
  Button,
  ErrorBoundary,
  Failure,
  type FallbackProps,
  HeaderBackButton,
  Nothing,
  Screen,
  View,
} from '@/components/core';
import { WaterDrop } from '@/components/buttons/water-drop';
import { mayBeWatering } from '@/data/water';
import { stopButton } from '@/components/sprinkler-timer/stop-button';
import { testsOn } from '@/data/zones/tests';
import { useNavigation } from '@react-navigation/native';
import { useNow } from '@/components/live';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** In place of a bar that can't be drawn: the way back, and to water that runs. */
export function PlainBar() {
  const navigation = useNavigation();
  return (
    <View style={['nav.header-style', { paddingTop: useSafeAreaInsets().top }]}>
      <View style={['row', 'align-center', 'p-4', { minHeight: 52 }]}>
        {navigation.canGoBack() && <HeaderBackButton onPress={() => navigation.goBack()} />}
        <View style="flex-1" />
        <ErrorBoundary fallbackComponent={Nothing}>
          <WaterDrop />
        </ErrorBoundary>
      </View>
    </View>
  );
}

interface FailedScreenProps extends FallbackProps {
  /** The device whose water the screen itself stops: the drop in its bar leaves that to it. */
  readonly stops: string | undefined;
}

function StopButton({ deviceId }: { readonly deviceId: string }) {
  const mayWater = useNow(() => mayBeWatering(deviceId));
  const { label, ...button } = stopButton(deviceId);
  return (
    mayWater && (
      <View style="p-20">
        <Button {...button}>{label}</Button>
      </View>
    )
  );
}

/**
 * In place of a screen that can't be drawn. People are there as on any other, so that its bar and the tabs lead on, and
 * leave no water of a test behind.
 */
export const FailedScreen = ({ stops, ...failure }: FailedScreenProps) => (
  <Screen beforeRemove={() => void (stops !== undefined && testsOn(stops).leave())}>
    <Failure {...failure} />
    <ErrorBoundary fallbackComponent={Nothing}>
      {stops !== undefined && <StopButton deviceId={stops} />}
    </ErrorBoundary>
  </Screen>
);

/** The same for a screen that has a bar of its own. */
export const FailedPage = (props: FallbackProps) => (
  <Screen>
    <PlainBar />
    <Failure {...props} />
  </Screen>
);
