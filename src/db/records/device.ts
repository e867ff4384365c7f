import type {
  DeviceAuthorization,
  DeviceLastAccess,
  ImageRecord,
  LandscapeDescription,
} from '@/schema/records';
import { type Place, forget, keep, placeOf } from './place';
import { type Reader, type Shortened, kinds, needed, readFrom, record, text } from '../reader';
import type { SprinklerTimerProgram, WaterBook } from '@/schema/watering';
import { clear, read, write, writeEntries } from '../store';
import { clearMmkv, findDbInstances, readMmkv, writeMmkv } from '../impl/mmkv';
import { readAllForDevice, readDaysOfDevice, readFetch } from '../impl/loaders';
import type { DeviceRecord } from '@/schema/device';
import { compactMap } from '@/util/collection';
import { fetchesWithRecords } from '../impl/fetches-with-records';
import { readActiveDeviceId } from '../derived';

/** Device records live in the store only: they are out of date at the next start. */
export const writeDeviceToDb = (device: DeviceRecord) => write(['records', 'devices', device.id], device);

const keptAs = 'device';

/** Keeps a device for whoever starts the app without a network: what it is, not how it was at the time. */
export const keepDevice = (device: DeviceRecord): void =>
  writeMmkv(
    ['devices', device.id],
    keptAs,
    compactMap({ ...device, status: undefined, is_connected: undefined }),
  );

const readKept = <Kept>(reader: Reader<Kept>, names = findDbInstances(/^devices\.\w+$/)): readonly Kept[] =>
  names.flatMap(name => {
    const kept = readMmkv(name, keptAs, 'map');
    return (kept && readFrom(keptAs, reader, kept)) ?? [];
  });

/** All devices that the phone keeps. */
export const readKeptDevices = (): readonly DeviceRecord[] => readKept(kinds.devices);

interface Addressed {
  readonly id: string;
  readonly mac_address: string;
}

const addressed = record<Addressed>({ id: needed(text), mac_address: needed(text) });

/**
 * Which devices the phone keeps, of these or of all, and no more of them: hundreds of whole records take a while to read.
 */
export const readKeptAddresses = (ids?: readonly string[]): readonly Addressed[] =>
  readKept(
    addressed,
    ids?.map(id => `devices.${id}`),
  );

const placeOfWater = (deviceId: string) =>
  placeOf('water', deviceId, 'users', read('common.session.user_id') ?? 'nobody');

/** Keeps what the person's phone knows of a device's water: it may still flow at the next start. */
export const writeWaterToDbAndMmkv = (deviceId: string, book: WaterBook) =>
  keep(placeOfWater(deviceId), book);

/** The device is gone. If it was the active one, there is none until another is chosen. */
export function deleteDeviceFromDb({ id }: Pick<DeviceRecord, 'id'>): void {
  void clearMmkv(['devices', id], keptAs);
  void forget(placeOfWater(id));
  clear(['records', 'devices', id], ...(readActiveDeviceId() === id ? ['common.active-device-id'] : []));
}

/** Adds to the store what it lacks of what the phone kept of the device, but for the days that are over. */
export const loadDevice = (deviceId: string) =>
  writeEntries([...readAllForDevice(deviceId), ...fetchesWithRecords(readFetch(), [], deviceId)]);

/** Adds what it lacks of these days: there may be years of them, and most starts need none. */
export const loadDaysOfDevice = (deviceId: string, first: string, last: string) =>
  writeEntries(readDaysOfDevice(deviceId, first, last));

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

/** Whoever has an access code gets in: none rests on the phone. */
export const withoutCode = ({
  authorization_code: _code,
  'as-it-came': _withCode,
  ...authorization
}: DeviceAuthorization & Shortened): DeviceAuthorization => authorization;

export function writeAuthorizationToDbAndMmkv(authorization: DeviceAuthorization): void {
  const { id, device_id } = authorization;
  write(['records', 'device_authorizations', id], authorization);
  writeMmkv(['devices', device_id], ['device_authorizations', id], withoutCode(authorization));
}

export const deleteAuthorizationFromDbAndMmkv = ({
  id,
  device_id,
}: Pick<DeviceAuthorization, 'id' | 'device_id'>) =>
  forget(placeOf('device_authorizations', id, 'devices', device_id));

const placeOfImage = (deviceId: string, ...key: readonly string[]): Place => ({
  path: ['records', 'device-images', deviceId, ...key],
  instance: ['device-images', deviceId],
  key,
});

/** Keeps a zone's picture; without picture data there is nothing to keep. */
export function writeZoneImageToDbAndMmkv(deviceId: string, image: ImageRecord): void {
  if (image.image_data === undefined || image.station === undefined) return;
  keep(placeOfImage(deviceId, 'zone-images', String(image.station)), image);
}

export const deleteZoneImageFromDbAndMmkv = (deviceId: string, station: number | string) =>
  forget(placeOfImage(deviceId, 'zone-images', String(station)));

export async function deleteZoneImagesFromDbAndMmkv(deviceId: string): Promise<void> {
  clear(['records', 'device-images', deviceId, 'zone-images']);
  await clearMmkv(['device-images', deviceId], /zone-images/);
}

/** Keeps the picture of the device itself. */
export function writeDeviceImageToDbAndMmkv(deviceId: string, image: ImageRecord): void {
  if (image.image_data !== undefined) keep(placeOfImage(deviceId, 'device-image'), image);
}

export const deleteDeviceImageFromDbAndMmkv = (deviceId: string) =>
  forget(placeOfImage(deviceId, 'device-image'));

/** Removes every picture of the device, those of its zones too. */
export async function deleteDeviceImagesFromDbAndMmkv(deviceId: string): Promise<void> {
  clear(['records', 'device-images', deviceId]);
  await clearMmkv(['device-images', deviceId], /^/);
}
