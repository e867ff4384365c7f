import type { SomeRoutes } from '../route';

/** The water that was used, and what was wrong. */
export const historyRoutes = {} satisfies SomeRoutes;
