/** Programs made step by step. */
export const basicPrograms = {};
