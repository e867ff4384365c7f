import type {
  DeviceAuthorization,
  DeviceLastAccess,
  ImageRecord,
  LandscapeDescription,
} from '@/schema/records';
import { clear, read, write, writeEntries } from '../store';
import { clearMmkv, writeMmkv } from '../impl/mmkv';
import { forget, keep, placeOf } from './place';
import type { DeviceRecord } from '@/schema/device';
import type { SprinklerTimerProgram } from '@/schema/watering';
import { readAllForDevice, readFetch } from '../impl/loaders';
import { fetchesWithRecords } from '../impl/fetches-with-records';

/** Device records live in the store only: they are out of date at the next start. */
export const writeDeviceToDb = (device: DeviceRecord) => write(['records', 'devices', device.id], device);

export const deleteDeviceFromDb = ({ id }: Pick<DeviceRecord, 'id'>) => clear(['records', 'devices', id]);

/** Puts all that the phone kept of the device into the store, unless that has happened since the start. */
export function loadDevice(deviceId: string): void {
  if (read(['records', 'device-assets', deviceId]) !== undefined) return;
  writeEntries([...readAllForDevice(deviceId), ...fetchesWithRecords(readFetch(), [], deviceId)]);
}

/** Notes that the person works with this device now. */
export function writeDeviceLastAccessToDbAndMmkv(deviceId: string): void {
  const access: DeviceLastAccess = { id: deviceId, 'last-accessed': Date.now() };
  keep(placeOf('last-accessed', deviceId), access);
}

export const deleteLastAccessedFromDbAndMmkv = (deviceId: string) =>
  forget(placeOf('last-accessed', deviceId));

type Program = Pick<SprinklerTimerProgram, 'id' | 'device_id'>;

export const writeProgramToDbAndMmkv = (program: SprinklerTimerProgram) =>
  keep(placeOf('sprinkler_timer_programs', program.id, 'devices', program.device_id), program);

export const deleteProgramFromDbAndMmkv = ({ id, device_id }: Program) =>
  forget(placeOf('sprinkler_timer_programs', id, 'devices', device_id));

export const writeLandscapeToDbAndMmkv = (landscape: LandscapeDescription) =>
  keep(placeOf('landscape_descriptions', landscape.id, 'devices', landscape.device_id), landscape);

export const deleteLandscapeFromDbAndMmkv = ({
  id,
  device_id,
}: Pick<LandscapeDescription, 'id' | 'device_id'>) =>
  forget(placeOf('landscape_descriptions', id, 'devices', device_id));

export const deleteAuthorizationFromDbAndMmkv = ({
  id,
  device_id,
}: Pick<DeviceAuthorization, 'id' | 'device_id'>) =>
  forget(placeOf('device_authorizations', id, 'devices', device_id));

/** Keeps a zone's picture; without picture data there is nothing to keep. */
export function writeZoneImageToDbAndMmkv(deviceId: string, image: ImageRecord): void {
  if (image.image_data === undefined || image.station === undefined) return;
  const station = String(image.station);
  write(['records', 'device-images', deviceId, 'zone-images', station], image);
  writeMmkv(['device-images', deviceId], ['zone-images', station], image);
}

export async function deleteZoneImageFromDbAndMmkv(
  deviceId: string,
  station: number | string,
): Promise<void> {
  clear(['records', 'device-images', deviceId, 'zone-images', station]);
  await clearMmkv(['device-images', deviceId], ['zone-images', station]);
}

export async function deleteZoneImagesFromDbAndMmkv(deviceId: string): Promise<void> {
  clear(['records', 'device-images', deviceId, 'zone-images']);
  await clearMmkv(['device-images', deviceId], /zone-images/);
}

/** Keeps the picture of the device itself. */
export function writeDeviceImageToDbAndMmkv(deviceId: string, image: ImageRecord): void {
  if (image.image_data === undefined) return;
  write(['records', 'device-images', deviceId, 'device-image'], image);
  writeMmkv(['device-images', deviceId], 'device-image', image);
}

export async function deleteDeviceImageFromDbAndMmkv(deviceId: string): Promise<void> {
  clear(['records', 'device-images', deviceId, 'device-image']);
  await clearMmkv(['device-images', deviceId], 'device-image');
}

/** Removes every picture of the device, those of its zones too. */
export async function deleteDeviceImagesFromDbAndMmkv(deviceId: string): Promise<void> {
  clear(['records', 'device-images', deviceId]);
  await clearMmkv(['device-images', deviceId], /^/);
}
