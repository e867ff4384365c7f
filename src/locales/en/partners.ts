/** Water meters, valves and voice assistants. */
export const partners = {};
