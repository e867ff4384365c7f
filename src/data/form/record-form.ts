import { type Attempt, type ByItself, type Unsent, sending } from './sending';
import { type Checked, type StorePath, type ValueAt, read, watch, watchTracked } from '@/db/core';
import { type Editing, afterSave, beginWith, hasChanges, rebase, withoutRefused } from './editing';
import type { EditedRecord } from '@/schema/forms/edited-record';
import type { Saved } from './saved';
import { desk } from './desk';
import { isEqual } from '@/util/equal';
import { lookAfter } from './by-itself';
import { withinSession } from '@/data/within-session';

type EditedAt<Path extends StorePath> =
  NonNullable<ValueAt<Path>> extends EditedRecord<infer Item extends object> ? Item : never;

interface RecordFormOptions<Item> {
  /** The record as the app knows it now; undefined when it doesn't. */
  readonly newest: (copy: Item) => Item | undefined;
  readonly save: (record: Item, attempt: Attempt<Item>) => Promise<Saved<Item>>;
  /** What tells one record from another, where that is more than its id. */
  readonly identity?: (record: Item) => unknown;
  /** How the record is written down. Copies that differ only before this are the same, and so it is saved. */
  readonly tidy?: (record: Item) => Item;
  /** Without it the form sends only when people press its button. */
  readonly savesItself?: ByItself<Item>;
}

/** A save that is under way. */
interface Running<Item> {
  readonly editing: Editing<Item>;
  readonly outcome: Promise<Item | undefined>;
  /** Who began it. */
  readonly by: string | undefined;
  /** Nobody is told when it fails. */
  readonly isQuiet: boolean;
}

const idOf = (record: object) => {
  const { id }: { readonly id?: unknown } = record;
  return id;
};

/**
 * Editing a record, for every screen that does. The place in the store holds the person's copy in `data`, which
 * fields read and write; what they enter is neither lost, nor sent twice, nor saved into another record or by another
 * person. What the cloud does not have yet is kept on the phone.
 */
export function recordForm<const Path extends StorePath>(
  path: Path & Checked<Path>,
  { newest, save, identity = idOf, tidy = record => record, savesItself }: RecordFormOptions<EditedAt<Path>>,
) {
  type Item = EditedAt<Path>;

  const hasButton = savesItself?.isFit === undefined;
  const nameOf = (record: Item): string => {
    const own = identity(record);
    return typeof own === 'string' ? own : (JSON.stringify(own) ?? '');
  };
  /** Whether people have entered anything, or the device is still to hear of it. */
  const hasEntries = ({ data, original, ...rest }: Editing<Item>) =>
    hasChanges({ ...rest, data: tidy(data), original: tidy(original) });
  /** Whether there is anything to save; of a record that the cloud has never seen, everything. */
  const hasEdits = (editing: Editing<Item>) =>
    hasEntries(editing) || (idOf(editing.data) === undefined && newest(editing.data) === undefined);

  /** What a button has saved in vain at the device alone is no edit any more. */
  const isKept = (editing: Editing<Item>) =>
    hasEntries(hasButton ? { ...editing, 'unfinished?': false } : editing);
  const records = desk<Item>(path, { nameOf, isKept });
  const looks = { records, hasEdits, hasEntries };
  const { send, isLeaving } = sending<Item>({ ...looks, newest, save, tidy, savesItself });

  /** By the name of its record. */
  const underWay = new Map<string, Running<Item>>();
  const runningOf = (record: Item) => {
    const running = underWay.get(nameOf(record));
    return running?.by === read('common.session.user_id') ? running : undefined;
  };

  /**
   * Saves the record as it is at this moment, whatever lies on top by the time it leaves. Saves of one record go one
   * after the other; who only asks again waits for the same one.
   */
  function deliver(editing: Editing<Item>, unsent: Unsent, isPressed = false): Promise<Item | undefined> {
    const before = runningOf(editing.data);
    const isQuiet = unsent === 'quiet';
    // After a quiet one all is tried again, as nobody would be told that it failed.
    const isSame = before !== undefined && isEqual(before.editing.data, editing.data);
    if (isSame && (isQuiet || !before.isQuiet)) return before.outcome;
    const saving = withinSession(undefined, async login => {
      if (before === undefined) return send(editing, login, unsent, isPressed);
      const saved = await before.outcome;
      const held = records.find(editing.data);
      if (login.aborted || (saved ?? held) === undefined) return undefined;
      // What that one has made of the record holds now.
      const next = saved
        ? afterSave(editing, before.editing, { record: saved })
        : rebase(editing, held?.original ?? editing.original, false);
      return hasEdits(next) ? send(next, login, unsent, isPressed) : saved;
    });
    const name = nameOf(editing.data);
    const outcome = saving.finally(() => {
      if (underWay.get(name)?.outcome === outcome) underWay.delete(name);
    });
    underWay.set(name, { editing, outcome, by: read('common.session.user_id'), isQuiet });
    return outcome;
  }

  const newestOfTop = (): Item | undefined => {
    const editing = records.top();
    const record = editing && newest(editing.data);
    // The form's own copy is nothing new.
    return record === editing?.data ? undefined : record;
  };

  /** Takes over what is new in the record, but for what the person has changed. */
  function takeOver(): void {
    const editing = records.top();
    const record = newestOfTop();
    if (editing === undefined || record === undefined || isEqual(record, editing.original)) return;
    records.lay(rebase(editing, record, !isLeaving(record)));
  }

  let isReady = false;

  function getReady(): void {
    // A log-out ends what others have asked to hear.
    byItself?.saveWhenPutAway();
    if (isReady) return;
    isReady = true;
    watch(path as StorePath, () => {
      const editing = records.top();
      const isKept = editing && ((savesItself && hasButton) || records.waits(editing.data));
      if (isKept === true) records.keep(editing);
    });
    // What others change shows at once.
    watchTracked(newestOfTop, takeOver);
    byItself?.sendWhenPossible();
  }

  /**
   * Begins with a copy of the record. Who comes back to a record that they were editing finds their edits, but for
   * those that the cloud has refused: nobody shall believe that they hold.
   */
  function open(record: Item): void {
    getReady();
    const known = records.find(record);
    const left = known === undefined || hasButton ? known : withoutRefused(known);
    records.lay(left === undefined ? beginWith(record) : rebase(left, record, !isLeaving(record)));
  }

  /** Forgets the copy with all edits, where nothing else is said the one on top. */
  function discard(record = records.top()?.data): void {
    const editing = record && records.find(record);
    if (editing === undefined) return;
    const isTop = records.isTop(editing.data);
    records.keep(beginWith(editing.original));
    if (isTop) records.clearTop();
  }

  function isEdited(): boolean {
    const editing = records.top();
    return editing !== undefined && hasEdits(editing);
  }

  /**
   * Saves what was changed, once however often it is asked. A failure is told, and tried again if the person wants
   * to. Gives the record as it is now, or undefined when it could not be saved: the edits are still in the form,
   * unless the caller says that it drops them.
   */
  function saveChanges(unsent: Unsent = 'kept'): Promise<Item | undefined> {
    const held = records.top();
    if (held === undefined) return Promise.resolve(undefined);
    const editing = hasButton ? held : withoutRefused(held);
    if (runningOf(held.data) === undefined && !hasEdits(editing))
      return Promise.resolve(hasEdits(held) ? undefined : held.data);
    const outcome = deliver(editing, unsent, hasButton);
    void outcome.then(saved => saved && byItself?.catchUp());
    return outcome;
  }

  /** What the form does by itself. The functions above use it once somebody has opened the form. */
  const byItself =
    savesItself &&
    lookAfter<Item>(path, {
      records,
      hasEntries,
      isFit: savesItself.isFit,
      save: saveChanges,
      underWay: record => runningOf(record)?.outcome,
      deliver,
    });

  /** At the start of the app: sends what people wanted saved and the cloud didn't have when the app was closed. */
  async function resume(): Promise<void> {
    getReady();
    await byItself?.catchUp();
  }

  return { open, resume, discard, isEdited, isLeaving, save: saveChanges, records };
}
