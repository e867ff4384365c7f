import type { ByItself, Unsent } from './sending';
import { type Editing, withoutRefused } from './editing';
import { type StorePath, read, watch } from '@/db/core';
import type { desk } from './desk';
import { pipelineSubAppState } from '@/lib/app-state';

interface Form<Item extends object> {
  readonly records: ReturnType<typeof desk<Item>>;
  readonly hasEntries: (editing: Editing<Item>) => boolean;
  readonly isFit: ByItself<Item>['isFit'];
  /** Saves the record on top. */
  readonly save: (unsent?: Unsent) => Promise<unknown>;
  /** Resolves when nothing of the record is on its way any more. */
  readonly underWay: (record: Item) => Promise<unknown> | undefined;
  readonly deliver: (editing: Editing<Item>, unsent: Unsent) => Promise<unknown>;
}

/** Of each form that saves itself, how it sends what the cloud doesn't have yet. */
const rests = new Set<() => Promise<void>>();

/** Sends all that was edited and kept on the phone: a log-out would lose it. */
export const saveAllEdits = (): Promise<unknown> => Promise.all([...rests].map(sendRest => sendRest()));

/** What a form does by itself: without a button it saves as people go, and it sends what it could not send before. */
export function lookAfter<Item extends object>(
  path: StorePath,
  { records, hasEntries, isFit, save, underWay, deliver }: Form<Item>,
) {
  let last = Promise.resolve();
  let next: Promise<void> | undefined;

  async function saveFit(unsent?: Unsent): Promise<void> {
    const editing = records.top();
    if (editing !== undefined && isFit?.(editing.data) === true) await save(unsent);
  }

  /** What people wanted saved of the record; where there is no button, all that they have left behind. */
  function wantedOf(record: Item): Editing<Item> | undefined {
    const held = records.find(record);
    if (held === undefined) return undefined;
    const isLeft = isFit?.(held.data) === true && !records.isTop(record);
    const wanted = isLeft ? withoutRefused(held) : { ...held, data: held.asked ?? held.original };
    return hasEntries(wanted) ? wanted : undefined;
  }

  /** People may correct a record while another one is on its way: each is taken as it is when its turn comes. */
  async function sendEach(unsent: Unsent): Promise<void> {
    const person = read('common.session.user_id');
    for (const { data } of records.below()) {
      await underWay(data);
      const wanted = wantedOf(data);
      if (read('common.session.user_id') !== person) return;
      if (wanted !== undefined) await deliver(wanted, unsent);
    }
  }

  /**
   * Now that the cloud takes something, it gets what it could not be told before. That begins a moment later: as the app
   * starts, the network is noted before the person.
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

  async function sendRest(): Promise<void> {
    await saveFit('dropped');
    await catchUp();
    await sendEach('dropped');
  }

  return {
    catchUp,
    saveWhenPutAway: () => pipelineSubAppState(`form ${String(path)}`, 'background', () => void saveFit()),
    sendWhenPossible(): void {
      rests.add(sendRest);
      watch('common.network-connected', () => {
        if (read('common.network-connected') === true) void catchUp();
      });
    },
  };
}
