import {
  clear,
  closeModal,
  deleteDeroviveConfigFromDbAndMmkv,
  deleteDeroviveLocationFromDbAndMmkv,
  findMany,
  read,
  writeUserToDbAndMmkv,
} from '@/db/core';
import { findAt, pathSegment } from '@/lib/http';
import { goBack, navigate } from '@/lib/navigation';
import type { User } from '@/schema/records';
import { currentRules, saveRules } from './config';
import { navFinishedAuthPath } from '@/data/partner-link';
import { t } from '@/locales/core';
import { writeUserForm } from '@/data/account';

const authPath = () => `derovive/auth/${pathSegment(read('common.session.user_id', ''))}`;

function openSetup(): void {
  goBack();
  navigate('my-tavlo.tavlo-account.derovive-location-setup');
}

/** Opens the service's page on which people link their account. Rejects when the cloud can't say where that is. */
export async function connectDerovive(signal: AbortSignal): Promise<void> {
  const location = await findAt(authPath(), {
    logTag: 'connect-derovive',
    signal,
    success: (answer: { readonly location?: string }) => answer.location,
    error: () => undefined,
  });
  if (signal.aborted) return;
  if (location === undefined) throw new Error('There is no page to link the valves on');
  navigate('my-tavlo.html-screen-with-auth', {
    uri: location,
    title: t('my-tavlo.integrations.derovive.connect'),
    'on-auth-finished-path': navFinishedAuthPath(
      'forms.my-tavlo.derovive-auth.state',
      'derovive_locations',
      openSetup,
    ),
  });
}

/** From now on no device shuts the valve. Rejects when the cloud still thinks so. */
export async function unlinkDeroviveDevice(valveId: string): Promise<void> {
  const { failure } = await saveRules({ ...currentRules(valveId), devices: [] });
  if (failure !== undefined) throw failure;
}

/** Ends the link with the whole service, and forgets its valves. Rejects when the link still holds. */
export async function unlinkDeroviveAccount(): Promise<void> {
  const user_id = read('common.session.user_id');
  const user = await findAt(authPath(), {
    method: 'DELETE',
    logTag: 'success-unlinking-derovive-account',
    success: (answer: User) => answer,
    error: () => undefined,
  });
  if (user === undefined) throw new Error('The valves are still linked');
  writeUserToDbAndMmkv(user);
  writeUserForm();
  clear('forms.my-tavlo.derovive-config');
  await Promise.all([
    ...findMany('records.derovive_configs', { user_id }).map(deleteDeroviveConfigFromDbAndMmkv),
    ...Object.values(read('records.derovive_locations', {})).map(deleteDeroviveLocationFromDbAndMmkv),
  ]);
  closeModal();
  goBack();
}
