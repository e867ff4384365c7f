import { isPhoneTrusted, isTimeTold } from '@/util/true-time';
import { fetch } from '@/data/fetch';
import { read } from '@/db/core';
import { within } from '@/util/waiting';

/** No device waits longer for its time: it may be linked by Bluetooth where there is no network. */
const answerMs = 2_000;

/** A timer that is some minutes out waters; one without a time doesn't. */
const harmlessMs = 10 * 60_000;

/**
 * Whether the phone knows the time well enough to set other clocks by it. When its own has been set, or it slept, the
 * cloud tells the time anew.
 */
export async function isTimeSure(): Promise<boolean> {
  const user = read('common.session.user_id');
  if (!isTimeTold() && user !== undefined)
    await within(fetch('user', user), { timeoutMs: answerMs }).catch(() => undefined);
  return isTimeTold() || isPhoneTrusted(harmlessMs);
}
