import { radians } from './geometry';

/** A place on the earth, in degrees. */
export interface Coordinate {
  readonly latitude: number;
  readonly longitude: number;
}

const earthRadiusMeters = 6_371_009;
const isPlace = (place: Coordinate | undefined): place is Coordinate =>
  place !== undefined && Number.isFinite(place.latitude) && Number.isFinite(place.longitude);

/** Metres over the earth's surface; undefined when a place is missing or has no figures. */
export function getDistance(a: Coordinate | undefined, b: Coordinate | undefined): number | undefined {
  if (!isPlace(a) || !isPlace(b)) return undefined;
  const halfChord =
    Math.sin(radians(b.latitude - a.latitude) / 2) ** 2 +
    Math.cos(radians(a.latitude)) *
      Math.cos(radians(b.latitude)) *
      Math.sin(radians(b.longitude - a.longitude) / 2) ** 2;
  return 2 * earthRadiusMeters * Math.asin(Math.min(1, Math.sqrt(halfChord)));
}

export const metersToMiles = (meters: number): number => meters / 1609.344;

export interface Bounds {
  readonly min: Coordinate;
  readonly max: Coordinate;
  readonly center: Coordinate;
}

/** The box around the places and its middle; undefined when there are none. */
export function getBounds(coordinates: readonly Coordinate[]): Bounds | undefined {
  const places = coordinates.filter(isPlace);
  if (places.length === 0) return undefined;
  const latitudes = places.map(place => place.latitude);
  const longitudes = places.map(place => place.longitude);
  const min = { latitude: Math.min(...latitudes), longitude: Math.min(...longitudes) };
  const max = { latitude: Math.max(...latitudes), longitude: Math.max(...longitudes) };
  const center = {
    latitude: (min.latitude + max.latitude) / 2,
    longitude: (min.longitude + max.longitude) / 2,
  };
  return { min, max, center };
}

/** As much more, in degrees, as fits everything with some room around it. */
const margin = 0.08;

/** The part of a map that shows all the places; undefined when there are none. */
export function regionAround(coordinates: readonly Coordinate[]) {
  const bounds = getBounds(coordinates);
  return (
    bounds && {
      ...bounds.center,
      latitudeDelta: bounds.max.latitude - bounds.min.latitude + margin,
      longitudeDelta: bounds.max.longitude - bounds.min.longitude + margin,
    }
  );
}
