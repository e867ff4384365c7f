/** Which form of a counted word goes with a count, and how many forms there are. */
export interface Plural {
  readonly forms: number;
  readonly formFor: (count: number) => number;
}

const oneAndMore: Plural = { forms: 2, formFor: count => (count === 1 ? 0 : 1) };
const belowTwoAndMore: Plural = { forms: 2, formFor: count => (Math.abs(count) < 2 ? 0 : 1) };

/** "1 strefa", "2 strefy", "5 stref", "22 strefy", "1,5 strefy". */
const oneFewAndMany: Plural = {
  forms: 3,
  formFor: count => {
    const isFew = count % 10 >= 2 && count % 10 <= 4 && !(count % 100 >= 12 && count % 100 <= 14);
    if (count === 1) return 0;
    return isFew || !Number.isInteger(count) ? 1 : 2;
  },
};

/** One thing, a pair, and more. */
const onePairAndMore: Plural = { forms: 3, formFor: count => (count === 1 || count === 2 ? count - 1 : 2) };

/** The ways in which languages count. */
export const plurals = { oneAndMore, belowTwoAndMore, oneFewAndMany, onePairAndMore } as const;
