/*
 * Checks how events reach subscribers and how readUntil waits for one of them. Subscriptions live
 * in the store under 'pipeline', which is emptied before each case and also read directly to see
 * that nothing is left over. Timers are fake, so time passes only when a case moves it.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clear, read } from '@/db/core';
import { firehoseSub, publish, readUntil, topicHasSubscribers, topicSub, unsub } from './pipeline';

const log = vi.spyOn(console, 'log').mockImplementation(() => {});

beforeEach(() => {
  clear('pipeline');
  log.mockClear();
  vi.useFakeTimers();
});

describe('publishing', () => {
  it('reaches the subscribers of the topic and those of all topics, until they end', () => {
    const heard: string[] = [];
    // Same topic and same id as the next line, which takes its place: 'old 1' is never heard.
    topicSub('a', 'one', (event: number) => heard.push(`old ${event}`));
    topicSub('a', 'one', (event: number) => heard.push(`a ${event}`));
    topicSub('b', 'one', (event: number) => heard.push(`b ${event}`));
    firehoseSub('all', (event: number) => heard.push(`all ${event}`));
    publish('a', 1);
    publish('nobody', 2);
    // Ends 'one' on both topics at once, and an id that nobody uses does no harm. Only the
    // firehose is left to hear 3.
    unsub('one', 'unknown');
    publish('a', 3);
    expect(heard).toEqual(['a 1', 'all 1', 'all 2', 'all 3']);
    expect(['a', 'b', 'firehose'].map(topicHasSubscribers)).toEqual([false, false, true]);
  });

  it('goes on after a subscriber that fails, and tells of it', () => {
    const last = vi.fn();
    topicSub('a', 'first', () => {
      throw new Error('broken');
    });
    topicSub('a', 'last', last);
    publish('a', { id: 7 });
    expect(last).toHaveBeenCalledOnce();
    expect(log).toHaveBeenCalledOnce();
    expect(log.mock.calls[0]?.[0]).toContain('Error while notifying subscriber: a');
  });

  it('reaches whoever was subscribed when it began', () => {
    const second = vi.fn();
    // The first subscriber ends the second while 1 is being delivered. The second still gets 1,
    // but no longer 2.
    topicSub('a', 'first', () => unsub('second'));
    topicSub('a', 'second', second);
    publish('a', 1);
    publish('a', 2);
    expect(second).toHaveBeenCalledExactlyOnceWith(1);
  });
});

describe('waiting for an event', () => {
  const isLarge = (event: number) => event > 10;
  const subscriptions = () => Object.keys(read(['pipeline', 'a']) ?? {});

  it('gives the first that passes the test, also one that comes while the command is still being sent', async () => {
    const answer = readUntil('a', isLarge, {
      timeoutMs: 100,
      // Events come before send has even returned, so the subscription must exist by then. 5 fails
      // the test, 11 is taken and 12 comes too late. The promise never settles, which shows that
      // the answer doesn't wait for the command.
      send: () => {
        [5, 11, 12].forEach(event => publish('a', event));
        return new Promise(() => {});
      },
    });
    // Looked at before anything is awaited: the subscription ends with the matching event itself,
    // not when the caller gets the answer.
    expect(subscriptions()).toEqual([]);
    await expect(answer).resolves.toBe(11);
    expect(vi.getTimerCount()).toBe(0);
  });

  it.each([
    ['time is up', () => vi.advanceTimersByTime(100), /^Read Timed Out: /],
    ['the owner has gone', (owner: AbortController) => owner.abort(new Error('left')), /^left$/],
  ])('ends when %s, and leaves nothing behind', async (_case, end, message) => {
    const owner = new AbortController();
    // The rejection is expected before end causes it, so it is never left unhandled.
    const failed = expect(readUntil('a', isLarge, { timeoutMs: 100, signal: owner.signal })).rejects.toThrow(
      message,
    );
    expect(subscriptions()).toHaveLength(1);
    end(owner);
    await failed;
    expect(subscriptions()).toEqual([]);
    expect(vi.getTimerCount()).toBe(0);
  });

  it('fails with the command, and sends none for an owner that has gone', async () => {
    const send = vi.fn(() => Promise.reject(new Error('no link')));
    await expect(readUntil('a', isLarge, { timeoutMs: 100, send })).rejects.toThrow('no link');
    const gone = AbortSignal.abort(new Error('left'));
    await expect(readUntil('a', isLarge, { signal: gone, send })).rejects.toThrow('left');
    // The one call is that of the first wait; the owner that had already gone caused none.
    expect(send).toHaveBeenCalledOnce();
    expect(subscriptions()).toEqual([]);
  });
});
