/*
 * Walks through connecting, testing and naming the zones of a device in onboarding. The test and
 * name steps work on one station from the params, while the JNV screens take none.
 */
import { ZoneConnectJnvScreen, ZoneConnectScreen } from '@/views/onboarding/steps/zones/zone-connect';
import { ZoneTestScreen, ZoneTestTitle } from '@/views/onboarding/steps/zones/zone-test';
import { JnvZoneTestScreen } from '@/views/onboarding/steps/zones/jnv-zone-test';
import type { SomeRoutes } from '../route';
import { ZoneNameScreen } from '@/views/onboarding/steps/zones/zone-name';
import { read } from '@/db/core';

/**
 * Looks up the id when called, not when the module loads, so it gives the device that is current
 * at that moment.
 */
const stops = () => read('onboarding.current-device.id');

/** The zones of a new device. */
export const newZonesRoutes = {
  'onboarding.zone-connect': { title: 'onboarding.zone-connect', screen: () => <ZoneConnectScreen /> },
  'onboarding.zone-connect-jnv': { title: 'onboarding.zone-connect', screen: () => <ZoneConnectJnvScreen /> },
  'onboarding.zone-test.zone-test': {
    headerTitle: params => <ZoneTestTitle {...params} />,
    // Ids are text, so station 3 becomes '3'.
    getId: ({ station }) => String(station),
    screen: params => <ZoneTestScreen {...params} />,
    stops,
  },
  'onboarding.zone-test.zone-name': {
    headerTitle: params => <ZoneTestTitle {...params} />,
    // Built as in the test step, so both steps have the same id for one station.
    getId: ({ station }) => String(station),
    screen: params => <ZoneNameScreen {...params} />,
    stops,
  },
  'onboarding.zone-test.jnv': { title: 'zone-test', screen: () => <JnvZoneTestScreen />, stops },
} satisfies SomeRoutes;
