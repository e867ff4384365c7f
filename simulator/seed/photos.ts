import type { DeviceRecord } from '@/schema/device';
import type { World } from '../world';
import { readFileSync } from 'node:fs';

/** The photos that lie in the folder `photos`, by the name of the zone they show. */
const photos: Readonly<Record<string, string>> = {
  'Front lawn': 'front_lawn.jpg',
  'Side lawn': 'side_lawn.jpg',
  Roses: 'roses.jpg',
  'Herb bed': 'herb_bed.jpg',
  Hedge: 'hedge.jpg',
  'Porch pots': 'porch_pots.jpg',
  Vegetables: 'vegetables.jpg',
  'Apple trees': 'trees.jpg',
};

/** The device with a photo for each zone that someone took one of. */
export function withPhotos(device: DeviceRecord, { files }: World): DeviceRecord {
  const zones = device.zones?.map(zone => {
    const photo = photos[zone.name ?? ''];
    if (photo === undefined) return zone;
    return { ...zone, image_url: files.keep(readFileSync(`simulator/seed/photos/${photo}`), photo) };
  });
  return { ...device, ...(zones && { zones }) };
}
