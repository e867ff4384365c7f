/** Phones send only a few requests at a time: any more would wait in line and time out there. */
const batchSize = 20;

/**
 * Asks for many things, some at a time, and takes in the answers of each batch in one step. What failed is not
 * among the answers.
 */
export async function inBatches<Item, Answer>(
  items: readonly Item[],
  signal: AbortSignal,
  ask: (item: Item) => Promise<Answer | undefined>,
  take: (answers: readonly Answer[]) => void = () => {},
): Promise<readonly Answer[]> {
  const all: Answer[] = [];
  for (let start = 0; start < items.length && !signal.aborted; start += batchSize) {
    const batch = await Promise.all(items.slice(start, start + batchSize).map(ask));
    const answers = batch.filter(answer => answer !== undefined);
    if (signal.aborted) return [];
    if (answers.length > 0) take(answers);
    all.push(...answers);
  }
  return all;
}
