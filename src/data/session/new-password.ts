import { ask, tellDone } from './ask';
import { clear, write } from '@/db/core';
import { emailOf, isMissing, sessionData } from './begin';
import { any } from '@/db/reader';
import { isPlainObject } from '@/util/equal';
import { navigate } from '@/lib/navigation';
import { post } from '@/lib/http';

/** Asks for the code and a new password; a password that was typed before is the forgotten one. */
export function alreadyHasCode(): void {
  clear('forms.session.data.password', 'forms.session.data.password-confirm');
  navigate('session.forgot-password.reset-code');
}

/** Has the cloud send a code to the address in the form, with which its owner can make a new password. */
export async function sendEmail(): Promise<void> {
  if (isMissing('email')) return;
  const body = { email: emailOf(sessionData().email) };
  await ask({
    failure: 'Could not send a reset code',
    reads: any,
    send: options => post('users/send_password_reset_token', body, { logTag: 'send-reset-code', ...options }),
    refused: () => 'email-not-found',
    proceed: () => {
      alreadyHasCode();
      return undefined;
    },
  });
}

const isNotFound = (refusal: unknown) => isPlainObject(refusal) && refusal.message === 'not found';

/** Makes the new password of the form the one that counts. The person then logs in with it. */
export async function resetPassword(): Promise<void> {
  if (isMissing('reset-token', 'password')) return;
  const { password, 'password-confirm': confirmation, 'reset-token': token } = sessionData();
  if (password !== confirmation) {
    write('forms.session.state', { errors: 'password-mismatch' });
    return;
  }
  const body = { password, password_reset_token: token };
  await ask({
    failure: 'Could not reset the password',
    reads: any,
    send: options => post('users/reset_password', body, { logTag: 'reset-password', ...options }),
    refused: refusal => (isNotFound(refusal) ? 'code-not-found' : 'password-weak'),
    proceed: () => {
      clear('forms.session');
      tellDone('password-reset');
      navigate('session.login');
      return undefined;
    },
    keep: () => tellDone('password-reset'),
  });
}
