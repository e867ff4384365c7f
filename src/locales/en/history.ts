/** How much water the garden got. */
export const history = {};
