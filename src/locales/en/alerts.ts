/** What is wrong, and what to do about it. */
export const alerts = {};
