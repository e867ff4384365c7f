import { ActivityIndicator, FlatList, Screen, View } from '@/components/core';
import {
  type ZoneDay,
  dayDetails,
  describeCalendarMonth,
  fetchMonth,
  focusedDay,
  leaveCalendar,
} from '@/data/calendar';
import { readDevice, useRead, useTracked } from '@/db/core';
import { useCallback, useEffect, useMemo } from 'react';
import { DayHeader } from './nutrition-facts';
import type { DeviceRecord } from '@/schema/device';
import { Month } from './month';
import { MonthHeader } from './month-header';
import { ZoneReportCard } from './zone-report-card';
import { metaWateringStatus } from '@/data/watering-status';
import { minuteMs } from '@/util/wall-clock';
import { useIsShown } from '@/components/impl/shown';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

/** What has begun or ended is told anew each minute. */
const useMinute = () => useNow(() => Math.floor(Date.now() / minuteMs));

/** What the days are drawn with: the device, but not how it is from second to second. */
function knownOf(deviceId: string): DeviceRecord {
  const { status: _, ...known } = readDevice(deviceId);
  return known;
}

function Calendar({ deviceId }: { readonly deviceId: string }) {
  const minute = useMinute();
  const device = useTracked(() => knownOf(deviceId));
  const day = useTracked(() => focusedDay(readDevice(deviceId)));
  const { weather, zones } = useTracked(() => dayDetails(readDevice(deviceId), day));
  const { firstDay } = describeCalendarMonth(day);
  const month = useMemo(
    () => (
      <>
        <MonthHeader device={device} />
        <Month device={device} firstDay={firstDay} minute={minute} />
      </>
    ),
    [device, firstDay, minute],
  );
  const card = useCallback(
    ({ item }: { readonly item: ZoneDay }) => <ZoneReportCard device={device} {...item} />,
    [device],
  );
  return (
    <FlatList
      data={zones}
      keyExtractor={({ report }) => String(report.station)}
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      windowSize={5}
      style="flex-1"
      contentContainerStyle={['w-100%', 'align-self-center', { maxWidth: 560, paddingBottom: 4 }]}
      ListHeaderComponent={
        <>
          {month}
          <DayHeader device={device} day={day} weather={weather} />
        </>
      }
      renderItem={card}
    />
  );
}

function DeviceCalendar({ deviceId }: { readonly deviceId: string }) {
  const isShown = useIsShown();
  const isWatering = useNow(() => metaWateringStatus(readDevice(deviceId)).isWatering);
  useEffect(() => leaveCalendar, []);
  // A run that has just ended is a part of its day.
  useEffect(() => void (isShown && fetchMonth(readDevice(deviceId))), [deviceId, isShown, isWatering]);
  return (
    <Screen>
      <Calendar deviceId={deviceId} />
    </Screen>
  );
}

/** Month by month and day by day: what was watered, what comes, and how the weather was. */
export function CalendarScreen() {
  const deviceId = useRead('common.active-device-id');
  return deviceId !== undefined && <DeviceCalendar key={deviceId} deviceId={deviceId} />;
}

/** Turns in the header while a month is looked up. */
export function CalendarLoading() {
  const t = useT();
  const isLoading = useRead('forms.calendar.loading?') === true;
  return (
    isLoading && (
      <View style={['ph-16', 'center-center']}>
        <ActivityIndicator size="small" accessibilityLabel={t('calendar.loading')} />
      </View>
    )
  );
}
