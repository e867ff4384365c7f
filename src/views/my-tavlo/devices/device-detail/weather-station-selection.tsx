/*
 * Shows the weather stations near a device on a map and puts the pressed one into the device form.
 * The site of the device decides which stations are loaded; their places then give the region, the
 * markers and the distances. The choice travels through the store: a marker writes the station id,
 * useRead brings it back as the chosen one, and the markers are drawn again with the new picture.
 * The form is handed to saveBeforeLeaving on the way out.
 */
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
import {
  type WeatherStation,
  loadNearbyWeatherStations,
  stationChoice,
} from '@/data/device-settings/weather-stations';
import { getDistance, metersToMiles, regionAround } from '@/util/geo';
import { useRead, write } from '@/db/core';
import type { MapMarker } from '@/components/map/map-props';
import type { RouteTable } from '@/schema/routes';
import { placeOf } from '@/lib/geolocation';
import { siteOf } from '@/data/device';
import { useEditedDevice } from './use-edited-device';
import { useLoaded } from '@/components/hooks/loaded';
import { useState } from 'react';
import { useT } from '@/locales/core';

/** The stations around the garden, on a map. A press chooses one; leaving saves it. */
export function WeatherStationSelectionScreen({
  'device-id': id,
  current,
}: RouteTable['my-tavlo.device-detail.weather-station-selection']) {
  const t = useT();
  const device = useEditedDevice(id);
  // A choice already in the form wins over the station that the route brought along.
  const chosen = useRead('forms.device-detail.data.set_weather_station') ?? current;
  const [showsPersonal, setShowsPersonal] = useState(false);
  const site = device && siteOf(device);
  // The coordinates, turned into text, are the key of the load, since an array would be a
  // different key by identity even with equal numbers. While there is no site the list is empty
  // and no request is made.
  const { result, hasFailed, load } = useLoaded(
    async signal => (site === undefined ? [] : loadNearbyWeatherStations(site, signal)),
    String(site?.coordinates),
  );
  const stations: readonly WeatherStation[] = result ?? [];
  const home = placeOf(site);
  // Personal stations count here even while they are hidden, so the switch does not change the
  // area. Places without coordinates are dropped first.
  const region = regionAround(
    [...stations.map(({ location }) => placeOf(location)), home].filter(place => place !== undefined),
  );
  // Rounds to a tenth of a mile: 5000 meters are about 3.107 miles, times 10 and rounded gives 31,
  // which becomes 3.1. If the distance can't be told, the description stays empty.
  const distance = (station: WeatherStation) => {
    const meters = getDistance(home, placeOf(station.location));
    return meters === undefined ? '' : t('units/mi:km', Math.round(metersToMiles(meters) * 10) / 10);
  };
  // Returning an empty array drops a station, and an array of one keeps it. Dropped are those
  // without coordinates and, while the switch is off, the personal ones.
  const markers = stations.flatMap((station): readonly MapMarker[] => {
    const coordinate = placeOf(station.location);
    const { station_id, personal_weather_station: isPersonal = false } = station;
    if (coordinate === undefined || (isPersonal && !showsPersonal)) return [];
    // Being chosen is tested before being personal, so a visible personal station that is chosen
    // gets the picture of the chosen one.
    const marker: MapMarker = {
      id: station_id,
      coordinate,
      title: station_id,
      description: distance(station),
      picture: station_id === chosen ? 'chosen-station' : isPersonal ? 'personal-station' : 'weather-station',
      // Only the form changes here; the screen stays open, so people can press another station
      // before they leave.
      onPress: () => write('forms.device-detail.data.set_weather_station', station_id),
    };
    return [marker];
  });
  return (
    <Screen beforeRemove={event => saveBeforeLeaving(event, stationChoice)}>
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
