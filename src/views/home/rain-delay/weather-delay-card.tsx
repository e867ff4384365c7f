/*
 * Draws a card while the device is in a rain delay, and nothing otherwise. The kind of the delay
 * picks the picture, and its cause decides between the words for that kind and those for a manual
 * delay. A delay that the forecast made also gets a link to the weather adjustments, for people
 * who may control the device.
 */
import { Text, TextButton, View } from '@/components/core';
import { getRainDelay, isInRainDelay } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { Picture } from '@/components/art/picture';
import { delayKind } from '@/data/home/rain-delay';
import { humanizeDuration } from '@/util/time';
import { mayControl } from '@/data/device/access';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface WeatherDelayCardProps {
  readonly device: DeviceRecord;
}

/** Why the programs wait, and for how much longer. A delay that the forecast made leads to how soon it does. */
export function WeatherDelayCard({ device }: WeatherDelayCardProps) {
  const t = useT();
  // Asked before the early return, because a hook has to run at every render, even when there is
  // no delay to show.
  const mayChange = useTracked(() => mayControl(device));
  if (!isInRainDelay(device)) return null;
  // Only the cause 'auto' counts as the forecast. Any other cause, or none, gets the manual words
  // and no link, though the picture still follows the kind.
  const isForecast = device.status?.rain_delay_cause === 'auto';
  const kind = delayKind(device);
  return (
    <View style={['card', 'bg-water-ground', 'no-shadow', { paddingVertical: 10 }]}>
      <View style={['row', 'align-center', { gap: 12 }]}>
        <Picture name={`${kind}-delay`} size={52} />
        <View style="flex-1">
          <Text style="h2">{t(`home-screen.delay.${isForecast ? kind : 'manual'}`)}</Text>
          <Text>{t('home-screen.delay.left', humanizeDuration({ hours: getRainDelay(device) }, 1))}</Text>
        </View>
      </View>
      {isForecast && mayChange && (
        <View style={['row', 'wrap', 'align-center', 'justify-between']}>
          <Text style="pv-7">{t('home-screen.change-delay-sensitivity')}</Text>
          <TextButton
            logId="weather-adjustments"
            textStyle="text-water"
            containerStyle={{ marginHorizontal: -10 }}
            onPress={() => navigate('my-tavlo.device-detail.weather-adjustments', { 'device-id': device.id })}
          >
            {t('device-details.weather-adjustments')}
          </TextButton>
        </View>
      )}
    </View>
  );
}
