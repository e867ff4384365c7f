import { type Admission, beginSession, emailOf, isAdmission, sessionData } from './begin';
import { ask, tellDone } from './ask';
import { clear, writeUserToDbAndMmkv } from '@/db/core';
import { record, text } from '@/db/reader';
import type { SessionProblem } from '@/schema/forms/session';
import type { User } from '@/schema/records';
import { create } from '@/lib/http';
import { isPlainObject } from '@/util/equal';
import { startOver } from '@/lib/navigation';
import { userFields } from '@/db/reader/account';
import { validatePassword } from './password';

/** The cloud wants a time with each consent, and takes this one. */
const acceptedAt = '2010-01-01T00:00:00.000Z';

const isFilled = (text = '') => text.trim() !== '';

/** Whether both are there and name the same address. */
export const doEmailsMatch = (email?: string, confirmation?: string): boolean =>
  isFilled(email) && emailOf(email) === emailOf(confirmation);

/** Whether the form holds all that an account needs. */
export function isFormValid(): boolean {
  const form = sessionData();
  return (
    isFilled(form['first-name']) &&
    isFilled(form['last-name']) &&
    doEmailsMatch(form.email, form['email-confirm']) &&
    validatePassword(form.password, form['password-confirm']).size === 0
  );
}

/** The cloud names the first field that it does not take, and says why. */
function problemOf(refusal: unknown): SessionProblem {
  const first: unknown = Array.isArray(refusal) ? refusal[0] : refusal;
  if (!isPlainObject(first) || first.attribute !== 'email') return 'account-refused';
  const isTaken = Array.isArray(first.messages) && first.messages[0] === 'must be unique';
  return isTaken ? 'email-must-be-unique' : 'email-refused';
}

/** Opens an account with what the form holds, if that is complete, and signs its owner in. */
export async function createAccount(): Promise<void> {
  if (!isFormValid()) return;
  const { email, password, 'first-name': first_name, 'last-name': last_name } = sessionData();
  const user = {
    email: emailOf(email),
    password,
    first_name,
    last_name,
    'eula-accepted-at': acceptedAt,
    'gdpr-accepted-at': acceptedAt,
  };
  await ask<User & Partial<Admission>>({
    failure: 'Error response:',
    reads: record({ ...userFields, user_id: text, nebix_api_key: text }),
    send: options => create('user', user, { logTag: 'create-account', ...options }),
    refused: problemOf,
    proceed: answer => {
      if (!isAdmission(answer)) return 'cloud-trouble';
      const { user_id, nebix_api_key, ...created } = answer;
      beginSession({ user_id, nebix_api_key });
      writeUserToDbAndMmkv(created);
      clear('forms.session');
      startOver('session.notification-settings');
      return undefined;
    },
    keep: () => tellDone('account-created'),
  });
}
