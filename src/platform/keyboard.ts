import { hideKeyboard, isKeyboardVisible } from './soft-keyboard';

/** Hides the keyboard. What shall follow runs when the keyboard is gone: at once if it wasn't there. */
export function dismissKeyboard(then?: () => void): void {
  if (!isKeyboardVisible()) {
    then?.();
    return;
  }
  hideKeyboard();
  if (then !== undefined) setTimeout(then, 30);
}
