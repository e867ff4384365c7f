import { freezeWhile, thaw } from './timers';
import { host, isAndroid } from '../given';
import { emit } from './callable';

/*
 * react-native 0.89, AppStateModule.kt, RCTAppState.mm and HeadlessJsTaskContext.kt: whether the app is in front, and
 * what runs although it isn't.
 */

type State = 'active' | 'inactive' | 'background';

let state: State = host.isSeen ? 'active' : 'background';
/** Android's headless tasks that run now. */
const headless = new Set<number>();

freezeWhile(() => state !== 'active' && headless.size === 0);

export const appState = (): State => state;

export function turn(to: State): void {
  state = to;
  emit('appStateDidChange', { app_state: to });
  if (to === 'active') thaw();
}

export function putAway(): void {
  if (!isAndroid) turn('inactive');
  turn('background');
}

export const comeBack = (): void => turn('active');

export function beginHeadless(id: number): void {
  headless.add(id);
  thaw();
}

export const endHeadless = (id: number): void => void headless.delete(id);
