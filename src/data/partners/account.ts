import { kinds, record, text } from '@/db/reader';
import { pathSegment, requestAt } from '@/lib/http';
import { read, writeUserToDbAndMmkv } from '@/db/core';
import type { TextKey } from '@/locales/core';
import { navFinishedAuthPath } from './link';
import { navigate } from '@/lib/navigation';
import { t } from '@/locales/core';
import { writeUserForm } from '@/data/account';

export type Partner = 'flume' | 'derovive';

/** The cloud keeps the link between a person and what they have at the partner. */
const authPath = (partner: Partner) => `${partner}/auth/${pathSegment(read('common.session.user_id', ''))}`;

/**
 * Opens the partner's page on which people link their account; `goOn` follows once they have. Rejects when the cloud
 * can't say where the page is.
 */
export async function connectPartner(
  partner: Partner,
  {
    title,
    goOn,
    signal,
  }: { readonly title: TextKey; readonly goOn: () => void; readonly signal: AbortSignal },
): Promise<void> {
  const location = await requestAt(authPath(partner), {
    logTag: `connect-${partner}`,
    signal,
    reads: record<{ readonly location?: string }>({ location: text }),
    success: answer => answer.location,
    error: () => undefined,
  });
  if (signal.aborted) return;
  if (location === undefined) throw new Error(`There is no page to link ${partner} on`);
  navigate('my-tavlo.html-screen-with-auth', {
    uri: location,
    title: t(title),
    'on-auth-finished-path': navFinishedAuthPath(
      `forms.my-tavlo.${partner}-auth.state`,
      `${partner}_locations`,
      goOn,
    ),
  });
}

/** Ends the link with the partner. Rejects when it still holds. */
export async function disconnectPartner(partner: Partner): Promise<void> {
  const user = await requestAt(authPath(partner), {
    method: 'DELETE',
    logTag: `disconnect-${partner}`,
    reads: kinds.users,
    success: answer => answer,
    error: () => undefined,
  });
  if (user === undefined) throw new Error(`${partner} is still linked`);
  writeUserToDbAndMmkv(user);
  writeUserForm();
}
