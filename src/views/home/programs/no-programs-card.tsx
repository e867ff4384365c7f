import { Icon, Text, View } from '@/components/core';
import type { DeviceRecord } from '@/schema/device';
import { HomeScreenCard } from './home-screen-card';
import { Picture } from '@/components/art/picture';
import { navigate } from '@/navigators/core';
import { useT } from '@/locales/core';

/** Smart watering decides by itself when there is something to do. */
const isLeftToSmartWatering = ({ zones = [], status }: DeviceRecord) =>
  status?.run_mode === 'auto' && zones.some(zone => zone.smart_watering_enabled);

/** Nothing is going to be watered. */
export function NoProgramsCard({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const isSmart = isLeftToSmartWatering(device);
  return (
    <HomeScreenCard
      title={t('scheduled-programs')}
      logId="no-programs"
      onPress={() => navigate('programs.core')}
    >
      <View style={['row', 'align-center', { gap: 12 }]}>
        {isSmart ? (
          <Icon name="lightbulb" style={['icon-fs-50', 'color-smart-blue']} accessibilityLabel="" />
        ) : (
          <Picture name="programs" size={56} />
        )}
        <Text style={['base-text', 'flex-1']}>
          {t(isSmart ? 'programs.no-smart-program' : 'programs.no-programs-scheduled')}
        </Text>
      </View>
    </HomeScreenCard>
  );
}
