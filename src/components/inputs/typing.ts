let held: { readonly field: string; readonly finish: () => void } | undefined;

/** A field that hands its value on only when it is left says how, as long as somebody types in it. */
export function beginTyping(field: string, finish: () => void): void {
  held = { field, finish };
}

export function endTyping(field: string): void {
  if (held?.field === field) held = undefined;
}

/**
 * Takes over what is being typed, for a button that uses it: on phones a press on a button leaves the field as it is.
 */
export function finishTyping(): void {
  held?.finish();
}
