import type { SomeRoutes } from '../route';

/** The Programs tab and what it opens. */
export const programsRoutes = {} satisfies SomeRoutes;
