import { type Checked, type StorePath, type ValueAt, clear, useCursor } from '@/db/core';

/**
 * Keeps what a field, a switch or a picker holds at the path: `<TextField {...useField('forms.zone.name')} />`.
 * An emptied one leaves nothing behind.
 */
export function useField<const Path extends StorePath>(path: Path & Checked<Path>) {
  const [value, write] = useCursor<Path>(path);
  const onValueChange = (next: ValueAt<Path>) => (next === undefined ? clear(path) : write(next));
  return { value, onValueChange };
}
