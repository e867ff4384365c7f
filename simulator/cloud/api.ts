import type { ApiRoutes } from './resource';
import { authorizationRoutes } from './resources/authorizations';
import { deviceRoutes } from './resources/devices';
import { firmwareRoutes } from './resources/firmware';
import { groupRoutes } from './resources/groups';
import { historyRoutes } from './resources/history';
import { landscapeRoutes } from './resources/landscape';
import { partnerRoutes } from './resources/partners';
import { programRoutes } from './resources/programs';
import { searchRoutes } from './resources/search';
import { smallRoutes } from './resources/small';
import { userRoutes } from './resources/users';
import { weatherStationRoutes } from './resources/weather-stations';

/** What the cloud answers to whoever is signed in. */
export const memberRoutes: ApiRoutes = {
  ...userRoutes,
  ...deviceRoutes,
  ...programRoutes,
  ...groupRoutes,
  ...authorizationRoutes,
  ...landscapeRoutes,
  ...historyRoutes,
  ...searchRoutes,
  ...partnerRoutes,
  ...firmwareRoutes,
  ...weatherStationRoutes,
  ...smallRoutes,
};
