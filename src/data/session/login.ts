import { type Admission, beginSession, emailOf, isAdmission, isMissing, sessionData } from './begin';
import { clear, read, showModal } from '@/db/core';
import { list, record, text } from '@/db/reader';
import { ask } from './ask';
import { create } from '@/lib/http';
import { logIn } from '@/lib/analytics';
import { registerPns } from '@/data/push-notifications';
import { startOver } from '@/lib/navigation';

/** The dialog that says why somebody could not log in. */
export const loginErrorModal = 'login-error';

interface LoginAnswer extends Partial<Admission> {
  readonly roles?: readonly string[];
}

/** Signs in whoever the form names. Administrators have a place of their own, so the app lets none in. */
export async function login(): Promise<void> {
  if (isMissing('email', 'password')) return;
  const { email, password = '' } = sessionData();
  const problem = await ask<LoginAnswer>({
    failure: 'Could not log in',
    reads: record({ user_id: text, nebix_api_key: text, roles: list(text) }),
    send: options => create('session', { email: emailOf(email), password }, { logTag: 'log-in', ...options }),
    refused: () => 'login-refused',
    proceed: answer => {
      if (answer.roles?.includes('admin') === true) return 'login-refused';
      if (!isAdmission(answer)) return 'cloud-trouble';
      logIn(answer.user_id, read('system'));
      beginSession(answer);
      void registerPns();
      clear('forms.session');
      startOver('session.download-data-screen');
      return undefined;
    },
  });
  if (problem !== undefined) showModal(loginErrorModal);
}
