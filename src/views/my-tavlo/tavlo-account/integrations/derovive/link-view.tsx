/*
 * Shows one row, by `has_derovive` in the account form: linked, it opens the list of valves;
 * otherwise it runs `connectDerovive`. Nothing here changes the flag, so the rows swap when the
 * form data does.
 */
import { Notice, Row, Section } from '@/components/core';
import { connectDerovive } from '@/data/derovive/link';
import { navigate } from '@/lib/navigation';
import { useAttempt } from '@/components/attempt';
import { useRead } from '@/db/core';
import { useT } from '@/locales/core';

/** The valves that shut the water off for the person, or the way to link them. */
export function LinkDeroviveView() {
  const t = useT();
  // An account that has not loaded yet counts as not linked.
  const isLinked = useRead('forms.my-tavlo.tavlo-account.data.has_derovive') === true;
  // While busy the row is disabled, so a second press cannot start another attempt.
  const [state, connect] = useAttempt(connectDerovive);
  return (
    <>
      <Section title={t('my-tavlo.integrations.derovive.account-integration')}>
        {isLinked ? (
          <Row
            logId="DeroviveSettings"
            title={t('my-tavlo.integrations.derovive.settings')}
            onPress={() => navigate('my-tavlo.tavlo-account.derovive-location-setup')}
          />
        ) : (
          <Row
            logId="ConnectDerovive"
            title={t('my-tavlo.integrations.derovive.connect')}
            disabled={state === 'busy'}
            onPress={connect}
          />
        )}
      </Section>
      <Notice>{state === 'failed' ? t('derovive.not-reached') : undefined}</Notice>
    </>
  );
}
