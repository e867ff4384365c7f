import { clear, destroyAllMmkvInstances, init, writeSessionToDbAndMmkv } from '@/db/core';
import type { Session } from '@/schema/app-db';
import { noteCloudTime } from '@/util/true-time';

interface Cloud {
  readonly accounts: { readonly signIn: (email: string, password: string) => Session | Promise<Session> };
}

export const restartApp = () => init('dev');

/** Has the phone's clock right: an answer that came late, after a test of another time, may have proved it wrong. */
function trustClock(): void {
  const now = Date.now();
  for (const told of [now, now - 1_000]) noteCloudTime(new Date(told).toISOString(), now);
}

/** A newly installed app in which somebody has signed in. */
export async function startApp({ accounts }: Cloud, email = 'demo@tavlo.test'): Promise<void> {
  destroyAllMmkvInstances();
  // Android looks for devices only so often: each test has a phone of its own.
  clear('sockets.ble.scans', 'sockets.ble.devices');
  trustClock();
  await restartApp();
  const { user_id, nebix_api_key } = await accounts.signIn(email, 'green-garden');
  writeSessionToDbAndMmkv({ user_id, nebix_api_key });
}
