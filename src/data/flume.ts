import { findAt, pathSegment } from '@/lib/http';
import { goBack, navigate } from '@/lib/navigation';
import { read, writeUserToDbAndMmkv } from '@/db/core';
import type { FlumeDevice } from '@/schema/flume';
import type { User } from '@/schema/records';
import { navFinishedAuthPath } from './partner-link';
import { t } from '@/locales/core';
import { writeUserForm } from './account';

/** What the partner calls a water meter, among the other things that people have there. */
const meterType = 2;

/** The water meters of everywhere that people have linked, each called like the place where it is. */
export const getFlumeDevices = (): readonly FlumeDevice[] =>
  Object.values(read('records.flume_locations', {})).flatMap(({ name, devices = [] }) =>
    devices.filter(({ type }) => type === meterType).map(meter => ({ ...meter, name: name ?? meter.name })),
  );

const authPath = () => `flume/auth/${pathSegment(read('common.session.user_id', ''))}`;

/** Opens the partner's page on which people link their account. Rejects when the cloud can't say where that is. */
export async function connectFlume(signal: AbortSignal): Promise<void> {
  const location = await findAt(authPath(), {
    logTag: 'connect-flume',
    signal,
    success: (answer: { readonly location?: string }) => answer.location,
    error: () => undefined,
  });
  if (signal.aborted) return;
  if (location === undefined) throw new Error('There is no page to link the water meter on');
  navigate('my-tavlo.html-screen-with-auth', {
    uri: location,
    title: t('flume'),
    'on-auth-finished-path': navFinishedAuthPath(
      'forms.my-tavlo.flume-auth.state',
      'flume_locations',
      goBack,
    ),
  });
}

/** Ends the link. Rejects when it still holds. */
export async function deleteFlume(): Promise<void> {
  const user = await findAt(authPath(), {
    method: 'DELETE',
    logTag: 'disconnect-flume',
    success: (answer: User) => answer,
    error: () => undefined,
  });
  if (user === undefined) throw new Error('The water meter is still linked');
  writeUserToDbAndMmkv(user);
  writeUserForm();
}
