/** What smart watering asks of a zone. */
export const smartAttributes = {};
