/** The zones and their test. */
export const zones = {};
