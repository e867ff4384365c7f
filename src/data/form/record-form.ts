import { type Checked, type StorePath, type ValueAt, read, watch, watchTracked } from '@/db/core';
import { type Editing, beginWith, hasChanges, rebase } from './editing';
import { type Unsent, isRefused, sending } from './sending';
import type { EditedRecord } from '@/schema/forms/edited-record';
import type { Saved } from './saved';
import { desk } from './desk';
import { isEqual } from '@/util/equal';
import { keptEditings } from './unsent';
import { lookAfter } from './by-itself';
import { withinSession } from '@/data/within-session';

type EditedAt<Path extends StorePath> =
  NonNullable<ValueAt<Path>> extends EditedRecord<infer Item extends object> ? Item : never;

/** For a form without a button to save. */
interface ByItself<Item> {
  /**
   * Whether the copy is fit to be saved. That happens as people leave its screen, and here as they put the app away,
   * for the phone may end an app that nobody looks at.
   */
  readonly isFit: (copy: Item) => boolean;
  /** Asks the cloud for the record: what is sent late must not undo what others have set since. */
  readonly askForNewest: (copy: Item, login: AbortSignal) => Promise<unknown>;
}

interface RecordFormOptions<Item> {
  /** The record as the app knows it now; undefined when it doesn't. */
  readonly newest: (copy: Item) => Item | undefined;
  readonly save: (record: Item) => Promise<Saved<Item>>;
  /** What tells one record from another, where that is more than its id. */
  readonly identity?: (record: Item) => unknown;
  /** How the record is written down. Copies that differ only before this are the same, and so it is saved. */
  readonly tidy?: (record: Item) => Item;
  readonly savesItself?: ByItself<Item>;
  /** Whoever uses the form looks after what outlasts the app's run, or nothing shall. */
  readonly forgetsAtEnd?: boolean;
}

/** A save that is under way. */
interface Running<Item> {
  readonly copy: Item;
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
  {
    newest,
    save,
    identity = idOf,
    tidy = record => record,
    savesItself,
    forgetsAtEnd = false,
  }: RecordFormOptions<EditedAt<Path>>,
) {
  type Item = EditedAt<Path>;

  const isSame = (one: Item, other: Item) => isEqual(identity(one), identity(other));
  const hasEdits = (editing: Editing<Item>): boolean => {
    const { data, original } = editing;
    return hasChanges({ ...editing, data: tidy(data), original: tidy(original) }, newest(data));
  };

  const records = desk<Item>(path, { isSame, hasEdits });
  const phone = keptEditings<Item>(String(path), {
    nameOf: record => (forgetsAtEnd ? undefined : JSON.stringify(identity(record))),
    hasEdits,
  });
  const { send, sendOnce } = sending<Item>({
    records,
    keepOnPhone: phone.keep,
    hasEdits,
    newest,
    save,
    tidy,
    askForNewest: savesItself?.askForNewest,
  });

  const newestOfTop = (): Item | undefined => {
    const editing = records.top();
    const record = editing && newest(editing.data);
    // The form's own copy is nothing new.
    return record === editing?.data ? undefined : record;
  };

  let running: Running<Item> | undefined;
  let isReady = false;

  function getReady(): void {
    // A log-out ends what others have asked to hear.
    byItself?.saveWhenPutAway();
    if (isReady) return;
    isReady = true;
    watch(path as StorePath, () => {
      const editing = records.top();
      if (editing !== undefined) phone.keepUp(editing);
    });
    // What others change shows at once.
    watchTracked(newestOfTop, takeOver);
    byItself?.sendWhenPossible();
  }

  /** Begins with a copy of the record. Who comes back to a record that they were editing finds their edits. */
  function open(record: Item): void {
    getReady();
    const known = records.find(record) ?? phone.find(record);
    records.lay(known === undefined ? beginWith(record) : rebase(known, record));
  }

  /** Sends what people have changed in these records and the cloud didn't have when the app was closed. */
  function resume(known: readonly Item[]): void {
    getReady();
    for (const record of known) {
      const kept = records.find(record) === undefined ? phone.find(record) : undefined;
      if (kept === undefined) continue;
      records.change(record, kept);
      // What others have overruled since is over, also when they take their word back.
      phone.keep(kept);
    }
    void byItself?.catchUp();
  }

  /** Takes over what is new in the record, but for what the person has changed. */
  function takeOver(): void {
    const editing = records.top();
    const record = newestOfTop();
    if (editing === undefined || record === undefined || isEqual(record, editing.original)) return;
    records.lay(rebase(editing, record));
  }

  /** Follows the record that somebody has laid into the form by themselves. */
  function follow(): void {
    getReady();
    takeOver();
  }

  /** Forgets the copy with all edits. */
  function discard(): void {
    const editing = records.top();
    if (editing !== undefined) phone.keep(beginWith(editing.original));
    records.clearTop();
  }

  function isEdited(): boolean {
    const editing = records.top();
    return editing !== undefined && hasEdits(editing);
  }

  function begin(
    { data: copy }: Editing<Item>,
    work: (login: AbortSignal) => Promise<Item | undefined>,
    isQuiet = false,
  ): Promise<Item | undefined> {
    const outcome = withinSession(undefined, work).finally(() => {
      if (running?.outcome === outcome) running = undefined;
    });
    running = { copy, outcome, by: read('common.session.user_id'), isQuiet };
    return outcome;
  }

  /**
   * Saves what was changed, once however often it is asked. A failure is told, and tried again if the person wants
   * to. Gives the record as it is now, or undefined when it could not be saved: the edits are still in the form,
   * unless the caller says that it drops them.
   */
  function saveChanges(unsent: Unsent = 'kept'): Promise<Item | undefined> {
    const editing = records.top();
    const by = read('common.session.user_id');
    if (running !== undefined && running.by === by) {
      const { copy, outcome, isQuiet } = running;
      // Who only asks again waits for that save. What was entered since is saved after it; and after a quiet one all is
      // tried again, as nobody would be told that it failed.
      const isSameCopy = editing === undefined || editing.data === copy;
      return isSameCopy && !isQuiet ? outcome : outcome.then(() => saveChanges(unsent));
    }
    if (editing === undefined || !hasEdits(editing)) return Promise.resolve(editing?.data);
    if (savesItself !== undefined && isRefused(editing)) return Promise.resolve(undefined);
    const outcome = begin(editing, login => send(editing, login, unsent));
    void outcome.then(saved => saved && byItself?.catchUp());
    return outcome;
  }

  /** What a form without a button does in addition. The functions above use it once somebody has opened the form. */
  const byItself =
    savesItself &&
    lookAfter<Item>(path, {
      records,
      hasEdits,
      isFit: savesItself.isFit,
      save: saveChanges,
      /** Nobody is asked about it, and whoever saves meanwhile waits for it. */
      sendQuietly: async editing => {
        await running?.outcome;
        const now = records.find(editing.data);
        if (now === undefined || !hasEdits(now) || isRefused(now)) return;
        await begin(now, async login => (await sendOnce(now, login)).record, true);
      },
      sendOrLose: editing => withinSession(undefined, login => send(editing, login, 'dropped')),
    });

  return { open, resume, follow, discard, isEdited, save: saveChanges };
}
