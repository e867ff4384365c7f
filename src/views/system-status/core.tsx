import { Button, Modal, OutlineButton, SafeAreaView, ScrollView, Text, View } from '@/components/core';
import { checkSystemStatus, isSystemStatusWait } from '@/data/system-status';
import { message, title } from './texts';
import { read, useRead } from '@/db/core';
import { NearbyButton } from '@/components/bluetooth/nearby-button';
import { Picture } from '@/components/art/picture';
import type { SystemStatus } from '@/schema/records';
import { appLaunchSetup } from '@/data/app-launch';
import { navigate } from '@/lib/navigation';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** Asks again; once nobody has to wait any more, a start that had to goes on. Resolves with whether all is well. */
async function retry(): Promise<boolean> {
  const status = await checkSystemStatus({ seconds: 10 });
  if (read('common.session.loading') === true && !isSystemStatusWait()) void appLaunchSetup();
  return status?.status === 'ok';
}

async function logIn(): Promise<void> {
  if (await retry()) navigate('session.login');
}

/**
 * Covers the app while the cloud asks people to wait, and says why and for how long. Whose garden is known puts it
 * aside: the timer may still be reached, and water that runs has to be stopped.
 */
export function SystemStatusOverlay() {
  const t = useT();
  const url = useRead('config.system-status-url') ?? '';
  const status = useRead('common.session.system-status');
  const isLoading = useRead('common.session.loading') === true;
  const isHomeKnown = useRead('common.session.user_id') !== undefined && !isLoading;
  const [aside, setAside] = useState<SystemStatus['status']>();
  if (url === '' || status === undefined || !isSystemStatusWait(status)) {
    if (aside !== undefined) setAside(undefined);
    return null;
  }
  if (aside === status.status && !isLoading) return null;
  const putAside = () => setAside(status.status);
  const goHome = () => {
    putAside();
    navigate('home.core');
  };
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
              {isLoading && <NearbyButton look="outline" onStart={putAside} />}
              {!isLoading && (
                <OutlineButton onPress={isHomeKnown ? goHome : () => void logIn()}>
                  {t(isHomeKnown ? 'home' : 'log-in')}
                </OutlineButton>
              )}
            </View>
          </ScrollView>
        </SafeAreaView>
      </View>
    </Modal>
  );
}
