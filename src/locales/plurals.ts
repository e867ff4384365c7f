type Rule = (count: number) => number;

const oneAndMore: Rule = count => (count === 1 ? 0 : 1);
const belowTwoAndMore: Rule = count => (Math.abs(count) < 2 ? 0 : 1);

/** "1 strefa", "2 strefy", "5 stref", "22 strefy", "1,5 strefy". */
function polish(count: number): number {
  if (count === 1) return 0;
  const isFew = count % 10 >= 2 && count % 10 <= 4 && !(count % 100 >= 12 && count % 100 <= 14);
  return isFew || !Number.isInteger(count) ? 1 : 2;
}

/** One thing, a pair, and more. */
const hebrew: Rule = count => (count === 1 || count === 2 ? count - 1 : 2);

/** How many forms a counted word has in each language, and which of them goes with a count. */
export const plurals: Readonly<Record<string, { readonly forms: number; readonly formFor: Rule }>> = {
  en: { forms: 2, formFor: oneAndMore },
  de: { forms: 2, formFor: oneAndMore },
  es: { forms: 2, formFor: oneAndMore },
  it: { forms: 2, formFor: oneAndMore },
  fr: { forms: 2, formFor: belowTwoAndMore },
  pt: { forms: 2, formFor: belowTwoAndMore },
  pl: { forms: 3, formFor: polish },
  iw: { forms: 3, formFor: hebrew },
};
