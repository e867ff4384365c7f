import { type Saved, notSaved } from '@/data/saved';
import { read, writeUserToDbAndMmkv } from '@/db/core';
import type { User } from '@/schema/records';
import { recordForm } from '@/data/form';
import { update } from '@/lib/http';

interface ChangedUser extends User {
  readonly password?: string;
}

/** Saves these fields of a user in the cloud, and takes over its answer. */
export async function saveUser(user: ChangedUser): Promise<Saved<User>> {
  const saved = await update('user', user, {
    logTag: 'update-user',
    success: (record: User): Saved<User> => {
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

/** What people edit in the area of their account: a copy of the signed-in user. */
export const accountForm = recordForm('forms.my-tavlo.tavlo-account', {
  newest: () => read('records.user'),
  save: ({ id, first_name, last_name, business_name, preferences }) =>
    saveUser({ id, first_name, last_name, business_name, preferences }),
});

/** Fills the form with the signed-in user, but for what the person has edited there. */
export function writeUserForm(): void {
  const user = read('records.user');
  if (user !== undefined) accountForm.open(user);
}
