import type { SomeRoutes } from '../route';

/** The choice of device. */
export const devicesRoutes = {} satisfies SomeRoutes;
