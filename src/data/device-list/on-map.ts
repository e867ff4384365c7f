import { nameAndStreet, siteOf, streetOf } from '@/data/device';
import { read, readDevice } from '@/db/core';
import type { Coordinate } from '@/util/geo';
import type { DeviceRecord } from '@/schema/device';
import { fetch } from '@/data/fetch';
import { groupBy } from '@/util/collection';
import { inBatches } from '@/data/fetch/in-batches';
import { joinPresent } from '@/util/strings';
import { placeOf } from '@/lib/geolocation';
import { t } from '@/locales/core';

/** All devices at one place: of several pins on top of each other people could press only one. */
export interface DevicesAtPlace {
  readonly key: string;
  readonly coordinate: Coordinate;
  readonly ids: readonly string[];
  /** What it is called, or how many there are. */
  readonly title: string;
}

/**
 * The places where devices are, and no more of them than the map shows: it is not drawn anew whenever one of hundreds
 * says something. Who has no position is at none.
 */
export const groupByPlace = (devices: readonly DeviceRecord[]): readonly DevicesAtPlace[] =>
  [...groupBy(devices, device => String(siteOf(device).coordinates ?? ''))].flatMap(([key, there]) => {
    const [first] = there;
    const coordinate = first && placeOf(siteOf(first));
    if (first === undefined || coordinate === undefined) return [];
    const title =
      there.length === 1
        ? nameAndStreet(first)
        : joinPresent([streetOf(first), t('devices.count', there.length)], ' · ');
    return [{ key, coordinate, ids: there.map(({ id }) => id), title }];
  });

/**
 * Asks where the devices are: the list knows of them only what it shows. Rejects when not all could be asked for; one
 * that is gone is not missed.
 */
export async function fetchPlaces(ids: readonly string[], signal: AbortSignal): Promise<true> {
  const strange = ids.filter(id => siteOf(readDevice(id)).coordinates === undefined);
  const found = await inBatches(strange, signal, id => fetch('device', id, { signal }));
  const left = strange.filter(id => read(['records', 'devices', id]) !== undefined);
  if (found.length < left.length) throw new Error('Nobody knows where some devices are');
  return true;
}
