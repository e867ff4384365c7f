import { Button, Modal, OutlineButton, SafeAreaView, ScrollView, Text, View } from '@/components/core';
import { checkSystemStatus, isSystemStatusWait } from '@/data/system-status';
import { isSignedIn, read, useRead } from '@/db/core';
import { message, title } from './texts';
import { Picture } from '@/components/art/picture';
import { appLaunchSetup } from '@/data/app-launch';
import { navigate } from '@/navigators/core';
import { useT } from '@/locales/core';

/** Asks again; once nobody has to wait any more, a start that had to goes on. Resolves with whether all is well. */
async function retry(): Promise<boolean> {
  const status = await checkSystemStatus({ seconds: 10 });
  if (read('common.session.loading') === true && !isSystemStatusWait()) void appLaunchSetup();
  return status?.status === 'ok';
}

async function goOn(): Promise<void> {
  if (await retry()) navigate(isSignedIn() ? 'home.core' : 'session.login');
}

/** Covers the app while the cloud asks people to wait, and says why and for how long. */
export function SystemStatusOverlay() {
  const t = useT();
  const url = useRead('config.system-status-url') ?? '';
  const status = useRead('common.session.system-status');
  const userId = useRead('common.session.user_id');
  if (url === '' || status === undefined || !isSystemStatusWait(status)) return null;
  return (
    <Modal visible onRequestClose={() => {}} accessibilityLabel={title(status)}>
      <View style={['flex-1', 'bg-ink']}>
        <Picture name="launch-screen" crop style="absolute-fill" />
        <View style={['absolute-fill', 'bg-black', { opacity: 0.6 }]} />
        <SafeAreaView style="flex-1">
          <ScrollView contentContainerStyle={['flex-grow-1', 'center-center', 'p-20', { gap: 20 }]}>
            <Text accessibilityRole="header" style={['h1', 'text-white']}>
              {title(status)}
            </Text>
            <Text style={['base-text', 'text-white', 'text-center', { maxWidth: 400 }]}>
              {message(status)}
            </Text>
            <View style={['w-100%', { gap: 10, maxWidth: 320 }]}>
              <Button onPress={() => void retry()}>{t('retry')}</Button>
              <OutlineButton onPress={() => void goOn()}>
                {t(userId === undefined ? 'log-in' : 'home')}
              </OutlineButton>
            </View>
          </ScrollView>
        </SafeAreaView>
      </View>
    </Modal>
  );
}
