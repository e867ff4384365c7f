/** What was watered, and what comes. */
export const calendar = {};
