import { type StorePath, read, watch } from '@/db/core';
import type { Editing } from './editing';
import type { Unsent } from './sending';
import type { desk } from './desk';
import { isRefused } from './sending';
import { pipelineSubAppState } from '@/lib/app-state';

interface Form<Item extends object> {
  readonly records: ReturnType<typeof desk<Item>>;
  readonly hasEdits: (editing: Editing<Item>) => boolean;
  readonly isFit: (copy: Item) => boolean;
  /** Saves the record on top. */
  readonly save: (unsent?: Unsent) => Promise<unknown>;
  readonly sendQuietly: (editing: Editing<Item>) => Promise<unknown>;
  /** People are told that what can't be sent even now is lost. */
  readonly sendOrLose: (editing: Editing<Item>) => Promise<unknown>;
}

/** Of each form that saves itself, how it sends what the cloud doesn't have yet. */
const rests = new Set<() => Promise<void>>();

/** Sends all that was edited and kept on the phone: a log-out would lose it. */
export const saveAllEdits = (): Promise<unknown> => Promise.all([...rests].map(sendRest => sendRest()));

/** What a form without a button does by itself: it saves as people go, and sends what it could not send before. */
export function lookAfter<Item extends object>(
  path: StorePath,
  { records, hasEdits, isFit, save, sendQuietly, sendOrLose }: Form<Item>,
) {
  let catchingUp: Promise<void> | undefined;

  async function saveFit(unsent?: Unsent): Promise<void> {
    const editing = records.top();
    if (editing !== undefined && isFit(editing.data)) await save(unsent);
  }

  /** People may correct a record while another one is on its way: each is taken as it is when its turn comes. */
  async function eachBelow(send: (editing: Editing<Item>) => Promise<unknown>): Promise<void> {
    const person = read('common.session.user_id');
    for (const { data } of records.below()) {
      const editing = records.find(data);
      if (read('common.session.user_id') !== person) return;
      if (editing !== undefined && hasEdits(editing) && !isRefused(editing)) await send(editing);
    }
  }

  async function sendLeftOver(): Promise<void> {
    const held = records.top();
    if (held?.asked !== undefined) await sendQuietly(held);
    await eachBelow(sendQuietly);
  }

  /** Now that the cloud takes something, it gets what it could not be told before. Nobody is asked about that. */
  const catchUp = (): Promise<void> =>
    (catchingUp ??= sendLeftOver().finally(() => {
      catchingUp = undefined;
    }));

  async function sendRest(): Promise<void> {
    await saveFit('dropped');
    await catchUp();
    await eachBelow(sendOrLose);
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
