import { EmptyList, FlatList, Icon, Page, Pressable, Screen, TabStrip, Text, View } from '@/components/core';
import {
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
import { fetch } from '@/data/fetch';
import { formatWhen } from '@/util/time';
import { navigate } from '@/navigators/core';
import { noticeSigns } from '@/components/notice';
import { useT } from '@/locales/core';

function SensorAlert({ sensor }: { readonly sensor: DeviceRecord }) {
  const t = useT();

  const look = sensor.is_connected === true ? 'alarm' : 'warning';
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
      </View>
      <Icon name="chevron-right" style={`color-${look}`} accessibilityLabel="" />
    </Pressable>
  );
}

function Now() {
  const t = useT();
  const sensors = useTracked(sensorsToSeeTo);
  return (
    <Page>
      {sensors.length === 0 && <EmptyList picture="green-check" title={t('no-active-alerts')} />}
      {sensors.map(sensor => (
        <SensorAlert key={sensor.id} sensor={sensor} />
      ))}
    </Page>
  );
}

function PastEvent({ event }: { readonly event: EventLog }) {
  const t = useT();
  const { texts, look } = readSensorEvent(event);
  const { temp_f, percent } = event.data ?? {};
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

const Earlier = () => (
  <FlatList
    style="flex-1"
    contentContainerStyle={[columnStyle, 'p-16', { gap: 12 }]}
    data={useTracked(readSensorEvents)}
    renderItem={({ item }) => <PastEvent event={item} />}
    ListEmptyComponent={<EmptyList picture="flood-sensor" title={useT()('no-past-alerts')} />}
  />
);

/** What the flood sensors warn of, and what they have told before. */
export function FloodSensorAlertsScreen() {
  const t = useT();
  const isEarlier = useRead('navigation.tab') === 'event-history';
  return (
    <Screen
      focus={(_params, signal) => void fetch('event_logs', { device_type: 'flood_sensor' }, { signal })}
    >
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
