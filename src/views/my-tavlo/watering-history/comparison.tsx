/*
 * Shows totals as large numbers: volume and minutes for a single day, or two columns that set a
 * period beside the same one a year earlier. totalsOf reduces the water use of a period to three
 * plain numbers, and Total writes each with its unit. The change in percent appears only in the
 * column of the current year, and only once both years are known, as a partial sum would give a
 * misleading figure.
 */
import {
  type HistoryView,
  formatDateInPeriod,
  getPercentChange,
  volumeLabel,
  volumeValue,
} from '@/data/watering-history/state';
import { Text, View } from '@/components/core';
import { useT, wholeNumber } from '@/locales/core';
import type { PeriodWaterUse } from '@/data/watering-history/period-water-use';
import type { TextKey } from '@/locales/core';
import { sumOfStations } from '@/data/watering-history/figures';

interface TotalProps {
  readonly value: number;
  readonly unit: TextKey;
  /** What it is compared with. */
  readonly earlier?: number;
  readonly isMuted?: boolean;
}

function Total({ value, unit, earlier, isMuted = false }: TotalProps) {
  const t = useT();
  // Undefined without an earlier value, and then no percentage is drawn. A rise gets its plus sign
  // below; a fall brings its own minus.
  const change = earlier === undefined ? undefined : getPercentChange(value, earlier);
  return (
    <View style={['row', 'justify-between', 'pv-10']}>
      <View style="flex-shrink-1">
        <Text style={['fs-22', 'bold', 'tabular', isMuted && 'text-muted']}>
          {value === 0 ? '–' : wholeNumber(value)}
        </Text>
        <Text style="caption">{t(unit, Math.round(value))}</Text>
      </View>
      {change !== undefined && (
        <Text style={['semibold', 'tabular']}>
          {t('percent-format', `${change > 0 ? '+' : ''}${change}`)}
        </Text>
      )}
    </View>
  );
}

const totalsOf = ({ total, daysWatered }: PeriodWaterUse) => {
  // A period without watering may have no sums: the minutes then count as 0, while the volume goes
  // through volumeValue, which turns gallons into the unit on display.
  const { run_time = 0, water_volume_gal } = sumOfStations(total);
  return { volume: volumeValue(water_volume_gal), daysWatered, run_time };
};

/**
 * The names are keys of what totalsOf returns, and of the zeros in "nothing". The units are
 * functions, so that volumeLabel is asked on each render and not once when the module loads.
 */
const figures = [
  { name: 'volume', unit: volumeLabel },
  { name: 'daysWatered', unit: () => 'days-watered' },
  { name: 'run_time', unit: () => 'history.minutes' },
] as const satisfies readonly { readonly name: string; readonly unit: () => TextKey }[];

const nothing = { volume: 0, daysWatered: 0, run_time: 0 };

/** What was watered in a day, all in all. */
export function DailyTotals({ thisYear }: HistoryView) {
  const { volume, run_time } = totalsOf(thisYear);
  return (
    <View style={['card', 'row', 'pv-4', { gap: 24 }]}>
      <View style="flex-1">
        <Total value={volume} unit={volumeLabel()} />
      </View>
      <View style="flex-1">
        <Total value={run_time} unit="history.minutes" />
      </View>
    </View>
  );
}

interface PeriodTotalsProps {
  readonly view: HistoryView;
  /** A sum that still grows would be compared with. */
  readonly isEarlierComing: boolean;
  /** Both years have been loaded whole. */
  readonly areKnown: boolean;
}

/** The period beside the same one of the year before. */
export function PeriodTotals({ view, isEarlierComing, areKnown }: PeriodTotalsProps) {
  const { period, date, thisYear, lastYear } = view;
  // While the earlier year is still coming in, its column holds zeros, which Total writes as
  // dashes, rather than sums that would keep changing.
  const before = isEarlierComing ? nothing : totalsOf(lastYear);
  // Earlier year first, as in the chart. The field "earlier" does two jobs: it holds what to
  // compare with, and its absence marks the muted column.
  const columns = [
    { use: before, of: date.minus({ years: 1 }), earlier: undefined },
    { use: totalsOf(thisYear), of: date, earlier: before },
  ];
  return (
    <View style={['card', 'row', { gap: 24 }]}>
      {columns.map(({ use, of, earlier }) => (
        <View key={of.year} style="flex-1">
          <Text style={['pb-7', earlier ? 'semibold' : 'text-muted']}>{formatDateInPeriod(of, period)}</Text>
          {figures.map(({ name, unit }) => (
            <View key={name} style={['border-top-1', 'border-top-line']}>
              <Total
                value={use[name]}
                unit={unit()}
                earlier={areKnown ? earlier?.[name] : undefined}
                isMuted={!earlier}
              />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}
