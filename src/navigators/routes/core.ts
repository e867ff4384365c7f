import type { RouteName, TabName } from '@/schema/routes';
import type { Routes } from '../route';
import { build } from '@/config/settings';
import { commonRoutes } from './common';
import { developmentRoutes } from './development';
import { homeRoutes } from './home';
import { routesNotHereYet } from './not-here-yet';
import { sessionRoutes } from './session';
import { tabRoutes } from './tabs';

const routes = {
  ...tabRoutes,
  ...routesNotHereYet,
  ...sessionRoutes,
  ...homeRoutes,
  ...commonRoutes,
} satisfies Routes<Exclude<RouteName, TabName | keyof typeof developmentRoutes>>;

/** Every screen of the app but the tabs, which lie in their groups. Each area describes its own. */
export const stackRoutes = build.environment === 'dev' ? { ...routes, ...developmentRoutes } : routes;
