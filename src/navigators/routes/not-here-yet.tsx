import { NotHereYetScreen } from '@/views/not-here-yet';
import type { Route } from '../route';
import type { RouteName } from '@/schema/routes';
import type { TextKey } from '@/locales/core';

interface Area {
  readonly title: TextKey;
  readonly text: TextKey;
  readonly routes: readonly RouteName[];
}

/**
 * The screens that are still to be built. Who builds one takes its name out of here and describes its route in
 * the table of its area.
 */
const areas = {
  'device-settings': {
    title: 'devices',
    text: 'not-here-yet.device-settings',
    routes: [
      'my-tavlo.device-detail.update-firmware',
      'my-tavlo.device-detail.downgrade-firmware',
      'my-tavlo.device-detail.pump-delays',
      'my-tavlo.device-detail.master-valve-selection',
      'my-tavlo.device-detail.master-valve-summary',
      'my-tavlo.device-detail.flow-meter-setup',
      'my-tavlo.device-detail.flow-meter-setup.brands',
      'my-tavlo.device-detail.flow-meter-setup.models',
      'my-tavlo.device-detail.flow-meter-setup.zones',
      'my-tavlo.device-detail.flow-meter-setup.zones-summary',
      'my-tavlo.device-detail.flow-meter-setup.enter-values',
      'my-tavlo.device-detail.rain-sensors.rain-sensors-zones-screen',
      'my-tavlo.device-detail.rain-sensors.rain-sensors-summary-screen',
    ],
  },
  onboarding: {
    title: 'getting-started',
    text: 'not-here-yet.onboarding',
    routes: [
      'onboarding.bootloader-recovery',
      'onboarding.firmware-updater',
      'onboarding.zone-test.zone-test',
      'onboarding.zone-test.zone-name',
      'onboarding.zone-test.jnv',
      'onboarding.pump-connect.jnv.select-pumps',
      'onboarding.pump-connect.jnv.select-zones',
      'onboarding.pump-connect.jnv.missing-zones',
      'onboarding.pump-connect.jnv.pump-delays',
      'onboarding.pump-connect.jnv.zones-summary',
      'onboarding.rain-sensors-connect.jnv.rain-sensors',
      'onboarding.rain-sensors-connect.jnv.select-zones',
      'onboarding.rain-sensors-connect.jnv.zones-summary',
      'onboarding.flow-meters-connect.jnv.flow-meters',
      'onboarding.flow-meters-connect.jnv.setup-flow-meters',
      'onboarding.smart-setup.custom-or-smart',
      'onboarding.smart-setup.zone-selection',
      'onboarding.smart-setup.soil-type',
      'onboarding.smart-setup.plant-type',
      'onboarding.smart-setup.sprinkler-type',
      'onboarding.smart-setup.sprinkler-shape',
      'onboarding.smart-setup.sunlight',
      'onboarding.smart-setup.rainfall',
      'onboarding.smart-setup.slope-type',
      'onboarding.smart-setup.head-count',
      'onboarding.smart-setup.zone-summary',
      'onboarding.smart-setup.watering-restrictions',
      'onboarding.smart-setup.jnv.soil-type.select-soil-types',
      'onboarding.smart-setup.jnv.soil-type.select-zones',
      'onboarding.smart-setup.jnv.soil-type.missing-zones',
      'onboarding.smart-setup.jnv.plant-type.select-plant-types',
      'onboarding.smart-setup.jnv.plant-type.select-zones',
      'onboarding.smart-setup.jnv.plant-type.missing-zones',
      'onboarding.smart-setup.jnv.sprinkler-type.select-sprinkler-types',
      'onboarding.smart-setup.jnv.sprinkler-type.select-zones',
      'onboarding.smart-setup.jnv.sprinkler-type.missing-zones',
      'onboarding.smart-setup.jnv.sunlight-type.select-sunlight-types',
      'onboarding.smart-setup.jnv.sunlight-type.select-zones',
      'onboarding.smart-setup.jnv.sunlight-type.missing-zones',
      'onboarding.smart-setup.jnv.rainfall-type.select-rainfall-types',
      'onboarding.smart-setup.jnv.rainfall-type.select-zones',
      'onboarding.smart-setup.jnv.rainfall-type.missing-zones',
      'onboarding.smart-setup.jnv.slope-type.select-slope-types',
      'onboarding.smart-setup.jnv.slope-type.select-zones',
      'onboarding.smart-setup.jnv.slope-type.missing-zones',
    ],
  },
} as const satisfies Readonly<Record<string, Area>>;

type Name = (typeof areas)[keyof typeof areas]['routes'][number];

/** The routes of these screens, which all show the same. */
export const routesNotHereYet = Object.fromEntries(
  Object.values<Area>(areas).flatMap(({ title, text, routes }) =>
    routes.map(name => [name, { title, screen: () => <NotHereYetScreen text={text} /> }]),
  ),
) as unknown as Readonly<Record<Name, Route>>;
