import { read, writeUserToDbAndMmkv } from '@/db/core';
import type { User } from '@/schema/records';
import { ask } from './ask';
import { kinds } from '@/db/reader';
import { openGettingStarted } from './load-data';
import { registerPns } from '@/data/push-notifications';
import { update } from '@/lib/http';

/** The one preference that is either on or off and no kind of message. */
const isMessage = (preference: string) => preference !== 'remember_wifi_credentials';

const allOn = (preferences: User['preferences'] = {}) =>
  Object.fromEntries(
    Object.entries(preferences).map(([name, value]) => [
      name,
      typeof value === 'boolean' && isMessage(name) ? true : value,
    ]),
  );

/** Has the cloud write to the person about everything that it can write about, and leads on to the first device. */
export async function enableNotifications(): Promise<void> {
  const user = read('records.user');
  if (user === undefined) return;
  // The phone has to let them through as well, and the cloud has to know the phone.
  void registerPns();
  await ask({
    failure: 'Error updating user notification preferences:',
    reads: kinds.users,
    send: options =>
      update(
        'user',
        { ...user, preferences: allOn(user.preferences) },
        { logTag: 'enable-notifications', ...options },
      ),
    refused: () => 'cloud-trouble',
    proceed: saved => {
      writeUserToDbAndMmkv(saved);
      openGettingStarted();
      return undefined;
    },
    keep: saved => {
      if (saved.id === read('common.session.user_id')) writeUserToDbAndMmkv(saved);
    },
  });
}
