import { type MmkvPath, decodeValue } from './mmkv-storage';
import { type StoreEntry, read } from '../store';
import { fetchMeta, kinds, readFrom } from '../reader';
import { findDbInstances, readMmkv, withInstance } from './mmkv';
import { now } from '@/util/time';

/** What the phone kept of one value, and where in the store it belongs. */
export interface KeptEntry extends StoreEntry {
  readonly path: readonly string[];
}

/** What the phone kept for that path, as far as this version of the app can read it. */
function readKept([branch, type = '']: readonly string[], name: string, text: string | undefined): unknown {
  const reader =
    branch === 'fetch' ? fetchMeta : Object.hasOwn(kinds, type) && kinds[type as keyof typeof kinds];
  const kept = decodeValue(text, 'map');
  return reader === false || kept === undefined ? undefined : readFrom<unknown>(name, reader, kept);
}

/** Every map of an instance for whose key there is a path; but none that the store has there already. */
function readAll(
  instance: MmkvPath,
  pathOf: (key: string) => readonly string[] | undefined,
  failure = 'Could not load from MMKV:',
): readonly KeptEntry[] {
  const found = withInstance(instance, failure, ({ keys, get }) =>
    keys().flatMap((key): readonly KeptEntry[] => {
      const path = pathOf(key);
      if (path === undefined || read(path) !== undefined) return [];
      const value = readKept(path, key, get(key));
      return value === undefined ? [] : [{ path, value }];
    }),
  );
  return found ?? [];
}

/** The records of an instance that are kept under a type and an id, at their type and id in the store. */
function readAllWithRecordTypeIdPath(instance: MmkvPath, type = '\\w+'): readonly KeptEntry[] {
  const isRecord = new RegExp(`^${type}\\.\\w+$`);
  return readAll(instance, key => (isRecord.test(key) ? ['records', ...key.split('.')] : undefined));
}

/** What happened at the device from the first to the last of these days, such as "2027-01-31". */
export function readDaysOfDevice(deviceId: string, first: string, last: string): readonly KeptEntry[] {
  const [from, to] = [first, last].map(date => date.replaceAll('-', '.')) as [string, string];
  return readAll(['device-assets', deviceId], day =>
    day >= from && day <= to ? ['records', 'device-assets', deviceId, ...day.split('.')] : undefined,
  );
}

/** The days that home may show, wherever the device waters. All others are read once somebody asks for them. */
function readPresentDays(deviceId: string): readonly KeptEntry[] {
  const [first, last] = [-2, 2].map(days => now('UTC').plus({ days }).toISODate() ?? '') as [string, string];
  return readDaysOfDevice(deviceId, first, last);
}

const isImage = /^(?:device-image|zone-images\.\d+)$/;

const readAllImagesForDevice = (deviceId: string): readonly KeptEntry[] =>
  readAll(['device-images', deviceId], picture =>
    isImage.test(picture) ? ['records', 'device-images', deviceId, ...picture.split('.')] : undefined,
  );

/** What the phone keeps of one device, as far as people see it at once. */
export const readAllForDevice = (deviceId: string): readonly KeptEntry[] => [
  ...readAllWithRecordTypeIdPath(['devices', deviceId]),
  ...readPresentDays(deviceId),
  ...readAllImagesForDevice(deviceId),
];

/** The signed-in user with the groups and services of the account. */
export const readAllForUser = (userId: string): readonly KeptEntry[] =>
  readAllWithRecordTypeIdPath(['users', userId]);

export const readAllDeviceLastAccesses = (): readonly KeptEntry[] =>
  findDbInstances(/^last-accessed\.\w+$/).flatMap(name => readAllWithRecordTypeIdPath(name, 'last-accessed'));

export const readAllDeviceAuthorizations = (): readonly KeptEntry[] =>
  findDbInstances(/^devices\.\w+$/).flatMap(name =>
    readAllWithRecordTypeIdPath(name, 'device_authorizations'),
  );

export function readMasterHelpIndex(): readonly KeptEntry[] {
  const kept = readMmkv('master_help_index', 'master_help_index', 'map');
  const value = kept && readFrom('master_help_index', kinds.master_help_index, kept);
  return value === undefined ? [] : [{ path: ['records', 'master_help_index'], value }];
}

/** When each kind of record was last fetched, under the text of what was asked for. */
export const readFetch = (): readonly KeptEntry[] =>
  findDbInstances(/^fetch\.[\w-]+$/).flatMap(name =>
    readAll(name, asked => [...name.split('.'), asked], 'Error loading MMKV fetch for db:'),
  );
