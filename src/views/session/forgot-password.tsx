/*
 * Asks for an email address and has a reset code sent to it. The keyboard's submit key and the
 * button both call sendEmail, while people who have a code already skip that step through
 * alreadyHasCode.
 */
import { AskButton, AskScreen, useProblem, useSharedField } from './common';
import { EmailField, Notice, Text, TextButton } from '@/components/core';
import { alreadyHasCode, sendEmail } from '@/data/session';
import { useT } from '@/locales/core';

/**
 * The error prop comes after the spread so that it replaces email.error: email-not-found goes
 * first, and the field's own error fills in when there is none.
 */
export function ForgotPasswordScreen() {
  const t = useT();
  const problem = useProblem();
  const email = useSharedField('email');
  return (
    <AskScreen>
      <Text style="base-text">{t('session-forgot.reset-code-email')}</Text>
      <EmailField {...email} error={problem('email-not-found') ?? email.error} onSubmit={sendEmail} />
      <Notice>{problem('no-network', 'cloud-trouble')}</Notice>
      <AskButton onPress={sendEmail}>{t('session-forgot.send-email')}</AskButton>
      <TextButton onPress={alreadyHasCode}>{t('session-forgot.have-a-code?')}</TextButton>
    </AskScreen>
  );
}
