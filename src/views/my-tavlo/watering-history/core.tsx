/*
 * Shows the watering history of the active timer: a choice of period and date that stays in place,
 * and below it a chart, totals, and the water by program and by zone. WateringHistory reads one
 * view of the chosen period, date and measure and hands it to every part, so that they agree.
 * Loading runs beside this: useFresh fetches, while tracked reads tell what is known or still
 * coming, and the parts show dashes or notices accordingly. WateringHistoryScreen decides
 * beforehand whether there is a timer to show at all.
 */
import {
  ActivityIndicator,
  EmptyList,
  Icon,
  type IconName,
  Notice,
  OnceLoaded,
  OutlineButton,
  Page,
  Pressable,
  Screen,
  SectionTitle,
  SegmentedControl,
  Text,
  View,
} from '@/components/core';
import { type ChartGroup, chartGroups } from '@/data/watering-history/chart';
import { DailyTotals, PeriodTotals } from './comparison';
import {
  type HistoryView,
  chooseDate,
  choosePeriod,
  formatDateInPeriod,
  laterDate,
  readHistoryView,
} from '@/data/watering-history/state';
import { clear, findOne, readActiveDeviceId, useRead, useTracked } from '@/db/core';
import { fetchWateringHistory, historyOf, isPeriodComing, isPeriodKnown } from '@/data/watering-history/load';
import { isCloudCapable, isDisconnected } from '@/data/device';
import { BarChart } from './bar-chart';
import type { DeviceRecord } from '@/schema/device';
import { FlumeAd } from './flume-ad';
import { NoTimerScreen } from '@/views/home/states/no-timer-screen';
import { WaterUsedByProgram } from './by-program';
import { WaterUsedByZone } from './by-zone';
import { columnStyle } from '@/components/page/column';
import { isFetching } from '@/data/fetch';
import { navigate } from '@/lib/navigation';
import { periods } from '@/data/watering-history/period-water-use';
import { showModalIfNotSmartCapable } from '@/data/smart-watering';
import { unitOf } from './unit';
import { useFresh } from '@/components/hooks/fresh';
import { useIsWatering } from '@/components/live';
import { useState } from 'react';
import { useT } from '@/locales/core';

interface DateArrowProps {
  readonly view: HistoryView;
  /**
   * The direction of the step: -1 goes back, 1 goes forward.
   */
  readonly count: -1 | 1;
  readonly icon: IconName;
}

function DateArrow({ view, count, icon }: DateArrowProps) {
  // Undefined where there is nothing to go to in that direction; the arrow is then disabled and
  // drawn pale.
  const date = laterDate(view, count);
  return (
    <Pressable
      fades
      logId={icon}
      disabled={date === undefined}
      accessibilityLabel={useT()(count === 1 ? 'history.later' : 'history.earlier')}
      onPress={() => date && chooseDate(date)}
      style="align-center"
    >
      <Icon
        name={icon}
        style={date === undefined ? 'text-disabled-text' : 'text-text'}
        accessibilityLabel=""
      />
    </Pressable>
  );
}

/** Which period people look at; it stays in sight while the figures scroll. */
function Choice({ view, isLoading }: { readonly view: HistoryView; readonly isLoading: boolean }) {
  const t = useT();
  const { period, date } = view;
  return (
    <View style={[columnStyle, 'ph-16', 'pt-10']}>
      <SegmentedControl
        logId="period"
        values={periods.map(name => t(`history.${name}`))}
        selectedIndex={periods.indexOf(period)}
        onTabPress={index => choosePeriod(periods[index] ?? 'day')}
      />
      <View style={['row', 'align-center', 'justify-between', 'pv-4']}>
        <DateArrow view={view} count={-1} icon="chevron-left" />
        <Text accessibilityRole="header" accessibilityLiveRegion="polite" style="h2">
          {formatDateInPeriod(date, period)}
        </Text>
        <DateArrow view={view} count={1} icon="chevron-right" />
      </View>
      {isLoading && (
        <View style={['row', 'center-center', 'pb-7', { gap: 8 }]}>
          <ActivityIndicator size="small" />
          <Text style="caption">{t('session.loading-watering-history')}</Text>
        </View>
      )}
    </View>
  );
}

/** What stands below the bars of a zone or of a week has room there. */
const widthBelow = (groups: readonly ChartGroup[]) =>
  Math.max(...groups.map(({ label, name }) => Math.max(name === undefined ? 0 : 46, 7 * label.length + 2)));

function WateringHistory({ device }: { readonly device: DeviceRecord }) {
  const t = useT();
  const view = useTracked(() => readHistoryView(device));
  // Names the request for this history. isFetching and OnceLoaded must get the same one, or they
  // would watch different loads.
  const asked = historyOf(device.id);
  // About the request as a whole, unlike isComing below, which is about the period in view and
  // drives the spinner under the date. While the request runs, OnceLoaded isn't mounted.
  const isLoading = useTracked(() => isFetching('device_assets', asked));
  // What it waters meanwhile is not in here yet.
  const isOffline = useTracked(() => isCloudCapable(device) && isDisconnected(device));
  const { period, date, reportBy } = view;
  const earlier = date.minus({ years: 1 });
  // Both years have to be known before PeriodTotals may show a change in percent.
  const areKnown = useTracked(() => [earlier, date].every(one => isPeriodKnown(device.id, one, period)));
  const isComing = useTracked(() => isPeriodComing(device.id, date, period));
  // Asked separately from the current year, so that the current column can show its sums while the
  // earlier one waits.
  const isEarlierComing = useTracked(() => isPeriodComing(device.id, earlier, period));
  // For a day or a month, widthBelow makes these groups the measure of the minimum width. One with
  // a name needs 46 points; a label of 3 characters without a name needs 7 * 3 + 2 = 23, and the
  // widest decides. Without groups the result is -Infinity, which leaves the width to the room
  // alone. Other periods use the default of the chart.
  const groups = chartGroups(device, view);
  const isWatering = useIsWatering(device);
  // The end of a run is news.
  useFresh(device, (signal, isNews) => fetchWateringHistory(device.id, signal, isNews), isWatering);

  return (
    <Screen
      // A timer that the cloud never hears of has no history.
      focus={() => showModalIfNotSmartCapable(device, { only: ['timer-needs-hub'] })}
      beforeRemove={() => clear('forms.watering-history')}
    >
      <Choice view={view} isLoading={isComing} />
      <Page>
        {!isLoading && <OnceLoaded type="device_assets" params={asked} />}
        {isOffline && <Notice look="warning">{t('device-details.your-device-disconnected')}</Notice>}
        <View style="card">
          <BarChart
            key={period}
            groups={groups}
            labels={[String(date.year - 1), String(date.year)]}
            unit={t(unitOf(reportBy))}
            minimumWidth={period === 'day' || period === 'month' ? widthBelow(groups) : undefined}
          />
        </View>
        <SectionTitle>
          {t(
            period === 'day'
              ? 'my-tavlo.watering-history.daily-totals'
              : 'my-tavlo.watering-history.period-comparison',
          )}
        </SectionTitle>
        {period === 'day' ? (
          <DailyTotals {...view} />
        ) : (
          <PeriodTotals view={view} isEarlierComing={isEarlierComing} areKnown={areKnown} />
        )}
        <WaterUsedByProgram device={device} view={view} />
        <WaterUsedByZone device={device} view={view} />
        <FlumeAd />
      </Page>
    </Screen>
  );
}

/** How much the active timer has watered, beside the year before. */
export function WateringHistoryScreen() {
  const t = useT();
  // Read once, when the screen mounts: it keeps showing the same device even if another one
  // becomes active meanwhile.
  const [deviceId] = useState(() => readActiveDeviceId() ?? '');
  const device = useRead(['records', 'devices', deviceId]);
  // Tells two cases apart: no timer at all, which gets its own screen, and an active device that
  // isn't a timer, where switching devices helps. It is read before the first return because hooks
  // must run in the same order on every render.
  const hasTimer = useTracked(() => findOne('records.devices', { type: 'sprinkler_timer' }) !== undefined);
  // WateringHistory gets the device as a prop, and with it hooks that need a timer stay out of the
  // other cases.
  if (device?.type === 'sprinkler_timer') return <WateringHistory device={device} />;
  if (!hasTimer) return <NoTimerScreen />;
  return (
    <Screen>
      <Page>
        <EmptyList title={t('history.no-timer')}>
          <OutlineButton onPress={() => navigate('home.switch-device')}>
            {t('switch-devices.title')}
          </OutlineButton>
        </EmptyList>
      </Page>
    </Screen>
  );
}
