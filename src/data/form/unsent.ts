import { type Remembered, withWish } from './remembered';
import { clearMmkv, read, readMmkv, write, writeMmkv } from '@/db/core';
import type { Editing } from './editing';
import { editedFields } from '@/db/reader/lay-over';
import { trueNow } from '@/util/true-time';

const instance = 'unsent-edits';

/** Only what somebody has changed in a record, beside how that was before. */
export function editsIn<Item extends object>({ data, original }: Editing<Item>): Remembered {
  const names = editedFields(original, data);
  const pick = (item: Item) => Object.fromEntries(names.map(name => [name, item[name]]));
  return { data: pick(data), original: pick(original) };
}

/**
 * What people have changed in the records of one form and the cloud doesn't have yet, by the name of its record. It
 * outlasts the app's run.
 */
export function unsentEdits<Edits extends object = Remembered>(form: string) {
  type All = Readonly<Record<string, Edits | undefined>>;
  const path = ['forms', 'unsent', form] as const;
  const all = () => (read(path) ?? readMmkv(instance, form, 'map') ?? {}) as All;

  /** Keeps the edits of the record of that name, or forgets them. */
  function keep(name: string, edits: Edits | undefined): void {
    const { [name]: before, ...others } = all();
    if (before === undefined && edits === undefined) return;
    const left = edits === undefined ? others : { ...others, [name]: edits };
    write(path, left);
    if (Object.keys(left).length > 0) writeMmkv(instance, form, left);
    else void clearMmkv(instance, form);
  }

  return { all, find: (name: string) => all()[name], keep };
}

interface Kept<Item> {
  /** None for a record that the cloud has never seen. */
  readonly nameOf: (record: Item) => string | undefined;
  readonly hasEdits: (editing: Editing<Item>) => boolean;
}

/** The same for whole records that somebody edits. */
export function keptEditings<Item extends object>(form: string, { nameOf, hasEdits }: Kept<Item>) {
  const edits = unsentEdits(form);
  const editsOf = (record: Item) => edits.find(nameOf(record) ?? '');

  function keep(editing: Editing<Item>): void {
    const name = nameOf(editing.data);
    const { askedAt: at = trueNow(), refused } = editing;
    if (name !== undefined)
      edits.keep(name, hasEdits(editing) ? { ...editsIn(editing), at, refused } : undefined);
  }

  /** What people change, or change back, in a record that is still to be sent counts on the phone, too. */
  function keepUp(editing: Editing<Item>): void {
    if (editsOf(editing.data) !== undefined) keep(editing);
  }

  /** What was still to be sent of the record when the app was closed, as far as it still holds. */
  function find(record: Item): Editing<Item> | undefined {
    const kept = editsOf(record);
    if (kept === undefined) return undefined;
    const data = withWish(record, kept);
    return { original: record, data, asked: data, askedAt: kept.at ?? 0, refused: kept.refused };
  }

  return { keep, keepUp, find };
}
