/*
 * Answers two questions from one small table of places: which address lies at a position, and
 * which position belongs to an address. The first goes by distance and replies in the shape of a
 * geocoding service, with a status beside the results. The second goes by postal code and gives
 * undefined when nothing matches.
 */
import type { DeviceRecord } from '@/schema/device';
import { isFields } from '../http/fields';

interface Place {
  readonly at: readonly [lat: number, lng: number];
  readonly address: Readonly<Record<string, readonly [long: string, short: string]>>;
}

const place = (
  lat: number,
  lng: number,
  [number, route, city, state, code, country, postal]: readonly [
    string,
    string,
    string,
    string,
    string,
    readonly [string, string],
    string,
  ],
): Place => ({
  at: [lat, lng],
  address: {
    street_number: [number, number],
    route: [route, route],
    locality: [city, city],
    administrative_area_level_1: [state, code],
    country,
    postal_code: [postal, postal],
  },
});

const usa = ['United States', 'US'] as const;

/** The only places where somebody lives. */
const places = [
  place(34.4208, -119.6982, ['12', 'Orchard Lane', 'Santa Barbara', 'California', 'CA', usa, '93101']),
  place(43.615, -116.2023, ['800', 'River Street', 'Boise', 'Idaho', 'ID', usa, '83702']),
  place(52.52, 13.405, ['7', 'Gartenweg', 'Berlin', 'Berlin', 'BE', ['Germany', 'DE'], '10178']),
];

/** Within so many degrees a place counts as found. */
const reach = 0.5;

/** Tells the address of a position, as "latitude,longitude". What can't be answered still comes as a success. */
export function addressAt(position: string) {
  // A part that is left out and a part that is no number both end up as NaN: "34.4" alone has no
  // longitude.
  const [lat = Number.NaN, lng = Number.NaN] = position.split(',').map(part => Number.parseFloat(part));
  // NaN spreads through a sum, so one check covers both numbers.
  if (Number.isNaN(lat + lng)) return { status: 'INVALID_REQUEST', results: [] };
  // Plain distance in degrees: 34.5,-119.5 is about 0.21 from Santa Barbara and counts as found.
  const found = places.find(({ at }) => Math.hypot(at[0] - lat, at[1] - lng) < reach);
  if (!found) return { status: 'ZERO_RESULTS', results: [] };
  const address_components = Object.entries(found.address).map(([type, [long_name, short_name]]) => ({
    types:
      type === 'locality' || type.startsWith('admin') || type === 'country' ? [type, 'political'] : [type],
    long_name,
    short_name,
  }));
  // The location repeats the position that was asked for, not the one in the table.
  return { status: 'OK', results: [{ address_components, geometry: { location: { lat, lng } } }] };
}

/** Where the address is, as far as its postal code tells. */
export function positionOf(address: unknown): DeviceRecord['full_location'] {
  // Codes are compared as strings, so the number 93101 finds nothing.
  const found = places.find(one => isFields(address) && one.address.postal_code?.[0] === address.postal_code);
  return found && { geometry: { location: { lat: found.at[0], lng: found.at[1] } } };
}
