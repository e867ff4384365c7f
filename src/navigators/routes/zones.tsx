import type { SomeRoutes } from '../route';

/** The garden, zone by zone. */
export const zonesRoutes = {} satisfies SomeRoutes;
