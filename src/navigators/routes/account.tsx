import type { SomeRoutes } from '../route';

/** The person, and the partners that they linked. */
export const accountRoutes = {} satisfies SomeRoutes;
