import type { MapHandle, MapRegion } from '../map/map-props';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { CircleButton } from '../circles/circle-button';
import { CoordinateField } from './coordinate-field';
import { LocatingDialogs } from './locating-dialogs';
import { MapView } from '../map/map-view';
import { Picture } from '../art/picture';
import { Text } from '../text';
import { View } from '../view';
import { getLocation } from '@/lib/geolocation';
import { locate } from '@/data/locating';
import { pipelineSubAppState } from '@/lib/app-state';
import { unsub } from '@/lib/pipeline';
import { useT } from '@/locales/core';

/** The middle of the country that most gardens are in, so near that a house can be told. */
const somewhere: MapRegion = {
  latitude: 39.8283,
  longitude: -98.5795,
  latitudeDelta: 0.004,
  longitudeDelta: 0.004,
};

export type Place = Pick<MapRegion, 'latitude' | 'longitude'>;

interface PlaceMapProps {
  /** Where the map opens. Without it people see where they are. */
  readonly place?: Place | undefined;
  /** Gets the point below the pin once somebody has set it there. */
  readonly onMoved: (place: Place) => void;
  /** Gets where the phone is, when the map has gone there by itself. */
  readonly onFound?: (place: Place) => void;
}

/** Phones report the place where a map has opened, and round it. */
const isNear = (one: Place, other: Place): boolean =>
  Math.abs(one.latitude - other.latitude) < 1e-5 && Math.abs(one.longitude - other.longitude) < 1e-5;

/** A map that is moved until the pin in its middle stands on the place. */
export function PlaceMap({ place, onMoved, onFound }: PlaceMapProps) {
  const t = useT();
  const map = useRef<MapHandle>(null);
  const [isPlaced, setPlaced] = useState(place !== undefined);
  /** Where the map has gone by itself. */
  const found = useRef<Place>(undefined);
  const [region, setRegion] = useState<MapRegion>({ ...somewhere, ...place });

  const moveTo = (to: Partial<Pick<MapRegion, 'latitude' | 'longitude'>>) =>
    map.current?.animateToRegion({
      ...somewhere,
      latitude: to.latitude ?? region.latitude,
      longitude: to.longitude ?? region.longitude,
    });
  const set = ({ latitude, longitude }: Place) => {
    setPlaced(true);
    onMoved({ latitude, longitude });
  };
  const findMe = async () => {
    const me = await locate(getLocation);
    if (me === undefined) return;
    set(me.coords);
    moveTo(me.coords);
  };

  // People may have allowed it meanwhile, or have walked to the device.
  const lookAgain = useEffectEvent(async () => {
    const me = await locate(getLocation);
    if (me === undefined) return;
    found.current = me.coords;
    moveTo(me.coords);
    onFound?.(me.coords);
  });
  useEffect(() => {
    if (isPlaced) return undefined;
    pipelineSubAppState('place-map', 'active', () => void lookAgain());
    void lookAgain();
    return () => unsub('place-map');
  }, [isPlaced]);

  return (
    <View style="flex-1">
      <LocatingDialogs />
      <MapView
        ref={map}
        mapType="satellite"
        initialRegion={region}
        onRegionChangeComplete={next => {
          const isOwn = [region, found.current].some(own => own !== undefined && isNear(next, own));
          setRegion(next);
          if (!isOwn) set(next);
        }}
      />
      <View pointerEvents="none" style={['absolute-fill', 'center-center']}>
        {/* Its point stands in the middle. */}
        <Picture name="place-pin" size={44} style={{ marginBottom: 40 }} />
      </View>
      <View style={['absolute', 'p-16', { top: 0, left: 0, right: 0 }]}>
        <Text style={['card', 'text-center']}>{t('address.move-the-map')}</Text>
      </View>
      <View pointerEvents="box-none" style={['absolute', 'p-16', { bottom: 0, left: 0, right: 0, gap: 12 }]}>
        <CircleButton
          logId="my-location"
          size={48}
          icon="my-location"
          containerStyle={{ alignSelf: 'flex-end' }}
          accessibilityLabel={t('address.use-current-location')}
          onPress={() => void findMe()}
        />
        <View style={['card', 'row', { gap: 12 }]}>
          <CoordinateField
            label={t('latitude')}
            value={region.latitude}
            most={90}
            onChange={latitude => moveTo({ latitude })}
          />
          <CoordinateField
            label={t('longitude')}
            value={region.longitude}
            most={180}
            onChange={longitude => moveTo({ longitude })}
          />
        </View>
      </View>
    </View>
  );
}
