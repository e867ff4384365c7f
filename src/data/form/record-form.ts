import { type Checked, type StorePath, type ValueAt, read, write } from '@/db/core';
import { type Editing, afterSave, beginWith, changedRecord, hasChanges, rebase } from './editing';
import { type Saved, notSaved } from '@/data/saved';
import type { EditedRecord } from '@/schema/forms/edited-record';
import { askToTryAgain } from './try-again';
import { isEqual } from '@/util/equal';
import { pipelineSubAppState } from '@/lib/app-state';

type EditedAt<Path extends StorePath> =
  NonNullable<ValueAt<Path>> extends EditedRecord<infer Item extends object> ? Item : never;

interface RecordFormOptions<Item> {
  /** The record as the app knows it now; undefined when it doesn't. */
  readonly newest: (copy: Item) => Item | undefined;
  readonly save: (record: Item) => Promise<Saved<Item>>;
  /** What tells one record from another, where that is more than its id. */
  readonly identity?: (record: Item) => unknown;
  /** How the record is written down. Copies that differ only before this are the same, and so it is saved. */
  readonly tidy?: (record: Item) => Item;
  /**
   * For a form without a button to save: whether the copy is fit to be saved. That happens as people leave its screen,
   * and here as they put the app away, for the phone may end an app that nobody looks at.
   */
  readonly savesItself?: (copy: Item) => boolean;
}

const idOf = (record: object) => {
  const { id }: { readonly id?: unknown } = record;
  return id;
};

function editingIn<Item>(branch: EditedRecord<Item> | undefined): Editing<Item> | undefined {
  const { data, original, 'unfinished?': unfinished } = branch ?? {};
  if (data === undefined || original === undefined) return undefined;
  return { data, original, 'unfinished?': unfinished };
}

/**
 * Editing a record, for every screen that does. The place in the store holds the person's copy in `data`, which
 * fields read and write; what they enter is neither lost, nor sent twice, nor saved into another record.
 */
export function recordForm<const Path extends StorePath>(
  path: Path & Checked<Path>,
  { newest, save, identity = idOf, tidy = record => record, savesItself }: RecordFormOptions<EditedAt<Path>>,
) {
  type Item = EditedAt<Path>;
  const place: StorePath = path;
  let running: { readonly copy: Item; readonly outcome: Promise<Item | undefined> } | undefined;

  let isCatchingUp = false;

  const branch = () => read(place) as EditedRecord<Item> | undefined;
  const put = (editing: EditedRecord<Item>) => write(place, { ...branch(), ...editing });

  const current = () => editingIn(branch());
  const setAside = () =>
    (branch()?.['set-aside'] ?? []).map(editingIn).filter(editing => editing !== undefined);

  const isOf =
    (record: Item) =>
    ({ data }: Editing<Item>): boolean =>
      isEqual(identity(data), identity(record));

  const hasEdits = (editing: Editing<Item>): boolean => {
    const { data, original } = editing;
    return hasChanges({ ...editing, data: tidy(data), original: tidy(original) }, newest(data));
  };

  const editingOf = (record: Item): Editing<Item> | undefined =>
    [current(), ...setAside()].find(editing => editing !== undefined && isOf(record)(editing));

  /** Goes on like this with the editing of the record, also when people are editing another one by now. */
  function goOn(record: Item, editing: Editing<Item>): void {
    const isThis = isOf(record);
    const held = current();
    if (held !== undefined && isThis(held)) return put(editing);
    return put({
      'set-aside': setAside().flatMap(one => (!isThis(one) ? [one] : hasEdits(editing) ? [editing] : [])),
    });
  }

  /** Begins with a copy of the record. Who comes back to a record that they were editing finds their edits. */
  function open(record: Item): void {
    if (savesItself) pipelineSubAppState(`form ${String(path)}`, 'background', saveFit);
    const held = current();
    const known = editingOf(record);
    const editing = known === undefined ? beginWith(record) : rebase(known, record);
    if (held === undefined || isOf(record)(held)) return put(editing);
    const others = setAside().filter(one => !isOf(record)(one));
    return put({ ...editing, 'set-aside': hasEdits(held) ? [...others, held] : others });
  }

  /** Takes over what is new in the record, but for what the person has changed. */
  function refresh(): void {
    const editing = current();
    const record = editing && newest(editing.data);
    if (record !== undefined) open(record);
  }

  /** Forgets the copy with all edits. */
  const discard = () => put({ data: undefined, original: undefined, 'unfinished?': undefined });

  function isEdited(): boolean {
    const editing = current();
    return editing !== undefined && hasEdits(editing);
  }

  async function send(editing: Editing<Item>): Promise<Item | undefined> {
    const { data } = editing;
    const answer = await save(changedRecord(editing, newest(data), tidy)).catch(notSaved);
    const held = editingOf(data);
    if (held !== undefined) goOn(data, afterSave(held, editing, answer));
    if (answer.failure === undefined) return answer.record ?? data;
    if (!(await askToTryAgain())) return undefined;
    // The person may be editing another record by now; this one is still to be saved.
    const left = afterSave(editing, editing, answer);
    return send(editingOf(left.data) ?? left);
  }

  /**
   * Saves what was changed, once however often it is asked. A failure is told, and tried again if the person wants
   * to. Gives the record as it is now, or undefined when it could not be saved: the edits are still in the form.
   */
  function saveChanges(): Promise<Item | undefined> {
    const editing = current();
    if (running !== undefined) {
      const { copy, outcome } = running;
      return editing === undefined || editing.data === copy ? outcome : outcome.then(saveChanges);
    }
    if (editing === undefined || !isEdited()) return Promise.resolve(editing?.data);
    const outcome = send(editing).finally(() => {
      running = undefined;
    });
    running = { copy: editing.data, outcome };
    if (savesItself) void outcome.then(saved => saved && catchUp());
    return outcome;
  }

  /** Now that the cloud takes something, it gets what it could not be told of other records before. */
  async function catchUp(): Promise<void> {
    if (isCatchingUp) return;
    isCatchingUp = true;
    for (const editing of setAside()) {
      if ((await send(editing)) === undefined) break;
    }
    isCatchingUp = false;
  }

  function saveFit(): void {
    const editing = current();
    if (editing !== undefined && savesItself?.(editing.data) === true) void saveChanges();
  }

  return { open, refresh, discard, isEdited, save: saveChanges };
}
