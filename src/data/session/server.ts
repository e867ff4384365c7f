import { isKnownServer, urls } from '@/config/db';
import { read, write, writeMmkv } from '@/db/core';
import type { EnvironmentName } from '@/schema/config';

/** The clouds that this build can talk with. */
export const servers = Object.keys(urls).filter(isKnownServer);

/** Talks with the cloud of another environment from now on, also after a restart. */
export function chooseServer(server: EnvironmentName): void {
  const config = read('config');
  if (config !== undefined) write('config', { ...config, ...urls[server] });
  writeMmkv('config', 'server-urls', { server });
}
