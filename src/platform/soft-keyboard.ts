/** Whether the keyboard is up: in a browser, whether a text field has the focus. */
export const isKeyboardVisible = (): boolean =>
  typeof document !== 'undefined' && document.activeElement?.matches('input, textarea') === true;

export function hideKeyboard(): void {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}
