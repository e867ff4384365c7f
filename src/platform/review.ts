/** Asks for a review in the phone's store; tells whether the store took the question. A browser has no store. */
export const requestReview = async (): Promise<boolean> => false;
