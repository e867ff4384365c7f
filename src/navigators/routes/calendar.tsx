import type { SomeRoutes } from '../route';

/** What the calendar opens. */
export const calendarRoutes = {} satisfies SomeRoutes;
