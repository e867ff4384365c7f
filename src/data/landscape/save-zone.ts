import type { DeviceRecord, Zone } from '@/schema/device';
import { Gone, type Saved, notSaved } from '@/data/form/saved';
import { deviceZonesDefault, updateZone } from '@/models/sprinkler-timer';
import { findOne, read, writeLandscapeToDbAndMmkv, writeZoneImageToDbAndMmkv } from '@/db/core';
import { pathSegment, update } from '@/lib/http';
import type { EditedZone } from '@/schema/forms/smart-attributes';
import type { LandscapeDescription } from '@/schema/records';
import { compactMap } from '@/util/collection';
import { fetch } from '@/data/fetch';
import { isEqual } from '@/util/equal';
import { kinds } from '@/db/reader';
import { layOver } from '@/db/reader/lay-over';
import { saveDevice } from '@/data/device';

const zoneOf = (device: DeviceRecord | undefined, station: number): Zone | undefined =>
  deviceZonesDefault(device ?? {})?.find(zone => zone.station === station);

/** The cloud's description of the zone's soil, plants and figures, if there is one. */
export const landscapeOf = (device_id: string, station: number): LandscapeDescription | undefined =>
  findOne('records.landscape_descriptions', { device_id, station });

/** The zone as the app knows it now; undefined when the device has none of that station. */
export function storedZone(deviceId: string, station: number): EditedZone | undefined {
  const zone = zoneOf(read(['records', 'devices', deviceId]), station);
  if (zone === undefined) return undefined;
  return {
    'device-id': deviceId,
    station,
    zone,
    'landscape-description': landscapeOf(deviceId, station) ?? {},
  };
}

/** The device with this zone in the place of the one that it has; a timer's only zone may not be listed yet. */
const withZone = (device: DeviceRecord, zone: Zone): DeviceRecord =>
  updateZone({ ...device, zones: deviceZonesDefault(device) }, zone.station, () => zone);

/** Leaves out a photo that the cloud has taken already, as when only the rest of the save has to be tried again. */
function withoutKnownPhoto(deviceId: string, { image_data, ...zone }: Zone): Zone {
  const known = read(['records', 'device-images', deviceId, 'zone-images', String(zone.station)]);
  return image_data === undefined || image_data === known?.image_data ? zone : { ...zone, image_data };
}

/** Saves the zone within its device. Gives what went wrong, if anything did. */
async function saveZone({ 'device-id': id, station, zone }: EditedZone): Promise<Error | undefined> {
  const device = read(['records', 'devices', id]);
  const known = zoneOf(device, station);
  if (device === undefined || known === undefined) return new Gone('The device no longer has this zone');
  const changed = compactMap(withoutKnownPhoto(id, zone));
  if (isEqual(changed, compactMap(known))) return undefined;
  const { record, failure } = await saveDevice(withZone(device, changed));
  if (record !== undefined && zoneOf(record, station) === undefined)
    return new Gone('Somebody has removed the zone');
  if (changed.image_data !== undefined && record !== undefined) {
    const image_url = zoneOf(record, station)?.image_url;
    writeZoneImageToDbAndMmkv(id, { station, image_data: changed.image_data, image_url });
  }
  return failure;
}

type SavedLandscape = Promise<Saved<LandscapeDescription>>;

/** Sends a change to the cloud, which answers with the whole description as it is then. */
async function putLandscape(type: string, content: object, logTag: string): SavedLandscape {
  const saved = await update(type, content, {
    logTag,
    reads: kinds.landscape_descriptions,
    success: (record): Saved<LandscapeDescription> => {
      writeLandscapeToDbAndMmkv(record);
      return { record };
    },
    error: notSaved,
  });
  return saved ?? notSaved(undefined);
}

/** Saves what is known of a zone's ground and plants; the cloud works out the other figures anew. */
const updateLandscapeDescription = (record: LandscapeDescription): SavedLandscape =>
  putLandscape('landscape_description', record, 'updated-landscape-description');

/** Gives all figures of a zone's ground and plants the values that they had before anybody changed them. */
export const resetLandscapeDescription = ({ id }: LandscapeDescription): SavedLandscape =>
  putLandscape(`landscape_descriptions/${pathSegment(id)}/reset`, {}, 'reset-landscape-description');

async function saveLandscape({
  'device-id': id,
  station,
  'landscape-description': landscape,
}: EditedZone): Promise<Error | undefined> {
  // People who empty a figure haven't entered one, so the zone keeps its own.
  const entered = compactMap(landscape);
  const before = landscapeOf(id, station);
  if (isEqual({ ...before, ...entered }, before ?? {})) return undefined;
  // The cloud takes the description as a whole, and another phone may have changed it meanwhile.
  await fetch('landscape_descriptions', id);
  const newest = landscapeOf(id, station);
  if (newest === undefined) return new Error('Nothing is known of this zone’s ground yet');
  const edited = layOver<Partial<LandscapeDescription>>(newest, before ?? {}, { ...before, ...entered });
  const changed = { ...newest, ...edited };
  return isEqual(changed, newest) ? undefined : (await updateLandscapeDescription(changed)).failure;
}

/**
 * Saves the zone and its description at the same time, each only if it was changed. If one of them fails, only that one
 * is tried again.
 */
export async function saveEditedZone(edited: EditedZone): Promise<Saved<EditedZone>> {
  const failures = await Promise.all([saveZone(edited), saveLandscape(edited)]);
  const failure = failures.find(one => one instanceof Gone) ?? failures.find(one => one !== undefined);
  return failure === undefined
    ? { record: storedZone(edited['device-id'], edited.station) ?? edited }
    : { failure };
}
