import type { DeroviveConfig, DeroviveLocation } from '@/schema/derovive';
import { failed, mapById, recordFetch } from './common';
import { pathSegment, requestAt } from '@/lib/http';
import type { FlumeLocation } from '@/schema/flume';
import { read } from '@/db/core';
import { takeIn } from './take-in';

export const fetchFlumeLocations = (userId: string, signal: AbortSignal) =>
  requestAt(`flume/${pathSegment(userId)}/locations`, {
    logTag: 'fetch-flume-locations',
    signal,
    success: (locations: readonly FlumeLocation[]) => {
      const came = mapById(locations);
      takeIn({
        type: 'flume_locations',
        stored: read('records.flume_locations', {}),
        came,
        ownerOf: () => `users.${userId}`,
      });
      recordFetch('flume_locations', userId);
      return came;
    },
    error: failed('flume_locations', userId, 'Error fetching flume_locations with user-id:'),
  });

/** What the valve service knows of the user, or of whoever is signed in. */
const deroviveFetch =
  <Item>(
    type: 'derovive_locations' | 'derovive_configs',
    logTag: string,
    idOf: (item: Item) => string,
    readStored: () => Readonly<Record<string, Item>>,
  ) =>
  (userId: string | undefined, signal: AbortSignal) => {
    const owner = userId ?? read('common.session.user_id', '');
    return requestAt(`derovive/${pathSegment(owner)}/${type.replace('derovive_', '')}`, {
      logTag,
      signal,
      success: (items: readonly Item[]) => {
        const stored = readStored();
        const came = Object.fromEntries(items.map(item => [idOf(item), item]));
        const ownerOf = (item: Item) => `${type}.${idOf(item)}`;
        takeIn({ type, stored, came, ownerOf, complete: Object.values(stored).map(ownerOf) });
        recordFetch(type, userId);
        return came;
      },
      error: failed(type, userId, `Error fetching ${type} with user-id:`),
    });
  };

export const fetchDeroviveLocations = deroviveFetch<DeroviveLocation>(
  'derovive_locations',
  'fetch-derovive-locations',
  ({ uid }) => uid,
  () => read('records.derovive_locations', {}),
);

export const fetchDeroviveConfigs = deroviveFetch<DeroviveConfig>(
  'derovive_configs',
  'fetch-derovive-configurations',
  ({ id }) => id,
  () => read('records.derovive_configs', {}),
);
