/*
 * Lists the waterings of one zone, grouped by day, with the time, duration and volume of each. The
 * title and the screen both find the device by the id in the route, so they need no data from the
 * page before. Waterings reads the days from the local records and refreshes them from the cloud
 * at the same time, so a list can be there before the load ends. Where the load is reported
 * depends on the list: below the days if there are some, otherwise in place of them.
 */
import {
  EmptyList,
  HeaderTitle,
  OnceLoaded,
  Screen,
  SectionCard,
  SectionList,
  SectionTitle,
  Text,
  View,
} from '@/components/core';
import { fetchWateringHistory, historyOf } from '@/data/watering-history/load';
import { format, fromIso, setZone, toLocaleString } from '@/util/time';
import { isUnheard, zoneName } from '@/data/device';
import { useRead, useTracked } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { IrrigationEvent } from '@/schema/records';
import type { RouteTable } from '@/schema/routes';
import { capitalize } from '@/util/strings';
import { columnStyle } from '@/components/page/column';
import { shortDuration } from '@/data/home/short-duration';
import { sortedIrrigationByDay } from '@/data/watering-history/zone-history';
import { useFresh } from '@/components/hooks/fresh';
import { useT } from '@/locales/core';

type Params = RouteTable['my-tavlo.watering-history.zone-history'];

/** Says whose waterings these are. */
export function ZoneHistoryTitle({ 'device-id': deviceId, station }: Params) {
  const t = useT();
  const device = useRead(['records', 'devices', deviceId]);
  // The device may be undefined, and the title then goes without a note. The station from the
  // route is made a number here and in the screen, as the lookups by zone expect one.
  return <HeaderTitle note={device && zoneName(device, Number(station))}>{t('zone.history')}</HeaderTitle>;
}

interface WateringProps {
  readonly device: DeviceRecord;
  readonly event: IrrigationEvent;
}

/**
 * The run time is in minutes and is shown from whole seconds: 2.5 becomes 150. A run of 0.005
 * minutes would round to 0 seconds, so at least 1 is shown. A missing volume counts as 0.
 */
function Watering({ device, event: { start_time, run_time, water_volume_gal = 0 } }: WateringProps) {
  const t = useT();
  return (
    <View
      accessible
      style={[
        'row',
        'wrap',
        'align-center',
        'pv-10',
        { alignContent: 'center', columnGap: 12, minHeight: 52 },
      ]}
    >
      <Text style={['base-text', 'tabular', { flexGrow: 1 }]}>
        {format(setZone(start_time, device), 't')}
      </Text>
      <Text style="text-muted">{shortDuration({ seconds: Math.max(1, Math.round(run_time * 60)) })}</Text>
      <Text style={['text-muted', 'tabular', 'text-right', { minWidth: 72 }]}>
        {t('units/gal:l', water_volume_gal)}
      </Text>
    </View>
  );
}

function Waterings({ device, station }: { readonly device: DeviceRecord; readonly station: number }) {
  // Each section is a day whose title is an ISO date, put into words only in the header. Within
  // the list start_time serves as the key of a row, so it has to be unique among the waterings of
  // the zone.
  const days = useTracked(() => sortedIrrigationByDay(device, station));
  // Decides what an empty list says: that there was no watering, or just that it is unknown,
  // because the cloud didn't hear of the device.
  const isKnown = useTracked(() => !isUnheard(device));
  // Shared by the footer and the empty list, so that both report on the same request.
  const asked = { type: 'device_assets', params: historyOf(device.id) } as const;
  // People may come here while the page before still loads, which ends that.
  useFresh(device, (signal, isNews) => fetchWateringHistory(device.id, signal, isNews));
  return (
    <SectionList
      style="flex-1"
      contentContainerStyle={[columnStyle, 'flex-grow-1', 'pv-10']}
      sections={days}
      keyExtractor={({ start_time }) => start_time}
      renderSectionHeader={({ title }) => (
        <View style={['bg-app', 'ph-16', 'pb-7', 'pt-4']}>
          <SectionTitle>{capitalize(toLocaleString(fromIso(title), 'DATE_HUGE'))}</SectionTitle>
        </View>
      )}
      renderItem={({ item, ...place }) => (
        <SectionCard {...place}>
          <Watering device={device} event={item} />
        </SectionCard>
      )}
      ListFooterComponent={
        days.length > 0 ? (
          <View style={['ph-16', 'pt-10']}>
            <OnceLoaded {...asked} />
          </View>
        ) : undefined
      }
      ListEmptyComponent={
        <View style="ph-16">
          <OnceLoaded {...asked}>
            <EmptyList title={useT()(isKnown ? 'no-watering' : 'unknown')} />
          </OnceLoaded>
        </View>
      }
    />
  );
}

/** Every watering of one zone, this year's and last year's. */
export function ZoneHistoryScreen({ 'device-id': deviceId, station }: Params) {
  // Without a record of the device the screen stays empty, since Waterings can't do without one.
  const device = useRead(['records', 'devices', deviceId]);
  return <Screen>{device && <Waterings device={device} station={Number(station)} />}</Screen>;
}
