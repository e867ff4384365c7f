import { ActivityIndicator, SpokenText, View } from '@/components/core';
import { useIsCutOff } from './use-connection';
import { useT } from '@/locales/core';

/** Shows while the app has no connection to the cloud, unless a link of its own leads to the device. */
export function CloudStrip({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  return (
    useIsCutOff(deviceId) && (
      <View pointerEvents="none" style={['row', 'center-center', 'bg-selected', 'p-4', { gap: 8 }]}>
        <ActivityIndicator size="small" />
        <SpokenText style={['fs-13', 'semibold']}>{t('home.connecting-to-tavlo-servers')}</SpokenText>
      </View>
    )
  );
}
