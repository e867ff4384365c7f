import { type Limits, TimedOut, within } from '@/util/waiting';
import { clear, read, write } from '@/db/core';
import { error } from '@/util/log';

/** Subscribers of this topic hear every event, after those of the event's own topic. */
const firehose = 'firehose';

const subscriptionsTo = (topic: string) => Object.values(read(['pipeline', topic], {}));

export const topicHasSubscribers = (topic: string): boolean => subscriptionsTo(topic).length > 0;

/** Calls the handler with every event of the topic. The same id on the same topic replaces its handler. */
export const topicSub = <Event>(topic: string, id: string, handler: (event: Event) => unknown): void =>
  write(['pipeline', topic, id], { handler });

export const firehoseSub = <Event>(id: string, handler: (event: Event) => unknown): void =>
  topicSub(firehose, id, handler);

/** Ends the subscriptions with these ids on every topic. */
export const unsub = (...ids: readonly string[]): void =>
  clear(...Object.keys(read('pipeline', {})).flatMap(topic => ids.map(id => ['pipeline', topic, id])));

/** Hands the event to whoever is subscribed now, one after another; one that fails stops no other. */
export function publish(topic: string, event: unknown): void {
  for (const heard of [topic, firehose]) {
    for (const { handler } of subscriptionsTo(heard)) {
      try {
        (handler as (event: unknown) => unknown)(event);
      } catch (failure) {
        error('Error while notifying subscriber:', heard, ' error: ', failure, ' event: ', event);
      }
    }
  }
}

export type WaitOptions = Limits & {
  /** What brings the event about: run once the wait is listening; if it fails, the wait fails. */
  readonly send?: () => unknown;
};

let waits = 0;

/** The first event on one of the topics that passes the test. It listens from the moment of the call. */
export async function readUntil<Event>(
  topics: string | readonly string[],
  test: (event: Event) => boolean,
  { send, ...limits }: WaitOptions,
): Promise<Event> {
  limits.signal?.throwIfAborted();
  waits += 1;
  const id = `wait.${waits}`;
  const found = new Promise<Event>(resolve => {
    for (const topic of [topics].flat()) {
      topicSub<Event>(topic, id, event => {
        if (!test(event)) return;
        unsub(id);
        resolve(event);
      });
    }
  });
  const foundOnceSent = async () => {
    await send?.();
    return found;
  };
  try {
    return await within(
      Promise.race([found, foundOnceSent()]),
      limits,
      new TimedOut(`Read Timed Out: ${id}`),
    );
  } finally {
    unsub(id);
  }
}
