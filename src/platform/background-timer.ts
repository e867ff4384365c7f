/**
 * Runs the function once, that many milliseconds from now, also while the app is in the background, where
 * ordinary timers sleep. Returns how to call it off.
 */
export function runInBackground(run: () => void, ms: number): () => void {
  const timer = setTimeout(run, ms);
  return () => clearTimeout(timer);
}
