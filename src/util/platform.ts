/** Runs the function once the work in hand is done, so that it sees what that work left in the store. */
export const runOnUi = (run: () => void) => setTimeout(run, 0);
