import type { SomeRoutes } from '../route';

/** What smart watering knows of a zone. */
export const smartAttributesRoutes = {} satisfies SomeRoutes;
