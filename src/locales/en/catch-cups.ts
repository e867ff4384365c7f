/** Measuring with cups. */
export const catchCups = {};
