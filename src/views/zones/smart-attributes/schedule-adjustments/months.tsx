import { Text, View } from '@/components/core';
import { format, now } from '@/util/time';
import { getIntervalForMonth, smartLandscapeDescriptionPrefix } from '@/data/landscape';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

const halves = [
  [1, 2, 3, 4, 5, 6],
  [7, 8, 9, 10, 11, 12],
];

/** One month with the days from one watering to the next. */
function Month({ month }: { readonly month: number }) {
  const t = useT();
  const landscape = useRead(smartLandscapeDescriptionPrefix) ?? {};
  const days = getIntervalForMonth(landscape, month);
  // As long as the cloud hasn't told how much a month dries the garden, nobody knows whether it needs water.
  const isKnown = landscape.monthly_eto?.[month - 1] !== undefined;
  const text = days ?? (isKnown ? t('smart-attributes.schedule-adjustments.no-watering') : '–');
  const first = now().set({ day: 1, month });
  return (
    <View
      accessible
      accessibilityLabel={`${format(first, 'LLLL')} ${text}`}
      style={['row', 'justify-between', { gap: 8 }]}
    >
      <Text style={['text-muted', 'flex-shrink-0']}>{format(first, 'LLL')}</Text>
      <Text style={['tabular', 'semibold', 'flex-shrink-1', 'text-right']}>{text}</Text>
    </View>
  );
}

/** How many days lie between two waterings, month by month. */
export const MonthsIntervalDays = () => (
  <View style={['row', 'pv-10', { gap: 20 }]}>
    {halves.map(months => (
      <View key={months[0]} style={['flex-1', { gap: 6 }]}>
        {months.map(month => (
          <Month key={month} month={month} />
        ))}
      </View>
    ))}
  </View>
);
