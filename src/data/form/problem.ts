import { Gone, PlaceTaken, Refusal } from './saved';
import type { SaveProblem } from '@/schema/forms/save-problem';

interface Named {
  readonly name?: string;
}

/** What the record is called, where it has a name. */
export function nameIn(record: object): Named {
  const { name }: { readonly name?: unknown } = record;
  return typeof name === 'string' && name !== '' ? { name } : {};
}

/** What to tell of a save that failed; `otherwise` says what becomes of a change that could not be sent. */
export function problemOf(failure: Error, otherwise: 'kept' | 'dropped', named: Named = {}): SaveProblem {
  if (failure instanceof Gone) return { kind: 'gone' };
  if (failure instanceof PlaceTaken) return { kind: 'taken', by: failure.by, ...named };
  if (failure instanceof Refusal) {
    const { fields, isForbidden } = failure;
    return { kind: 'refused', fields, ...(isForbidden && { isForbidden }), ...named };
  }
  return { kind: otherwise };
}
