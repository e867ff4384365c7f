import { clear, read, write } from '@/db/core';
import { error } from '@/util/log';
import { fetch } from '@/lib/http';
import { recordFetch } from '@/data/fetch-times';
import { systemStatus } from '@/db/reader/account';

/** How the cloud is doing. A status that can't be had is none: an old notice would keep people out. */
export async function fetchSystemStatus(_params: undefined, signal: AbortSignal) {
  const url = read('config.system-status-url', '');
  if (url === '') return undefined;
  return fetch(url, {
    logTag: 'fetch-system-status',
    signal,
    reads: systemStatus,
    success: status => {
      write('common.session.system-status', status);
      recordFetch('system-status', undefined);
      return status;
    },
    error: (reason): undefined => {
      clear('common.session.system-status');
      error('Error fetching system-status!:', reason);
    },
  });
}
