/*
 * Draws the heading above the cards of a day. The date is written out from the day's number, while
 * the device serves the retry and the question of overlapping programs. Weather is handed in by
 * the parent, and without it the card is left out.
 */
import { Notice, Text, TextButton, View } from '@/components/core';
import { dateOfDay, fetchMonth } from '@/data/calendar';
import type { DayWeather } from '@/schema/records';
import type { DeviceRecord } from '@/schema/device';
import { OverlappingPrograms } from './overlapping-programs';
import { WeatherCard } from './weather-card';
import { capitalize } from '@/util/strings';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

interface DayHeaderProps {
  readonly device: DeviceRecord;
  readonly day: number;
  readonly weather: DayWeather | undefined;
}

/** Which day the cards below are about, and its weather. */
export function DayHeader({ device, day, weather }: DayHeaderProps) {
  const t = useT();
  // An unset value counts as complete, so the warning needs an explicit true. The retry fetches
  // the month without waiting for it; the notice goes when this value changes.
  const isIncomplete = useRead('forms.calendar.incomplete?') === true;
  return (
    <View style={['ph-16', 'pt-16', { gap: 12, paddingBottom: 12 }]}>
      {isIncomplete && (
        <View>
          <Notice look="warning">{t('calendar.incomplete')}</Notice>
          <TextButton onPress={() => void fetchMonth(device)}>{t('try-again')}</TextButton>
        </View>
      )}
      <Text accessibilityRole="header" style={['h2', 'ph-4']}>
        {capitalize(
          dateOfDay(day).toLocaleString({ weekday: 'long', month: 'long', day: 'numeric', year: 'numeric' }),
        )}
      </Text>
      <OverlappingPrograms device={device} />
      {weather && <WeatherCard weather={weather} />}
    </View>
  );
}
