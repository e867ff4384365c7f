import { ActivityIndicator, Text, View } from '@/components/core';
import { useEffect, useState } from 'react';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** A connection that is back so soon needs no words. */
const patienceMs = 1_000;

function Strip() {
  const t = useT();
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), patienceMs);
    return () => clearTimeout(timer);
  }, []);
  if (!isDue) return null;
  return (
    <View pointerEvents="none" style={['row', 'center-center', 'bg-selected', 'p-4', { gap: 8 }]}>
      <ActivityIndicator size="small" />
      <Text accessibilityLiveRegion="polite" style={['fs-13', 'semibold']}>
        {t('home.connecting-to-tavlo-servers')}
      </Text>
    </View>
  );
}

/** Shows while the app has no connection to the cloud. */
export function CloudStrip() {
  const state = useRead('sockets.websocket.core-websocket.connection-state');
  return state !== 'connected' && <Strip />;
}
