import { type Checked, type StorePath, type ValueAt, read, watch, write } from '@/db/core';
import { type Editing, afterSave, beginWith, changedRecord, hasChanges, rebase, takeBack } from './editing';
import { Gone, Refusal, type Saved, notSaved } from './saved';
import { editsIn, unsentEdits } from './unsent';
import type { EditedRecord } from '@/schema/forms/edited-record';
import { askAboutSave } from './try-again';
import { isEqual } from '@/util/equal';
import { layOver } from './lay-over';
import { pipelineSubAppState } from '@/lib/app-state';
import { problemOf } from './problem';
import { throughSleep } from './through-sleep';
import { withinSession } from '@/data/within-session';

type EditedAt<Path extends StorePath> =
  NonNullable<ValueAt<Path>> extends EditedRecord<infer Item extends object> ? Item : never;

/** What becomes of edits that could not be sent: the form keeps them, or whoever saves takes them back. */
type Unsent = 'kept' | 'dropped';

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

function editingIn<Item>(branch: EditedRecord<Item> | undefined): Editing<Item> | undefined {
  const { data, original, 'unfinished?': unfinished, refused } = branch ?? {};
  if (data === undefined || original === undefined) return undefined;
  return { data, original, 'unfinished?': unfinished, refused };
}

/** Of each form that saves itself, how it sends what the cloud doesn't have yet. */
const rests = new Set<() => Promise<void>>();

/** Sends all that was edited and kept on the phone: a log-out would lose it. */
export const saveAllEdits = (): Promise<unknown> => Promise.all([...rests].map(sendRest => sendRest()));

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
  const place: StorePath = path;
  const phone = unsentEdits(String(path));
  let running: Running<Item> | undefined;

  let catchingUp: Promise<void> | undefined;
  let isReady = false;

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

  /** A record that the cloud has never seen has no name to find its edits by. */
  const nameOf = (record: Item) => (forgetsAtEnd ? undefined : JSON.stringify(identity(record)));

  const keepOnPhone = (editing: Editing<Item>) => {
    const name = nameOf(editing.data);
    if (name !== undefined) phone.keep(name, hasEdits(editing) ? editsIn(editing) : undefined);
  };

  /** What was still to be sent of the record when the app was closed. */
  function keptFor(record: Item): Editing<Item> | undefined {
    const name = nameOf(record);
    const kept = name === undefined ? undefined : phone.find(name);
    return kept && { original: record, data: layOver<object>(record, kept.original, kept.data) as Item };
  }

  /** Goes on like this with the editing of the record, also when people are editing another one by now. */
  function goOn(record: Item, editing: Editing<Item>): void {
    const isThis = isOf(record);
    const held = current();
    if (held !== undefined && isThis(held)) return put(editing);
    return put({
      'set-aside': setAside().flatMap(one => (!isThis(one) ? [one] : hasEdits(editing) ? [editing] : [])),
    });
  }

  /** What people change, or change back, in a record that is still to be sent counts on the phone, too. */
  function keepUpOnPhone(): void {
    const editing = current();
    if (editing === undefined) return;
    const name = nameOf(editing.data);
    if (name !== undefined && phone.find(name) !== undefined) keepOnPhone(editing);
  }

  function getReady(): void {
    // A log-out ends what others have asked to hear.
    if (savesItself) pipelineSubAppState(`form ${String(path)}`, 'background', () => void saveFit());
    if (isReady) return;
    isReady = true;
    watch(place, keepUpOnPhone);
    if (!savesItself) return;
    rests.add(sendRest);
    watch('common.network-connected', () => {
      if (read('common.network-connected') === true) void catchUp();
    });
  }

  /** Begins with a copy of the record. Who comes back to a record that they were editing finds their edits. */
  function open(record: Item): void {
    getReady();
    const held = current();
    const known = editingOf(record) ?? keptFor(record);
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
  function discard(): void {
    const editing = current();
    if (editing !== undefined) keepOnPhone(beginWith(editing.original));
    put({ data: undefined, original: undefined, 'unfinished?': undefined, refused: undefined });
  }

  function isEdited(): boolean {
    const editing = current();
    return editing !== undefined && hasEdits(editing);
  }

  /** The cloud has said that it doesn't take this. */
  const isRefused = (editing: Editing<Item>) =>
    editing.refused !== undefined && isEqual(editing.refused, editsIn(editing).data);

  function goingOn(held: Editing<Item>, sent: Editing<Item>, answer: Saved<Item>): Editing<Item> {
    if (answer.failure instanceof Gone) return beginWith(held.original);
    const left = afterSave(held, sent, answer);
    return answer.failure instanceof Refusal ? { ...left, refused: editsIn(sent).data } : left;
  }

  /** Saves without a question; gives the record, or what went wrong. */
  async function sendOnce(editing: Editing<Item>, login: AbortSignal): Promise<Saved<Item>> {
    const { data } = editing;
    keepOnPhone(editing);
    const answer = await save(changedRecord(editing, newest(data), tidy)).catch(notSaved);
    if (login.aborted) return notSaved(login.reason);
    const held = editingOf(data);
    if (held === undefined) return answer;
    const left = goingOn(held, editing, answer);
    goOn(data, left);
    keepOnPhone(left);
    return answer;
  }

  async function send(editing: Editing<Item>, login: AbortSignal, unsent: Unsent): Promise<Item | undefined> {
    const { data } = editing;
    const { answer, brokeOff } = await throughSleep(() => sendOnce(editing, login));
    const { record = data, failure } = answer;
    if (failure === undefined) return record;
    const decision = brokeOff || (await askAboutSave(problemOf(failure, unsent), login));
    if (login.aborted || decision === false || failure instanceof Gone) return undefined;
    // The person may be editing another record by now; this one is still to be saved.
    const left = editingOf(record) ?? afterSave(editing, editing, answer);
    if (decision === true) return send(left, login, unsent);
    const rest = takeBack(left, failure instanceof Refusal ? failure.fields : []);
    goOn(record, rest);
    keepOnPhone(rest);
    if (hasEdits(rest)) await send(rest, login, unsent);
    return undefined;
  }

  /**
   * Saves what was changed, once however often it is asked. A failure is told, and tried again if the person wants
   * to. Gives the record as it is now, or undefined when it could not be saved: the edits are still in the form,
   * unless the caller says that it drops them.
   */
  function saveChanges(unsent: Unsent = 'kept'): Promise<Item | undefined> {
    const editing = current();
    const by = read('common.session.user_id');
    if (running !== undefined && running.by === by) {
      const { copy, outcome, isQuiet } = running;
      const isSame = editing === undefined || editing.data === copy;
      return isSame && !isQuiet ? outcome : outcome.then(() => saveChanges(unsent));
    }
    if (editing === undefined || !isEdited()) return Promise.resolve(editing?.data);
    if (savesItself && isRefused(editing)) return Promise.resolve(undefined);
    const outcome = begin(editing, login => send(editing, login, unsent));
    if (savesItself) void outcome.then(saved => saved && catchUp());
    return outcome;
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

  const sendQuietly = (editing: Editing<Item>) => async (login: AbortSignal) =>
    isRefused(editing) ? undefined : (await sendOnce(editing, login)).record;

  /** Now that the cloud takes something, it gets what it could not be told before. Nobody is asked about that. */
  const catchUp = (): Promise<void> =>
    (catchingUp ??= sendLeftOver().finally(() => {
      catchingUp = undefined;
    }));

  async function sendLeftOver(): Promise<void> {
    const held = current();
    const wasSent = held !== undefined && phone.find(nameOf(held.data) ?? '') !== undefined;
    if (wasSent && running === undefined) await begin(held, sendQuietly(held), true);
    await withinSession(undefined, async login => {
      for (const editing of setAside()) if (!login.aborted) await sendQuietly(editing)(login);
    });
  }

  async function saveFit(unsent?: Unsent): Promise<void> {
    const editing = current();
    if (editing !== undefined && savesItself?.(editing.data) === true) await saveChanges(unsent);
  }

  /** What can't be sent even now is lost, and people are told so. */
  async function sendRest(): Promise<void> {
    await saveFit('dropped');
    await catchUp();
    await withinSession(undefined, async login => {
      for (const editing of setAside()) {
        if (!login.aborted && hasEdits(editing) && !isRefused(editing)) await send(editing, login, 'dropped');
      }
    });
  }

  return { open, refresh, discard, isEdited, save: saveChanges };
}
