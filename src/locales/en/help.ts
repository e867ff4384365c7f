/** Help and feedback. */
export const help = {};
