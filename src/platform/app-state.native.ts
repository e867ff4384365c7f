/*
 * Tells the app's state and its changes through React Native, in the three words that the app
 * knows.
 */
import { BackHandler, AppState as NativeAppState } from 'react-native';
import type { AppState } from './app-state';

/**
 * Any other state, null included, counts as active.
 */
const toAppState = (state: string | null | undefined): AppState =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState = (): AppState => toAppState(NativeAppState.currentState);

export function onAppState(listener: (state: AppState) => void): () => void {
  const subscription = NativeAppState.addEventListener('change', state => listener(toAppState(state)));
  return () => subscription.remove();
}

export const exitApp = (): void => BackHandler.exitApp();
