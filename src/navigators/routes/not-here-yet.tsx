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
    routes: ['my-tavlo.device-detail.update-firmware', 'my-tavlo.device-detail.downgrade-firmware'],
  },
  onboarding: {
    title: 'getting-started',
    text: 'not-here-yet.onboarding',
    routes: ['onboarding.bootloader-recovery', 'onboarding.firmware-updater'],
  },
} as const satisfies Readonly<Record<string, Area>>;

type Name = (typeof areas)[keyof typeof areas]['routes'][number];

/** The routes of these screens, which all show the same. */
export const routesNotHereYet = Object.fromEntries(
  Object.values<Area>(areas).flatMap(({ title, text, routes }) =>
    routes.map(name => [name, { title, screen: () => <NotHereYetScreen text={text} /> }]),
  ),
) as unknown as Readonly<Record<Name, Route>>;
