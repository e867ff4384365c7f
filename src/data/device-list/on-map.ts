import type { Coordinate } from '@/util/geo';
import type { DeviceRecord } from '@/schema/device';
import { groupBy } from '@/util/collection';
import { placeOf } from '@/lib/geolocation';

/** All devices at one place: of several pins on top of each other people could press only one. */
export interface DevicesAtPlace {
  readonly key: string;
  readonly coordinate: Coordinate;
  readonly ids: readonly string[];
  /** What the first of them is called. */
  readonly name: string | undefined;
}

/**
 * The places where devices are, and no more of them than the map shows: it is not drawn anew whenever one of hundreds
 * says something. Who has no position is at none.
 */
export const placesOf = (devices: readonly DeviceRecord[]): readonly DevicesAtPlace[] =>
  [...groupBy(devices, ({ location }) => String(location?.coordinates ?? ''))].flatMap(([key, there]) => {
    const coordinate = placeOf(there[0]?.location);
    return coordinate === undefined
      ? []
      : [{ key, coordinate, ids: there.map(({ id }) => id), name: there[0]?.name }];
  });
