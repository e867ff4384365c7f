import { Gone, PlaceTaken, Refusal, type Saved, notSaved } from '@/data/saved';
import type { SaveProblem } from '@/schema/forms/save-problem';
import { askAboutSave } from './try-again';
import { withinSession } from '@/data/within-session';

/** What to tell of a save that failed; `otherwise` says what becomes of a change that could not be sent. */
export function problemOf(failure: Error, otherwise: 'kept' | 'dropped'): SaveProblem {
  if (failure instanceof Gone) return { kind: 'gone' };
  if (failure instanceof PlaceTaken) return { kind: 'taken', by: failure.by };
  if (failure instanceof Refusal) return { kind: 'refused', fields: failure.fields };
  return { kind: otherwise };
}

/**
 * Saves a record that no form holds. A failure is told, and tried again if the person wants to. Gives the record as
 * it is now, or undefined when it could not be saved, or its person has signed out.
 */
export const tryUntilSaved = <Item>(
  save: (record: Item) => Promise<Saved<Item>>,
  first: Item,
): Promise<Item | undefined> =>
  withinSession(undefined, async login => {
    const attempt = async (record: Item): Promise<Item | undefined> => {
      const answer = await save(record).catch(notSaved);
      if (login.aborted) return undefined;
      const known = answer.record ?? record;
      if (answer.failure === undefined) return known;
      const decision = await askAboutSave(problemOf(answer.failure, 'dropped'), login);
      return decision === true && !login.aborted ? attempt(known) : undefined;
    };
    return attempt(first);
  });
