import { ZoneConnectJnvScreen, ZoneConnectScreen } from '@/views/onboarding/steps/zones/zone-connect';
import { ZoneTestScreen, ZoneTestTitle } from '@/views/onboarding/steps/zones/zone-test';
import { JnvZoneTestScreen } from '@/views/onboarding/steps/zones/jnv-zone-test';
import type { SomeRoutes } from '../route';
import { ZoneNameScreen } from '@/views/onboarding/steps/zones/zone-name';

/** The zones of a new device. */
export const newZonesRoutes = {
  'onboarding.zone-connect': { title: 'onboarding.zone-connect', screen: () => <ZoneConnectScreen /> },
  'onboarding.zone-connect-jnv': { title: 'onboarding.zone-connect', screen: () => <ZoneConnectJnvScreen /> },
  'onboarding.zone-test.zone-test': {
    headerTitle: params => <ZoneTestTitle {...params} />,
    getId: ({ station }) => String(station),
    screen: params => <ZoneTestScreen {...params} />,
  },
  'onboarding.zone-test.zone-name': {
    headerTitle: params => <ZoneTestTitle {...params} />,
    getId: ({ station }) => String(station),
    screen: params => <ZoneNameScreen {...params} />,
  },
  'onboarding.zone-test.jnv': { title: 'zone-test', screen: () => <JnvZoneTestScreen /> },
} satisfies SomeRoutes;
