import { ActivityIndicator, FlatList, Screen, View } from '@/components/core';
import { type ZoneDay, dayDetails, describeCalendarMonth, fetchMonth, leaveCalendar } from '@/data/calendar';
import { memo, startTransition, useCallback, useDeferredValue, useEffect, useState } from 'react';
import { readDevice, useRead, useTracked } from '@/db/core';
import { DayHeader } from './nutrition-facts';
import type { DeviceRecord } from '@/schema/device';
import { Month } from './month';
import { MonthHeader } from './month-header';
import { NoTimerScreen } from '@/views/home/states/no-timer-screen';
import { ZoneReportCard } from './zone-report-card';
import { columnStyle } from '@/components/page/column';
import { metaWateringStatus } from '@/data/watering-status';
import { minuteMs } from '@/util/wall-clock';
import { useFocusedDay } from './focused-day';
import { useFresh } from '@/components/hooks/fresh';
import { useNow } from '@/components/live';
import { useT } from '@/locales/core';

/** What has begun or ended is told anew each minute. */
const useMinute = () => useNow(now => Math.floor(now / minuteMs) * minuteMs);

/** What the days are drawn with: the device, but not how it is from second to second. */
function knownOf(deviceId: string): DeviceRecord {
  const { status: _, ...known } = readDevice(deviceId);
  return known;
}

/** The month, which is there before all that lies below it. */
function MonthOnTop({ deviceId }: { readonly deviceId: string }) {
  const device = useTracked(() => knownOf(deviceId));
  const day = useFocusedDay(deviceId);
  // Drawn piece by piece, so that nothing on the screen stands still meanwhile.
  const firstDay = useDeferredValue(describeCalendarMonth(day).firstDay);
  return (
    // On a phone it reaches from edge to edge, in a wide window it is as wide as the cards.
    <View style={['w-100%', 'align-self-center', { maxWidth: 528 }]}>
      <MonthHeader device={device} />
      <Month device={device} firstDay={firstDay} now={useMinute()} />
    </View>
  );
}

interface DayProps {
  readonly deviceId: string;
  readonly day: number;
}

/** The day's weather and its zones below the month. */
const MonthAndDay = memo(function MonthAndDay({ deviceId, day }: DayProps) {
  useMinute();
  const device = useTracked(() => knownOf(deviceId));
  const { weather, zones } = useTracked(() => dayDetails(readDevice(deviceId), day));
  const card = useCallback(
    ({ item }: { readonly item: ZoneDay }) => <ZoneReportCard device={device} day={day} {...item} />,
    [device, day],
  );
  return (
    <FlatList
      data={zones}
      keyExtractor={({ report }) => String(report.station)}
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      windowSize={3}
      style="flex-1"
      contentContainerStyle={[columnStyle, 'pb-4']}
      ListHeaderComponent={
        <>
          <MonthOnTop deviceId={deviceId} />
          <DayHeader device={device} day={day} weather={weather} />
        </>
      }
      renderItem={card}
    />
  );
});

/** The value a moment later, when what follows it at once has been drawn. */
function useAfterwards<Value>(value: Value): Value {
  const [shown, setShown] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setShown(value)), 60);
    return () => clearTimeout(timer);
  }, [value]);
  return shown;
}

function DeviceCalendar({ deviceId }: { readonly deviceId: string }) {
  const day = useAfterwards(useFocusedDay(deviceId));
  const isWatering = useNow(now => metaWateringStatus(readDevice(deviceId), now).isWatering);
  useEffect(() => leaveCalendar, []);
  // A run that has just ended is a part of its day.
  useFresh(readDevice(deviceId), () => fetchMonth(readDevice(deviceId)), isWatering);
  return (
    <Screen>
      <MonthAndDay deviceId={deviceId} day={day} />
    </Screen>
  );
}

/** Month by month and day by day: what was watered, what comes, and how the weather was. */
export function CalendarScreen() {
  const deviceId = useRead('common.active-device-id');
  return deviceId === undefined ? <NoTimerScreen /> : <DeviceCalendar key={deviceId} deviceId={deviceId} />;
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
