import {
  type Editing,
  afterSave,
  ask,
  beginWith,
  changedRecord,
  insist,
  rebase,
  refuse,
  takeBack,
  takesBack,
  withoutAsked,
  withoutRefused,
  wordsOf,
} from './editing';
import { Gone, PlaceTaken, Refusal, type Saved, notSaved } from './saved';
import { nameIn, problemOf } from './problem';
import { askAboutSave } from './try-again';
import type { desk } from './desk';
import { read } from '@/db/core';
import { throughSleep } from './through-sleep';
import { trueNow } from '@/util/true-time';

/**
 * What becomes of edits when the cloud can't be reached, and what people read of it. "kept": the phone keeps them, and
 * says so. "dropped": they are lost without another try, as at a log-out, and people are asked. "quiet": the form
 * has sent them by itself, so they wait on without a word.
 */
export type Unsent = 'kept' | 'dropped' | 'quiet';

/** What a form's `save` is told beside the record. */
export interface Attempt<Item> {
  /** The copies that were sent before without an answer: the cloud may have one of them already. */
  readonly sentBefore: readonly Item[];
  /** The form sends it by itself: nobody has just pressed anything. */
  readonly isByItself: boolean;
}

/** How a form sends by itself what it could not send before. */
export interface ByItself<Item> {
  /**
   * Only a form without a button has this: whether the copy is fit to be saved. It is saved as people leave its page,
   * and as they put the app away, for the phone may end an app that nobody looks at. A form without `isFit` has a
   * button: the phone keeps also what is only typed there, and sends by itself only what people have saved.
   */
  readonly isFit?: (copy: Item) => boolean;
  /** Asks the cloud for the record, so that what is sent late undoes no newer change. Rejects without an answer. */
  readonly askForNewest: (copy: Item, login: AbortSignal) => Promise<unknown>;
}

interface Sending<Item extends object> {
  readonly records: ReturnType<typeof desk<Item>>;
  readonly isUnsaved: (editing: Editing<Item>) => boolean;
  readonly hasEntries: (editing: Editing<Item>) => boolean;
  readonly newest: (copy: Item) => Item | undefined;
  readonly save: (record: Item, attempt: Attempt<Item>) => Promise<Saved<Item>>;
  readonly tidy: (record: Item) => Item;
  readonly sendsByItself: ByItself<Item> | undefined;
}

/** For so long people remember what they wanted saved. Later they are asked before it is sent. */
const rememberedMs = 24 * 60 * 60_000;

/** Sends somebody's edits of a record, and brings these up to date with the answer. */
export function sending<Item extends object>({
  records,
  isUnsaved,
  hasEntries,
  newest,
  save,
  tidy,
  sendsByItself,
}: Sending<Item>) {
  const hasButton = sendsByItself?.isFit === undefined;
  /** The names of the records that are on their way to the cloud. */
  const leaving = new Set<string>();
  const isLeaving = (record: Item) => leaving.has(records.nameOf(record));

  /** Changes the edits that the form holds of this record, unless people have given them up meanwhile. */
  function changeHeld(record: Item, change: (held: Editing<Item>) => Editing<Item>): void {
    const held = records.find(record);
    if (held !== undefined) records.change(record, change(held));
  }

  /**
   * Lays what was to be saved before onto the newest record. Where others have changed the same, theirs stands, unless
   * people have just pressed for it.
   */
  async function stillWanted(
    editing: Editing<Item>,
    login: AbortSignal,
    isPressed: boolean,
  ): Promise<Editing<Item>> {
    const { data } = editing;
    const lay = isPressed ? insist<Item> : rebase<Item>;
    // What lies on top is kept below, too: the phone may end the app before the cloud has answered.
    changeHeld(data, held => held);
    try {
      await sendsByItself?.askForNewest(data, login);
    } catch (failure) {
      // People have wanted this saved all the same, so it goes out by itself. What others have set meanwhile stands.
      const askAgain = (held: Editing<Item>) =>
        ask(held, lay(editing, held.original).data, (isPressed ? undefined : held.at) ?? trueNow());
      if (!login.aborted) changeHeld(data, askAgain);
      throw failure;
    }
    const onNewest = (one: Editing<Item>) => lay(one, newest(data) ?? one.original);
    // What others have changed is no edit, also where a page has been left.
    const takeOver = (held: Editing<Item>) => rebase(held, newest(data) ?? held.original, false);
    if (!login.aborted) changeHeld(data, isPressed ? takeOver : onNewest);
    return onNewest(editing);
  }

  /** Asks whether people still want what they wanted saved long ago. Gives what is left to be sent. */
  async function stillMeant(editing: Editing<Item>, login: AbortSignal): Promise<Editing<Item>> {
    const { data, at = 0 } = editing;
    const decision = await askAboutSave({ kind: 'old', at, ...nameIn(data) }, login);
    if (decision === true || login.aborted) return editing;
    changeHeld(data, withoutAsked);
    return withoutAsked(editing);
  }

  function afterAnswer(
    held: Editing<Item>,
    sent: Editing<Item>,
    { record, failure }: Saved<Item>,
  ): Editing<Item> {
    if (failure instanceof Gone) return beginWith(held.original);
    if (record !== undefined) return afterSave(held, sent, { record, ...(failure && { failure }) });
    const { asked: _, at: _at, sent: _sent, ...answered } = held;
    if (failure instanceof Refusal) return { ...answered, refused: refuse(sent, failure.fields) };
    return failure instanceof PlaceTaken ? answered : held;
  }

  /** Sends the edits once, without any question about a failure; gives the record, or what went wrong. */
  async function sendOnce(
    before: Editing<Item>,
    login: AbortSignal,
    isPressed: boolean,
    isByItself: boolean,
  ): Promise<Saved<Item>> {
    const { asked, at } = before;
    const isLate = asked !== undefined && !isPressed;
    const isOvertaken = isLate || (sendsByItself !== undefined && takesBack(before));
    const wanted = isOvertaken ? await stillWanted(before, login, !isLate) : before;
    const isOld = isLate && hasEntries(wanted) && trueNow() - (at ?? 0) >= rememberedMs;
    if (isOld && read('common.network-connected') === false)
      return notSaved('Without a network there is nothing to decide');
    const editing = isOld ? await stillMeant(wanted, login) : wanted;
    if (login.aborted) return notSaved(login.reason);
    const { data } = editing;
    // While the cloud or people were asked, others may have overruled the edits, or people given them up.
    const isWanted = isLate ? hasEntries(editing) && records.find(data) !== undefined : isUnsaved(editing);
    if (!isWanted) return { record: data };
    // This is noted before anything is sent: the phone may end the app before there is an answer.
    if (sendsByItself !== undefined)
      changeHeld(data, held => ask(held, data, isLate && !isOld ? (at ?? 0) : trueNow()));
    leaving.add(records.nameOf(data));
    const attempt = { sentBefore: wordsOf(before), isByItself: isByItself && !isOld };
    const answer = await save(changedRecord(editing, newest(data), tidy), attempt).catch(notSaved);
    if (!login.aborted) changeHeld(data, held => afterAnswer(held, editing, answer));
    leaving.delete(records.nameOf(data));
    return login.aborted ? notSaved(login.reason) : answer;
  }

  /**
   * Sends the edits, and asks people what to do as long as that fails. With `isPressed` people have just said that they
   * want this, so it stands whatever others have set since.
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
    // People who have given the edits up meanwhile needn't decide about them.
    const held = records.find(data);
    const isLeft = held !== undefined && hasEntries(held);
    const isTold = isLeft || answer.record !== undefined || failure instanceof Gone || !hasEntries(editing);
    if (login.aborted || !isTold) return undefined;
    // People may be elsewhere by now. Then the question names the record.
    const named = isByItself || failure instanceof PlaceTaken ? nameIn(data) : {};
    // A form that sends nothing by itself forgets with its page what the cloud doesn't have.
    const isLost = unsent === 'dropped' || (sendsByItself === undefined && answer.record === undefined);
    const problem = problemOf(failure, isLost ? 'dropped' : 'kept', named);
    const isUntold = isByItself && (problem.kind === 'kept' || problem.kind === 'gone');
    const decision = !brokeOff && !isUntold && (await askAboutSave(problem, login));
    if (login.aborted) return undefined;
    // The cloud has the record no more. Once people have read that, it goes from the app, too, which asks for it anew.
    if (failure instanceof Gone) {
      void sendsByItself?.askForNewest(data, login).catch(() => {});
      return undefined;
    }
    // The person may be editing another record by now; this one is still to be saved.
    const left = records.find(record) ?? afterSave(editing, editing, answer);
    // What people have gone on writing while the phone slept isn't saved yet.
    if (brokeOff) return send({ ...left, data: left.asked ?? left.data }, login, unsent, false);
    if (decision === true) return send(left, login, isByItself ? 'kept' : unsent, true);
    // People have read that nothing will change, so this word isn't sent later by itself.
    if (unsent === 'dropped' && !hasButton)
      changeHeld(record, one => ({ ...one, asked: undefined, sent: undefined }));
    const fields = failure instanceof Refusal ? failure.fields : [];
    if (decision === 'undo') changeHeld(record, one => takeBack(one, fields));
    // Where people take the refused fields back, or there is no button to press again, the other edits are sent now.
    const rest = decision === 'undo' ? takeBack(left, fields) : hasButton ? undefined : withoutRefused(left);
    if (failure instanceof Refusal && rest !== undefined && hasEntries(rest))
      await send(rest, login, unsent, false);
    return undefined;
  }

  return { send, isLeaving };
}
