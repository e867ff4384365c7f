/*
 * Holds two separate pieces about a weather delay: a row with a picture and a text, and a footer
 * with a button to the settings. The row takes its wording ready-made and works out only the
 * picture, from the kind of delay that the device has.
 */
import { OutlineButton, Text, View } from '@/components/core';
import type { DeviceRecord } from '@/schema/device';
import { Picture } from '@/components/art/picture';
import type { StyleRef } from '@/styles/theme';
import { delayKind } from '@/data/home/rain-delay';
import { navigate } from '@/navigators/core';
import { useT } from '@/locales/core';

/**
 * The kind of delay becomes part of the picture's name, so a new kind needs a picture named after
 * it. The optional style comes after the row's own.
 */
interface WeatherDelayProps {
  readonly device: DeviceRecord;
  readonly text: string;
  readonly style?: StyleRef;
}

/** The weather that holds the water back, and for how long. */
export const WeatherDelay = ({ device, text, style }: WeatherDelayProps) => (
  <View style={['row', 'align-center', { gap: 12 }, style]}>
    <Picture name={`${delayKind(device)}-delay`} size={56} />
    <Text style={['base-text', 'flex-1']}>{text}</Text>
  </View>
);

/** Leads to how soon the forecast holds watering back. */
export function WeatherDelayFooter({ device }: Pick<WeatherDelayProps, 'device'>) {
  const t = useT();
  return (
    <View style={{ gap: 10 }}>
      <Text style="text-muted">{t('home-screen.change-delay-sensitivity')}</Text>
      <OutlineButton
        logId="WeatherAdjustments"
        onPress={() => navigate('my-tavlo.device-detail.weather-adjustments', { 'device-id': device.id })}
      >
        {t('device-details.weather-adjustments')}
      </OutlineButton>
    </View>
  );
}
