import type { SystemStatus } from '@/schema/records';
import { fetchOnce } from '@/data/fetch';
import { read } from '@/db/core';

/** Asks how the cloud is doing, unless that is known from within the given time or the last five minutes. */
export const checkSystemStatus = (maximumAge: { readonly seconds?: number } = {}) =>
  fetchOnce('system-status', undefined, maximumAge);

const waitStates: readonly SystemStatus['status'][] = ['partial_availability', 'maintenance', 'unavailable'];

/** The cloud says that people have to wait. */
export const isSystemStatusWait = (
  status: SystemStatus | undefined = read('common.session.system-status'),
): boolean => waitStates.includes(status?.status);
