import { TimedOut, endingWith, sleep, within } from './waiting';
import { print } from './log';

type RetryReason = 'timed-out' | 'max-retries' | 'cancelled' | 'per-retry-timed-out';

/** Why a chain of attempts ended without success; its cause is what the last attempt failed with. */
export class RetryError extends Error {
  override readonly name = 'RetryError';
  constructor(
    readonly reason: RetryReason,
    message: string,
    cause: unknown,
  ) {
    super(message, { cause });
  }
}

interface Attempt {
  /** Attempts still allowed, this one included. */
  readonly retries: number;
  readonly previousError?: unknown;
  /** Fires when the attempt has outrun its time or the whole chain was cancelled: it should then stop. */
  readonly signal: AbortSignal;
}

interface RetryOptions {
  /** Attempts in all. */
  readonly retries?: number;
  readonly delayMs?: number;
  readonly perRetryTimeoutMs?: number;
  /** No attempt begins later than this; "auto" allows for every attempt and pause at their longest. */
  readonly totalTimeoutMs?: number | 'auto';
  /** Try again also after an attempt that outran its time; otherwise that ends the chain. */
  readonly retryEachTimeout?: boolean;
  /** No attempt begins once this has fired. */
  readonly signal?: AbortSignal;
  /** The chain's name in the log. */
  readonly logId?: string;
}

async function runAttempt<T>(
  run: (attempt: Attempt) => T | Promise<T>,
  attempt: Omit<Attempt, 'signal'>,
  { signal, perRetryTimeoutMs }: RetryOptions,
  outrun: Error,
): Promise<T> {
  return endingWith(signal, async own => {
    const work = (async () => run({ ...attempt, signal: own.signal }))();
    if (perRetryTimeoutMs === undefined) return work;
    try {
      return await within(work, { timeoutMs: perRetryTimeoutMs }, outrun);
    } catch (error) {
      if (error === outrun) own.abort(outrun);
      throw error;
    }
  });
}

/** The first success of an attempt that is run again after failures; rejects with a `RetryError`. */
export async function retry<T>(
  run: (attempt: Attempt) => T | Promise<T>,
  options: RetryOptions = {},
): Promise<T> {
  const { delayMs = 250, perRetryTimeoutMs, totalTimeoutMs, signal, logId = '' } = options;
  let { retries = 1 } = options;
  let previousError: unknown;
  const fail = (reason: RetryReason, message: string) => {
    print(message);
    return new RetryError(reason, message, previousError);
  };
  const longest = perRetryTimeoutMs === undefined ? Infinity : retries * (delayMs + perRetryTimeoutMs);
  const endsAt = Date.now() + (totalTimeoutMs === 'auto' ? longest : (totalTimeoutMs ?? Infinity));
  const outrun = new TimedOut('The attempt took too long');

  for (; ; retries -= 1) {
    if (Date.now() >= endsAt) throw fail('timed-out', `Timed out retrying ${logId}`);
    if (retries <= 0) throw fail('max-retries', `Failed retrying ${logId}`);
    if (signal?.aborted === true) throw fail('cancelled', `Cancelled retry for ${logId}`);
    try {
      return await runAttempt(run, { retries, previousError }, options, outrun);
    } catch (error) {
      if (error === outrun && options.retryEachTimeout !== true) {
        throw fail('per-retry-timed-out', `Timed out for retry ${logId} attempt`);
      }
      print(`Retrying ${logId} (retries remaining: ${retries}) because of error:`, error);
      previousError = error;
      await sleep(delayMs, signal);
    }
  }
}
