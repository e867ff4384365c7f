import {
  type Editing,
  afterSave,
  beginWith,
  changedRecord,
  rebase,
  refuse,
  takeBack,
  withoutAsked,
  withoutRefused,
} from './editing';
import { Gone, PlaceTaken, Refusal, type Saved, notSaved } from './saved';
import { nameIn, problemOf } from './problem';
import { askAboutSave } from './try-again';
import type { desk } from './desk';
import { read } from '@/db/core';
import { throughSleep } from './through-sleep';
import { trueNow } from '@/util/true-time';

/**
 * What becomes of edits that could not be sent: the form keeps them, or whoever saves takes them back. What is sent by
 * itself waits on without a word.
 */
export type Unsent = 'kept' | 'dropped' | 'quiet';

/** What is known of a save beside the record. */
export interface Attempt<Item> {
  /** The copy as it was sent before, of which nobody knows whether the cloud has taken it. */
  readonly sentBefore: Item | undefined;
  /** People have not pressed anything. */
  readonly isByItself: boolean;
}

/** How a form sends by itself what it could not send before. */
export interface ByItself<Item> {
  /**
   * For a form without a button to save: whether the copy is fit to be saved. That happens as people leave its screen,
   * and here as they put the app away, for the phone may end an app that nobody looks at. A form that doesn't say has a
   * button. It keeps on the phone also what is only typed, and sends by itself only what people have saved.
   */
  readonly isFit?: (copy: Item) => boolean;
  /** Asks the cloud for the record: what is sent late must not undo what others have set since. Rejects in vain. */
  readonly askForNewest: (copy: Item, login: AbortSignal) => Promise<unknown>;
}

interface Sending<Item extends object> {
  readonly records: ReturnType<typeof desk<Item>>;
  readonly hasEdits: (editing: Editing<Item>) => boolean;
  readonly hasEntries: (editing: Editing<Item>) => boolean;
  readonly newest: (copy: Item) => Item | undefined;
  readonly save: (record: Item, attempt: Attempt<Item>) => Promise<Saved<Item>>;
  readonly tidy: (record: Item) => Item;
  readonly savesItself: ByItself<Item> | undefined;
}

/** So long people know what they wanted. */
const rememberedMs = 24 * 60 * 60_000;

/** Sends what somebody has made of a record, and goes on with it after the answer. */
export function sending<Item extends object>({
  records,
  hasEdits,
  hasEntries,
  newest,
  save,
  tidy,
  savesItself,
}: Sending<Item>) {
  const hasButton = savesItself?.isFit === undefined;
  /** The names of the records that are on their way to the cloud. */
  const leaving = new Set<string>();
  const isLeaving = (record: Item) => leaving.has(records.nameOf(record));

  /** Goes on with the record, unless people have given it up meanwhile. */
  function goOn(record: Item, change: (held: Editing<Item>) => Editing<Item>): void {
    const held = records.find(record);
    if (held !== undefined) records.change(record, change(held));
  }

  /** What was to be saved a while ago is held against the newest first: others may have had a word since. */
  async function stillWanted(editing: Editing<Item>, login: AbortSignal): Promise<Editing<Item>> {
    const { data } = editing;
    await savesItself?.askForNewest(data, login);
    const onNewest = (one: Editing<Item>) => rebase(one, newest(data) ?? one.original);
    if (!login.aborted) goOn(data, onNewest);
    return onNewest(editing);
  }

  /** What people wanted long ago is sent only if they say so once more. Gives what is left to be sent. */
  async function stillMeant(editing: Editing<Item>, login: AbortSignal): Promise<Editing<Item>> {
    const { data, at = 0 } = editing;
    const decision = await askAboutSave({ kind: 'old', at, ...nameIn(data) }, login);
    if (decision === true || login.aborted) return editing;
    goOn(data, withoutAsked);
    return withoutAsked(editing);
  }

  function afterAnswer(
    held: Editing<Item>,
    sent: Editing<Item>,
    { record, failure }: Saved<Item>,
  ): Editing<Item> {
    if (failure instanceof Gone) return beginWith(held.original);
    if (record !== undefined) return afterSave(held, sent, { record, ...(failure && { failure }) });
    const { asked: _, at: _at, ...answered } = held;
    if (failure instanceof Refusal) return { ...answered, refused: refuse(sent, failure.fields) };
    return failure instanceof PlaceTaken ? answered : held;
  }

  /** Saves it once; gives the record, or what went wrong. */
  async function sendOnce(
    before: Editing<Item>,
    login: AbortSignal,
    isPressed: boolean,
    isByItself: boolean,
  ): Promise<Saved<Item>> {
    const { asked: sentBefore, at } = before;
    const isLate = sentBefore !== undefined && !isPressed;
    const wanted = isLate ? await stillWanted(before, login) : before;
    const isInDoubt = isLate && hasEntries(wanted) && trueNow() - (at ?? 0) >= rememberedMs;
    if (isInDoubt && read('common.network-connected') === false)
      return notSaved('Without a network there is nothing to decide');
    const editing = isInDoubt ? await stillMeant(wanted, login) : wanted;
    if (login.aborted) return notSaved(login.reason);
    const { data } = editing;
    // Meanwhile others may have overruled it, and people given it up.
    const isWanted = isLate ? hasEntries(editing) && records.find(data) !== undefined : hasEdits(editing);
    if (!isWanted) return { record: data };
    // The phone may end the app before there is an answer.
    if (savesItself !== undefined)
      goOn(data, held => ({ ...held, asked: data, at: isLate && !isInDoubt ? (at ?? 0) : trueNow() }));
    leaving.add(records.nameOf(data));
    const attempt = { sentBefore, isByItself: isByItself && !isInDoubt };
    const answer = await save(changedRecord(editing, newest(data), tidy), attempt).catch(notSaved);
    if (!login.aborted) goOn(data, held => afterAnswer(held, editing, answer));
    leaving.delete(records.nameOf(data));
    return login.aborted ? notSaved(login.reason) : answer;
  }

  /**
   * Saves, and asks people what to do as long as that fails. Whoever has just said that they want it has the last word,
   * whatever others have set since.
   */
  async function send(
    editing: Editing<Item>,
    login: AbortSignal,
    unsent: Unsent,
    isPressed: boolean,
  ): Promise<Item | undefined> {
    const { data } = editing;
    const isByItself = unsent === 'quiet';
    const { answer, brokeOff } = await throughSleep(() =>
      sendOnce(editing, login, isPressed, isByItself).catch(notSaved),
    );
    const { record = data, failure } = answer;
    if (failure === undefined) return record;
    // Nobody has to decide about what they have given up meanwhile.
    const held = records.find(data);
    const isLeft = held !== undefined && hasEntries(held);
    const isTold = isLeft || answer.record !== undefined || failure instanceof Gone || !hasEntries(editing);
    if (login.aborted || !isTold) return undefined;
    // By now people may be elsewhere.
    const named = isByItself || failure instanceof PlaceTaken ? nameIn(data) : {};
    const problem = problemOf(failure, unsent === 'dropped' ? 'dropped' : 'kept', named);
    const isUntold = isByItself && (problem.kind === 'kept' || problem.kind === 'gone');
    const decision = !brokeOff && !isUntold && (await askAboutSave(problem, login));
    if (login.aborted) return undefined;
    // Wherever else it still stands it goes from there, too, once people have read so.
    if (failure instanceof Gone) {
      void savesItself?.askForNewest(data, login).catch(() => {});
      return undefined;
    }
    // The person may be editing another record by now; this one is still to be saved.
    const left = records.find(record) ?? afterSave(editing, editing, answer);
    // What people have gone on writing while the phone slept isn't saved yet.
    if (brokeOff) return send({ ...left, data: left.asked ?? left.data }, login, unsent, false);
    if (decision === true) return send(left, login, isByItself ? 'kept' : unsent, true);
    const fields = failure instanceof Refusal ? failure.fields : [];
    if (decision === 'undo') goOn(record, one => takeBack(one, fields));
    // One refused field holds up no other.
    const rest = decision === 'undo' ? takeBack(left, fields) : hasButton ? undefined : withoutRefused(left);
    if (failure instanceof Refusal && rest !== undefined && hasEntries(rest))
      await send(rest, login, unsent, false);
    return undefined;
  }

  return { send, isLeaving };
}
