import type { RouteName, TabName } from '@/schema/routes';
import type { Routes } from '../route';
import { build } from '@/config/settings';
import { commonRoutes } from './common';
import { programsRoutes } from './programs';
import { calendarRoutes } from './calendar';
import { historyRoutes } from './history';
import { zonesRoutes } from './zones';
import { smartAttributesRoutes } from './smart-attributes';
import { accountRoutes } from './account';
import { devicesRoutes } from './devices';
import { helpRoutes } from './help';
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
  ...programsRoutes,
  ...calendarRoutes,
  ...historyRoutes,
  ...zonesRoutes,
  ...smartAttributesRoutes,
  ...accountRoutes,
  ...devicesRoutes,
  ...helpRoutes,
  ...commonRoutes,
} satisfies Routes<Exclude<RouteName, TabName | keyof typeof developmentRoutes>>;

/** Every screen of the app but the tabs, which lie in their groups. Each area describes its own. */
export const stackRoutes = build.environment === 'dev' ? { ...routes, ...developmentRoutes } : routes;
