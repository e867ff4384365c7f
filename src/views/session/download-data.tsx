/*
 * Waits for the first load of data and offers a way on when it fails. Coming to the screen runs
 * loadData and leaving it runs stopLoading, so loading is tied to the screen being in view.
 * Progress comes back through the stored value forms.download-data.state, which LoadingState turns
 * into one of three views.
 */
import { ActivityIndicator, Button, SafeAreaView, Screen, Text, TextButton, View } from '@/components/core';
import { LogoutModal, logOutOrAsk } from '@/views/modals/logout-modal';
import { loadData, stopLoading } from '@/data/session';
import { NearbyButton } from '@/components/bluetooth/nearby-button';
import { Picture } from '@/components/art/picture';
import { logInAgain } from '@/data/session/login-over';
import { startOver } from '@/lib/navigation';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** The step under way, or what to do when the garden could not be loaded. */
function LoadingState() {
  const t = useT();
  // The stored state doubles as the text key: t(state) is what people read in all three branches.
  // A new state therefore needs a translation, and without a branch of its own it shows as
  // progress with the spinner.
  const state = useRead('forms.download-data.state');
  if (state === 'session.not-loaded') {
    return (
      <View accessibilityRole="alert" style={['card', { gap: 16 }]}>
        <Text style={['base-text', 'text-center']}>{t(state)}</Text>
        <Button onPress={loadData}>{t('try-again')}</Button>
        <NearbyButton look="outline" onStart={() => startOver('sprinkler-timer')} />
      </View>
    );
  }
  // Here the button calls logInAgain in place of loadData, because the session has to be renewed
  // before loading can work.
  if (state === 'session.login-over') {
    return (
      <View accessibilityRole="alert" style={['card', { gap: 16 }]}>
        <Text style={['base-text', 'text-center']}>{t(state)}</Text>
        <Button onPress={logInAgain}>{t('session.log-in-again')}</Button>
        <NearbyButton look="outline" onStart={() => startOver('sprinkler-timer')} />
      </View>
    );
  }
  return (
    <>
      <Text style={['base-text', 'text-white', 'text-center', 'text-shadow']}>
        {t('session.download-data.please-wait')}
      </Text>
      <ActivityIndicator color="white" />
      <Text style={['text-white', 'text-center', 'text-shadow']}>{t(state)}</Text>
    </>
  );
}

/** Waits with people who have just logged in until their garden is there. */
export function DownloadDataScreen() {
  // The log-out button and its modal stand outside LoadingState, so they stay mounted and usable
  // whichever of its views is showing.
  const t = useT();
  return (
    <Screen focus={loadData} blur={stopLoading} style="bg-ink">
      <Picture name="launch-screen" crop style="absolute-fill" />
      <SafeAreaView style={['flex-1', 'align-center', 'ph-16']}>
        <View style={['flex-1', 'center-center', { gap: 16, maxWidth: 400 }]}>
          <Text accessibilityRole="header" style={['h1', 'text-white', 'text-shadow']}>
            {t('session.welcome-to-tavlo')}
          </Text>
          <LoadingState />
        </View>
        <TextButton logId="LogOutAbortDownloadAllData" textStyle="text-white" onPress={logOutOrAsk}>
          {t('log-out')}
        </TextButton>
      </SafeAreaView>
      <LogoutModal losesEdits />
    </Screen>
  );
}
