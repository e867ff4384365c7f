/*
 * Signs people in, and leads to sign-up, a forgotten password and the choice of server. The two
 * text fields write to shared form values, and login is called without arguments from the keyboard
 * or the button. A failed attempt is told in a dialog rather than beside a field.
 */
import { AskButton, DoneNotice, ForgotPasswordButton, useProblem, useSharedField } from './common';
import {
  Column,
  Dialog,
  EmailField,
  KeyboardAwareScrollView,
  OutlineButton,
  PasswordField,
  Screen,
  View,
  useFormHelper,
} from '@/components/core';
import { clear, closeModal, generateAppId, read } from '@/db/core';
import { login, loginErrorModal, stopAsking } from '@/data/session';
import { Garden } from './garden';
import { ServerSelection } from './server-selection';
import { navigate } from '@/lib/navigation';
import { useT } from '@/locales/core';

/**
 * An id that exists is kept, so coming back to this screen does not replace it.
 */
function focus(): void {
  if (read('common.nebix-app-id') === undefined) generateAppId();
}

/**
 * Leaving ends the request under way and clears the done value, so that an old message does not
 * greet people on their next visit.
 */
function blur(): void {
  stopAsking();
  clear('forms.session.done');
}

/**
 * Mounted all the time but opened by its id, which comes from the session data module; that code
 * and this dialog have to share the constant.
 */
function LoginErrorModal() {
  const t = useT();
  const problem = useProblem();
  return (
    <Dialog
      id={loginErrorModal}
      title={t('session.login-failure-title')}
      buttons={[{ label: t('ok'), look: 'main', onPress: closeModal }]}
    >
      {problem('login-refused', 'no-network', 'cloud-trouble')}
    </Dialog>
  );
}

function LoginTextFields() {
  // Renamed because focus in this module is already the function that runs when the screen comes
  // into view.
  const { register, focus: focusField } = useFormHelper<'password'>();
  return (
    <>
      <EmailField
        {...useSharedField('email')}
        logId="email_text_field"
        autoComplete="username"
        onNext={() => focusField('password')}
      />
      <PasswordField
        {...useSharedField('password')}
        ref={register('password')}
        logId="password_text_field"
        onSubmit={login}
      />
    </>
  );
}

/** Where everybody begins who is not signed in. */
export function LoginScreen() {
  const t = useT();
  return (
    <Screen focus={focus} blur={blur}>
      <LoginErrorModal />
      <KeyboardAwareScrollView>
        <Garden />
        <Column style={['flex-grow-1', { gap: 16 }]}>
          <DoneNotice />
          <LoginTextFields />
          <AskButton onPress={login}>{t('log-in')}</AskButton>
          <OutlineButton onPress={() => navigate('session.create-account')}>
            {t('session.create-account')}
          </OutlineButton>
          <View style="flex-grow-1" />
          <ForgotPasswordButton />
          <ServerSelection />
        </Column>
      </KeyboardAwareScrollView>
    </Screen>
  );
}
