import { bringBackWaiting, readWaiting } from '@/data/form/waiting';
import { clearMmkv, read, readMmkv, writeMmkv } from '@/db/core';
import { logOut } from './logout';

const instance = 'edits-of-last-login';

/**
 * Leads somebody to the login whose last one has run out. What they have changed and the cloud doesn't have yet waits
 * on the phone until they are back.
 */
export function logInAgain(): void {
  const userId = read('common.session.user_id');
  const waiting = readWaiting();
  logOut();
  if (userId !== undefined) writeMmkv(instance, userId, waiting);
}

/** Takes up what the person had changed before their login ran out. What anybody else had changed is forgotten. */
export function takeUpEdits(userId: string): void {
  const waiting = readMmkv(instance, userId, 'map');
  void clearMmkv(instance, /^/);
  if (waiting !== undefined) bringBackWaiting(waiting as Readonly<Record<string, string>>);
}
