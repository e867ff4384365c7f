import { layOver } from '@/db/reader/lay-over';

/** What somebody wanted and could not be done at once, beside how things were then. What never changed may be missing. */
export interface Remembered {
  readonly data: object;
  readonly original: object;
  /** When they wanted it, in epoch milliseconds. */
  readonly at?: number;
  /** What of it the cloud has refused, or people don't decide about now. */
  readonly refused?: object | undefined;
}

/**
 * The newest with what still holds of a wish from before. Where somebody else has had a word since, theirs is the last
 * one, and stands.
 */
export function withWish<Item extends object>(newest: Item, { data, original }: Remembered): Item {
  const names = Object.keys({ ...original, ...data });
  const pick = (item: Readonly<Record<string, unknown>>) =>
    Object.fromEntries(names.map(name => [name, item[name]]));
  const [wanted, before, now] = [data, original, newest].map(item => pick({ ...item }));
  return { ...newest, ...layOver(wanted ?? {}, before ?? {}, now ?? {}) };
}
