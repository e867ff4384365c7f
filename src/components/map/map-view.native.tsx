import { type MapMarker, type MapViewProps, pictureSize } from './map-props';
import PlatformMap, { Callout, Marker } from 'react-native-maps';
import { useImperativeHandle, useRef } from 'react';
import { Picture } from '../art/picture';
import { useTheme } from '@/styles/core';

const Place = ({ id, picture, callout, onPress, ...marker }: MapMarker) => (
  <Marker
    {...marker}
    identifier={id}
    // A press on the bubble comes by here, too.
    onPress={({ nativeEvent }) => nativeEvent.action === 'marker-press' && onPress?.()}
  >
    {picture !== undefined && <Picture name={picture} size={pictureSize} />}
    {callout !== undefined && <Callout>{callout}</Callout>}
  </Marker>
);

export function MapView({ ref, markers = [], style, ...props }: MapViewProps) {
  const map = useRef<PlatformMap>(null);
  useImperativeHandle(ref, () => ({ animateToRegion: region => map.current?.animateToRegion(region) }));
  return (
    <PlatformMap {...props} ref={map} style={useTheme().style(['flex-1', style])}>
      {markers.map(marker => (
        <Place key={marker.id} {...marker} />
      ))}
    </PlatformMap>
  );
}
