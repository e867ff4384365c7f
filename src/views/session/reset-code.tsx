import { AskButton, AskScreen, useSharedField, useProblem } from './common';
import { NumberCodeField, PasswordInputs, Text, useFormHelper, Notice } from '@/components/core';
import { resetPassword } from '@/data/session';
import { useT } from '@/locales/core';

export function ResetCodeScreen() {
  const t = useT();
  const problem = useProblem();
  const { register, focus } = useFormHelper<'password'>();
  return (
    <AskScreen>
      <Text style="base-text">{t('session-code.enter-code')}</Text>
      <NumberCodeField
        {...useSharedField('reset-token')}
        error={problem('code-not-found')}
        onNext={() => focus('password')}
      />
      <PasswordInputs
        ref={register('password')}
        password={useSharedField('password')}
        confirmation={useSharedField('password-confirm')}
        label={t('password-dialog.new-password')}
        passwordError={problem('password-weak')}
        confirmationError={problem('password-mismatch')}
        onSubmit={resetPassword}
      />
      <Notice>{problem('no-network', 'cloud-trouble')}</Notice>
      <AskButton onPress={resetPassword}>{t('session-code.reset-password')}</AskButton>
    </AskScreen>
  );
}
