import * as NativeSplash from 'expo-splash-screen';
import { ActivityIndicator, Button, SafeAreaView, Text, View } from '@/components/core';
import { useEffect, useState } from 'react';
import { Picture } from '@/components/art/picture';
import { appLaunchSetup } from '@/data/app-launch';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** Most starts are over by then: they go from the phone's own launch picture straight to the first screen. */
const longStartMs = 500;

function NetworkDisconnectedOrActivityIndicator() {
  const t = useT();
  if (useRead('common.network-connected') !== false) {
    return <ActivityIndicator color="white" accessibilityLabel={t('please-wait')} />;
  }
  return (
    <View accessibilityRole="alert" style={['card', 'mh-16', { gap: 16, maxWidth: 400 }]}>
      <Text style={['base-text', 'text-center']}>{t('splash.unable-to-load-data')}</Text>
      <Button onPress={() => void appLaunchSetup()}>{t('retry')}</Button>
    </View>
  );
}

/** What people see while the app fetches what their home needs. */
export function SplashScreen() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), longStartMs);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (isLong) NativeSplash.hide();
  }, [isLong]);

  return (
    <View role="main" style={['flex-1', 'bg-ink']}>
      {isLong && (
        <>
          <Picture name="launch-screen" crop style="absolute-fill" />
          <SafeAreaView style={['flex-1', 'align-center']}>
            <View style={['flex-5', 'justify-end']}>
              <Picture name="tavlo-logo-white" size={180} />
            </View>
            <View style={['flex-5', 'justify-center']}>
              <NetworkDisconnectedOrActivityIndicator />
            </View>
          </SafeAreaView>
        </>
      )}
    </View>
  );
}
