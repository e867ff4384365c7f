import type { DeviceRecord, DeviceStatus, Zone } from '@/schema/device';
import { type QueryMap, findOne } from '@/util/query';
import { isPlainObject } from '@/util/equal';

interface HasZones {
  readonly zones?: readonly Zone[];
}

/** The order of zones, and of whatever else is about stations. */
export const byStation = (one: Pick<Zone, 'station'>, other: Pick<Zone, 'station'>): number =>
  one.station - other.station;

/** The device with the change made to every zone, and its zones in the order of their stations. */
export function updateZones<Device extends HasZones>(device: Device, change: (zone: Zone) => Zone): Device {
  return { ...device, zones: (device.zones ?? []).map(change).toSorted(byStation) };
}

/** The device with one zone changed: that of the station, or the first that matches the query. */
export function updateZone<Device extends HasZones>(
  device: Device,
  target: number | QueryMap<Zone>,
  change: (zone: Zone) => Zone,
): Device {
  const station = typeof target === 'number' ? target : findOne(device.zones, target)?.station;
  return updateZones(device, zone => (zone.station === station ? change(zone) : zone));
}

/** The zones to show: a timer with a single outlet has its zone from the start, though nobody added it. */
export function deviceZonesDefault(
  device: HasZones & { readonly num_stations?: number },
): readonly Zone[] | undefined {
  const hasZones = device.zones !== undefined && device.zones.length > 0;
  return device.num_stations === 1 && !hasZones ? [{ station: 1 }] : device.zones;
}

const keepFields = <Item extends object>(item: Item, keeps: (key: string, value: unknown) => boolean): Item =>
  Object.fromEntries(Object.entries(item).filter(([key, value]) => keeps(key, value))) as Item;

/** What the cloud writes itself, and what only this app knows. */
const unwantedKeys = new Set([
  'created_at',
  'updated_at',
  'user',
  'device_model',
  'publisher',
  'socket-type',
  'turn',
]);
const withoutUnwanted = <Item extends object>(item: Item) => keepFields(item, key => !unwantedKeys.has(key));

const texts = new Set(['name', 'image_url']);
const measures = new Set(['radius', 'length', 'width', 'angle']);

function sanitizeZone(zone: Zone): Zone {
  const { geometry, ...rest } = keepFields(
    zone,
    (key, value) => !texts.has(key) || typeof value === 'string',
  );
  if (!isPlainObject(geometry) || typeof geometry.type !== 'string') return rest;
  return {
    ...rest,
    geometry: keepFields(geometry, (key, value) => !measures.has(key) || typeof value === 'number'),
  };
}

function sanitizeStatus(status: DeviceStatus): DeviceStatus {
  const run = status.watering_status;
  return withoutUnwanted(isPlainObject(run) ? { ...status, watering_status: withoutUnwanted(run) } : status);
}

/**
 * The device as the cloud takes it in an update: what is malformed is left out, the rest goes as it is. A place that is
 * null was taken away: the address counts in its place.
 */
export function sanitizeDevice(device: DeviceRecord): DeviceRecord {
  const { status, zones, location, cellular_settings, battery, ...rest } = device;
  return withoutUnwanted({
    ...rest,
    ...(isPlainObject(status) && { status: sanitizeStatus(status) }),
    ...((isPlainObject(location) || location === null) && { location }),
    ...(isPlainObject(cellular_settings) && { cellular_settings: withoutUnwanted(cellular_settings) }),
    ...(isPlainObject(battery) && { battery: withoutUnwanted(battery) }),
    ...(Array.isArray(zones) && {
      zones: zones.filter(zone => typeof zone.station === 'number').map(sanitizeZone),
    }),
  });
}
