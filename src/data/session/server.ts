import { read, write, writeMmkv } from '@/db/core';
import type { EnvironmentName } from '@/schema/config';
import { urls } from '@/config/db';

/** Talks with the cloud of another environment from now on, also after a restart. */
export function chooseServer(server: EnvironmentName): void {
  const config = read('config');
  if (config !== undefined) write('config', { ...config, ...urls[server] });
  writeMmkv('config', 'server-urls', { server });
}
