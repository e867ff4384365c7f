import { Text, View } from '@/components/core';
import { MovingPicture } from '@/components/art/moving-picture';
import { useT } from '@/locales/core';

/** The device tells how it is, but can be told something only from near by. */
export function BluetoothNotice() {
  const t = useT();
  return (
    <View style={['row', 'align-center', { gap: 12 }]}>
      <MovingPicture name="warning" size={44} />
      <Text style="flex-1">{t('home-screen.pdg-notice')}</Text>
    </View>
  );
}
