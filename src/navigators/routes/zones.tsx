/*
 * Maps the route names for a single zone to their headers and screens: its details, soil moisture,
 * flow calibration and the catch-cup steps. A route's params say which zone is meant, and header
 * and screen both get them, so that they speak of the same zone. Three routes also share one
 * function that names the device they concern.
 */
import { CatchCupExplanationScreen } from '@/views/zones/catch-cup/explanation';
import { CatchCupFullResultsScreen } from '@/views/zones/catch-cup/full-results';
import { CatchCupResultsScreen } from '@/views/zones/catch-cup/results';
import { CatchCupTestScreen } from '@/views/zones/catch-cup/test';
import { CatchCupVolumeViewScreen } from '@/views/zones/catch-cup/volume-view';
import { CatchCupVolumesScreen } from '@/views/zones/catch-cup/volumes';
import { SoilMoistureOverride } from '@/views/zones/zone-details/soil-moisture-override';
import type { SomeRoutes } from '../route';
import { ZoneDetailsScreen } from '@/views/zones/zone-details/core';
import { ZoneHeaderTitle } from '@/views/zones/header-title';
import type { ZoneParams } from '@/schema/routes';
import { ZoneRecalibrateScreen } from '@/views/zones/zone-details/recalibrate-flow';
import { ZoneTestButton } from '@/views/zones/zone-details/zone-test';
import { readActiveDeviceId } from '@/db/core';

/**
 * The default applies only when device_id is undefined, and is read at the call, so it follows the
 * device that is active then.
 */
const stops = ({ device_id = readActiveDeviceId() }: Partial<ZoneParams>) => device_id;

/** The garden, zone by zone. */
export const zonesRoutes = {
  'zones.zone-details': {
    title: 'zone.detail',
    // The button gets the same params as the screen, and so tests the zone that is shown.
    headerRight: params => <ZoneTestButton {...params} />,
    stops,
    // Makes each zone a screen of its own, instead of new params for one that is already open. The
    // space keeps pairs apart: device "d1" with station 12 and device "d11" with station 2 would
    // otherwise both give "d112".
    getId: ({ device_id, station }) => `${device_id} ${station}`,
    screen: params => <ZoneDetailsScreen {...params} />,
  },
  'zones.soil-moisture-override': {
    // The title follows the spread, so it wins over a param of that name.
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="soil-moisture-level" />,
    screen: zone => <SoilMoistureOverride {...zone} />,
  },
  'zones.recalibrate-flow': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="zone.flow-calibration" />,
    stops,
    screen: zone => <ZoneRecalibrateScreen {...zone} />,
  },
  'zones.smart-attributes.catch-cup.catch-cup-explanation': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="catch-cups" />,
    screen: zone => <CatchCupExplanationScreen {...zone} />,
  },
  'zones.smart-attributes.catch-cup.catch-cup-test': {
    // Of the six catch-cup routes only this one has "stops".
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="catch-cup.test" />,
    stops,
    screen: zone => <CatchCupTestScreen {...zone} />,
  },
  'zones.smart-attributes.catch-cup.catch-cup-volumes': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="catch-cup-volumes" />,
    screen: zone => <CatchCupVolumesScreen {...zone} />,
  },
  'zones.smart-attributes.catch-cup.catch-cup-volume-view': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="catch-cup.one" />,
    screen: zone => <CatchCupVolumeViewScreen {...zone} />,
  },
  'zones.smart-attributes.catch-cup.catch-cup-results': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="catch-cup-results" />,
    screen: zone => <CatchCupResultsScreen {...zone} />,
  },
  'zones.smart-attributes.catch-cup.catch-cup-full-results': {
    headerTitle: zone => <ZoneHeaderTitle {...zone} title="catch-cup-full-results" />,
    screen: zone => <CatchCupFullResultsScreen {...zone} />,
  },
} satisfies SomeRoutes;
