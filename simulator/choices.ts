/** The same numbers from 0 to 1 for the same seed. */
export function randomFrom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Always the same choices for a seed. */
export function choices(seed: number) {
  const random = randomFrom(seed);
  const below = (limit: number) => Math.floor(random() * limit);
  return { below, pick: <Item>(items: readonly Item[]) => items[below(items.length)]! };
}

export type Choices = ReturnType<typeof choices>;

/** Each run plays the same, so that it tells of what has changed. `SEED=7 TIMES=3` plays 7, 8 and 9. */
export function seedsToPlay(times: number): readonly number[] {
  const first = Number(process.env.SEED ?? 1);
  return Array.from({ length: Number(process.env.TIMES ?? times) }, (_, more) => first + more);
}
