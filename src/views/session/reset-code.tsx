/*
 * Takes the reset code and a new password, then calls resetPassword from the keyboard or the
 * button. All three inputs are shared form values, so nothing is passed along.
 */
import { AskButton, AskScreen, DoneNotice, useProblem, useSharedField } from './common';
import { Notice, NumberCodeField, PasswordInputs, Text, useFormHelper } from '@/components/core';
import { minimumPasswordLength } from '@/data/session/password';
import { resetPassword } from '@/data/session';
import { useT } from '@/locales/core';

/**
 * For the code and the password, a problem reported through useProblem goes before the field's own
 * error. The hint gets minimumPasswordLength as its number, so the text follows the rule when that
 * constant changes.
 */
export function ResetCodeScreen() {
  const t = useT();
  const problem = useProblem();
  const code = useSharedField('reset-token');
  const password = useSharedField('password');
  const { register, focus } = useFormHelper<'password'>();
  return (
    <AskScreen>
      <DoneNotice />
      <Text style="base-text">{t('session-code.enter-code')}</Text>
      <NumberCodeField
        {...code}
        error={problem('code-not-found') ?? code.error}
        onNext={() => focus('password')}
      />
      <PasswordInputs
        ref={register('password')}
        password={password}
        confirmation={useSharedField('password-confirm')}
        label={t('password-dialog.new-password')}
        hint={t('password-rules', minimumPasswordLength)}
        passwordError={problem('password-weak') ?? password.error}
        confirmationError={problem('password-mismatch')}
        onSubmit={resetPassword}
      />
      <Notice>{problem('no-network', 'cloud-trouble')}</Notice>
      <AskButton onPress={resetPassword}>{t('session-code.reset-password')}</AskButton>
    </AskScreen>
  );
}
