import { OutlineButton, RedButton, View } from '@/components/core';
import { skipZone, stopWatering } from './actions';
import { useT } from '@/locales/core';

interface WateringButtonsProps {
  readonly deviceId: string;
}

/** What people can do while the device waters. Both buttons stay where they are, whatever else is open. */
export function WateringButtons({ deviceId }: WateringButtonsProps) {
  const t = useT();
  return (
    <View style={['row', { gap: 12 }]}>
      <OutlineButton
        containerStyle="flex-1"
        style="ph-4"
        logId="HomeSkip"
        onPress={() => void skipZone(deviceId)}
      >
        {t('home.skip-zone')}
      </OutlineButton>
      <RedButton containerStyle="flex-1" logId="HomeStop" onPress={() => void stopWatering(deviceId)}>
        {t('stop')}
      </RedButton>
    </View>
  );
}
