import { read } from '@/db/core';
import { readFetchMeta } from '@/data/fetch-times';

/** Somebody has removed the device, or ended this person's access to it: the cloud has said so. */
export const isDeviceGone = (id: string): boolean =>
  read(['records', 'devices', id]) === undefined && readFetchMeta('devices', id).at !== undefined;
