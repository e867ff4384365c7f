import { type StorePath, read, write } from '@/db/core';
import type { EditedRecord } from '@/schema/forms/edited-record';
import type { Editing } from './editing';
import { waitingIn } from './waiting';

interface Looks<Item> {
  /** What tells one record from another. */
  readonly nameOf: (record: Item) => string;
  /** Whether anything would be lost with it. */
  readonly isKept: (editing: Editing<Item>) => boolean;
}

function editingIn<Item>(branch: EditedRecord<Item> | undefined): Editing<Item> | undefined {
  const { data, original } = branch ?? {};
  return data === undefined || original === undefined ? undefined : { ...branch, data, original };
}

const nothing = {
  data: undefined,
  original: undefined,
  asked: undefined,
  at: undefined,
  refused: undefined,
  'unfinished?': undefined,
};

/**
 * The records on which somebody works: on top the one before them, which fields read and write, and below it all whose
 * edits are still to be saved, also that one.
 */
export function desk<Item extends object>(place: StorePath, { nameOf, isKept }: Looks<Item>) {
  const waiting = waitingIn<EditedRecord<Item>>(String(place));
  const branch = () => read(place) as EditedRecord<Item> | undefined;
  const top = () => editingIn(branch());
  const below = () =>
    Object.values(waiting.all())
      .map(editingIn)
      .filter(one => one !== undefined);

  function isTop(record: Item): boolean {
    const held = top();
    return held !== undefined && nameOf(held.data) === nameOf(record);
  }

  /** What somebody has made of the record, wherever that lies. */
  const find = (record: Item): Editing<Item> | undefined =>
    isTop(record) ? top() : editingIn(waiting.all()[nameOf(record)]);

  const put = (editing: EditedRecord<Item>) => write(place, { ...branch(), ...nothing, ...editing });

  /** Whether it waits to be saved, whatever people have made of it since. */
  const waits = (record: Item) => waiting.all()[nameOf(record)] !== undefined;
  const keep = (editing: Editing<Item>) =>
    waiting.keep(nameOf(editing.data), isKept(editing) ? editing : undefined);

  /** Lays the record on top. What was entered in the one before it waits. */
  function lay(editing: Editing<Item>): void {
    const before = top();
    if (before !== undefined && !isTop(editing.data)) keep(before);
    put(editing);
  }

  /** Goes on like this with a record, which stays where it lies, also when it gets another name by that. */
  function change(record: Item, editing: Editing<Item>): void {
    const wasTop = isTop(record);
    if (nameOf(record) !== nameOf(editing.data)) waiting.keep(nameOf(record), undefined);
    keep(editing);
    if (wasTop) put(editing);
  }

  return { top, below, isTop, find, waits, keep, lay, change, clearTop: () => put({}) };
}
