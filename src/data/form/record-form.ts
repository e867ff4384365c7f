import { type Attempt, type ByItself, type Unsent, sending } from './sending';
import { type Checked, type StorePath, type ValueAt, read, watch, watchTracked } from '@/db/core';
import { type Editing, beginWith, hasChanges, insist, rebase, withoutRefused } from './editing';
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
  /** Writes the record down in the way in which it is saved. Copies that are alike after this count as the same. */
  readonly tidy?: (record: Item) => Item;
  /** How the form sends by itself what it could not send before. Without this only a press on its button sends. */
  readonly sendsByItself?: ByItself<Item>;
}

/** A save that is under way. */
interface Running<Item> {
  /** What was asked for. */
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
 * Edits a record, for every screen on which people do that. `path` is where the store holds their copy, in `data`,
 * which fields read and write. What they enter is neither lost, nor sent twice, nor saved into another record or by
 * another person. The phone keeps what the cloud doesn't have yet.
 */
export function recordForm<const Path extends StorePath>(
  path: Path & Checked<Path>,
  {
    newest,
    save,
    identity = idOf,
    tidy = record => record,
    sendsByItself,
  }: RecordFormOptions<EditedAt<Path>>,
) {
  type Item = EditedAt<Path>;

  const hasButton = sendsByItself?.isFit === undefined;
  const nameOf = (record: Item): string => {
    const own = identity(record);
    return typeof own === 'string' ? own : (JSON.stringify(own) ?? '');
  };
  /** Whether people have entered anything, or the device is still to hear of it. */
  const hasEntries = (editing: Editing<Item>) => hasChanges(editing, tidy);
  /** Whether there is anything to save. A new record is saved also when nobody has entered anything. */
  const isUnsaved = (editing: Editing<Item>) =>
    hasEntries(editing) || (idOf(editing.data) === undefined && newest(editing.data) === undefined);

  /**
   * Whether the phone must keep the edits. Where people have pressed Save, and only the device wasn't reached, the
   * cloud has them all, so nothing is left to keep.
   */
  const isKept = (editing: Editing<Item>) =>
    hasEntries(hasButton ? { ...editing, 'unfinished?': false } : editing);
  const records = desk<Item>(path, { nameOf, isKept });
  const shared = { records, isUnsaved, hasEntries };
  const { send, isLeaving } = sending<Item>({ ...shared, newest, save, tidy, sendsByItself });

  /** The last save of each record that is under way, by the record's name. */
  const underWay = new Map<string, Running<Item>>();
  const runningOf = (record: Item) => {
    const running = underWay.get(nameOf(record));
    return running?.by === read('common.session.user_id') ? running : undefined;
  };

  /**
   * Saves the record as it is at this moment, whatever lies on top by the time it leaves. Saves of one record go one
   * after the other. Who asks again without having changed anything gets the outcome of the same one.
   */
  function deliver(editing: Editing<Item>, unsent: Unsent, isPressed = false): Promise<Item | undefined> {
    const before = runningOf(editing.data);
    const isQuiet = unsent === 'quiet';
    // What the save before is to make of the record that people had before them now.
    const done = before ? insist(before.editing, editing.original).data : editing.original;
    const isSame = isEqual(done, editing.data);
    // When a quiet save fails, nobody is told. So people who press Save meanwhile get one of their own after it.
    if (before !== undefined && isSame && (isQuiet || !before.isQuiet)) return before.outcome;
    const saving = withinSession(undefined, async login => {
      if (before === undefined) return send(editing, login, unsent, isPressed);
      const saved = await before.outcome;
      const held = records.find(editing.data);
      if (login.aborted || (saved ?? held) === undefined) return undefined;
      // The edits go onto what the save before has made of the record.
      const next = saved
        ? { data: insist({ ...editing, original: done }, saved).data, original: saved }
        : rebase(editing, held?.original ?? editing.original, false);
      return isUnsaved(next) ? send(next, login, unsent, isPressed) : saved;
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
    // Some forms give the copy itself where the app doesn't know the record. That is nothing new.
    return record === editing?.data ? undefined : record;
  };

  /** Takes over what others have changed in the record on top. The person's own edits stay. */
  function takeOver(): void {
    const editing = records.top();
    const record = newestOfTop();
    if (editing === undefined || record === undefined || isEqual(record, editing.original)) return;
    records.lay(rebase(editing, record, !isLeaving(record)));
  }

  let isReady = false;

  function getReady(): void {
    // A log-out forgets who is to hear that the app was put away, so this is asked for with each visit.
    byItself?.saveWhenPutAway();
    if (isReady) return;
    isReady = true;
    watch(path as StorePath, () => {
      const editing = records.top();
      const mustKeep = editing && ((sendsByItself && hasButton) || records.waits(editing.data));
      if (mustKeep === true) records.keep(editing);
    });
    // What others change shows at once.
    watchTracked(newestOfTop, takeOver);
    byItself?.sendWhenPossible();
  }

  /**
   * Begins with a copy of the record. Who comes back to a record that they were editing finds their edits. Where the
   * form has no button, those that the cloud has refused are left out: people would believe that they hold.
   */
  function open(record: Item): void {
    getReady();
    const known = records.find(record);
    const left = known === undefined || hasButton ? known : withoutRefused(known);
    if (left === undefined) records.lay(beginWith(record));
    // Without news of the record nobody knows yet which of their words the cloud has.
    else records.lay(isEqual(left.original, record) ? left : rebase(left, record, !isLeaving(record)));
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
    return editing !== undefined && isUnsaved(editing);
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
    if (runningOf(held.data) === undefined && !isUnsaved(editing))
      return Promise.resolve(isUnsaved(held) ? undefined : held.data);
    const outcome = deliver(editing, unsent, hasButton);
    void outcome.then(saved => saved && byItself?.catchUp());
    return outcome;
  }

  /** What comes of the save of this record that is under way, if there is one. */
  const outcomeOf = (record: Item) => runningOf(record)?.outcome;

  /** What the form does by itself. The functions above use it once somebody has opened the form. */
  const byItself =
    sendsByItself &&
    lookAfter<Item>(path, {
      records,
      hasEntries,
      isFit: sendsByItself.isFit,
      save: saveChanges,
      underWay: outcomeOf,
      deliver,
    });

  /** At the start of the app: sends what people wanted saved and the cloud didn't have when the app was closed. */
  async function resume(): Promise<void> {
    getReady();
    await byItself?.catchUp();
  }

  return { open, resume, discard, isEdited, isLeaving, outcomeOf, save: saveChanges, records };
}
