/**
 * What people are entering, one entry for each screen. Every area describes its own entry in a file of its own
 * and names it here.
 */
// eslint-disable-next-line typescript/no-empty-object-type -- the first area to have a form fills it
export interface Forms {}
