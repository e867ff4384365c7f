/*
 * Draws a native map and, over it, the callout of the marker that was pressed last. Each marker
 * reports its press to MapView, which remembers the id and then calls the marker's own onPress.
 */
import { type MapMarker, type MapViewProps, pictureSize } from './map-props';
import PlatformMap, { Marker } from 'react-native-maps';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Callout } from './callout';
import { Picture } from '../art/picture';
import { View } from '../view';
import { useTheme } from '@/styles/core';

/** The map copies a marker's picture, again and again as long as it is told that it may change. */
const drawnWithinMs = 1_000;

function Place({ id, picture, callout: _callout, onPress, ...marker }: MapMarker) {
  // The picture that has had its time to be drawn. While it differs from the current one the
  // marker is tracked, so a new picture turns tracking on at once; without a picture both are
  // undefined and it stays off.
  const [drawn, setDrawn] = useState<typeof picture>();
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(picture), drawnWithinMs);
    // A picture that changes before the time is up starts the wait again.
    return () => clearTimeout(timer);
  }, [picture]);
  return (
    <Marker
      {...marker}
      identifier={id}
      tracksViewChanges={drawn !== picture}
      // A press on the bubble with its title comes by here, too.
      onPress={({ nativeEvent }) => nativeEvent.action === 'marker-press' && onPress?.()}
    >
      {picture !== undefined && <Picture name={picture} size={pictureSize} />}
    </Marker>
  );
}

export function MapView({ ref, markers = [], style, ...props }: MapViewProps) {
  const map = useRef<PlatformMap>(null);
  const [open, setOpen] = useState<string>();
  useImperativeHandle(ref, () => ({ animateToRegion: region => map.current?.animateToRegion(region) }));
  // Looked up by id at each render, so the callout follows changes to its marker and goes when the
  // marker does.
  const callout = markers.find(({ id }) => id === open)?.callout;
  return (
    <View style={['flex-1', style]}>
      <PlatformMap {...props} ref={map} style={useTheme().style('flex-1')}>
        {markers.map(marker => (
          <Place
            key={marker.id}
            {...marker}
            onPress={() => {
              setOpen(marker.id);
              marker.onPress?.();
            }}
          />
        ))}
      </PlatformMap>
      {callout && <Callout>{callout()}</Callout>}
    </View>
  );
}
