/*
 * Lists the zones of a device with the water each one got in the period, a bar for comparison and
 * the time of its last watering. WaterUsedByZone looks up the last waterings of all zones once and
 * hands each row its own; the row takes its amount from the totals of the current year. A press on
 * a row opens the history of that zone, and the link beside the title switches all figures between
 * minutes and volume.
 */
import {
  type HistoryView,
  amountOf,
  percentOf,
  toggleReportBy,
  volumeLabel,
} from '@/data/watering-history/state';
import { Pressable, Section, SectionTitle, Text, View } from '@/components/core';
import { isUnheard, zoneTextNumberName } from '@/data/device';
import type { DeviceRecord } from '@/schema/device';
import { formatWhen } from '@/util/time';
import { isHistoryKnown } from '@/data/watering-history/load';
import { lastWateredAt } from '@/data/watering-history/zone-history';
import { maxOfTotals } from '@/data/watering-history/figures';
import { navigate } from '@/lib/navigation';
import { unitOf } from './unit';
import { useAmountText } from './amount';
import { useT } from '@/locales/core';
import { useTracked } from '@/db/core';

interface ZoneTotalProps {
  readonly device: DeviceRecord;
  /**
   * The number of the zone: it finds the totals and the name, and goes along to the history of the
   * zone.
   */
  readonly station: number;
  /**
   * Undefined if no watering of the zone was found, which may also mean that the history isn't
   * complete.
   */
  readonly lastAt: string | undefined;
  readonly view: HistoryView;
}

function ZoneTotal({ device, station, lastAt, view }: ZoneTotalProps) {
  const t = useT();
  const { reportBy, thisYear } = view;
  // Asks for the whole history and not just the period, because the last watering is looked up
  // regardless of the date in view. Only then may a zone without one be called not watered; until
  // then it says unknown.
  const isWhole = useTracked(() => !isUnheard(device) && isHistoryKnown(device.id));
  const { stations } = thisYear.total;
  // As with the programs, the bar is relative to maxOfTotals, and a zone without totals counts as
  // 0.
  const share = percentOf(stations?.[station]?.[reportBy] ?? 0, maxOfTotals(stations, reportBy));
  const amount = useAmountText(device, view)(amountOf(stations?.[station], reportBy));
  return (
    <Pressable
      logId="zone-total"
      onPress={() => navigate('my-tavlo.watering-history.zone-history', { 'device-id': device.id, station })}
      style={['pv-10', { gap: 4 }]}
    >
      <View style={['row', 'justify-between', { gap: 12 }]}>
        <Text style={['semibold', 'flex-1']}>{zoneTextNumberName(device, station)}</Text>
        <Text style={['semibold', 'tabular']}>{`${amount} ${t(unitOf(reportBy))}`}</Text>
      </View>
      <Text style="caption">
        {lastAt === undefined
          ? t(isWhole ? 'zone.not-watered' : 'unknown')
          : t('zone.last-watered-colon', formatWhen(lastAt, device))}
      </Text>
      <View style={['bg-track', 'overflow-hidden', { height: 6, borderRadius: 3 }]}>
        <View style={['bg-water-fill', { width: `${share}%`, height: '100%' }]} />
      </View>
    </Pressable>
  );
}

interface WaterUsedByZoneProps {
  readonly device: DeviceRecord;
  readonly view: HistoryView;
}

/** The share of each zone in the water; a press tells when it was watered. */
export function WaterUsedByZone({ device, view }: WaterUsedByZoneProps) {
  const t = useT();
  // Keyed by station; a zone that isn't in there gets undefined.
  const lastAt = useTracked(() => lastWateredAt(device));
  const { reportBy } = view;
  return (
    <View style={{ gap: 8 }}>
      <View style={['row', 'align-baseline', 'justify-between']}>
        <SectionTitle>{t('my-tavlo.watering-history.water-used-by-zone')}</SectionTitle>
        <Pressable fades logId="report-by" onPress={() => toggleReportBy(reportBy)}>
          <Text style={['semibold', 'text-water']}>
            {t(reportBy === 'run_time' ? `history.show-${volumeLabel()}` : 'history.show-minutes')}
          </Text>
        </Pressable>
      </View>
      <Section style="pv-4">
        {device.zones?.map(({ station }) => (
          <ZoneTotal
            key={station}
            device={device}
            station={station}
            lastAt={lastAt.get(station)}
            view={view}
          />
        ))}
      </Section>
    </View>
  );
}
