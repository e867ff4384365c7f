/*
 * Weather stations are computed rather than stored: a SHA-256 hash of a grid square's column and
 * row settles the name and exact place, so the same square gives the same station on each call.
 * The id carries both numbers, which is enough to rebuild a station from it. To choose one for a
 * device, the nine squares around its place are built, sorted by distance and searched.
 */
import type { DeviceRecord } from '@/schema/device';
import { createHash } from 'node:crypto';

export interface WeatherStation {
  readonly id: string;
  readonly station_id: string;
  readonly location: { readonly type: 'Point'; readonly coordinates: readonly [lng: number, lat: number] };
  /** It stands in somebody's garden. */
  readonly personal_weather_station: boolean;
}

/** The stations lie in a grid of so many degrees, each somewhere in its square. */
const square = 0.1;

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';

function stationIn(column: number, row: number): WeatherStation {
  const chance = createHash('sha256').update(`${column} ${row}`).digest();
  // The fraction stays below 1, so the station stays within its square: cell -1222 with byte 128
  // gives (-1222 + 0.5) * 0.1 = -122.15.
  const at = (cell: number, byte: number) => Number(((cell + (chance[byte] ?? 0) / 256) * square).toFixed(4));
  const name = [...chance.subarray(2, 5)].map(byte => letters[byte % letters.length]).join('');
  // Compared with 0 because the remainder of a negative odd sum is -1. Squares that share a side
  // alternate, so any nine around a place hold at least four stations that are not personal.
  const isPersonal = (column + row) % 2 !== 0;
  return {
    id: `station_${column}_${row}`,
    station_id: isPersonal ? `P${name}${(chance[5] ?? 0) % 100}` : `K${name}`,
    location: { type: 'Point', coordinates: [at(column, 0), at(row, 1)] },
    personal_weather_station: isPersonal,
  };
}

export function stationWithId(id: string): WeatherStation | undefined {
  const [, column, row] = /^station_(-?\d+)_(-?\d+)$/.exec(id) ?? [];
  return row === undefined ? undefined : stationIn(Number(column), Number(row));
}

/** The stations around, the nearest first. */
export function stationsNear([lng, lat]: readonly number[]): readonly WeatherStation[] {
  // The sum is finite only if both numbers are, so one test covers NaN and infinity in either.
  if (lng === undefined || lat === undefined || !Number.isFinite(lng + lat)) return [];
  const around = [-1, 0, 1];
  // Degrees of longitude shrink towards the poles: at latitude 60 they count half.
  const farness = ({ location: { coordinates } }: WeatherStation) =>
    Math.hypot((coordinates[0] - lng) * Math.cos((lat * Math.PI) / 180), coordinates[1] - lat);
  return around
    .flatMap(x => around.map(y => stationIn(Math.floor(lng / square) + x, Math.floor(lat / square) + y)))
    .toSorted((one, other) => farness(one) - farness(other));
}

/** The station that a device there goes by: the one that was chosen, or the nearest that is no private one. */
export function stationFor(
  {
    location,
    full_location,
    weather_station_id: before,
  }: Pick<DeviceRecord, 'location' | 'full_location' | 'weather_station_id'>,
  chosen?: unknown,
): string | undefined {
  const { lng, lat } = full_location?.geometry?.location ?? {};
  const ofAddress = lng === undefined || lat === undefined ? [] : [lng, lat];
  const near = stationsNear(location?.coordinates ?? ofAddress);
  const found =
    near.find(({ station_id }) => station_id === chosen) ??
    near.find(({ id }) => id === before) ??
    near.find(station => !station.personal_weather_station);
  // Without a known place nothing is near, and the device keeps the station it had, if any.
  return found?.id ?? before;
}
