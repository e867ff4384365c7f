import { type Saved, notSaved } from './saved';
import { askAboutSave } from './try-again';
import { problemOf } from './problem';
import { throughSleep } from './through-sleep';
import { withinSession } from '@/data/within-session';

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
      const { answer, brokeOff } = await throughSleep(() => save(record).catch(notSaved));
      if (login.aborted) return undefined;
      const known = answer.record ?? record;
      if (answer.failure === undefined) return known;
      // With a record the cloud has the change, and only the device doesn't yet: then nothing is lost.
      const problem = problemOf(answer.failure, answer.record === undefined ? 'dropped' : 'kept');
      const decision = brokeOff || (await askAboutSave(problem, login));
      return decision === true && !login.aborted ? attempt(known) : undefined;
    };
    return attempt(first);
  });
