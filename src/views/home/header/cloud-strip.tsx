import { ActivityIndicator, Text, View } from '@/components/core';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** Lies over the top of home while the app has no connection to the cloud. */
export function CloudStrip() {
  const t = useT();
  const state = useRead('sockets.websocket.core-websocket.connection-state');
  if (state === 'connected') return null;
  return (
    <View pointerEvents="none" style={['row', 'center-center', 'bg-selected', 'p-4', { gap: 8 }]}>
      <ActivityIndicator size="small" />
      <Text accessibilityLiveRegion="polite" style="fs-13">
        {t('home.connecting-to-tavlo-servers')}
      </Text>
    </View>
  );
}
