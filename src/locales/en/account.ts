/** The person and their account. */
export const account = {};
