import { type StorePath, read, write } from '@/db/core';
import type { EditedRecord } from '@/schema/forms/edited-record';
import type { Editing } from './editing';
import { waitingIn } from './waiting';

interface Options<Item> {
  /** What tells one record from another. */
  readonly nameOf: (record: Item) => string;
  /** Whether it has edits that the phone must keep. */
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
  sent: undefined,
  at: undefined,
  refused: undefined,
  'unfinished?': undefined,
};

/**
 * The records that people edit in one kind of form, like papers on a desk. On top lies the one on the screen, which
 * fields read and write. Below lie all whose edits are still to be saved, a copy of the one on top, too: these outlast
 * the app's run.
 */
export function desk<Item extends object>(place: StorePath, { nameOf, isKept }: Options<Item>) {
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

  /** The edits of the record, whether it lies on top or below. */
  const find = (record: Item): Editing<Item> | undefined =>
    isTop(record) ? top() : editingIn(waiting.all()[nameOf(record)]);

  const put = (editing: EditedRecord<Item>) => write(place, { ...branch(), ...nothing, ...editing });

  /** Whether the record lies below, with edits that are still to be saved. */
  const waits = (record: Item) => waiting.all()[nameOf(record)] !== undefined;
  /** Lays a copy below, or takes it away from there when nothing of it is left to be saved. */
  const keep = (editing: Editing<Item>) =>
    waiting.keep(nameOf(editing.data), isKept(editing) ? editing : undefined);

  /** Lays the record on top. The one that lay there goes below, if it has edits. */
  function lay(editing: Editing<Item>): void {
    const before = top();
    if (before !== undefined && !isTop(editing.data)) keep(before);
    put(editing);
  }

  /**
   * Changes the edits of a record where it lies. It may get another name by that, as a new one does once it is saved:
   * what waits under that name already was entered later, and stays.
   */
  function change(record: Item, editing: Editing<Item>): void {
    const wasTop = isTop(record);
    const isRenamed = nameOf(record) !== nameOf(editing.data);
    if (isRenamed) waiting.keep(nameOf(record), undefined);
    if (!isRenamed || !waits(editing.data)) keep(editing);
    if (wasTop) put(editing);
  }

  return { nameOf, top, below, isTop, find, waits, keep, lay, change, clearTop: () => put({}) };
}
