import { Gone, PlaceTaken, Refusal } from './saved';
import type { SaveProblem } from '@/schema/forms/save-problem';

/** What to tell of a save that failed; `otherwise` says what becomes of a change that could not be sent. */
export function problemOf(failure: Error, otherwise: 'kept' | 'dropped'): SaveProblem {
  if (failure instanceof Gone) return { kind: 'gone' };
  if (failure instanceof PlaceTaken) return { kind: 'taken', by: failure.by };
  if (failure instanceof Refusal) {
    const { fields, isForbidden } = failure;
    return { kind: 'refused', fields, ...(isForbidden && { isForbidden }) };
  }
  return { kind: otherwise };
}
