import { InTurn } from '@/util/in-turn';
import { read } from '@/db/core';

/** The last save of each record: the next one has to know what it brought. */
const saves = new InTurn();

/**
 * Saves the record after all saves of it that were begun before, unless its person has signed out by then. Whoever
 * saves one within another's turn would wait for ever.
 */
export function afterOtherSaves<Result>(
  id: string,
  save: () => Promise<Result>,
): Promise<Result | undefined> {
  const person = read('common.session.user_id');
  return saves.run(() => (read('common.session.user_id') === person ? save() : undefined), id);
}
