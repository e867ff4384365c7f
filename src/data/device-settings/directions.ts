import type { GeoLocation } from '@/schema/device';
import { directionsUrls } from '@/config/settings';
import { read } from '@/db/core';

export type Coordinates = NonNullable<GeoLocation['coordinates']>;

/** Leads to the place in the phone's own maps. */
export const directionsUrl = ([longitude, latitude]: Coordinates): string =>
  `${directionsUrls[read('system.os') ?? 'android']}${latitude},${longitude}`;
