import { type Saved, notSaved } from './form/saved';
import { fetch, fetchOnce } from '@/data/fetch';
import { fetch as fetchUrl, makeHeaders, makeUrl, update } from '@/lib/http';
import { read, writeUserToDbAndMmkv } from '@/db/core';
import type { User } from '@/schema/records';
import { editedFields } from '@/db/reader/lay-over';
import { kinds } from '@/db/reader';
import { logOut } from './session/logout';
import { recordForm } from '@/data/form';

interface ChangedUser extends User {
  readonly password?: string;
}

/** Saves these fields of a user in the cloud, and takes over its answer. */
export async function saveUser(user: ChangedUser): Promise<Saved<User>> {
  const saved = await update('user', user, {
    logTag: 'update-user',
    reads: kinds.users,
    success: (record): Saved<User> => {
      writeUserToDbAndMmkv(record);
      return { record };
    },
    error: notSaved,
  });
  return saved ?? notSaved(undefined);
}

/** Gives the signed-in person a new password; tells whether the cloud took it. */
export async function changePassword(password: string): Promise<boolean> {
  const id = read('common.session.user_id');
  if (id === undefined) return false;
  const { failure } = await saveUser({ id, password });
  return failure === undefined;
}

const changedParts = <Item extends object>(known: Item, changed: Item): Partial<Item> =>
  Object.fromEntries(editedFields(known, changed).map(name => [name, changed[name]])) as Partial<Item>;

/** A name of nothing but blanks is none, so people keep the one they had. */
const nameOr = (known: string | undefined, typed = '') => (typed.trim() === '' ? known : typed.trim());

/** Saves only what people have changed. The cloud keeps every field that it isn't sent, also within the preferences. */
function saveProfile({
  id,
  first_name,
  last_name,
  business_name,
  preferences = {},
}: User): Promise<Saved<User>> {
  const known = read('records.user') ?? { id };
  const { preferences: knownPreferences = {}, ...rest } = known;
  const { first_name: first, last_name: last, business_name: business } = rest;
  const preferred = changedParts(knownPreferences, preferences);
  return saveUser({
    id,
    ...changedParts(
      { first_name: first, last_name: last, business_name: business },
      {
        first_name: nameOr(first, first_name),
        last_name: nameOr(last, last_name),
        business_name: business_name?.trim(),
      },
    ),
    ...(Object.keys(preferred).length > 0 && { preferences: preferred }),
  });
}

/** What people edit in the area of their account: a copy of the signed-in user. */
export const accountForm = recordForm('forms.my-tavlo.tavlo-account', {
  newest: () => read('records.user'),
  save: saveProfile,
  sendsByItself: { isFit: () => true, askForNewest: ({ id }, signal) => fetch('user', id, { signal }) },
});

/**
 * Fills the form with the signed-in user, but for what the person has edited there. They may be quicker than the
 * cloud: until it tells more, only who they are is known.
 */
export function writeUserForm(): void {
  const id = read('common.session.user_id');
  if (id !== undefined) accountForm.open(read('records.user') ?? { id });
}

/** Where it is noted which timer a voice assistant speaks to. */
export const assistants = ['alexa_tavlo_device_id', 'google_home_tavlo_device_id'] as const;

/** Brings all that the account screen shows up to date; what people edit meanwhile stays as they made it. */
export async function loadAccount(signal: AbortSignal): Promise<void> {
  const id = read('common.session.user_id');
  if (id === undefined) return;
  writeUserForm();
  const { preferences = {} } = read('records.user') ?? {};
  await Promise.all([
    fetch('user', id, { signal }),
    ...assistants.map(name => {
      const timer = preferences[name];
      return typeof timer === 'string' ? fetch('device', timer, { signal }) : undefined;
    }),
    fetchOnce('flume_locations', id, { signal }),
    fetchOnce('derovive_locations', id, { signal }),
    fetchOnce('derovive_configs', id, { signal }),
  ]);
}

/**
 * Deletes the account for good, and signs out once the cloud has done so; rejects when it doesn't say so. A cloud that doesn't
 * know any more who asks says nothing of the account, which an earlier try may have deleted: only another login tells.
 */
export async function deleteAccount(): Promise<'deleted' | 'login-over' | undefined> {
  const id = read('common.session.user_id');
  if (id === undefined) return undefined;
  const options = {
    method: 'DELETE',
    headers: makeHeaders(),
    body: { users: { id } },
    logTag: 'delete-user',
    success: () => 'deleted' as const,
    error: (reason: unknown, _answer?: unknown, status?: number) => {
      if (status === 404) return 'deleted' as const;
      return status === 401
        ? ('login-over' as const)
        : new Error('Nobody says that the account is deleted', { cause: reason });
    },
  };
  // The request isn't repeated by itself: a second answer would say that the account is unknown.
  const outcome = await fetchUrl(makeUrl('users', id), options, 0);
  if (outcome instanceof Error) throw outcome;
  // Without an outcome the person has left, and somebody else may have signed in.
  if (outcome === 'deleted') logOut();
  return outcome;
}
