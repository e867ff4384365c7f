import { appState, comeBack, putAway, turn } from './react-native/app-state';
import { isAndroid, pocket } from './given';
import { later, soon } from './clock';

const plain = (name: string) => name.replace('android.permission.', '');

export const leaveFor = (name: string) => pocket.answers[plain(name)] ?? 'granted';

/** Android gives nothing unasked. */
export const isAllowed = (name: string): boolean =>
  leaveFor(name) === 'granted' && (!isAndroid || pocket.asked.has(plain(name)));

/** A window of the phone's own lies over the app until people have answered. */
export function cover(answer: () => void): void {
  const before = appState();
  if (isAndroid) putAway();
  else turn('inactive');
  later(() => {
    answer();
    turn(before);
  }, pocket.readsForMs);
}

type Asker = 'react-native' | 'expo';
let asking: { readonly by: Asker; isLost: boolean } | undefined;

/** What the phone asks lies over the app, which still shows. */
export const isAsking = (): boolean => asking !== undefined;

/**
 * react-native 0.89, ReactActivityDelegate.java, and expo-modules-core, PermissionsService.kt. Android asks one thing at
 * a time, and the app counts as put away meanwhile. It refuses who comes second, but React Native keeps one listener and
 * one answer: the second hears nothing, and the first neither if it is of the other kind.
 */
export function ask<T>(by: Asker, names: readonly string[], answer: () => T): Promise<T> {
  if (!isAndroid || names.every(isAllowed)) return soon(answer());
  if (asking) {
    asking.isLost ||= asking.by !== by;
    return new Promise(() => {});
  }
  const own = { by, isLost: false };
  asking = own;
  putAway();
  return new Promise(resolve =>
    later(() => {
      for (const name of names) pocket.asked.add(plain(name));
      asking = undefined;
      comeBack();
      if (!own.isLost) resolve(answer());
    }, pocket.readsForMs),
  );
}
