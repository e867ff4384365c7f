import type { Coordinate } from '@/util/geo';
import type { DeviceRecord } from '@/schema/device';
import { groupBy } from '@/util/collection';
import { placeOf } from '@/lib/geolocation';

/** All devices at one place: of several pins on top of each other people could press only one. */
export interface DevicesAtPlace {
  readonly key: string;
  readonly coordinate: Coordinate;
  readonly devices: readonly DeviceRecord[];
}

/** The places where devices are. Who has no position is at none. */
export const placesOf = (devices: readonly DeviceRecord[]): readonly DevicesAtPlace[] =>
  [...groupBy(devices, ({ location }) => String(location?.coordinates ?? ''))].flatMap(([key, there]) => {
    const coordinate = placeOf(there[0]?.location);
    return coordinate === undefined ? [] : [{ key, coordinate, devices: there }];
  });
