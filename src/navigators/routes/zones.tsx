import { ZoneDetailsScreen } from '@/views/zones/zone-details/core';
import { ZoneTestButton } from '@/views/zones/zone-details/zone-test';
import type { SomeRoutes } from '../route';

/** The garden, zone by zone. */
export const zonesRoutes = {
  'zones.zone-details': {
    title: 'zone.detail',
    headerRight: params => <ZoneTestButton {...params} />,
    getId: ({ device_id, station }) => `${device_id} ${station}`,
    screen: params => <ZoneDetailsScreen {...params} />,
  },
} satisfies SomeRoutes;
