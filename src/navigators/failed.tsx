import {
  ErrorBoundary,
  Failure,
  type FallbackProps,
  HeaderBackButton,
  Nothing,
  Screen,
  View,
} from '@/components/core';
import { WaterDrop } from '@/components/buttons/water-drop';
import { useNavigation } from '@react-navigation/native';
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

/** In place of a screen that can't be drawn. People are there as on any other, so that its bar and the tabs lead on. */
export const FailedScreen = (props: FallbackProps) => (
  <Screen>
    <Failure {...props} />
  </Screen>
);

/** The same for a screen that has a bar of its own. */
export const FailedPage = (props: FallbackProps) => (
  <Screen>
    <PlainBar />
    <Failure {...props} />
  </Screen>
);
