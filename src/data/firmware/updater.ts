import type { FirmwareRecord, FirmwareUpdateState } from '@/schema/firmware';
import { NotFound, NotHeard } from './failures';
import type { DeviceRecord } from '@/schema/device';
import { isWorthRetrying } from '@/data/networking/attempt';
import { retry } from '@/util/retry';
import { within } from '@/util/waiting';

/** What brings the image to the device. */
export interface Update {
  readonly device: DeviceRecord;
  readonly release: FirmwareRecord;
  readonly version: string;
  /** Empty where the cloud sends the image by itself. */
  readonly image: Uint8Array;
  readonly report: (news: FirmwareUpdateState) => void;
  /** Fires when nobody wants the update any more. */
  readonly signal: AbortSignal;
}

/** Resolves once the device runs the image. */
export type Updater = (update: Update) => Promise<void>;

interface Attempts {
  readonly delayMs: number;
  readonly logId: string;
}

const mostAttempts = 5;
const standstillMs = 600_000;

/**
 * Tries the update up to five times, each time from the beginning. An attempt takes as long as the device needs, and is
 * over when nothing was heard of it for a while. What only people can mend is not tried again. Rejects with the last
 * failure.
 */
export async function tryToUpdate(
  update: Update,
  options: Attempts,
  attempt: (update: Update) => Promise<void>,
): Promise<void> {
  const hopeless = new AbortController();
  let last: unknown;
  try {
    await retry(
      async ({ signal }) => {
        // Whatever an attempt has left under way would disturb the next one.
        const over = new AbortController();
        const own = AbortSignal.any([signal, over.signal]);
        let standstill: ReturnType<typeof setTimeout> | undefined;
        const waitForNews = () => {
          clearTimeout(standstill);
          standstill = setTimeout(() => over.abort(new Error('The update stands still')), standstillMs);
        };
        const report = (news: FirmwareUpdateState) => {
          if (own.aborted) return;
          waitForNews();
          update.report(news);
        };
        waitForNews();
        try {
          await within(attempt({ ...update, report, signal: own }), { signal: own });
        } catch (failure) {
          // Who can't find the device again still doesn't know how the update went.
          if (!(last instanceof NotHeard && failure instanceof NotFound)) last = failure;
          if (!isWorthRetrying(failure)) hopeless.abort();
          throw failure;
        } finally {
          clearTimeout(standstill);
          over.abort(new Error('The attempt is over'));
        }
      },
      {
        ...options,
        retries: mostAttempts,
        signal: AbortSignal.any([update.signal, hopeless.signal]),
      },
    );
  } catch (failure) {
    throw last ?? failure;
  }
}
