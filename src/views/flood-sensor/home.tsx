/*
 * Draws the home for flood sensors: cards grouped by place, and a second tab with offers when
 * there are any. Gaining focus starts the requests, and the lists then read from the store.
 * `navigation.tab` chooses the tab and is set back to 'sensors' on blur, so the offers don't stay
 * chosen after leaving. The first sensor found stands for all of them wherever the offers are
 * asked for, tested or read, so those places have to go on picking the same one.
 */
import {
  DeviceImage,
  EmptyList,
  OnceLoaded,
  Page,
  Pressable,
  Screen,
  SectionTitle,
  StatusIcon,
  Text,
  View,
} from '@/components/core';
import { type TextKey, useT } from '@/locales/core';
import {
  fetchFloodSensors,
  findFloodSensors,
  isInWater,
  sensorBattery,
  sensorState,
  sensorsByPlace,
} from '@/data/flood-sensors';
import { findOne, isPro, useRead, useTracked, write } from '@/db/core';
import { getForYouParams, hasForYou, readForYouCards } from '@/data/fetch/for-you';
import type { DeviceRecord } from '@/schema/device';
import { FloodSensorHeader } from './header';
import { ForYouHeader } from '@/views/home/for-you/for-you-header';
import { ForYouScreen } from '@/views/home/for-you/for-you-screen';
import { exitApp } from '@/platform/app-state';
import { fetchOnce } from '@/data/fetch';
import { fullName } from '@/data/device';
import { getDevice } from '@/data/active-device/alternative';
import { navigate } from '@/lib/navigation';
import { switchDevice } from '@/data/active-device';

const pictureSize = { width: 56, height: 56 };

/** One sensor: where it is, whether it is dry there, and how warm. */
function SensorCard({ sensor }: { readonly sensor: DeviceRecord }) {
  const t = useT();
  // `text` is a key still to be translated. `look` drives the style: 'leaf' keeps normal weight,
  // other looks are semibold, and 'alarm' also gets larger text and a coloured ground.
  const { text, look } = useTracked(() => sensorState(sensor));
  const temperature = sensor.status?.temp_f;
  const percent = sensorBattery(sensor);
  const unknown = (what: TextKey) => `${t(what)}: ${t('unknown')}`;
  // Unlike the event history, a missing reading is named as unknown and not left out, so a card
  // has both facts in the same order.
  const facts = [
    temperature === undefined ? unknown('device-details.current-temp') : t('units/f:c', temperature),
    percent === undefined
      ? unknown('device-details.battery-level')
      : t('flood-sensor.battery', t('percent-format', percent)),
  ];
  const isAlarm = look === 'alarm';
  // Its room stands above it, and most sensors are called after that.
  const name = sensor.name === sensor.location_name ? undefined : sensor.name;
  // fullName gets a copy with the name filled in, and the record stays as it was. A sensor called
  // Kitchen in the location Kitchen has lost its name above and goes in under the general flood
  // sensor name; one called Sink in the Kitchen keeps its own.
  return (
    <Pressable
      logId="flood-sensor"
      onPress={() => navigate('my-tavlo.device-detail', { id: sensor.id })}
      style={['row', 'align-center', 'card', isAlarm && 'bg-alarm-ground', { gap: 14 }]}
    >
      <DeviceImage device={sensor} style={pictureSize} />
      <View style={['flex-1', { gap: 2 }]}>
        <Text style={['h2', isAlarm && 'text-alarm']}>
          {fullName({ ...sensor, name: name ?? t('device.name.flood-sensor') })}
        </Text>
        <Text style={[look === 'leaf' ? 'text' : 'semibold', isAlarm && 'fs-22', `text-${look}`]}>
          {t(text)}
        </Text>
        {isInWater(sensor) && <Text style="text-alarm">{t('flood-sensor.alert.what-to-do')}</Text>}
        <Text style={isAlarm ? 'text-alarm' : 'text-muted'}>{facts.join(' · ')}</Text>
      </View>
      <StatusIcon device={sensor} />
    </Pressable>
  );
}

function SensorList() {
  const t = useT();
  const places = useTracked(sensorsByPlace);
  // No places can also mean that nothing has arrived yet, so the text about having no sensors is
  // left to OnceLoaded.
  if (places.length === 0) {
    return (
      <OnceLoaded type="all-devices" params={{ type: 'flood_sensor' }}>
        <EmptyList picture="flood-sensor" title={t('flood-sensor.home.none')} />
      </OnceLoaded>
    );
  }
  // The place name is the React key, so sensorsByPlace has to give each name once. Sensors without
  // a place share the group with the empty name, which gets a general heading.
  return (
    <>
      {places.map(({ name, sensors }) => (
        <View key={name} style={{ gap: 8 }}>
          <SectionTitle>{name === '' ? t('flood-sensor.home.anywhere') : name}</SectionTitle>
          {sensors.map(sensor => (
            <SensorCard key={sensor.id} sensor={sensor} />
          ))}
        </View>
      ))}
      <OnceLoaded type="all-devices" params={{ type: 'flood_sensor' }} />
    </>
  );
}

/**
 * One device in the US is enough, whatever its type, because the query is not limited to sensors.
 * A device without an address doesn't match.
 */
const hasShopSomewhere = () =>
  findOne('records.devices', { address: address => address?.country === 'US' }) !== undefined;

/** What else there is for people with flood sensors. */
function ForYou() {
  // Without any sensor `[0]` gives undefined, which is passed on, so readForYouCards has to cope
  // with that.
  const cards = useTracked(() => readForYouCards(findFloodSensors()[0]));
  return <ForYouScreen cards={cards} hasShop={useTracked(hasShopSomewhere)} />;
}

/**
 * Neither request waits for the other. The params for the offers come from the sensors that the
 * store holds at this moment, not from those the first call brings. The signal goes to the second
 * request alone.
 */
function arrive(signal: AbortSignal): void {
  void fetchFloodSensors();
  void fetchOnce('for_you', getForYouParams(findFloodSensors()[0]), { signal, days: 1 });
}

/** Back from the sensors leads to the garden, where there is one. */
function goOut(): boolean {
  const timer = getDevice('sprinkler_timer');
  if (timer === undefined) exitApp();
  else void switchDevice(timer);
  // True tells React Native that the press is dealt with, so its own way back doesn't run on top
  // of the switch or the exit.
  return true;
}

/** The home of those who look after flood sensors: whether all is dry, room by room. */
export function FloodSensorHomeScreen() {
  const t = useT();
  const isForYouChosen = useRead('navigation.tab') === 'for-you';
  const shop = useTracked(hasShopSomewhere);
  // useTracked is a hook and must stay left of the `||`, where it runs on each render; on the
  // right it would be skipped whenever the left side is true. Cards alone are enough for the tab.
  // A shop without cards brings it up too, except for pro users.
  const isOffered = useTracked(() => hasForYou(findFloodSensors()[0])) || (shop && !isPro());
  return (
    <Screen
      focus={signal => arrive(signal)}
      blur={() => write('navigation.tab', 'sensors')}
      onHardwareBackPress={goOut}
    >
      <FloodSensorHeader />
      {isOffered && (
        <ForYouHeader
          label={t('for-you.sensors')}
          isForYouChosen={isForYouChosen}
          hasShop={shop}
          onFirstTab={() => write('navigation.tab', 'sensors')}
        />
      )}
      <Page>{isForYouChosen ? <ForYou /> : <SensorList />}</Page>
    </Screen>
  );
}
