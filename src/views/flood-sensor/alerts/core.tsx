/*
 * Shows what flood sensors warn of, in two tabs: sensors that need seeing to now, and events
 * logged before. The chosen tab is kept in the store under `navigation.tab`, not in the component.
 * The screen asks for the event log through useFreshScreen whichever tab is open, while both tabs
 * read their rows from the store with useTracked and so follow the records as they change.
 */
import {
  EmptyList,
  FlatList,
  Icon,
  OnceLoaded,
  Page,
  Pressable,
  RestOfDevices,
  Screen,
  TabStrip,
  Text,
  View,
} from '@/components/core';
import { fetch, isFetched } from '@/data/fetch';
import {
  isInWater,
  problemsOf,
  readSensorEvent,
  readSensorEvents,
  sensorTitle,
  sensorsToSeeTo,
} from '@/data/flood-sensors';
import { useRead, useTracked, write } from '@/db/core';
import type { DeviceRecord } from '@/schema/device';
import type { EventLog } from '@/schema/records';
import { columnStyle } from '@/components/page/column';
import { formatWhen } from '@/util/time';
import { isConnected } from '@/data/device';
import { navigate } from '@/lib/navigation';
import { noticeSigns } from '@/components/notice';
import { useFreshScreen } from '@/components/hooks/fresh';
import { useT } from '@/locales/core';

function SensorAlert({ sensor }: { readonly sensor: DeviceRecord }) {
  const t = useT();
  // One word picks the sign, the ground and the text colour together: 'alarm' gives
  // `bg-alarm-ground`, `color-alarm` and `text-alarm`. A further look would need an entry in
  // noticeSigns and all three styles. A sensor that is not connected gets the milder 'warning'.
  const look = useTracked(() => (isConnected(sensor) ? 'alarm' : 'warning'));
  return (
    <Pressable
      logId="flood-sensor-alert"
      onPress={() => navigate('my-tavlo.device-detail', { id: sensor.id })}
      style={['row', 'align-center', 'r-16', 'p-16', `bg-${look}-ground`, { gap: 12 }]}
    >
      <Icon name={noticeSigns[look]} style={`color-${look}`} accessibilityLabel="" />
      <View style={['flex-1', { gap: 2 }]}>
        <Text style={['h2', `text-${look}`]}>
          {problemsOf(sensor)
            .map(key => t(key))
            .join(', ')}
        </Text>
        <Text style={`text-${look}`}>{sensorTitle(sensor)}</Text>
        {isInWater(sensor) && <Text style={`text-${look}`}>{t('flood-sensor.alert.what-to-do')}</Text>}
      </View>
      <Icon name="chevron-right" style={`color-${look}`} accessibilityLabel="" />
    </Pressable>
  );
}

function Now() {
  const t = useT();
  const sensors = useTracked(sensorsToSeeTo);
  // An empty list proves nothing until all flood sensors have been fetched. Without this check the
  // green sign could show while an alarming sensor is still on its way.
  const isWhole = useTracked(() => isFetched('all-devices', { type: 'flood_sensor' }));
  return (
    <Page>
      {sensors.length === 0 && isWhole && <EmptyList picture="green-check" title={t('no-active-alerts')} />}
      {sensors.map(sensor => (
        <SensorAlert key={sensor.id} sensor={sensor} />
      ))}
      <RestOfDevices type="flood_sensor" />
    </Page>
  );
}

function PastEvent({ event }: { readonly event: EventLog }) {
  const t = useT();
  const { texts, look } = readSensorEvent(event);
  // An event may come without data; the empty object then leaves both readings undefined instead
  // of throwing.
  const { temp_f, percent } = event.data ?? {};
  // Missing and empty parts go before the join, so no stray dots appear: an event with 80 percent
  // but no temperature reads time, device, battery. The readings are compared with undefined and
  // not tested for truth, so 0 is still shown.
  const facts = [
    formatWhen(event.timestamp),
    event.device_name,
    temp_f === undefined ? undefined : t('units/f:c', temp_f),
    percent === undefined ? undefined : t('percent-format', percent),
  ].filter(fact => fact !== undefined && fact !== '');
  return (
    <View style={['row', 'align-center', 'card', { gap: 12 }]}>
      <Icon name={noticeSigns[look]} style={`color-${look}`} accessibilityLabel="" />
      <View style={['flex-1', { gap: 2 }]}>
        <Text style="h2">{texts.map(key => t(key)).join(', ')}</Text>
        <Text style="text-muted">{facts.join(' · ')}</Text>
      </View>
    </View>
  );
}

/**
 * Shared by the request and by OnceLoaded in the list below. Both have to name the same params, or
 * the empty text would wait for a different request.
 */
const log = { device_type: 'flood_sensor' } as const;

/**
 * Both hooks inside the JSX run on each render of Earlier, also the useT in the empty element,
 * since that element is built whether or not the list has rows. Moving either behind a condition
 * would break the order of hooks.
 */
const Earlier = () => (
  <FlatList
    style="flex-1"
    contentContainerStyle={[columnStyle, 'p-16', { gap: 12 }]}
    data={useTracked(readSensorEvents)}
    renderItem={({ item }) => <PastEvent event={item} />}
    ListEmptyComponent={
      <OnceLoaded type="event_logs" params={log}>
        <EmptyList picture="flood-sensor" title={useT()('no-past-alerts')} />
      </OnceLoaded>
    }
  />
);

/** What the flood sensors warn of, and what they have told before. */
export function FloodSensorAlertsScreen() {
  const t = useT();
  // The home screen of the sensors writes 'sensors' and 'for-you' to the same key. Both count as
  // the first tab here, as does an unset value.
  const isEarlier = useRead('navigation.tab') === 'event-history';
  useFreshScreen(signal => void fetch('event_logs', log, { signal }));
  return (
    <Screen>
      <TabStrip
        logId="alerts-tab"
        tabs={[
          { name: 'alerts', label: t('alerts.now') },
          { name: 'event-history', label: t('event-history') },
        ]}
        chosen={isEarlier ? 'event-history' : 'alerts'}
        onChoose={name => write('navigation.tab', name)}
      />
      {isEarlier ? <Earlier /> : <Now />}
    </Screen>
  );
}
