/** The bit mask in which item i of the list is bit i, set for the selected ones. */
export const vecToBitwise = <Item>(items: readonly Item[], selected: readonly Item[] = []): number =>
  items.reduce((mask, item, i) => (selected.includes(item) ? mask + 2 ** i : mask), 0);

/** The items whose bits are set; bits beyond the list mean nothing. */
export const bitwiseToVec = <Item>(items: readonly Item[], mask = 0): readonly Item[] =>
  items.filter((_item, i) => Math.floor(mask / 2 ** i) % 2 === 1);
