import type { Address, DeviceRecord, GeoLocation } from '@/schema/device';
import { type TextKey, t } from '@/locales/core';
import { findOne, isPro, read } from '@/db/core';
import { isEqual, isPlainObject } from '@/util/equal';
import { joinPresent, streetIn } from '@/util/strings';
import { deviceIsa } from '@/models/device-models';
import { deviceZonesDefault } from '@/models/sprinkler-timer';

const familyNames = [
  ['device-model/outdoor-timer', 'device.name.smart-outdoor-timer'],
  ['device-model/indoor-timer', 'device.name.smart-indoor-timer'],
  ['device-feature/hose-tap', 'device.name.smart-hose-tap-timer'],
  ['device-model/sprinkler-timer', 'device.name.smart-sprinkler-timer'],
  ['device-model/bridge', 'device.name.bridge'],
  ['device-model/flood-sensor', 'device.name.flood-sensor'],
] as const satisfies readonly (readonly [string, TextKey])[];

/** The name that a new device gets; developers see which of their devices it is. */
export function defaultDeviceName({ device_model, mac_address = '' }: DeviceRecord): string | undefined {
  if (device_model === undefined) return undefined;
  if (read('config.env') === 'dev') {
    return `${device_model.replace(/^.*\//, '').toUpperCase()} - ${mac_address.slice(6)}`;
  }
  const family = familyNames.find(([kind]) => deviceIsa({ device_model }, kind));
  return family === undefined ? undefined : t(family[1]);
}

/** The first and last name of the device's owner. People that a device is shared with are not its owner. */
export function deviceToOwnerName(device: DeviceRecord): string | undefined {
  const { user_id, user } = device;
  const owner =
    user !== undefined && Object.keys(user).length > 0
      ? user
      : findOne('records.device_authorizations', user_id === undefined ? {} : { user_id });
  if (owner?.first_name === undefined || owner.last_name === undefined) return undefined;
  return `${owner.first_name.trim()} ${owner.last_name.trim()}`;
}

/** The device has an address or a position; a country alone says too little. */
export function hasLocation({ address, location }: DeviceRecord): boolean {
  const { country: _country, ...place } = address ?? {};
  const hasAddress = Object.values(place).some(part => (part ?? '') !== '');
  return hasAddress || (location?.coordinates ?? []).length > 0;
}

/** Which house it is at; without a street, the town. */
export const streetOf = ({ address }: Pick<DeviceRecord, 'address'>): string | undefined => streetIn(address);

/** "Front garden · 4 Hill Road": who looks after many gardens has many that are called so. */
export const nameAndStreet = (device: DeviceRecord): string =>
  joinPresent([device.name ?? t('device.name.generic'), streetOf(device)], ' · ');

/** Where the device stands. Some have no position of their own, only the one that was found for their address. */
export function siteOf({
  location,
  full_location,
}: Pick<DeviceRecord, 'location' | 'full_location'>): GeoLocation {
  const { lat, lng } = full_location?.geometry?.location ?? {};
  if (location?.coordinates !== undefined || lat === undefined || lng === undefined) return location ?? {};
  return { coordinates: [lng, lat] };
}

/** What it is called in a sentence, for professionals with its street. */
export const fullName = (device: Pick<DeviceRecord, 'name' | 'address'>): string =>
  joinPresent([device.name ?? t('your-timer'), isPro() ? streetOf(device) : undefined], ' · ');

/** Nobody has said what it is called, or in which room it is. */
export const isNameless = ({ name = '', location_name = '' }: DeviceRecord): boolean =>
  `${name}${location_name}`.trim() === '';

/**
 * Its set-up broke off before people could say where it is and what it waters, on whichever phone. It is gone on with
 * where devices are set up: the cloud has its key.
 */
export const isUnfinished = (device: DeviceRecord): boolean =>
  device.user_id === read('common.session.user_id') &&
  !hasLocation(device) &&
  (isNameless(device) ||
    (device.type === 'sprinkler_timer' && (deviceZonesDefault(device) ?? []).length === 0));

/** Somebody has given it a key, its own one or that of a group. */
export const hasKey = ({ ble_network_key, mesh_id, network_topology_id }: DeviceRecord): boolean =>
  (ble_network_key ?? mesh_id ?? network_topology_id ?? undefined) !== undefined;

const isGiven = (text: string | undefined) => text !== undefined && text.trim() !== '';

/** As much of an address as it takes to know the weather there. */
export const isEnough = ({ postal_code, country }: Address): boolean =>
  isGiven(postal_code) && isGiven(country);

/** What changes with an address: where the device stood before says nothing of the weather there. */
export const atAddress = (
  { address: before, location }: Partial<DeviceRecord>,
  address: Address,
): Partial<DeviceRecord> =>
  isPlainObject(location) && isEnough(address) && !isEqual(address, before)
    ? { address, location: null, force_attributes: true }
    : { address, location };

/** One of the addresses at which devices reach the cloud, chosen by chance to spread them. */
export function randomHostName(): string | undefined {
  const hosts = read('config.device-gateway-urls', []);
  return hosts[Math.floor(Math.random() * hosts.length)];
}

export const isOneStationTimerWithExistingZone = (device: DeviceRecord): boolean =>
  deviceIsa(device, 'device-feature/single-zone-timer') &&
  device.zones?.some(zone => zone.station === 1) === true;
