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
  const days = getIntervalForMonth(useRead(smartLandscapeDescriptionPrefix) ?? {}, month);
  const spoken = days === undefined ? t('smart-attributes.schedule-adjustments.no-watering') : String(days);
  const first = now().set({ day: 1, month });
  return (
    <View
      accessible
      accessibilityLabel={`${format(first, 'LLLL')} ${spoken}`}
      style={['row', 'justify-between', { gap: 8 }]}
    >
      <Text style={['text-muted', 'flex-shrink-0']}>{format(first, 'LLL')}</Text>
      <Text style={['tabular', 'semibold']}>{days ?? '–'}</Text>
    </View>
  );
}

/** How many days lie between two waterings, month by month. */
export const MonthsIntervalDays = () => (
  <View style={['row', 'pv-10', { gap: 32 }]}>
    {halves.map(months => (
      <View key={months[0]} style={['flex-1', { gap: 6 }]}>
        {months.map(month => (
          <Month key={month} month={month} />
        ))}
      </View>
    ))}
  </View>
);
