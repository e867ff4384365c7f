import { readActiveDeviceId, useTracked } from '@/db/core';

/** The device that was asked for; without a word about it, the one that people work with. */
export const useDeviceId = (device_id: string | undefined): string =>
  useTracked(() => device_id ?? readActiveDeviceId() ?? '');
