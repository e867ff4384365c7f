import { type Checked, type StorePath, type ValueAt, read, write } from '@/db/core';
import { type Editing, afterSave, beginWith, changedRecord, hasChanges, rebase } from './editing';
import type { EditedRecord } from '@/schema/forms/edited-record';
import { type Saved, notSaved } from '@/data/saved';
import { askToTryAgain } from './try-again';
import { isEqual } from '@/util/equal';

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
}

const idOf = (record: object) => {
  const { id }: { readonly id?: unknown } = record;
  return id;
};

/**
 * Editing a record, for every screen that does. The place in the store holds the person's copy in `data`, which
 * fields read and write; what they enter is neither lost, nor sent twice, nor saved into another record.
 */
export function recordForm<const Path extends StorePath>(
  path: Path & Checked<Path>,
  { newest, save, identity = idOf, tidy = record => record }: RecordFormOptions<EditedAt<Path>>,
) {
  type Item = EditedAt<Path>;
  const place: StorePath = path;
  let running: { readonly copy: Item; readonly outcome: Promise<Item | undefined> } | undefined;

  const branch = () => read(place) as EditedRecord<Item> | undefined;
  const put = (editing: EditedRecord<Item>) => write(place, { ...branch(), ...editing });

  function current(): Editing<Item> | undefined {
    const { data, original, 'unfinished?': unfinished } = branch() ?? {};
    if (data === undefined || original === undefined) return undefined;
    return { data, original, 'unfinished?': unfinished };
  }

  function currentOf(record: Item): Editing<Item> | undefined {
    const editing = current();
    return editing !== undefined && isEqual(identity(editing.data), identity(record)) ? editing : undefined;
  }

  /** Begins with a copy of the record. Who comes back to the record that they were editing finds their edits. */
  function open(record: Item): void {
    const editing = currentOf(record);
    put(editing === undefined ? beginWith(record) : rebase(editing, record));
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
    if (editing === undefined) return false;
    const { data, original } = editing;
    return hasChanges({ ...editing, data: tidy(data), original: tidy(original) }, newest(data));
  }

  async function send(editing: Editing<Item>): Promise<Item | undefined> {
    const { data } = editing;
    const answer = await save(changedRecord(editing, newest(data), tidy)).catch(notSaved);
    const held = currentOf(data);
    if (held !== undefined) put(afterSave(held, editing, answer));
    if (answer.failure === undefined) return answer.record ?? data;
    if (!(await askToTryAgain())) return undefined;
    // The person may be editing another record by now; this one is still to be saved.
    const left = afterSave(editing, editing, answer);
    return send(currentOf(left.data) ?? left);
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
    return outcome;
  }

  return { open, refresh, discard, isEdited, save: saveChanges };
}
