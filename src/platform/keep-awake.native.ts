import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

export function keepAwake(on = true): void {
  // Nothing hangs on it: refused, the screen just turns off as it always does.
  (on ? activateKeepAwakeAsync() : deactivateKeepAwake()).catch(() => undefined);
}
