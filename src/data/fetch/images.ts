/*
 * Keeps the stored photos of a device and its zones in step with the URLs in the device's record.
 * The URL stored beside each image tells its state: the same URL needs no work, a missing one
 * deletes the image, and a different one downloads it. A failed download is logged and leaves the
 * old entry, so a later call tries again.
 */
import {
  deleteDeviceImageFromDbAndMmkv,
  deleteZoneImageFromDbAndMmkv,
  read,
  writeDeviceImageToDbAndMmkv,
  writeZoneImageToDbAndMmkv,
} from '@/db/core';
import { error, print } from '@/util/log';
import { downloadImageAsBase64String } from '@/lib/http';
import { inBatches } from './in-batches';

/** Brings the photo of the device up to date. */
export async function fetchDeviceImage(deviceId: string, signal: AbortSignal): Promise<undefined> {
  const device = read(['records', 'devices', deviceId]);
  if (device === undefined) return;
  // Null becomes undefined, so a device without a photo equals an empty store and nothing is
  // deleted.
  const url = device.image_url ?? undefined;
  if (url === read(['records', 'device-images', deviceId, 'device-image', 'image_url'])) {
    print('Device image is up to date.');
  } else if (url === undefined) {
    await deleteDeviceImageFromDbAndMmkv(deviceId);
  } else {
    try {
      const image_data = await downloadImageAsBase64String(url);
      // The download doesn't get the signal, so an abort meanwhile is noticed only here, before
      // writing.
      if (!signal.aborted) writeDeviceImageToDbAndMmkv(deviceId, { image_url: url, image_data });
    } catch (reason) {
      error(`Error fetching device image for device id: ${deviceId}:`, reason);
    }
  }
}

/** Brings the photos of the device's zones up to date. */
export async function fetchZoneImages(deviceId: string, signal: AbortSignal): Promise<undefined> {
  const zones = read(['records', 'devices', deviceId])?.zones;
  if (zones === undefined) return;
  const stored = read(['records', 'device-images', deviceId, 'zone-images'], {});
  const urls = new Map(zones.map(zone => [String(zone.station), zone.image_url ?? undefined]));

  // Catches zones that lost their photo and zones that no longer exist: with 1, 2 and 3 stored and
  // a URL for 1 only, 2 and 3 go.
  const gone = Object.keys(stored).filter(station => urls.get(station) === undefined);
  await Promise.all(gone.map(station => deleteZoneImageFromDbAndMmkv(deviceId, station)));

  const changed = [...urls].filter(
    ([station, url]) => url !== undefined && url !== stored[station]?.image_url,
  );
  if (changed.length === 0) print('All zone images were up to date.');
  await inBatches(changed, signal, async ([station, image_url = '']) => {
    // Caught for each station, so one failure doesn't stop the others.
    try {
      const image_data = await downloadImageAsBase64String(image_url);
      if (signal.aborted) return;
      writeZoneImageToDbAndMmkv(deviceId, { station: Number(station), image_url, image_data });
      print('downloaded zone image for station', station, 'image: ', image_url);
    } catch (reason) {
      error(`failed to fetch zone image for station ${station} and device-id: ${deviceId}:`, reason);
    }
  });
}
