import type { DeviceRecord, SmartAccessory, Zone } from '@/schema/device';
import { t } from '@/locales/core';

type ZoneOrStation = Zone | number;

/** The zone itself, or the device's zone of that station. */
export const safeZone = (device: DeviceRecord, zone: ZoneOrStation): Zone | undefined =>
  typeof zone === 'number' ? device.zones?.find(({ station }) => station === zone) : zone;

/** "Zone 3". */
export const zoneTextNumber = (zone: ZoneOrStation): string =>
  t('zone-x', typeof zone === 'number' ? zone : zone.station);

/** What people call the zone; a timer with a single outlet is known by its own name. */
export function zoneName(device: DeviceRecord, zone: ZoneOrStation): string {
  const named = safeZone(device, zone)?.name?.trim() ?? '';
  if (named !== '') return named;
  return device.num_stations === 1 && device.name !== undefined ? device.name : zoneTextNumber(zone);
}

const stationOf = (zone: ZoneOrStation) => (typeof zone === 'number' ? zone : zone.station);

/** The zone's number and name, as lists show it. */
export const zoneNumberName = (device: DeviceRecord, zone: ZoneOrStation): string =>
  device.num_stations === 1
    ? zoneName(device, zone)
    : t('zone.name-number-format', stationOf(zone), zoneName(device, zone));

/** "Zone 3: Roses", or just "Zone 3" while it has no name. */
export function zoneTextNumberName(device: DeviceRecord, zone: ZoneOrStation): string {
  const name = zoneName(device, zone);
  if (device.num_stations === 1 || name === zoneTextNumber(zone)) return name;
  return t('zone.text-name-number-format', stationOf(zone), name);
}

/** The module that drives the station. Modules count stations from 0. */
const accessoryOf = (device: DeviceRecord, station: number): SmartAccessory | undefined =>
  device.smart_accessories?.find(accessory => accessory.stations_map?.includes(station - 1));

export const zoneSerialNumber = (device: DeviceRecord, station: number): string | undefined =>
  accessoryOf(device, station)?.serial_number;

/** Whether the module that drives the station is connected; true where the timer drives it itself. */
export function isSmartAccessoryConnected(device: DeviceRecord, station: number): boolean {
  const accessory = accessoryOf(device, station);
  return accessory === undefined || accessory.is_connected === true;
}
