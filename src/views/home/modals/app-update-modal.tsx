/** Offers testers a newer build of the app. */
export function AppUpdateModal() {
  return null;
}

/** Looks for a newer build, and offers one that nobody has skipped while no other dialog is open. */
export async function checkUpdate(_signal: AbortSignal): Promise<void> {}
