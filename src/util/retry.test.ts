/*
 * Runs chains of attempts on a fake clock and checks how each one ends, when, and after how many
 * attempts. The helper `outcome` moves that clock until the chain settles, so a test that waits
 * for a chain in any other way must have the clock moved first. The console is silenced, and its
 * calls are kept for the test that reads them.
 */
import { type RetryError, retry } from './retry';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { getEventListeners } from 'node:events';
import { sleep } from './waiting';

const log = vi.spyOn(console, 'log').mockImplementation(() => {});

beforeEach(() => {
  log.mockClear();
  vi.useFakeTimers();
});

const failing = () => vi.fn(() => Promise.reject(new Error('no link')));

/** How the chain ended, and after how many milliseconds. */
async function outcome(chain: Promise<unknown>): Promise<readonly [unknown, number]> {
  // The fake timers replace the date too, so the difference counts only time that was moved on by
  // hand.
  const start = Date.now();
  let end: readonly [unknown, number] | undefined;
  chain.then(
    value => (end = [value, Date.now() - start]),
    (error: RetryError) => (end = [error.reason, Date.now() - start]),
  );
  while (end === undefined) await vi.advanceTimersByTimeAsync(10);
  return end;
}

it('tries once when nothing else is said, and tells what went wrong', async () => {
  const attempt = failing();
  const chain = retry(attempt, { logId: 'sync' });
  // Set up here but awaited after `outcome`: awaited at once, it would wait for a pause that
  // nothing moves on.
  const failed = expect(chain).rejects.toMatchObject({
    message: 'Failed retrying sync',
    cause: new Error('no link'),
  });
  // The pause follows the last failure too: 250 ms pass before the loop finds no attempts left.
  expect(await outcome(chain)).toEqual(['max-retries', 250]);
  await failed;
  expect(attempt).toHaveBeenCalledOnce();
  expect(log.mock.calls.flat()).toEqual([
    'Retrying sync (retries remaining: 1) because of error: Error: no link',
    'Failed retrying sync',
  ]);
});

// An attempt that throws before it returns a promise counts like one that rejects.
it('gives the first success, and tells each attempt what the last one failed with', async () => {
  const attempt = vi
    .fn()
    .mockImplementationOnce(() => {
      throw new Error('thrown at once');
    })
    .mockResolvedValueOnce('done');
  expect(await outcome(retry(attempt, { retries: 3, delayMs: 100 }))).toEqual(['done', 100]);
  expect(attempt).toHaveBeenLastCalledWith(
    expect.objectContaining({ retries: 2, previousError: new Error('thrown at once') }),
  );
});

describe('an attempt that outruns its time', () => {
  const slow = () => vi.fn(() => sleep(60_000));

  it('ends the chain and is told to stop', async () => {
    const attempt = slow();
    const end = await outcome(retry(attempt, { retries: 3, perRetryTimeoutMs: 1000 }));
    expect(end).toEqual(['per-retry-timed-out', 1000]);
    expect(attempt).toHaveBeenCalledOnce();
    // The mock holds the very object it was called with, so its signal shows the state after the
    // timeout, not the one at the call.
    expect(attempt).toHaveBeenCalledWith(
      expect.objectContaining({ signal: expect.objectContaining({ aborted: true }) }),
    );
  });

  it('counts as a failure like any other where that is asked for', async () => {
    const attempt = slow();
    const options = { retries: 3, delayMs: 500, perRetryTimeoutMs: 1000, retryEachTimeout: true };
    // Three rounds of 1000 ms for the attempt and 500 ms of pause make 4500.
    expect(await outcome(retry(attempt, options))).toEqual(['max-retries', 4500]);
    expect(attempt).toHaveBeenCalledTimes(3);
  });
});

// Attempts run from 0 to 400 and from 500 to 900. The limit is looked at only before an attempt,
// so the pause still runs out and the chain ends at 1000.
it('begins no attempt after the time for all of them', async () => {
  const attempt = vi.fn(async () => {
    await sleep(400);
    throw new Error('no link');
  });
  const options = { retries: 9, delayMs: 100, totalTimeoutMs: 900 };
  expect(await outcome(retry(attempt, options))).toEqual(['timed-out', 1000]);
  expect(attempt).toHaveBeenCalledTimes(2);
});

it('begins no attempt once it is cancelled, but keeps the success of the one that runs', async () => {
  const owner = new AbortController();
  const attempt = failing();
  const chain = outcome(retry(attempt, { retries: 9, delayMs: 5000, signal: owner.signal }));
  // The first attempt has failed by now, so the cancellation falls into the long pause.
  await vi.advanceTimersByTimeAsync(100);
  owner.abort();
  expect((await chain)[0]).toBe('cancelled');
  expect(attempt).toHaveBeenCalledOnce();

  const other = new AbortController();
  const succeeds = () => {
    other.abort();
    return 'done';
  };
  expect((await outcome(retry(succeeds, { signal: other.signal })))[0]).toBe('done');
});

// A signal may outlive many chains, so neither a success nor a failure may leave a listener on it.
// The attempt's own signal must not fire just because the attempt is over.
it('leaves nothing behind on a signal that goes on', async () => {
  const { signal } = new AbortController();
  const ended = vi.fn();
  await retry(attempt => attempt.signal.addEventListener('abort', ended), { signal });
  await outcome(retry(failing(), { signal }));
  expect(getEventListeners(signal, 'abort')).toEqual([]);
  expect(ended).not.toHaveBeenCalled();
});
