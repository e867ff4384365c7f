/*
 * Turns one day's weather record into a card, with the sky and the temperatures above and the
 * finer figures below. The figures are taken as unknown values: each passes through number before
 * it is rounded or formatted in units. A missing temperature shows dashes, while the other figures
 * fall back to 0. Widths grow with the system's font scale, so that large text wraps instead of
 * being squeezed.
 */
import { Text, View } from '@/components/core';
import { WeatherIcon, weatherPicture } from '@/components/svg';
import { tDecimals, units, useT } from '@/locales/core';
import type { DayWeather } from '@/schema/records';
import type { ReactNode } from 'react';
import { useRead } from '@/db/core';

/**
 * Text, null and other kinds become undefined, so that callers need to handle just one sort of
 * missing value.
 */
const number = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** "75°F" or "23.9°C". */
function degrees(fahrenheit: number | undefined): string {
  if (fahrenheit === undefined) return '---';
  // Asked just for the unit that the value will be shown in, because the number of decimals
  // depends on it: one for Celsius, none otherwise.
  const [unit] = units('units/f:c', fahrenheit);
  return tDecimals('units/f:c', fahrenheit, unit === 'units/c' ? 1 : 0);
}

/**
 * Both parts are joined into one accessibility label, so that a screen reader says them together.
 */
interface FigureProps {
  readonly label: string;
  readonly value: string;
}

const Temperature = ({ label, value }: FigureProps) => (
  <View accessible accessibilityLabel={`${label} ${value}`} style="align-center">
    <Text style="caption">{label}</Text>
    <Text style={['fs-22', 'bold', 'tabular']}>{value}</Text>
  </View>
);

const Figure = ({ label, value }: FigureProps) => (
  <View accessible accessibilityLabel={`${label} ${value}`} style={['row', 'justify-between', { gap: 8 }]}>
    <Text style="caption">{label}</Text>
    <Text style={['caption', 'semibold', 'tabular']}>{value}</Text>
  </View>
);

/** Columns share the width, so that their figures stand below each other; without room for two there is one. */
const Column = ({ children }: { readonly children: ReactNode }) => {
  // The basis is the width at which a column wraps. At a font scale of 1, two columns and the gap
  // of 24 need 130 + 24 + 130 = 284; at 2 they need 544, and on a narrower card the second goes
  // below.
  const fontScale = useRead('system.dimensions.fontScale') ?? 1;
  return <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: 130 * fontScale, gap: 4 }}>{children}</View>;
};

/** How the weather was, or is going to be. */
export function WeatherCard({ weather }: { readonly weather: DayWeather }) {
  const t = useT();
  const { weather: sky, temp_high, temp_low, precip_in, eto_in, humidity, wind_speed_mph } = weather;
  const fontScale = useRead('system.dimensions.fontScale') ?? 1;
  // Takes inches and shows two decimals in either unit; a missing value reads as 0, not as dashes.
  const depth = (inches: unknown) => tDecimals('units/in:cm', number(inches) ?? 0, 2);
  return (
    <View style={['card', { gap: 12 }]}>
      <View style={['row', 'wrap', 'align-center', { gap: 12 }]}>
        <WeatherIcon weather={sky} size={40} />
        <Text style={['h2', { flexGrow: 1, flexBasis: 75 * fontScale }]}>{t(weatherPicture(sky))}</Text>
        <View style={['row', { gap: 12 }]}>
          <Temperature label={t('calendar.high')} value={degrees(number(temp_high))} />
          <Temperature label={t('calendar.low')} value={degrees(number(temp_low))} />
        </View>
      </View>
      <View style={['row', 'wrap', { columnGap: 24, rowGap: 4 }]}>
        <Column>
          <Figure
            label={t('calendar.humidity')}
            value={t('percent-format', Math.round(number(humidity) ?? 0))}
          />
          <Figure
            label={t('calendar.wind')}
            value={tDecimals('units/mph:kph', number(wind_speed_mph) ?? 0, 0)}
          />
        </Column>
        <Column>
          <Figure label={t('calendar.precip')} value={depth(precip_in)} />
          <Figure label={t('calendar.eto')} value={depth(eto_in)} />
        </Column>
      </View>
    </View>
  );
}
