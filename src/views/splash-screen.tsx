import * as NativeSplash from 'expo-splash-screen';
import { ActivityIndicator, Button, SafeAreaView, Text, View } from '@/components/core';
import { useEffect, useState } from 'react';
import { NearbyButton } from '@/components/bluetooth/nearby-button';
import { Picture } from '@/components/art/picture';
import { appLaunchSetup } from '@/data/app-launch';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** Most starts are over by then: they go from the phone's own launch picture straight to the first screen. */
const longStartMs = 500;

/** Where the network is weak a start can take for ever, and the timer may be right there. */
const veryLongStartMs = 5_000;

function useIsOver(ms: number): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return isOver;
}

function NetworkDisconnectedOrActivityIndicator() {
  const t = useT();
  const isVeryLong = useIsOver(veryLongStartMs);
  if (useRead('common.network-connected') !== false) {
    return (
      <View style={{ gap: 32 }}>
        <ActivityIndicator color="white" />
        {isVeryLong && <NearbyButton />}
      </View>
    );
  }
  return (
    <View accessibilityRole="alert" style={['card', 'mh-16', { gap: 16, maxWidth: 400 }]}>
      <Text style={['base-text', 'text-center']}>{t('splash.unable-to-load-data')}</Text>
      <Button onPress={() => void appLaunchSetup()}>{t('retry')}</Button>
      <NearbyButton look="outline" />
    </View>
  );
}

/** What people see while the app fetches what their home needs. */
export function SplashScreen() {
  const isLong = useIsOver(longStartMs);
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
