import type { SomeRoutes } from '../route';

/** Help and feedback. */
export const helpRoutes = {} satisfies SomeRoutes;
