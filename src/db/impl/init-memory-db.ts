import type { AppDb, SystemInfo } from '@/schema/app-db';
import {
  type KeptEntry,
  readAllDeviceAuthorizations,
  readAllDeviceLastAccesses,
  readAllForDevice,
  readAllForUser,
  readFetch,
  readMasterHelpIndex,
} from './loaders';
import { config, isKnownServer, urls } from '@/config/db';
import { currentDb, read, replaceDb, write, writeEntries } from '../store';
import { initMmkv, readMmkv, writeMmkv } from './mmkv';
import {
  phoneBrand,
  phoneModel,
  phoneOsVersion,
  phoneType,
  platformOs,
  platformVersion,
} from '@/platform/device';
import type { EnvironmentName } from '@/schema/config';
import { fetchesWithRecords } from './fetches-with-records';
import { print } from '@/util/log';
import { randomUuid } from '@/platform/random';
import { windowDimensions } from '@/util/platform';

const systemInfo = (): SystemInfo => ({
  os: platformOs,
  platform_version: platformVersion,
  dimensions: windowDimensions(),
  phone_brand: phoneBrand,
  phone_os_version: phoneOsVersion,
  system_device_id: phoneModel,
  system_device_type: phoneType,
});

/** The store of an app that knows nobody yet. What the phone is and how it is connected stays as it was. */
function freshDb(environment: EnvironmentName): AppDb {
  const { sockets, system } = currentDb();
  const chosen = readMmkv('config', 'server-urls', 'map')?.server;
  return {
    system: { ...systemInfo(), ...system },
    ...(sockets === undefined ? {} : { sockets }),
    common: {
      session: { loading: true },
      'nebix-app-id': readMmkv('common', 'nebix-app-id', 'string'),
      'network-connected': true,
    },
    config: { ...config[environment], ...urls[isKnownServer(chosen) ? chosen : environment] },
  };
}

/** The session of the last run with the user's own records. */
function loadSession(): readonly KeptEntry[] {
  const session = readMmkv('common', 'session', 'map');
  if (typeof session?.user_id !== 'string') return [];
  return [
    ...readAllForUser(session.user_id).map(entry =>
      entry.path[1] === 'user' ? { path: ['records', 'user'], value: entry.value } : entry,
    ),
    { path: ['common', 'session'], value: { ...session, loading: true } },
  ];
}

const loadActiveDevice = (id: string | undefined): readonly KeptEntry[] =>
  id === undefined ? [] : [...readAllForDevice(id), { path: ['common', 'active-device-id'], value: id }];

/** Fills the store with what the phone kept of the last run. What can't be read is left out. */
export async function init(environment: EnvironmentName = 'prod'): Promise<void> {
  initMmkv();
  for (const { handle } of Object.values(currentDb().intervals ?? {})) clearInterval(handle);
  replaceDb(freshDb(environment));
  const activeDeviceId = readMmkv('common', 'active-device-id', 'string');
  const records = [
    ...readAllDeviceLastAccesses(),
    ...readAllDeviceAuthorizations(),
    ...loadActiveDevice(activeDeviceId),
    ...readMasterHelpIndex(),
    ...loadSession(),
  ];
  writeEntries([...records, ...fetchesWithRecords(readFetch(), records, activeDeviceId)]);
  print('DB init complete');
}

/** Gives this installation an id of its own, which every request to the cloud carries. */
export function generateAppId(): void {
  const id = `${read('config.nebix-app-id', '')}-${randomUuid()}`;
  print('New App Id:', id);
  writeMmkv('common', 'nebix-app-id', id);
  write('common.nebix-app-id', id);
}
