/*
 * Stands in for a map in a browser by placing markers on a plain ground from a region and a
 * measured size. Two kinds of state work together: `region` is where the map has come to rest, and
 * `dx`/`dy` is how far a drag has shifted it since. During a drag only the wrapper around the
 * markers gets a new transform, while the memoised markers keep their props; at its end the shift
 * is turned into degrees and becomes part of `region`.
 */
import { type MapMarker, type MapRegion, type MapViewProps, pictureSize } from './map-props';
import { memo, useImperativeHandle, useState } from 'react';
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

interface Size {
  readonly width: number;
  readonly height: number;
}

/** How many points of the screen a degree takes. */
const scaleOf = (region: MapRegion, { width, height }: Size) => ({
  across: width / region.longitudeDelta,
  down: height / region.latitudeDelta,
});

interface MarkersProps {
  readonly markers: readonly MapMarker[];
  readonly region: MapRegion;
  readonly size: Size;
  readonly onOpen: (id: string) => void;
}

/** There may be hundreds: while the map follows the finger they are moved, and not drawn anew. */
const Markers = memo(function Markers({ markers, region, size, onOpen }: MarkersProps) {
  const { across, down } = scaleOf(region, size);
  // With a width of 400 and a `longitudeDelta` of 0.08 a degree takes 5000 points, so a marker
  // 0.01 degrees east of the centre gets `left` 200 + 50 = 250. Latitude is subtracted because it
  // grows upwards and `top` grows downwards.
  const place = ({ latitude, longitude }: MapMarker['coordinate']) => ({
    left: size.width / 2 + (longitude - region.longitude) * across,
    top: size.height / 2 - (latitude - region.latitude) * down,
  });
  return markers.map(marker => (
    <View key={marker.id} style={['absolute', place(marker.coordinate)]}>
      <Pressable
        accessibilityLabel={marker.title}
        style={['align-center', { marginLeft: -22, marginTop: -44, width: 44 }]}
        onPress={() => {
          onOpen(marker.id);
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
  ));
});

const still = { dx: 0, dy: 0 };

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
  // Used until `onLayout` brings the real size; the scale is then tiny but not zero.
  const [size, setSize] = useState<Size>({ width: 1, height: 1 });
  const [open, setOpen] = useState<string>();
  const [{ dx, dy }, setMoved] = useState(still);
  // Compared by identity: a new object with equal numbers counts as a change and undoes a drag.
  // When `region` becomes undefined the map stays where it is.
  if (wanted !== lastWanted) {
    setLastWanted(wanted);
    if (wanted !== undefined) setRegion(wanted);
  }

  const moveTo = (next: MapRegion) => {
    setRegion(next);
    onRegionChangeComplete?.(next);
  };
  // Jumps there without a movement in between, and reports it like the end of a drag; a changed
  // `region` prop is not reported.
  useImperativeHandle(ref, () => ({ animateToRegion: moveTo }));

  // Looked up by id on each render, so the callout shows the marker's present data and goes when
  // the marker does.
  const pressed = markers.find(({ id }) => id === open);
  const { across, down } = scaleOf(region, size);

  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={['flex-1', 'bg-leaf-ground', 'overflow-hidden', style]}
    >
      <PanResponder
        style="absolute-fill"
        onStart={() => setOpen(undefined)}
        onMove={setMoved}
        onMoveEnd={moved => {
          // The shift must go back to zero together with the new region, or the markers would be
          // moved twice. At 5000 points a degree, 50 points to the right lower the longitude by
          // 0.01.
          setMoved(still);
          moveTo({
            ...region,
            longitude: region.longitude - moved.dx / across,
            latitude: region.latitude + moved.dy / down,
          });
        }}
      />
      <View
        pointerEvents="box-none"
        style={['absolute-fill', { transform: [{ translateX: dx }, { translateY: dy }] }]}
      >
        <Markers markers={markers} region={region} size={size} onOpen={setOpen} />
      </View>
      {pressed && <Callout>{pressed.callout?.() ?? <Bubble {...pressed} />}</Callout>}
    </View>
  );
}
