import { useState } from 'react';

interface Focusable {
  readonly focus: () => void;
}

/** Lets the return key of one field move on to the next: fields register, and are focused by name. */
function makeFormHelper<Field extends string>() {
  const inputs = new Map<Field, Focusable | null>();
  return {
    register: (field: Field) => (input: Focusable | null) => {
      inputs.set(field, input);
    },
    focus: (field: Field) => inputs.get(field)?.focus(),
  };
}

/** One helper for as long as the form is shown. */
export const useFormHelper = <Field extends string>() => useState(() => makeFormHelper<Field>())[0];
