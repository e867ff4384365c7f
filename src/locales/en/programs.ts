/** Plans by the clock, and the way to make them. */
export const programs = {};
