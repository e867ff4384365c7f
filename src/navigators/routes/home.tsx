import type { SomeRoutes } from '../route';

/** The screens that home opens. */
export const homeRoutes = {} satisfies SomeRoutes;
