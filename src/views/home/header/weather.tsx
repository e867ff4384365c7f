/*
 * Shows today's sky and temperatures for a device, taken from the asset that is stored for today.
 * Without weather in that asset nothing is drawn; a single missing temperature only shortens the
 * text.
 */
import { Text, View } from '@/components/core';
import { WeatherIcon, weatherPicture } from '@/components/svg';
import { readDevice, useTracked } from '@/db/core';
import { t as textOf, units, useT } from '@/locales/core';
import { todaysDeviceAsset } from '@/data/device-assets';

/**
 * Rounds after the conversion, not before, so that no error is carried into the shown degrees.
 * Undefined stays undefined, which lets the caller drop it.
 */
const degrees = (fahrenheit: number | undefined) =>
  fahrenheit === undefined
    ? undefined
    : textOf('degree-format', Math.round(units('units/f:c', fahrenheit)[1]));

function weatherToday(deviceId: string) {
  const weather = todaysDeviceAsset(readDevice(deviceId))?.weather;
  return (
    weather && { sky: weather.weather, high: degrees(weather.temp_high), low: degrees(weather.temp_low) }
  );
}

/** Today's weather where the device waters. */
export function Weather({ deviceId }: { readonly deviceId: string }) {
  const t = useT();
  const weather = useTracked(() => weatherToday(deviceId));
  if (weather === undefined) return null;
  const { sky, high, low } = weather;
  // With both known this reads "high / low"; with one, that one alone without a slash; with none
  // it is empty, and the label below then leaves it out together with its comma.
  const temperatures = [high, low].filter(text => text !== undefined).join(' / ');
  const picture = weatherPicture(sky);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={[t(picture), temperatures].filter(Boolean).join(', ')}
      style={['row', 'align-center', { gap: 6 }]}
    >
      <WeatherIcon weather={sky} size={22} />
      <Text style={['fs-13', 'text-header-muted', 'tabular']}>{temperatures}</Text>
    </View>
  );
}
