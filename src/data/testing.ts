/*
 * Gives a test a freshly started app with somebody signed in: what was stored goes first, then the
 * database starts, and the session from the cloud's sign-in is written last.
 */
import { destroyAllMmkvInstances, init, writeSessionToDbAndMmkv } from '@/db/core';
import type { Session } from '@/schema/app-db';

interface Cloud {
  readonly accounts: { readonly signIn: (email: string, password: string) => Session | Promise<Session> };
}

export const restartApp = () => init('dev');

/** A newly installed app in which somebody has signed in. */
export async function startApp({ accounts }: Cloud, email = 'demo@tavlo.test'): Promise<void> {
  destroyAllMmkvInstances();
  await restartApp();
  const { user_id, nebix_api_key } = await accounts.signIn(email, 'green-garden');
  writeSessionToDbAndMmkv({ user_id, nebix_api_key });
}
