import {
  MapView,
  Notice,
  Screen,
  Switch,
  Text,
  TextButton,
  View,
  saveBeforeLeaving,
} from '@/components/core';
import { type WeatherStation, loadNearbyWeatherStations } from '@/data/device-settings/weather-stations';
import { getDistance, metersToMiles, regionAround } from '@/util/geo';
import { read, useRead, write } from '@/db/core';
import type { RouteTable } from '@/schema/routes';
import { deviceDetailForm } from '@/data/device/edit';
import { placeOf } from '@/lib/geolocation';
import { useLoaded } from '@/components/hooks/loaded';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** The stations around the garden, on a map. A press chooses one; leaving saves it. */
export function WeatherStationSelectionScreen({
  'device-id': id,
  current,
}: RouteTable['my-tavlo.device-detail.weather-station-selection']) {
  const t = useT();
  const device = useRead(['records', 'devices', id]);
  const chosen = useRead('forms.device-detail.data.set_weather_station') ?? current;
  const [showsPersonal, setShowsPersonal] = useState(false);
  const coordinates = device?.location?.coordinates;
  const { result, hasFailed, load } = useLoaded(
    async signal => (coordinates === undefined ? [] : loadNearbyWeatherStations(coordinates, signal)),
    String(coordinates),
  );
  const stations: readonly WeatherStation[] = result ?? [];
  const home = placeOf(device?.location);
  const region = regionAround(
    [...stations.map(({ location }) => placeOf(location)), home].filter(place => place !== undefined),
  );
  const distance = (station: WeatherStation) => {
    const meters = getDistance(home, placeOf(station.location));
    return meters === undefined ? '' : t('units/mi:km', Math.round(metersToMiles(meters) * 10) / 10);
  };
  const markers = stations.flatMap(station => {
    const coordinate = placeOf(station.location);
    const { station_id, personal_weather_station: isPersonal = false } = station;
    if (coordinate === undefined || (isPersonal && !showsPersonal)) return [];
    return {
      id: station_id,
      coordinate,
      title: station_id,
      description: distance(station),
      picture: station_id === chosen ? ('chosen-station' as const) : ('weather-station' as const),
      onPress: () => write('forms.device-detail.data.set_weather_station', station_id),
    };
  });
  const open = () => {
    const record = read(['records', 'devices', id]);
    if (record !== undefined) deviceDetailForm.open(record);
  };
  return (
    <Screen focus={open} beforeRemove={event => saveBeforeLeaving(event, deviceDetailForm)}>
      {hasFailed && (
        <View style={['p-16', { gap: 8 }]}>
          <Notice look="warning">{t('device-details.weather-stations.not-loaded')}</Notice>
          <TextButton logId="load-again" onPress={load}>
            {t('try-again')}
          </TextButton>
        </View>
      )}
      <MapView
        region={region}
        markers={[
          ...markers,
          ...(home === undefined
            ? []
            : [{ id, coordinate: home, title: device?.name ?? '', picture: 'place-pin' as const }]),
        ]}
      />
      <View style={['card', 'pv-0', { margin: 16 }]}>
        <Switch
          logId="personal-stations"
          value={showsPersonal}
          onValueChange={setShowsPersonal}
          style={{ minHeight: 56 }}
        >
          <Text style="base-text">{t('device-details.weather-adjustments.personal-pws')}</Text>
        </Switch>
      </View>
    </Screen>
  );
}
