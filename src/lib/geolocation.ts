import type { Address, GeoLocation } from '@/schema/device';
import { type PhonePosition, type PositionOptions, getCurrentPosition } from '@/platform/position';
import { appendQueryParams } from './http/url';
import { compactMap } from '@/util/collection';
import { error } from '@/util/log';
import { getPermissions } from './permissions';
import { read } from '@/db/core';
import { trueNow } from '@/util/true-time';

const defaults: PositionOptions = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 };

/** Where the phone is, once its owner has allowed to ask. Rejects when that can't be found out. */
export async function getLocation(options: Partial<PositionOptions> = {}): Promise<PhonePosition> {
  await getPermissions('access-fine-location');
  return getCurrentPosition({ ...defaults, ...options });
}

interface AddressComponent {
  readonly types?: readonly string[];
  readonly long_name?: string;
  readonly short_name?: string;
}

interface GeocodingResult {
  readonly address_components?: readonly AddressComponent[];
}

interface GeocodingAnswer {
  readonly status?: string;
  readonly results?: readonly GeocodingResult[];
}

/** The service also answers a refused key with "OK" in the header: what it really says stands in the answer. */
const isAnswered = ({ status }: GeocodingAnswer) =>
  status === undefined || status === 'OK' || status === 'ZERO_RESULTS';

/**
 * The place at a position; undefined where there is none. Asked for without the cloud's client, which writes down
 * addresses: this one holds the key.
 */
async function coordsToAddress({ coords }: PhonePosition): Promise<GeocodingResult | undefined> {
  const url = appendQueryParams(read('config.geocoding-url', ''), {
    address: `${coords.latitude},${coords.longitude}`,
    timestamp: Math.floor(trueNow() / 1000),
    key: read('config.google-api-key', ''),
  });
  try {
    const response = await fetch(url);
    const answer = (await response.json()) as GeocodingAnswer;
    if (!response.ok || !isAnswered(answer)) {
      throw new Error(`The address service refuses: ${answer.status ?? response.status}`);
    }
    return answer.results?.[0];
  } catch (failure) {
    error('coords->address', failure);
    throw failure;
  }
}

/** Which part of an address each kind of component is; of the country, the code. */
const parts = [
  ['street_number', 'number', 'long_name'],
  ['route', 'route', 'long_name'],
  ['locality', 'city', 'long_name'],
  ['administrative_area_level_1', 'state', 'long_name'],
  ['country', 'country', 'short_name'],
  ['postal_code', 'postal_code', 'long_name'],
] as const;

function parseGoogleAddress(result: GeocodingResult | undefined): Address {
  const found: { [Part in (typeof parts)[number][1]]?: string | undefined } = {};
  for (const component of result?.address_components ?? []) {
    const part = parts.find(([type]) => component.types?.includes(type));
    if (part !== undefined) found[part[1]] = component[part[2]];
  }
  const { number = '', route = '', ...rest } = found;
  return { street: `${number} ${route}`.trim(), ...compactMap(rest) } as Address;
}

/** A position as the cloud keeps it: longitude first. */
export const pointAt = (place: { readonly latitude: number; readonly longitude: number }): GeoLocation => ({
  type: 'Point',
  coordinates: [place.longitude, place.latitude],
});

/** A position as maps want it; undefined for what has none. */
export const placeOf = (location: GeoLocation | null | undefined) =>
  location?.coordinates && { longitude: location.coordinates[0], latitude: location.coordinates[1] };

/** Where the phone is, and the address there, if there is one. */
export async function getFullLocation(): Promise<{
  readonly location: GeoLocation;
  readonly address: Address | undefined;
}> {
  const position = await getLocation();
  const result = await coordsToAddress(position);
  return {
    location: pointAt(position.coords),
    address: result === undefined ? undefined : parseGoogleAddress(result),
  };
}
