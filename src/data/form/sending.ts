import { type Editing, afterSave, beginWith, changedRecord, rebase, takeBack, withoutAsked } from './editing';
import { Gone, Refusal, type Saved, notSaved } from './saved';
import { askAboutSave } from './try-again';
import type { desk } from './desk';
import { editsIn } from './unsent';
import { isEqual } from '@/util/equal';
import { problemOf } from './problem';
import { read } from '@/db/core';
import { throughSleep } from './through-sleep';
import { trueNow } from '@/util/true-time';

/** What becomes of edits that could not be sent: the form keeps them, or whoever saves takes them back. */
export type Unsent = 'kept' | 'dropped';

interface Sending<Item extends object> {
  readonly records: ReturnType<typeof desk<Item>>;
  readonly keepOnPhone: (editing: Editing<Item>) => void;
  readonly hasEdits: (editing: Editing<Item>) => boolean;
  readonly newest: (copy: Item) => Item | undefined;
  readonly save: (record: Item) => Promise<Saved<Item>>;
  readonly tidy: (record: Item) => Item;
  /** Asks the cloud for the record, for forms that send by themselves what could not be sent before. */
  readonly askForNewest: ((copy: Item, login: AbortSignal) => Promise<unknown>) | undefined;
}

/** The cloud has said that it doesn't take this, or people that they don't decide about it now. */
export const isRefused = <Item extends object>(editing: Editing<Item>): boolean =>
  editing.refused !== undefined && isEqual(editing.refused, editsIn(editing).data);

/** So long people know what they wanted. */
const rememberedMs = 24 * 60 * 60_000;

const isLongAgo = <Item extends object>({ asked, askedAt = 0 }: Editing<Item>): boolean =>
  asked !== undefined && trueNow() - askedAt >= rememberedMs;

/** Sends what somebody has made of a record, and goes on with it after the answer. */
export function sending<Item extends object>({
  records,
  keepOnPhone,
  hasEdits,
  newest,
  save,
  tidy,
  askForNewest,
}: Sending<Item>) {
  const goOn = (record: Item, editing: Editing<Item>) => {
    records.change(record, editing);
    keepOnPhone(editing);
  };

  /** What was to be saved a while ago is held against the newest first: others may have had a word since. */
  async function stillWanted(editing: Editing<Item>, login: AbortSignal): Promise<Editing<Item>> {
    const { data } = editing;
    await askForNewest?.(data, login);
    const held = records.find(data) ?? editing;
    const wanted = rebase(held, newest(data) ?? held.original);
    if (!login.aborted) goOn(data, wanted);
    return wanted;
  }

  /** What people wanted long ago is sent only if they say so once more. Nothing when they don't decide now. */
  async function stillMeant(editing: Editing<Item>, login: AbortSignal): Promise<Editing<Item> | undefined> {
    const { data, askedAt = 0 } = editing;
    const { name }: { readonly name?: unknown } = data;
    const problem = { kind: 'old', at: askedAt, ...(typeof name === 'string' && { name }) } as const;
    const decision = await askAboutSave(problem, login);
    if (login.aborted) return undefined;
    const held = records.find(data) ?? editing;
    if (decision === false) {
      goOn(data, { ...held, refused: editsIn(held).data });
      return undefined;
    }
    const next = decision === true ? { ...held, askedAt: trueNow() } : withoutAsked(held);
    goOn(data, next);
    return next;
  }

  function afterAnswer(held: Editing<Item>, sent: Editing<Item>, answer: Saved<Item>): Editing<Item> {
    const { record, failure } = answer;
    if (failure instanceof Gone) return beginWith(held.original);
    const left = afterSave(held, sent, answer);
    if (failure instanceof Refusal) return { ...left, refused: editsIn(sent).data };
    const canWait = askForNewest !== undefined && record === undefined;
    const { askedAt = trueNow() } = sent;
    return canWait ? { ...left, asked: rebase(sent, left.original).data, askedAt } : left;
  }

  /** Saves without a question; gives the record, or what went wrong. */
  async function sendOnce(before: Editing<Item>, login: AbortSignal): Promise<Saved<Item>> {
    const wanted = before.asked === undefined ? before : await stillWanted(before, login);
    const isInDoubt = hasEdits(wanted) && isLongAgo(wanted);
    if (isInDoubt && read('common.network-connected') === false) {
      return notSaved('Without a network there is nothing to decide');
    }
    const editing = isInDoubt ? await stillMeant(wanted, login) : wanted;
    if (login.aborted) return notSaved(login.reason);
    if (editing === undefined || !hasEdits(editing)) return { record: before.data };
    const { data } = editing;
    keepOnPhone(editing);
    const answer = await save(changedRecord(editing, newest(data), tidy)).catch(notSaved);
    if (login.aborted) return notSaved(login.reason);
    const held = records.find(data);
    if (held !== undefined) goOn(data, afterAnswer(held, editing, answer));
    return answer;
  }

  /** Saves, and asks people what to do as long as that fails. */
  async function send(editing: Editing<Item>, login: AbortSignal, unsent: Unsent): Promise<Item | undefined> {
    const { data } = editing;
    const { answer, brokeOff } = await throughSleep(() => sendOnce(editing, login));
    const { record = data, failure } = answer;
    if (failure === undefined) return record;
    const decision = brokeOff || (await askAboutSave(problemOf(failure, unsent), login));
    // Wherever else it still stands it goes from there, too, once people have read so.
    if (failure instanceof Gone && !login.aborted) void askForNewest?.(data, login);
    if (login.aborted || decision === false || failure instanceof Gone) return undefined;
    // The person may be editing another record by now; this one is still to be saved.
    const left = records.find(record) ?? afterSave(editing, editing, answer);
    // Whoever tries again says it anew.
    if (decision === true) return send(brokeOff ? left : { ...left, asked: undefined }, login, unsent);
    const rest = takeBack(left, failure instanceof Refusal ? failure.fields : []);
    goOn(record, rest);
    if (hasEdits(rest)) await send(rest, login, unsent);
    return undefined;
  }

  return { send, sendOnce };
}
