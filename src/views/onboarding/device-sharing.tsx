/*
 * Redeems an access code and makes the device it opens the active one. An attempt ends in one of
 * three ways: a problem is shown under the field, the device is switched to at once, or, for a
 * device with a valve, a dialog has to be read first. In that last case the device waits in local
 * state until the dialog is closed.
 */
import { BusyButton, Dialog, Notice, Screen, Text, View } from '@/components/core';
import { type CodeProblem, codeLength } from '@/data/sharing/codes';
import { closeModal, showModal } from '@/db/core';
import { CodeField } from '@/components/inputs/code-field';
import type { DeviceRecord } from '@/schema/device';
import { Page } from '@/components/page/page';
import type { ReactNode } from 'react';
import type { TextKey } from '@/locales/core';
import { redeemCode } from '@/data/onboarding/redeem-code';
import { switchDevice } from '@/data/active-device';
import { useAttempt } from '@/components/attempt';
import { useState } from 'react';
import { useT } from '@/locales/core';

/**
 * Has to be the same for `showModal` and for the dialog below, or the dialog would never open.
 */
const valveModal = 'derovive-device-authorization';

/**
 * Being a full `Record`, it fails to compile when a new `CodeProblem` is added without a text.
 */
const problemTexts: Readonly<Record<CodeProblem, TextKey>> = {
  'code-refused': 'onboarding.getting-started.code-refused',
  'no-answer': 'onboarding.getting-started.acquire-access-error',
};

/** Where somebody enters the code that the owner of a device has made for them. */
export function DeviceSharingScreen({ others }: { readonly others?: ReactNode }) {
  const t = useT();
  const [code, setCode] = useState('');
  const [problem, setProblem] = useState<CodeProblem>();
  // Set only for a device with a valve; holds it between the redeemed code and the closing of the
  // dialog.
  const [shared, setShared] = useState<DeviceRecord>();
  // The old problem is cleared first, so it doesn't stand beside the busy button. The signal is
  // checked right after the wait, so an attempt that was given up neither shows a problem nor
  // switches the device.
  const [state, submit] = useAttempt(async signal => {
    setProblem(undefined);
    const result = await redeemCode(code);
    if (signal.aborted) return;
    if ('problem' in result) return setProblem(result.problem);
    if (!result.withValve) return void switchDevice(result.device);
    setShared(result.device);
    showModal(valveModal);
  });
  // Runs for the button and for any other request to close the dialog, so however people leave it,
  // they end up at the shared device.
  const openShared = () => {
    closeModal();
    if (shared !== undefined) void switchDevice(shared);
  };
  return (
    <Screen>
      <Page
        contentStyle={{ gap: 16 }}
        footer={
          <BusyButton
            logId="submit-code"
            busy={state === 'busy'}
            disabled={code.length < codeLength}
            onPress={submit}
          >
            {t('submit')}
          </BusyButton>
        }
      >
        <View style={['pt-10', { gap: 8 }]}>
          <Text accessibilityRole="header" style={['h1', 'text-center']}>
            {t('onboarding.sharing.question')}
          </Text>
          <Text style={['base-text', 'text-muted', 'text-center']}>{t('onboarding.sharing.why')}</Text>
        </View>
        <CodeField
          label={t('access-code')}
          value={code}
          onValueChange={next => {
            // A message about the former code would be misleading beside a changed one, so the
            // first edit removes it.
            setProblem(undefined);
            setCode(next);
          }}
          onSubmit={submit}
        />
        <Notice>{problem === undefined ? undefined : t(problemTexts[problem])}</Notice>
        {others}
      </Page>
      <Dialog
        id={valveModal}
        title={t('confirm')}
        onRequestClose={openShared}
        buttons={[{ label: t('ok'), look: 'main', logId: 'DeroviveSharedUnderstood', onPress: openShared }]}
      >
        {t('derovive.grant-access-finished')}
      </Dialog>
    </Screen>
  );
}
