/** Phones send only a few requests at a time: any more would wait in line and time out there. */
const batchSize = 20;

/** The answers in the order of the items, of which so many are asked for at a time. */
async function askFor<Item, Answer>(
  items: readonly Item[],
  atOnce: number,
  ask: (item: Item) => Promise<Answer>,
): Promise<readonly Answer[]> {
  const answers: Answer[] = [];
  const left = items.entries();
  const askOn = async () => {
    for (const [at, item] of left) answers[at] = await ask(item);
  };
  await Promise.all(Array.from({ length: atOnce }, askOn));
  return answers;
}

/**
 * Asks for many things, some at a time, and takes in the answers of each batch in one step. What failed is not
 * among the answers.
 */
export async function inBatches<Item, Answer>(
  items: readonly Item[],
  signal: AbortSignal,
  ask: (item: Item) => Promise<Answer | undefined>,
  take: (answers: readonly Answer[]) => void = () => {},
  atOnce = batchSize,
): Promise<readonly Answer[]> {
  const all: Answer[] = [];
  for (let start = 0; start < items.length && !signal.aborted; start += batchSize) {
    const batch = await askFor(items.slice(start, start + batchSize), atOnce, ask);
    const answers = batch.filter(answer => answer !== undefined);
    if (signal.aborted) return [];
    if (answers.length > 0) take(answers);
    all.push(...answers);
  }
  return all;
}
