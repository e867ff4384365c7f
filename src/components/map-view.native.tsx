/*
 * Draws a native map with a marker for each entry, and a callout inside the marker where there is
 * one.
 */
import PlatformMap, { Callout, Marker } from 'react-native-maps';
import { useImperativeHandle, useRef } from 'react';
import type { MapViewProps } from './impl/map';
import { useTheme } from '@/styles/core';

export function MapView({ ref, markers = [], style, ...props }: MapViewProps) {
  const map = useRef<PlatformMap>(null);
  // The caller's ref gets this one method, not the map; while no map is mounted, a call does
  // nothing.
  useImperativeHandle(ref, () => ({ animateToRegion: region => map.current?.animateToRegion(region) }));
  return (
    <PlatformMap {...props} ref={map} style={useTheme().style(['flex-1', style])}>
      {markers.map(({ id, callout, ...marker }) => (
        <Marker key={id} identifier={id} {...marker}>
          {callout !== undefined && <Callout>{callout}</Callout>}
        </Marker>
      ))}
    </PlatformMap>
  );
}
