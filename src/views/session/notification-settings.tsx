/*
 * Offers notifications after sign-up, with a picture of what one looks like. Both buttons hand
 * over to the session data module: one turns notifications on, the other goes straight to getting
 * started. Network and cloud problems appear above them, so people can try again or pass.
 */
import { AskButton, AskScreen, useProblem } from './common';
import { Notice, Text, TextButton } from '@/components/core';
import { enableNotifications, openGettingStarted } from '@/data/session';
import { Picture } from '@/components/art/picture';
import { useT } from '@/locales/core';

/** Asks people with a new account whether they want to hear from their garden. */
export function NotificationSettingsScreen() {
  const t = useT();
  const problem = useProblem();
  return (
    <AskScreen>
      <Picture name="notification-example" style="w-100%" />
      <Text accessibilityRole="header" style="h1">
        {t('sesson-noficiations.explain-notifications')}
      </Text>
      <Notice>{problem('no-network', 'cloud-trouble')}</Notice>
      <AskButton onPress={enableNotifications}>{t('session-notifications.turn-on')}</AskButton>
      <TextButton onPress={openGettingStarted}>{t('not-now')}</TextButton>
    </AskScreen>
  );
}
