import { editedFields, layOver, withEmptied } from '@/db/reader/lay-over';
import type { EditedRecord } from '@/schema/forms/edited-record';
import type { Saved } from './saved';
import { isPlainObject } from '@/util/equal';

/** Somebody's copy of a record beside the record as it was when it was copied. */
export interface Editing<Item> extends EditedRecord<Item> {
  readonly data: Item;
  readonly original: Item;
}

export const beginWith = <Item>(record: Item): Editing<Item> => ({ data: record, original: record });

const isSame = (one: object, other: object) => editedFields(one, other).length === 0;

/**
 * What people wanted saved, but for the fields that others have changed since. A value that this phone has sent itself
 * is no change by others: the cloud took it in, and only the answer got lost.
 */
const giveWay = <Item extends object>(
  { original, sent = [] }: Editing<Item>,
  asked: Item,
  record: Item,
): Item =>
  [original, ...sent.map(edits => ({ ...original, ...edits }))].reduce(
    (wanted, before) => layOver(layOver(asked, before, record), record, wanted),
    record,
  );

/**
 * Lays the edits onto a newer version of the record. What people have typed since they last wanted it saved stays. What
 * they wanted saved before (`asked`) gives way where others have changed the same field since: say that somebody saves
 * a name without a network, and another phone sets a newer one. While a save is on its way, `givesWay` is false.
 */
export function rebase<Item extends object>(
  editing: Editing<Item>,
  record: Item,
  givesWay = true,
): Editing<Item> {
  const { original, data, asked, at, sent, ...rest } = editing;
  if (asked === undefined) return { ...rest, data: layOver(record, original, data), original: record };
  const wanted = givesWay ? giveWay(editing, asked, record) : layOver(record, original, asked);
  // What the cloud has by now, or others have overruled, waits no longer.
  const waits = !givesWay || !isSame(record, wanted);
  return {
    ...rest,
    data: layOver(wanted, asked, data),
    original: record,
    ...(waits && { asked: wanted, at, sent }),
  };
}

function withoutFields<Item extends object>(original: Item, copy: Item, fields: readonly string[]): Item {
  const parts = editedFields(original, copy).map(name => {
    const [before, mine] = [original[name], copy[name]];
    if (fields.includes(String(name))) return [name, before];
    return [name, isPlainObject(before) && isPlainObject(mine) ? withoutFields(before, mine, fields) : mine];
  });
  return { ...copy, ...Object.fromEntries(parts) };
}

/** Takes the edits of these fields back; where none of them was edited, all edits. */
export function takeBack<Item extends object>(
  { original, data }: Editing<Item>,
  fields: readonly string[],
): Editing<Item> {
  const left = withoutFields(original, data, fields);
  return { original, data: isSame(left, data) ? original : left };
}

/** Only what people have typed since they last wanted the record saved. */
export const withoutAsked = <Item extends object>({
  original,
  data,
  asked = original,
}: Editing<Item>): Editing<Item> => ({ original, data: layOver(original, asked, data) });

/** Only the edits of these fields. */
function editsOf<Item extends object>(editing: Editing<Item>, fields: readonly string[]): object {
  const { data } = editing;
  const { data: rest } = takeBack(editing, fields);
  return Object.fromEntries(editedFields(rest, data).map(name => [name, data[name]]));
}

/** Notes that people want the copy saved. What was sent before without an answer may be in the cloud all the same. */
export function ask<Item extends object>(held: Editing<Item>, asked: Item, at: number): Editing<Item> {
  const { asked: before = asked, sent = [] } = held;
  const others = editedFields(asked, before).map(name => [name, before[name]]);
  return { ...held, asked, at, ...(others.length > 0 && { sent: [...sent, Object.fromEntries(others)] }) };
}

/**
 * All copies that people have wanted saved without an answer: any of them may be in the cloud. Of
 * an earlier one `sent` has only what the next one changed, so it is that one with these fields put back.
 */
export const wordsOf = <Item extends object>({ asked, sent = [] }: Editing<Item>): readonly Item[] =>
  asked === undefined
    ? []
    : [asked, ...sent.map((_, first): Item => Object.assign({}, asked, ...sent.slice(first).toReversed()))];

/** Whether people have taken back a word that the cloud may have: their edits alone would not undo it there. */
export const takesBack = <Item extends object>(editing: Editing<Item>): boolean =>
  wordsOf(editing).some(word => !isSame(layOver(word, editing.original, editing.data), editing.data));

/** The edits on the newest record as people have just said that they want it, whatever others have set since. */
export const insist = <Item extends object>(editing: Editing<Item>, record: Item): Editing<Item> => ({
  ...editing,
  data: [editing.original, ...wordsOf(editing)].reduce(
    (wanted, before) => layOver(wanted, before, editing.data),
    record,
  ),
  original: record,
});

/** Notes which edits the cloud has refused, and which fields it has named. */
export const refuse = <Item extends object>(editing: Editing<Item>, fields: readonly string[]) => ({
  edits: editsOf(editing, fields),
  fields,
});

/** Leaves out what the cloud has refused. If people have changed that since, all edits stay: it may be right now. */
export function withoutRefused<Item extends object>(editing: Editing<Item>): Editing<Item> {
  const { refused, asked, at } = editing;
  const isLeft = refused !== undefined && isSame(editsOf(editing, refused.fields), refused.edits);
  return isLeft ? { ...takeBack(editing, refused.fields), ...(asked && { asked, at }) } : editing;
}

/**
 * Whether anything was edited, or the device is still to hear of it. A field that people have set back to what it was
 * is edited, too, as long as the cloud may have one of their words before that.
 */
export function hasChanges<Item extends object>(
  editing: Editing<Item>,
  tidy: (record: Item) => Item,
): boolean {
  const data = tidy(editing.data);
  const others = [editing.original, ...wordsOf(editing)];
  return editing['unfinished?'] === true || others.some(other => !isSame(tidy(other), data));
}

/** What to save: the edits on top of the record as the app knows it now, written down by `tidy`. */
export const changedRecord = <Item extends object>(
  { data, original }: Editing<Item>,
  known: Item | undefined,
  tidy: (record: Item) => Item,
): Item => (known === undefined ? tidy(data) : withEmptied(tidy(layOver(known, original, data)), known));

/**
 * How the editing goes on after the cloud has answered. What people have typed since the record was sent is still an
 * edit. What came from the cloud meanwhile is none.
 */
export function afterSave<Item extends object>(
  editing: Editing<Item>,
  sent: Editing<Item>,
  { record, failure }: Saved<Item>,
): Editing<Item> {
  if (record === undefined) return editing;
  const { refused } = editing;
  const done = layOver(editing.original, sent.original, sent.data);
  const left = { data: layOver(record, done, editing.data), original: record, ...(refused && { refused }) };
  return {
    ...(withoutRefused(left) === left ? { data: left.data, original: record } : left),
    ...(failure !== undefined && { 'unfinished?': true }),
  };
}
