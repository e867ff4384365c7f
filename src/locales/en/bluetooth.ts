/** The phone talks to a timer itself. */
export const bluetooth = {};
