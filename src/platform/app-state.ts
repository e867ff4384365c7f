/** Whether people see the app; iOS calls it inactive while it changes between the two. */
export type AppState = 'active' | 'background' | 'inactive';

export const appState = (): AppState =>
  typeof document === 'undefined' || document.visibilityState === 'visible' ? 'active' : 'background';

/** Calls the listener at each change; returns how to stop it. */
export function onAppState(listener: (state: AppState) => void): () => void {
  const hear = () => listener(appState());
  globalThis.document?.addEventListener('visibilitychange', hear);
  return () => globalThis.document?.removeEventListener('visibilitychange', hear);
}

/** Closes the app. iOS has no such thing: there the phone's owner closes apps. */
export const exitApp = (): void => window.close();
