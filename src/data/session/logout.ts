import { clear, destroyAllMmkvInstances, init, read } from '@/db/core';
import { deregisterPns } from '@/data/push-notifications';
import { endChat } from '@/data/chat';
import { error } from '@/util/log';
import { logOut as noteLogOut } from '@/lib/analytics';
import { startOver } from '@/lib/navigation';
import { stopDeviceSession } from '@/data/active-device';

async function attempt(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (failure) {
    error('A step of the log-out failed:', failure);
  }
}

/**
 * Signs the person out and forgets all that the app knows of them, whatever fails on the way. All of it happens at
 * once, so that nothing that still runs gets a turn before it is over; only links to devices may take longer to end.
 */
export function logOut(): void {
  const environment = read('config.env');
  for (const step of [endChat, deregisterPns, noteLogOut, stopDeviceSession]) void attempt(step);
  destroyAllMmkvInstances();
  void init(environment);
  clear('common.session.loading');
  startOver('session.login');
}
