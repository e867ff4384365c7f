/*
 * Shows a row that opens a dialog for a new password, and saves what is typed there. The row
 * mounts the dialog only while its id is on the modal stack, so closing it by any route also drops
 * both typed values. Save stays disabled until validatePassword finds nothing wrong; useAttemptIn
 * then runs the change and supplies the state that locks the dialog or shows the failure.
 */
import { Dialog, Notice, PasswordValidator, Row, Text } from '@/components/core';
import { closeModal, showModal, useRead } from '@/db/core';
import { changePassword } from '@/data/account';
import { hideKeyboard } from '@/platform/soft-keyboard';
import { useAttemptIn } from '@/components/attempt';
import { useState } from 'react';
import { useT } from '@/locales/core';
import { validatePassword } from '@/data/session/password';

const modal = 'account-change-password';

/** What is typed here goes as soon as the dialog does. */
function ChangePasswordModal() {
  const t = useT();
  const [password, setPassword] = useState<string>();
  const [confirmation, setConfirmation] = useState<string>();
  const [state, save] = useAttemptIn(modal, async signal => {
    // A falsy answer is turned into an error, since returning normally would go on to close the
    // dialog as if the password had been saved.
    if (!(await changePassword(password ?? ''))) throw new Error('The password was not changed');
    // After an abort the dialog is left alone: closeModal goes by id.
    if (!signal.aborted) closeModal(modal);
  });

  return (
    <Dialog
      id={modal}
      title={t('password-dialog.change-password')}
      busy={state === 'busy'}
      buttons={[
        { label: t('cancel'), logId: 'Cancel', onPress: closeModal },
        {
          label: t('save'),
          look: 'main',
          logId: 'Save',
          disabled: validatePassword(password, confirmation).size > 0,
          onPress: save,
        },
      ]}
    >
      {state === 'failed' ? (
        <Notice>{t('password-dialog.not-saved')}</Notice>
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

/** Opens the change of the password. */
export function ChangePasswordRow() {
  const isOpen = useRead('common.modal-stack')?.includes(modal) === true;
  return (
    <>
      <Row title={useT()('password-dialog.change-password')} onPress={() => showModal(modal)} />
      {isOpen && <ChangePasswordModal />}
    </>
  );
}
