import { Icon } from '../icons/icon';
import { Pressable } from '../pressable';
import { View } from '../view';
import { push } from '@/lib/navigation';
import { read } from '@/db/core';
import { useNow } from '../live';
import { useT } from '@/locales/core';
import { wateringDeviceId } from '@/data/watering-status/running';

interface WaterDropProps {
  /** The device whose water can be stopped on the screen itself. */
  readonly besides?: string | undefined;
}

/**
 * Stands in every bar while a timer waters, and leads to where that can be stopped. Its place is kept free, so that
 * nothing moves when it comes or goes.
 */
export function WaterDrop({ besides }: WaterDropProps) {
  const t = useT();
  const id = useNow(() => wateringDeviceId(besides));
  const name = useNow(() => (id === undefined ? undefined : read(['records', 'devices', id, 'name'])));
  return (
    <View style={['align-center', { width: 28, height: 44, overflow: 'visible' }]}>
      {id !== undefined && (
        <Pressable
          fades
          logId="water-drop"
          accessibilityLabel={t('water-drop', name ?? t('your-timer'))}
          onPress={() => push('home.active-program-details', { device_id: id })}
          style="center-center"
        >
          <Icon name="drop" style="color-white" accessibilityLabel="" />
        </Pressable>
      )}
    </View>
  );
}
