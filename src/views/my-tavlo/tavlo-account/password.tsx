import { Dialog, PasswordValidator, Text, TextButton, View } from '@/components/core';
import { closeModal, showModal, useRead } from '@/db/core';
import { SectionTitle } from './common';
import { changePassword } from '@/data/account';
import { hideKeyboard } from '@/platform/soft-keyboard';
import { useEffect, useState } from 'react';
import { useT } from '@/locales/core';
import { validatePassword } from '@/data/password';

const modal = 'account-change-password';

/** What is typed here goes as soon as the dialog does. */
function ChangePasswordModal() {
  const t = useT();
  const [password, setPassword] = useState<string>();
  const [confirmation, setConfirmation] = useState<string>();
  const [state, setState] = useState<'busy' | 'failed'>();
  const [visit] = useState(() => new AbortController());
  useEffect(() => () => visit.abort(), [visit]);

  async function save(): Promise<void> {
    setState('busy');
    const isChanged = await changePassword(password ?? '');
    if (visit.signal.aborted) return;
    if (isChanged) closeModal(modal);
    else setState('failed');
  }

  return (
    <Dialog
      id={modal}
      title={t('password-dialog.change-password')}
      activityIndicator={state === 'busy'}
      buttons={[
        { label: t('cancel'), logId: 'Cancel', onPress: closeModal },
        {
          label: t('save'),
          look: 'main',
          logId: 'Save',
          disabled: state === 'busy' || validatePassword(password, confirmation).size > 0,
          onPress: () => void save(),
        },
      ]}
    >
      {state === 'failed' ? (
        <Text accessibilityRole="alert" style="text-alarm">
          {t('password-dialog.not-saved')}
        </Text>
      ) : (
        <Text>{t('password-dialog.please-enter-new-password')}</Text>
      )}
      <PasswordValidator
        password={{ value: password, onValueChange: setPassword }}
        confirmation={{ value: confirmation, onValueChange: setConfirmation }}
        label={t('password-dialog.new-password')}
        onSubmit={hideKeyboard}
      />
    </Dialog>
  );
}

/** The password's section of the account screen. */
export function PasswordView() {
  const t = useT();
  const isOpen = useRead('common.modal-stack')?.includes(modal) === true;
  return (
    <View>
      <SectionTitle title="password" />
      <TextButton onPress={() => showModal(modal)}>{t('password-dialog.change-password')}</TextButton>
      {isOpen && <ChangePasswordModal />}
    </View>
  );
}
