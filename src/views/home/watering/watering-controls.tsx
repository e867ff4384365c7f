import { OutlineButton, RedButton, View } from '@/components/core';
import { skipZone, stopWatering } from '@/data/command/water';
import { RainDelayControls } from '../rain-delay/rain-delay-controls';
import { mayOnlyLook } from '@/data/device/access';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/** What people can do while the device waters, and who may only look, too: Stop stays where it is, whatever else is open. */
export function WateringControls({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const isFixed = useTracked(() => mayOnlyLook(deviceId));
  return (
    <>
      <View style={['row', { gap: 12 }]}>
        {!isFixed && (
          <OutlineButton
            containerStyle="flex-1"
            style="ph-4"
            logId="HomeSkip"
            onPress={() => void skipZone(deviceId)}
          >
            {t('home.skip-zone')}
          </OutlineButton>
        )}
        <RedButton containerStyle="flex-1" logId="HomeStop" onPress={() => void stopWatering(deviceId)}>
          {t('stop')}
        </RedButton>
      </View>
      <RainDelayControls deviceId={deviceId} />
    </>
  );
}
