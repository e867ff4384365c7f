import { ZoneConnectJnvScreen, ZoneConnectScreen } from '@/views/onboarding/steps/zones/zone-connect';
import type { SomeRoutes } from '../route';

/** The zones of a new device. */
export const newZonesRoutes = {
  'onboarding.zone-connect': { title: 'onboarding.zone-connect', screen: () => <ZoneConnectScreen /> },
  'onboarding.zone-connect-jnv': { title: 'onboarding.zone-connect', screen: () => <ZoneConnectJnvScreen /> },
} satisfies SomeRoutes;
