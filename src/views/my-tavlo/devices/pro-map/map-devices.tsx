/*
 * Puts devices on a map, either those whose ids the route names or those that match a search text.
 * Devices are read from the store and grouped by place, and each group becomes one marker whose
 * callout lists its devices. Two loads can fill the store meanwhile: the list of all devices for a
 * search, or fetchPlaces for named ids. The screen follows the store through useTracked, so
 * markers appear as records arrive, and the count of devices without a place is held back until
 * the load is complete.
 */
import { type DevicesAtPlace, fetchPlaces, groupByPlace } from '@/data/device-list/on-map';
import {
  EmptyList,
  LoadAgain,
  MapView,
  RestOfDevices,
  Row,
  Screen,
  ScrollView,
  Section,
  Text,
  View,
} from '@/components/core';
import { fmtMac, formatAddress, joinPresent } from '@/util/strings';
import { read, useRead, useTracked } from '@/db/core';
import { DeviceImage } from '@/components/device/device-image';
import type { DeviceRecord } from '@/schema/device';
import type { RouteTable } from '@/schema/routes';
import { deviceIsa } from '@/models/device-models';
import { getDevicesMatching } from '@/data/device-list';
import { isFetched } from '@/data/fetch';
import { navigate } from '@/lib/navigation';
import { regionAround } from '@/util/geo';
import { useLoaded } from '@/components/hooks/loaded';
import { useState } from 'react';
import { useT } from '@/locales/core';

const pictureSize = { width: 44, height: 44 };

/**
 * A flood sensor is described by the name of its location, other devices by their address.
 */
const whereabouts = (device: DeviceRecord) =>
  deviceIsa(device, 'device-model/flood-sensor') ? device.location_name : formatAddress(device.address);

/**
 * Takes only an id and reads the record itself, so a row follows changes to its device. It draws
 * nothing once the record is gone from the store.
 */
function PlacedDevice({ id }: { readonly id: string }) {
  const t = useT();
  const device = useRead(['records', 'devices', id]);
  if (device === undefined) return undefined;
  const { name, mac_address } = device;
  const mac = mac_address === undefined ? undefined : fmtMac(mac_address);
  return (
    <Row
      logId="device-on-map"
      left={<DeviceImage device={device} useDefaultImage style={pictureSize} />}
      title={name ?? t('device.name.generic')}
      text={joinPresent([whereabouts(device), mac], '\n')}
      onPress={() => navigate('my-tavlo.device-detail', { id })}
    />
  );
}

/** How high the list of devices gets without hiding the map. */
const listHeight = 250;

/**
 * Without growth a short list keeps its own height; a long one stops at the limit and scrolls.
 */
const Here = ({ ids }: DevicesAtPlace) => (
  <ScrollView style={{ maxHeight: listHeight, flexGrow: 0 }}>
    {ids.map(id => (
      <PlacedDevice key={id} id={id} />
    ))}
  </ScrollView>
);

/**
 * Ids that have no record yet are left out, because flatMap flattens the empty array to nothing.
 * An empty list of ids still counts as a choice and gives no devices, whereas undefined ids turn
 * to the search.
 */
function readDevices({ ids, text = '' }: RouteTable['my-tavlo.map-devices']): readonly DeviceRecord[] {
  if (ids === undefined) return getDevicesMatching(text, Object.values(read('records.devices', {})));
  return ids.flatMap(id => read(['records', 'devices', id]) ?? []);
}

/**
 * Counts the devices that ended up in a group; the rest have no place on the map. With 5 devices
 * of which 3 are grouped, placed is 3 and missing is 2.
 */
function readPlaces(params: RouteTable['my-tavlo.map-devices']) {
  const devices = readDevices(params);
  const places = groupByPlace(devices);
  const placed = places.flatMap(({ ids }) => ids).length;
  return { places, placed, missing: devices.length - placed };
}

/** The map stays as people have moved it while more devices come; once all are there it shows all. */
function useRegion(places: readonly DevicesAtPlace[], stage: string) {
  // Wrapped in a function so that the region is worked out only for the first render and when the
  // stage changes.
  const around = () => regionAround(places.map(({ coordinate }) => coordinate));
  const [shown, show] = useState(() => ({ stage, region: around() }));
  // Setting state while rendering makes React render this component again before it goes on to the
  // children. The comparison is what ends it: the next pass finds the same stage and sets nothing.
  if (shown.stage !== stage) show({ stage, region: around() });
  return shown.region;
}

/** Where the chosen devices are, or all that fit what was searched for. */
export function MapDevicesScreen(params: RouteTable['my-tavlo.map-devices']) {
  const t = useT();
  const { places, placed, missing } = useTracked(() => readPlaces(params));
  const { ids } = params;
  // The hook has to run on every render, so a search calls it too, with an empty list; its result
  // is then not looked at.
  const chosen = useLoaded(async signal => fetchPlaces(ids ?? [], signal), String(ids));
  // A search is whole once the full device list has been fetched, named ids once fetchPlaces has
  // given true.
  const isWhole = useTracked(() =>
    ids === undefined ? isFetched('all-devices', {}) : chosen.result === true,
  );
  // The stage is text made of two flags. It may go from 'false false' to 'false true' with the
  // first place found, and to 'true true' at the end; each step fits the region anew. Places that
  // arrive between steps leave it alone.
  const region = useRegion(places, `${isWhole} ${placed > 0}`);
  return (
    <Screen>
      <View style={!isWhole && 'p-16'}>
        {ids === undefined ? (
          <RestOfDevices />
        ) : (
          !isWhole && (
            <Section>
              <LoadAgain isLoading={!chosen.hasFailed} onPress={chosen.load} />
            </Section>
          )
        )}
      </View>
      {missing > 0 && placed > 0 && isWhole && (
        <Text style={['text-muted', 'ph-16', 'pv-10']}>{t('devices.not-on-map', missing)}</Text>
      )}
      {placed === 0 && isWhole ? (
        <EmptyList title={t('devices.none-on-map')} text={t('devices.none-on-map.text')} />
      ) : (
        <MapView
          region={region}
          markers={places.map(place => ({
            id: place.key,
            coordinate: place.coordinate,
            title: place.title,
            picture: 'place-pin',
            // Each marker keeps its own group, so devices at the same place share one callout.
            callout: () => <Here {...place} />,
          }))}
        />
      )}
    </Screen>
  );
}
