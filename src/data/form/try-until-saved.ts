import { type Saved, notSaved } from '@/data/saved';
import { askToTryAgain } from './try-again';

/**
 * Saves a record that no form holds. A failure is told, and tried again if the person wants to. Gives the record as
 * it is now, or undefined when it could not be saved.
 */
export async function tryUntilSaved<Item>(
  save: (record: Item) => Promise<Saved<Item>>,
  record: Item,
): Promise<Item | undefined> {
  const answer = await save(record).catch(notSaved);
  const known = answer.record ?? record;
  if (answer.failure === undefined) return known;
  return (await askToTryAgain()) ? tryUntilSaved(save, known) : undefined;
}
