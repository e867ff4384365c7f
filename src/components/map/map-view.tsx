import { type MapMarker, type MapRegion, type MapViewProps, pictureSize } from './map-props';
import { useImperativeHandle, useState } from 'react';
import { Callout } from './callout';
import { PanResponder } from '../touch/pan-responder';
import { Picture } from '../art/picture';
import { Pressable } from '../pressable';
import { Text } from '../text';
import { View } from '../view';

const nowhere: MapRegion = { latitude: 0, longitude: 0, latitudeDelta: 0.08, longitudeDelta: 0.08 };

const Bubble = ({ title, description }: MapMarker) => (
  <>
    <Text style="h2">{title}</Text>
    <Text>{description}</Text>
  </>
);

/** A browser has no map of its own: here the markers lie at their places on bare ground, which can be moved. */
export function MapView({
  ref,
  initialRegion = nowhere,
  region: wanted,
  markers = [],
  onRegionChangeComplete,
  style,
}: MapViewProps) {
  const [region, setRegion] = useState(wanted ?? initialRegion);
  const [lastWanted, setLastWanted] = useState(wanted);
  const [size, setSize] = useState({ width: 1, height: 1 });
  const [open, setOpen] = useState<string>();
  if (wanted !== lastWanted) {
    setLastWanted(wanted);
    if (wanted !== undefined) setRegion(wanted);
  }

  const moveTo = (next: MapRegion) => {
    setRegion(next);
    onRegionChangeComplete?.(next);
  };
  useImperativeHandle(ref, () => ({ animateToRegion: moveTo }));

  const pressed = markers.find(({ id }) => id === open);
  const across = size.width / region.longitudeDelta;
  const down = size.height / region.latitudeDelta;
  const place = ({ latitude, longitude }: MapMarker['coordinate']) => ({
    left: size.width / 2 + (longitude - region.longitude) * across,
    top: size.height / 2 - (latitude - region.latitude) * down,
  });

  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={['flex-1', 'bg-leaf-ground', 'overflow-hidden', style]}
    >
      <PanResponder
        style="absolute-fill"
        onStart={() => setOpen(undefined)}
        onMoveEnd={({ dx, dy }) =>
          moveTo({
            ...region,
            longitude: region.longitude - dx / across,
            latitude: region.latitude + dy / down,
          })
        }
      />
      {markers.map(marker => (
        <View key={marker.id} style={['absolute', place(marker.coordinate)]}>
          <Pressable
            accessibilityLabel={marker.title}
            style={['align-center', { marginLeft: -22, marginTop: -44, width: 44 }]}
            onPress={() => {
              setOpen(marker.id);
              marker.onPress?.();
            }}
          >
            {marker.picture === undefined ? (
              <View style={['r-50', 'bg-alarm', { width: 20, height: 20 }]} />
            ) : (
              <Picture name={marker.picture} size={pictureSize} />
            )}
          </Pressable>
        </View>
      ))}
      {pressed && <Callout>{pressed.callout?.() ?? <Bubble {...pressed} />}</Callout>}
    </View>
  );
}
