import type { ByItself, Unsent } from './sending';
import { type Editing, withoutRefused } from './editing';
import { type StorePath, read, watch } from '@/db/core';
import type { desk } from './desk';
import { pipelineSubAppState } from '@/lib/app-state';
import { sleep } from '@/util/waiting';

interface Form<Item extends object> {
  readonly records: ReturnType<typeof desk<Item>>;
  readonly hasEntries: (editing: Editing<Item>) => boolean;
  readonly isFit: ByItself<Item>['isFit'];
  /** Saves the record on top. */
  readonly save: (unsent?: Unsent) => Promise<unknown>;
  /** The last save of the record that is under way, if there is one. */
  readonly underWay: (record: Item) => Promise<unknown> | undefined;
  readonly deliver: (editing: Editing<Item>, unsent: Unsent) => Promise<unknown>;
}

/** What a new network could not carry either waits that long for the next one. */
const pauseMs = 10_000;

/** For each form that sends by itself: what sends all that the cloud doesn't have yet. */
const forms = new Set<() => Promise<void>>();

/** Sends all that was edited and kept on the phone: a log-out would lose it. */
export const saveAllEdits = (): Promise<unknown> => Promise.all([...forms].map(sendAll => sendAll()));

/**
 * What a form does by itself. It sends what could not be sent before, as soon as there is a network. Without a button
 * it also saves when people put the app away.
 */
export function lookAfter<Item extends object>(
  path: StorePath,
  { records, hasEntries, isFit, save, underWay, deliver }: Form<Item>,
) {
  let last = Promise.resolve();
  let next: Promise<void> | undefined;
  let pause = Promise.resolve();
  let isDue = false;

  async function saveFit(unsent?: Unsent): Promise<void> {
    const editing = records.top();
    if (editing !== undefined && isFit?.(editing.data) === true) await save(unsent);
  }

  /**
   * What is to be sent of the record. With a button that is what people have saved, not what they have typed since.
   * Without one it is all that they have entered, once they have left the page.
   */
  function wantedOf(record: Item): Editing<Item> | undefined {
    const held = records.find(record);
    if (held === undefined) return undefined;
    const isLeft = isFit?.(held.data) === true && !records.isTop(record);
    const wanted = isLeft ? withoutRefused(held) : { ...held, data: held.asked ?? held.original };
    return hasEntries(wanted) ? wanted : undefined;
  }

  /** Sends one record after the other, each as it is when its turn comes: people may correct it until then. */
  async function sendEach(unsent: Unsent): Promise<void> {
    const person = read('common.session.user_id');
    for (const { data } of records.below()) {
      // People may have saved it once more meanwhile: what they wanted before would undo that.
      while (underWay(data) !== undefined) await underWay(data);
      const wanted = wantedOf(data);
      if (read('common.session.user_id') !== person) return;
      if (wanted !== undefined) await deliver(wanted, unsent);
    }
  }

  /**
   * Sends what could not be sent before. If the cloud still doesn't answer, the edits wait on, and nobody is told. The
   * sending begins a moment later: as the app starts, it knows of the network before it knows who is signed in.
   */
  function catchUp(): Promise<void> {
    if (next !== undefined) return next;
    next = last.then(() => {
      next = undefined;
      return sendEach('quiet');
    });
    last = next;
    return next;
  }

  /**
   * A network that lets people read and not send looks like a new one with each answer, also with those that the form
   * has asked for itself. So a pause follows where something is left.
   */
  async function useNewNetwork(): Promise<void> {
    if (read('common.network-connected') !== true || isDue) return;
    isDue = true;
    await pause;
    isDue = false;
    const isLeft = () => records.below().some(({ data }) => wantedOf(data) !== undefined);
    pause = catchUp().then(() => (isLeft() ? sleep(pauseMs) : undefined));
  }

  async function sendAll(): Promise<void> {
    await saveFit('dropped');
    await catchUp();
    await sendEach('dropped');
  }

  return {
    catchUp,
    saveWhenPutAway: () => pipelineSubAppState(`form ${String(path)}`, 'background', () => void saveFit()),
    sendWhenPossible(): void {
      forms.add(sendAll);
      watch('common.network-connected', () => void useNewNetwork());
    },
  };
}
