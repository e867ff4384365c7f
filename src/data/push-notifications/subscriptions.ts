import { clear, clearMmkv, isPro, read, write, writeMmkv } from '@/db/core';
import { create, makeHeaders, delete as remove } from '@/lib/http';
import { error, print } from '@/util/log';
import { needed, record, text } from '@/db/reader';
import type { MobilePushSubscription } from '@/schema/records';
import { platformOs } from '@/platform/device';

const type = 'mobile_push_subscription';
const branch = 'mobile_push_subscriptions';

/** Those that the cloud has of this installation, as far as the app knows: one, unless something went wrong. */
export const subscriptions = (): readonly MobilePushSubscription[] =>
  Object.values(read(['records', branch], {}));

/** Asks the cloud to send nothing there anymore. One that can't be deleted now goes with the next registration. */
export async function deleteMobilePushSubscription({ id, user_id }: MobilePushSubscription): Promise<void> {
  const forget = () => {
    clear(['records', branch, id]);
    void clearMmkv(['users', user_id], [branch, id]);
  };
  await remove(
    type,
    { id },
    {
      logTag: 'delete-push-subscription',
      success: forget,
      error: (_refusal, _answer, status) => {
        if (status === 404) forget();
      },
    },
  );
}

/** Has the cloud send to this token, and only there. One that comes about after the signal is undone. */
export async function createMobilePushSubscription(token: string, signal: AbortSignal): Promise<void> {
  print('Creating mobile push subscription:');
  const user_id = read('common.session.user_id');
  if (user_id === undefined) return;
  const subscription: Omit<MobilePushSubscription, 'id'> = {
    user_id,
    token,
    service: platformOs === 'ios' ? 'apns' : 'fcm',
    app_key: isPro() ? 'tavlo_pro' : 'tavlo',
  };
  const headers = makeHeaders();
  await create(type, subscription, {
    logTag: 'create-push-subscription',
    headers,
    outlivesSession: true,
    reads: record<Pick<MobilePushSubscription, 'id'>>({ id: needed(text) }),
    success: ({ id }) => {
      const created = { ...subscription, id };
      if (read('common.session.user_id') !== user_id) {
        void remove(type, { id }, { logTag: 'delete-push-subscription', headers });
        return;
      }
      write(['records', branch, id], created);
      writeMmkv(['users', user_id], [branch, id], created);
      const unwanted = signal.aborted ? [created] : subscriptions().filter(one => one.id !== id);
      for (const one of unwanted) void deleteMobilePushSubscription(one);
    },
    error: failure => error('Error registering push notifications!', failure),
  });
}
