import { AskButton, AskScreen, useSharedField, useProblem } from './common';
import { EmailField, Text, TextButton, Notice } from '@/components/core';
import { alreadyHasCode, sendEmail } from '@/data/session';
import { useT } from '@/locales/core';

export function ForgotPasswordScreen() {
  const t = useT();
  const problem = useProblem();
  return (
    <AskScreen>
      <Text style="base-text">{t('session-forgot.reset-code-email')}</Text>
      <EmailField {...useSharedField('email')} error={problem('email-not-found')} onSubmit={sendEmail} />
      <Notice>{problem('no-network', 'cloud-trouble')}</Notice>
      <AskButton onPress={sendEmail}>{t('session-forgot.send-email')}</AskButton>
      <TextButton onPress={alreadyHasCode}>{t('session-forgot.have-a-code?')}</TextButton>
    </AskScreen>
  );
}
