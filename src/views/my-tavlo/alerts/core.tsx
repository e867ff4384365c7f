/*
 * Lists the alerts of one device under two tabs, the current ones and those from its history. Both
 * tabs draw from stored records through the same list component, and the history is fetched into
 * them when the screen is fresh or the person pulls the list down. The chosen tab lives in the
 * shared store under 'navigation.tab', while the device is fixed for as long as the screen stays
 * mounted. A press on an item hands its device, index and type to the details screen, which looks
 * the alert up again.
 */
import {
  EmptyList,
  FlatList,
  Icon,
  OnceLoaded,
  Pressable,
  Screen,
  TabStrip,
  Text,
  View,
} from '@/components/core';
import { type ReactNode, useState } from 'react';
import { activeAlerts, alertToTitleKey, pastAlerts } from '@/data/alerts';
import { readActiveDeviceId, readDevice, useRead, useTracked, write } from '@/db/core';
import type { Alert } from '@/schema/device';
import { AlertFacts } from './alert-facts';
import type { RouteTable } from '@/schema/routes';
import { columnStyle } from '@/components/page/column';
import { fetch } from '@/data/fetch';
import { formatWhen } from '@/util/time';
import { navigate } from '@/lib/navigation';
import { useAttempt } from '@/components/attempt';
import { useFreshScreen } from '@/components/hooks/fresh';
import { useT } from '@/locales/core';

interface AlertItemProps {
  readonly deviceId: string;
  readonly alert: Alert;
}

/** What is so now lies on ground of its own; what is over lies on white. */
function AlertItem({ deviceId, alert }: AlertItemProps) {
  const t = useT();
  // An alert without a type counts as active, both for its colours here and for the list that the
  // details screen searches. The default index of 0 only serves the navigation below.
  const { alert: name, alert_at, index = 0, type = 'active' } = alert;
  const isNow = type === 'active';
  const color = isNow ? 'warning' : 'text';
  return (
    <Pressable
      logId="alert-item"
      onPress={() =>
        navigate('my-tavlo.alerts.alert-details', { 'device-id': deviceId, 'alert-index': index, type })
      }
      style={['row', 'align-start', isNow ? ['bg-warning-ground', 'r-16', 'p-16'] : 'card', { gap: 12 }]}
    >
      <Icon name="alert" style={isNow ? 'color-warning' : 'color-muted'} accessibilityLabel="" />
      <View style={['flex-1', { gap: 4 }]}>
        <View style={['row', 'justify-between', { gap: 8 }]}>
          <Text style={['h2', `text-${color}`]}>{t(alertToTitleKey(name))}</Text>
          <Text style={['fs-13', 'tabular', isNow ? 'text-warning' : 'text-muted']}>
            {formatWhen(alert_at, readDevice(deviceId))}
          </Text>
        </View>
        <AlertFacts deviceId={deviceId} alert={alert} color={color} />
      </View>
    </Pressable>
  );
}

interface AlertListProps {
  readonly deviceId: string;
  /**
   * The index of each alert serves as its key, so it has to be unique within one list.
   */
  readonly alerts: readonly Alert[];
  readonly empty: ReactNode;
  /**
   * Only the history passes these two; the current alerts have no pull to refresh here.
   */
  readonly refreshing?: boolean;
  readonly onRefresh?: () => void;
}

const AlertList = ({ deviceId, alerts, empty, refreshing, onRefresh }: AlertListProps) => (
  <FlatList
    style="flex-1"
    contentContainerStyle={[columnStyle, 'flex-grow-1', 'p-16', { gap: 12 }]}
    data={alerts}
    keyExtractor={({ index }) => String(index)}
    renderItem={({ item }) => <AlertItem deviceId={deviceId} alert={item} />}
    ListEmptyComponent={<>{empty}</>}
    refreshing={refreshing}
    onRefresh={onRefresh}
  />
);

function Now({ deviceId }: { readonly deviceId: string }) {
  // Tracked, so an alert that the device no longer reports leaves the list without a reload.
  const alerts = useTracked(() => activeAlerts(deviceId));
  return (
    <AlertList
      deviceId={deviceId}
      alerts={alerts}
      empty={<EmptyList picture="green-check" title={useT()('no-active-alerts')} />}
    />
  );
}

/**
 * Shared by the screen's first load and the pull to refresh, so that both ask for the same
 * records. The signal lets the caller abort the request.
 */
const loadEventsHistory = (device_id: string, signal?: AbortSignal) =>
  fetch('event_logs', { device_id }, { signal });

function Earlier({ deviceId }: { readonly deviceId: string }) {
  const alerts = useTracked(() => pastAlerts(deviceId));
  // The attempt's state drives the list's spinner, and its second value starts the same load again
  // on a pull. The alerts themselves come from the tracked read above, not from this result.
  const [state, refresh] = useAttempt(signal => loadEventsHistory(deviceId, signal));
  return (
    <AlertList
      deviceId={deviceId}
      alerts={alerts}
      empty={
        <OnceLoaded type="event_logs" params={{ device_id: deviceId }}>
          <EmptyList picture="green-check" title={useT()('no-history-alerts')} />
        </OnceLoaded>
      }
      refreshing={state === 'busy'}
      onRefresh={refresh}
    />
  );
}

/** What is wrong with a device, and what was. */
export function AlertsScreen(params: RouteTable['my-tavlo.alerts']) {
  const t = useT();
  // Settled once, on the first render: the route's device wins, then the active one. Should the
  // active device change later, this screen stays with the device it was opened for.
  const [deviceId] = useState(() => params['device-id'] ?? readActiveDeviceId() ?? '');
  // A device that has never been online has no past in the cloud.
  const hasPast = useRead(['records', 'devices', deviceId, 'last_connected_at']) !== undefined;
  // The stored tab alone isn't enough. If it still says 'event-history' for a device without a
  // past, the tab strip is hidden and people would be stuck on the history with no way back.
  const isEarlier = useRead('navigation.tab') === 'event-history' && hasPast;
  // Runs whichever tab is open, so the history is already on its way when somebody turns to it.
  useFreshScreen(signal => void loadEventsHistory(deviceId, signal));
  return (
    <Screen>
      {hasPast && (
        <TabStrip
          logId="alerts-tab"
          tabs={[
            { name: 'active-alerts', label: t('alerts.now') },
            { name: 'event-history', label: t('event-history') },
          ]}
          chosen={isEarlier ? 'event-history' : 'active-alerts'}
          onChoose={name => write('navigation.tab', name)}
        />
      )}
      {isEarlier ? <Earlier deviceId={deviceId} /> : <Now deviceId={deviceId} />}
    </Screen>
  );
}
