import {
  closeModal,
  deleteDeroviveConfigFromDbAndMmkv,
  deleteDeroviveLocationFromDbAndMmkv,
  findMany,
  read,
} from '@/db/core';
import { connectPartner, disconnectPartner } from '@/data/partners/account';
import { goBack, navigate } from '@/lib/navigation';
import { forgetAllRules } from './config';

function openSetup(): void {
  goBack();
  navigate('my-tavlo.tavlo-account.derovive-location-setup');
}

/** Opens the page on which people link their valves. */
export const connectDerovive = (signal: AbortSignal): Promise<void> =>
  connectPartner('derovive', {
    title: 'my-tavlo.integrations.derovive.connect',
    goOn: openSetup,
    signal,
  });

/** Ends the link with the whole service, and forgets its valves; those of others stay. Rejects when it still holds. */
export async function unlinkDeroviveAccount(signal: AbortSignal): Promise<void> {
  const user_id = read('common.session.user_id');
  await disconnectPartner('derovive');
  forgetAllRules();
  await Promise.all([
    ...findMany('records.derovive_configs', { user_id }).map(deleteDeroviveConfigFromDbAndMmkv),
    ...Object.values(read('records.derovive_locations', {}))
      .filter(({ user_id: owner = user_id }) => owner === user_id)
      .map(deleteDeroviveLocationFromDbAndMmkv),
  ]);
  if (signal.aborted) return;
  closeModal();
  goBack();
}
