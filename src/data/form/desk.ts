import { type StorePath, read, write } from '@/db/core';
import type { EditedRecord } from '@/schema/forms/edited-record';
import type { Editing } from './editing';

/** Whose record it is that lies there, and whether anything would be lost with it. */
interface Looks<Item> {
  readonly isSame: (one: Item, other: Item) => boolean;
  readonly hasEdits: (editing: Editing<Item>) => boolean;
}

function editingIn<Item>(branch: EditedRecord<Item> | undefined): Editing<Item> | undefined {
  const { data, original, 'unfinished?': unfinished, refused, asked, askedAt } = branch ?? {};
  if (data === undefined || original === undefined) return undefined;
  return { data, original, 'unfinished?': unfinished, refused, asked, askedAt };
}

const nothing = {
  data: undefined,
  original: undefined,
  'unfinished?': undefined,
  refused: undefined,
  asked: undefined,
  askedAt: undefined,
};

/**
 * The records on which somebody works: on top the one before them, which fields read and write, and below it those
 * whose edits are still to be saved. Each lies there once.
 */
export function desk<Item extends object>(place: StorePath, { isSame, hasEdits }: Looks<Item>) {
  const branch = () => read(place) as EditedRecord<Item> | undefined;
  const top = () => editingIn(branch());
  const below = () => (branch()?.['set-aside'] ?? []).map(editingIn).filter(one => one !== undefined);
  const all = () => [top(), ...below()].filter(one => one !== undefined);

  const put = (editing: EditedRecord<Item>, others: readonly Editing<Item>[]) =>
    write(place, { ...branch(), ...editing, 'set-aside': others.filter(hasEdits) });
  const without = (record: Item, editings: readonly Editing<Item>[]) =>
    editings.filter(({ data }) => !isSame(data, record));

  /** What somebody has made of the record, wherever that lies. */
  const find = (record: Item): Editing<Item> | undefined => all().find(({ data }) => isSame(data, record));

  /** Lays the record on top of all others. */
  const lay = (editing: Editing<Item>): void => put(editing, without(editing.data, all()));

  /** Goes on like this with a record, which stays where it lies. */
  function change(record: Item, editing: Editing<Item>): void {
    const held = top();
    const others = without(record, below());
    if (held !== undefined && isSame(held.data, record)) put(editing, others);
    else put({}, [...others, editing]);
  }

  return { top, below, all, find, lay, change, clearTop: () => put(nothing, below()) };
}
