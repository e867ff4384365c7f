import { readActiveDevice } from '@/db/core';

/** The tabs around the active device's home. */
export const homeGroup = (): 'flood-sensor' | 'sprinkler-timer' =>
  readActiveDevice()?.type === 'flood_sensor' ? 'flood-sensor' : 'sprinkler-timer';
