import { editedFields, layOver, withEmptied } from '@/db/reader/lay-over';
import { isEqual, isPlainObject } from '@/util/equal';
import type { Saved } from './saved';
import { withWish } from './remembered';

/** Somebody's copy of a record beside the record as it was when it was copied. */
export interface Editing<Item> {
  readonly data: Item;
  readonly original: Item;
  /** The cloud has the change, but the device could not be told of it yet. */
  readonly 'unfinished?'?: boolean;
  /** The edits that the cloud has refused, or that people don’t decide about now. */
  readonly refused?: object;
  /** The copy that could not be sent when the person wanted it saved: only what is changed beyond it is a newer word. */
  readonly asked?: Item;
  /** When they wanted that, in epoch milliseconds. */
  readonly askedAt?: number;
}

export const beginWith = <Item>(record: Item): Editing<Item> => ({
  data: record,
  original: record,
  'unfinished?': false,
  refused: undefined,
  asked: undefined,
  askedAt: undefined,
});

/** The same edits on a newer version of the record. What was to be saved before gives way to what others have set since. */
export function rebase<Item extends object>(editing: Editing<Item>, record: Item): Editing<Item> {
  const { original, data, asked } = editing;
  if (asked === undefined) return { ...editing, data: layOver(record, original, data), original: record };
  const wanted = withWish(record, { original, data: asked });
  return { ...editing, data: layOver(wanted, asked, data), original: record, asked: wanted };
}

function withoutFields<Item extends object>(original: Item, copy: Item, fields: readonly string[]): Item {
  const parts = editedFields(original, copy).map(name => {
    const [before, mine] = [original[name], copy[name]];
    if (fields.includes(String(name))) return [name, before];
    return [name, isPlainObject(before) && isPlainObject(mine) ? withoutFields(before, mine, fields) : mine];
  });
  return { ...copy, ...Object.fromEntries(parts) };
}

/** What people have edited since they wanted the rest to be saved. */
export const withoutAsked = <Item extends object>({
  original,
  data,
  asked,
}: Editing<Item>): Editing<Item> => ({
  ...beginWith(original),
  data: layOver(original, asked ?? original, data),
});

/** The editing without the edits of these fields; without all when none of them was edited. */
export function takeBack<Item extends object>(
  editing: Editing<Item>,
  fields: readonly string[],
): Editing<Item> {
  const { original, data } = editing;
  const left = withoutFields(original, data, fields);
  return { ...editing, data: isEqual(left, data) ? original : left, refused: undefined, asked: undefined };
}

const isNew = (record: object) => {
  const { id }: { readonly id?: unknown } = record;
  return id === undefined;
};

/** Whether there is anything to save; of a record that the cloud has never seen, everything. */
export const hasChanges = <Item extends object>(
  { data, original, ...rest }: Editing<Item>,
  known: Item | undefined,
): boolean =>
  rest['unfinished?'] === true ||
  editedFields(original, data).length > 0 ||
  (known === undefined && isNew(data));

/** What to save: the edits on top of the record as it is known now. What only the way of writing changes is none. */
export const changedRecord = <Item extends object>(
  { data, original }: Editing<Item>,
  known: Item | undefined,
  tidy: (record: Item) => Item,
): Item => (known === undefined ? tidy(data) : withEmptied(tidy(layOver(known, original, data)), known));

/**
 * How the editing goes on after the answer to what was sent: what was entered meanwhile is an edit still, what a
 * refresh has brought meanwhile is none.
 */
export const afterSave = <Item extends object>(
  editing: Editing<Item>,
  sent: Editing<Item>,
  { record, failure }: Saved<Item>,
): Editing<Item> =>
  record === undefined
    ? editing
    : {
        data: layOver(record, rebase(sent, editing.original).data, editing.data),
        original: record,
        'unfinished?': failure !== undefined,
        refused: undefined,
        asked: undefined,
        askedAt: undefined,
      };
