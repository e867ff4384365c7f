import type { ReactNode, Ref } from 'react';
import type { PictureName } from '../art/pictures';
import type { StyleRef } from '@/styles/theme';

export interface MapRegion {
  readonly latitude: number;
  readonly longitude: number;
  readonly latitudeDelta: number;
  readonly longitudeDelta: number;
}

export interface MapMarker {
  readonly id: string;
  readonly coordinate: Pick<MapRegion, 'latitude' | 'longitude'>;
  readonly title: string;
  readonly description?: string;
  /** What stands at the place, instead of a pin. */
  readonly picture?: PictureName;
  readonly onPress?: () => void;
  /** What more there is to say about the place: it shows over the map once the marker is pressed. */
  readonly callout?: () => ReactNode;
}

export const pictureSize = 36;

export interface MapHandle {
  readonly animateToRegion: (region: MapRegion) => void;
}

export interface MapViewProps {
  readonly ref?: Ref<MapHandle>;
  readonly mapType?: 'standard' | 'satellite';
  /** Where the map opens; from then on the person moves it, or its handle does. */
  readonly initialRegion?: MapRegion;
  /** What the map shows: it goes there each time that this changes. */
  readonly region?: MapRegion;
  readonly markers?: readonly MapMarker[];
  readonly onRegionChangeComplete?: (region: MapRegion) => void;
  readonly style?: StyleRef;
}
