/*
 * Shows a strip of cards that scrolls sideways, one for each program slot and one for manual
 * watering, with the amount as a number and as a filled bar. Every card takes its figures from the
 * totals of the current year in the view, in the measure that reportBy names. A slot without
 * figures keeps its card, with an empty bar.
 */
import { type HistoryView, amountOf, percentOf } from '@/data/watering-history/state';
import { ScrollView, SectionTitle, Text, View } from '@/components/core';
import { findOneProgram, getProgramName } from '@/data/program';
import type { DeviceRecord } from '@/schema/device';
import { ProgramCircle } from '@/components/svg';
import { maxOfTotals } from '@/data/watering-history/figures';
import { unitOf } from './unit';
import { useAmountText } from './amount';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

/**
 * Both the order of the cards and the keys under which the totals of the programs are looked up.
 */
const slots = ['a', 'b', 'c', 'd', 'e', 'manual'] as const;

interface ProgramCardProps {
  readonly device: DeviceRecord;
  readonly slot: (typeof slots)[number];
  readonly view: HistoryView;
}

function ProgramCard({ device, slot, view }: ProgramCardProps) {
  const t = useT();
  const { reportBy, thisYear } = view;
  // Gives a function that writes the amount, with a dash instead of 0 as long as the period isn't
  // fully known.
  const amountText = useAmountText(device, view);
  // Where no record of the program is found, a bare one with just the slot stands in, so that
  // getProgramName still has something to name.
  const name = useTracked(() =>
    slot === 'manual' ? t('manual') : getProgramName(findOneProgram(device.id, slot) ?? { program: slot }),
  );
  const { programs } = thisYear.total;
  const value = programs?.[slot]?.[reportBy] ?? 0;
  // The bar is measured against maxOfTotals of the programs and not against their sum, so the bars
  // of all cards needn't add up to 100%.
  const share = percentOf(value, maxOfTotals(programs, reportBy));
  return (
    <View accessible style={['card', 'row', { gap: 14, minWidth: 180, maxWidth: 240 }]}>
      <View
        style={['bg-track', 'overflow-hidden', 'justify-end', { width: 18, height: 76, borderRadius: 6 }]}
      >
        <View style={['bg-water-fill', { height: `${share}%` }]} />
      </View>
      <View style={['flex-1', 'justify-between', { gap: 8 }]}>
        <Text style={['tabular', 'text-muted']}>
          <Text style={['fs-22', 'bold']}>{amountText(amountOf(programs?.[slot], reportBy))}</Text>{' '}
          {t(unitOf(reportBy))}
        </Text>
        <View style={['row', 'align-center', { gap: 8 }]}>
          <ProgramCircle program={slot} size={28} />
          <Text numberOfLines={2} style="semibold">
            {name}
          </Text>
        </View>
      </View>
    </View>
  );
}

/** The share of each program in the water. */
export function WaterUsedByProgram({ device, view }: Omit<ProgramCardProps, 'slot'>) {
  return (
    <View style={{ gap: 8 }}>
      <SectionTitle>{useT()('my-tavlo.watering-history.water-used-by-program')}</SectionTitle>
      <ScrollView
        horizontal
        focusable
        showsHorizontalScrollIndicator={false}
        style={{ marginHorizontal: -16 }}
        contentContainerStyle={['ph-16', 'pb-4', { gap: 12 }]}
      >
        {slots.map(slot => (
          <ProgramCard key={slot} device={device} slot={slot} view={view} />
        ))}
      </ScrollView>
    </View>
  );
}
