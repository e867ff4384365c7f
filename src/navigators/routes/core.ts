/*
 * Merges the route tables of the areas into one and adds the development table only when
 * build.environment is 'dev'. That choice is made once, when the module loads, so a later change
 * of environment would not alter stackRoutes. Code that reads the table in another build finds no
 * 'gallery' entry.
 */
import type { RouteName, TabName } from '@/schema/routes';
import type { Routes } from '../route';
import { accountRoutes } from './account';
import { attachedRoutes } from './attached';
import { build } from '@/config/settings';
import { commonRoutes } from './common';
import { developmentRoutes } from './development';
import { deviceIdRoutes } from './device-id';
import { deviceNetworksRoutes } from './device-networks';
import { deviceSettingsRoutes } from './device-settings';
import { devicesRoutes } from './devices';
import { firmwareRoutes } from './firmware';
import { floodSensorSetUpRoutes } from './flood-sensor-set-up';
import { helpRoutes } from './help';
import { historyRoutes } from './history';
import { homeRoutes } from './home';
import { networkConnectRoutes } from './network-connect';
import { newZonesRoutes } from './new-zones';
import { onboardingRoutes } from './onboarding';
import { programsRoutes } from './programs';
import { sessionRoutes } from './session';
import { smartAttributesRoutes } from './smart-attributes';
import { smartSetupRoutes } from './smart-setup';
import { tabRoutes } from './tabs';
import { zonesRoutes } from './zones';

/**
 * In a spread the later table wins, so a name described in two areas would silently take the lower
 * one. The check leaves out the tab names and the keys of developmentRoutes; those keys are known
 * exactly because that table uses satisfies rather than a type annotation, which would widen them.
 */
const routes = {
  ...tabRoutes,
  ...sessionRoutes,
  ...homeRoutes,
  ...programsRoutes,
  ...historyRoutes,
  ...zonesRoutes,
  ...smartAttributesRoutes,
  ...accountRoutes,
  ...devicesRoutes,
  ...deviceSettingsRoutes,
  ...firmwareRoutes,
  ...deviceNetworksRoutes,
  ...helpRoutes,
  ...networkConnectRoutes,
  ...onboardingRoutes,
  ...newZonesRoutes,
  ...smartSetupRoutes,
  ...attachedRoutes,
  ...deviceIdRoutes,
  ...floodSensorSetUpRoutes,
  ...commonRoutes,
} satisfies Routes<Exclude<RouteName, TabName | keyof typeof developmentRoutes>>;

/** Every screen of the app but the tabs, which lie in their groups. Each area describes its own. */
export const stackRoutes = build.environment === 'dev' ? { ...routes, ...developmentRoutes } : routes;
