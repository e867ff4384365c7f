import type { DeroviveConfig, DeroviveLocation } from '@/schema/derovive';
import { type Reader, kinds, list } from '@/db/reader';
import { failed, mapById, recordFetch } from '@/data/fetch-times';
import { findMany, read } from '@/db/core';
import { pathSegment, requestAt } from '@/lib/http';
import { takeIn } from './take-in';

export const fetchFlumeLocations = (userId: string, signal: AbortSignal) =>
  requestAt(`flume/${pathSegment(userId)}/locations`, {
    logTag: 'fetch-flume-locations',
    signal,
    reads: list(kinds.flume_locations),
    success: locations => {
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

/** Those who let this person turn their valve, by the devices that it belongs to. */
function lendersOf(userId: string): readonly string[] {
  const owners = findMany('records.device_authorizations', { user_id: userId })
    .filter(({ abilities }) => abilities?.control_derovive === true)
    .flatMap(({ device_id }) => read(['records', 'devices', device_id])?.user_id ?? []);
  return [...new Set(owners)].filter(owner => owner !== userId);
}

interface OfUser {
  readonly user_id?: string;
}

/** What the valve service knows of the user, or of whoever is signed in; and of those who share a valve with them. */
const deroviveFetch = <Item extends OfUser>(
  type: 'derovive_locations' | 'derovive_configs',
  logTag: string,
  reader: Reader<Item>,
  idOf: (item: Item) => string,
  readStored: () => Readonly<Record<string, Item>>,
) => {
  const ownerOf = (item: Item) => `${type}.${idOf(item)}`;
  /** `isTold` names the stored records that this answer is about: those that it doesn't bring again are gone. */
  const fetchFrom = (userId: string, isTold: (item: Item) => boolean, signal: AbortSignal) =>
    requestAt(`derovive/${pathSegment(userId)}/${type.replace('derovive_', '')}`, {
      logTag,
      signal,
      reads: list(reader),
      success: items => {
        const stored = readStored();
        const came = Object.fromEntries(items.map(item => [idOf(item), item]));
        const complete = Object.values(stored).filter(isTold).map(ownerOf);
        takeIn({ type, stored, came, ownerOf, complete });
        recordFetch(type, userId);
        return came;
      },
      error: failed(type, userId, `Error fetching ${type} with user-id:`),
    });
  return async (userId: string | undefined, signal: AbortSignal) => {
    const person = read('common.session.user_id', '');
    const owner = userId ?? person;
    if (owner !== person) return fetchFrom(owner, ({ user_id }) => user_id === owner, signal);
    const lenders = lendersOf(person);
    const own = await fetchFrom(person, ({ user_id = '' }) => !lenders.includes(user_id), signal);
    if (userId === undefined && own !== undefined) recordFetch(type, undefined);
    const lent = lenders.map(lender => fetchFrom(lender, ({ user_id }) => user_id === lender, signal));
    await Promise.all(lent);
    return own;
  };
};

export const fetchDeroviveLocations = deroviveFetch<DeroviveLocation>(
  'derovive_locations',
  'fetch-derovive-locations',
  kinds.derovive_locations,
  ({ uid }) => uid,
  () => read('records.derovive_locations', {}),
);

export const fetchDeroviveConfigs = deroviveFetch<DeroviveConfig>(
  'derovive_configs',
  'fetch-derovive-configurations',
  kinds.derovive_configs,
  ({ id }) => id,
  () => read('records.derovive_configs', {}),
);
