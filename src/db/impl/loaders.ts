import { type MmkvPath, decodeValue } from './mmkv-storage';
import { type StoreEntry, read } from '../store';
import { fetchMeta, kinds, readFrom } from '../reader';
import { findDbInstances, readMmkv, withInstance } from './mmkv';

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

/**
 * Every map of an instance whose key the expression matches, at the path made of what it matched; but none that the
 * store has already.
 */
function readAll(
  instance: MmkvPath,
  key: RegExp,
  pathOf: (match: readonly string[]) => readonly string[],
  failure = 'Could not load from MMKV:',
): readonly KeptEntry[] {
  const found = withInstance(instance, failure, ({ keys, get }) =>
    keys().flatMap((name): readonly KeptEntry[] => {
      const match = key.exec(name);
      if (match === null) return [];
      const path = pathOf(match);
      const value = read(path) === undefined ? readKept(path, name, get(name)) : undefined;
      return value === undefined ? [] : [{ path, value }];
    }),
  );
  return found ?? [];
}

/** The records of an instance that are kept under a type and an id, at their type and id in the store. */
const readAllWithRecordTypeIdPath = (instance: MmkvPath, type = '\\w+'): readonly KeptEntry[] =>
  readAll(instance, new RegExp(`^${type}\\.\\w+$`), ([key = '']) => ['records', ...key.split('.')]);

const readAllDeviceAssetsForDevice = (deviceId: string): readonly KeptEntry[] =>
  readAll(['device-assets', deviceId], /^.+$/, ([day = '']) => [
    'records',
    'device-assets',
    deviceId,
    ...day.split('.'),
  ]);

const readAllImagesForDevice = (deviceId: string): readonly KeptEntry[] =>
  readAll(['device-images', deviceId], /^(?:device-image|zone-images\.\d+)$/, ([picture = '']) => [
    'records',
    'device-images',
    deviceId,
    ...picture.split('.'),
  ]);

/** All that the phone keeps of one device. */
export const readAllForDevice = (deviceId: string): readonly KeptEntry[] => [
  ...readAllWithRecordTypeIdPath(['devices', deviceId]),
  ...readAllDeviceAssetsForDevice(deviceId),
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
    readAll(
      name,
      /^[^]+$/,
      ([asked = '']) => [...name.split('.'), asked],
      'Error loading MMKV fetch for db:',
    ),
  );
