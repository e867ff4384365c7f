import { isPro, read, write } from '@/db/core';
import { kinds, list, needed, record, text } from '@/db/reader';
import type { AppConfig } from '@/schema/config';
import type { AppUpdate } from '@/schema/records';
import { error } from '@/util/log';
import { fetch } from '@/lib/http';
import { recordFetch } from '@/data/fetch-times';

type UpdateInfo = NonNullable<AppConfig['update-info']>;

/** The session at the service that hands out test builds; it has nothing to do with the person's own. */
interface Session {
  readonly nebix_api_key: string;
}

const header = { accept: 'application/json', 'content-type': 'application/json' };

const failed =
  ({ url }: UpdateInfo, problem: string) =>
  (reason: unknown): undefined => {
    error(`Error!  Could not ${problem} ${new URL(url).host}`, reason);
  };

const login = (info: UpdateInfo, signal: AbortSignal) =>
  fetch(`${info.url}/session`, {
    method: 'POST',
    headers: header,
    body: { session: { email: info.email, password: info.password } },
    logTag: 'logged-in-to-apps',
    signal,
    reads: record<Session>({ nebix_api_key: needed(text) }),
    success: session => session,
    error: failed(info, 'log into'),
  });

const fetchApps = (info: UpdateInfo, { nebix_api_key }: Session, signal: AbortSignal) =>
  fetch(`${info.url}/apps`, {
    headers: { ...header, 'nebix-api-key': nebix_api_key },
    logTag: 'got-apps',
    signal,
    reads: list(kinds['app-update']),
    success: apps => apps,
    error: failed(info, 'fetch apps from'),
  });

/** The newest build for this phone, environment and edition that is newer than the running one. */
function findUpdateApp(apps: readonly AppUpdate[]): AppUpdate | undefined {
  const running = read('config.app_build_number', NaN);
  return apps
    .filter(
      ({ os, environment, build, name }) =>
        os?.toLowerCase() === read('system.os') &&
        environment?.toLowerCase() === read('config.env') &&
        Number(build) > running &&
        /pro/i.test(name ?? '') === isPro(),
    )
    .toSorted((one, other) => Number(one.build) - Number(other.build))
    .at(-1);
}

/** Where the phone gets the build. An iPhone installs what a list at that address describes. */
export function installAddress({ id = '', url = '' }: AppUpdate): string {
  const manifests = `${read('config.update-info.url')}/manifests`;
  return read('system.os') === 'ios'
    ? `itms-services://?action=download-manifest&url=${manifests}/${encodeURIComponent(id)}`
    : url;
}

/** Looks for a newer test build to offer. Builds from a store, and whoever has no account there, never ask. */
export async function checkForUpdate(_params: undefined, signal: AbortSignal): Promise<undefined> {
  const info = read('config.update-info');
  if (info === undefined || info.email === '') return;
  const session = await login(info, signal);
  const apps = session && (await fetchApps(info, session, signal));
  if (apps === undefined) return;
  write('records.app-update', findUpdateApp(apps));
  recordFetch('app-update', undefined);
}
