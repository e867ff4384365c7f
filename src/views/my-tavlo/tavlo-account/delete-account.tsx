/*
 * Chains three dialogs in front of `deleteAccount`. The first two are the same `Question` with
 * other words, and their continue button opens the next dialog by its id; the third makes the
 * call. All three are mounted together, and cancel closes the modal at whichever step it is
 * pressed.
 */
import { Dialog, Notice } from '@/components/core';
import { closeModal, showModal } from '@/db/core';
import { deleteAccount } from '@/data/account';
import { logInAgain } from '@/data/session/login-over';
import { useAttemptIn } from '@/components/attempt';
import { useState } from 'react';
import { useT } from '@/locales/core';

/**
 * The steps in order. The ids must differ, since the id is what tells the mounted dialogs apart.
 */
const asked = 'delete-account';
const confirmed = 'confirm-delete-account';
const decided = 'actually-delete-account';

export const showDeleteModal = () => showModal(asked);

/**
 * `next` is the id of the dialog that continue opens, so the order of the chain is set by the
 * caller.
 */
function Question({ id, text, next }: { readonly id: string; readonly text: string; readonly next: string }) {
  const t = useT();
  return (
    <Dialog
      id={id}
      title={t('my-tavlo.account-settings.delete-account')}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        { label: t('continue'), look: 'red', onPress: () => showModal(next) },
      ]}
    >
      {text}
    </Dialog>
  );
}

function LastQuestion() {
  const t = useT();
  // An expired login is an answer from `deleteAccount`, not a rejection, so it needs a state
  // beside 'failed'. Once true, the delete button gives way to `logInAgain`, and nothing in this
  // dialog sets it back.
  const [isLoginOver, setLoginOver] = useState(false);
  const [state, attempt] = useAttemptIn(decided, async () => {
    setLoginOver((await deleteAccount()) === 'login-over');
  });
  return (
    <Dialog
      id={decided}
      title={t('my-tavlo.account-settings.confirm-delete-account')}
      busy={state === 'busy'}
      buttons={[
        { label: t('cancel'), onPress: closeModal },
        isLoginOver
          ? { label: t('session.log-in-again'), look: 'main', onPress: logInAgain }
          : { label: t('my-tavlo.account-settings.delete-my-account'), look: 'red', onPress: attempt },
      ]}
    >
      {isLoginOver ? (
        <Notice look="warning">{t('my-tavlo.account-settings.delete-account-modal.login-over')}</Notice>
      ) : state === 'failed' ? (
        <Notice>{t('my-tavlo.account-settings.delete-account-modal.failed')}</Notice>
      ) : (
        t('my-tavlo.account-settings.delete-account-modal.last-warning')
      )}
    </Dialog>
  );
}

/** What comes between somebody and the end of their account: nobody deletes it by a slip of the finger. */
export function DeleteAccountModals() {
  const t = useT();
  return (
    <>
      <Question
        id={asked}
        text={t('my-tavlo.account-settings.delete-account-modal.delete-account-content')}
        next={confirmed}
      />
      <Question
        id={confirmed}
        text={t('my-tavlo.account-settings.delete-account-modal.confirm-delete-account-content')}
        next={decided}
      />
      <LastQuestion />
    </>
  );
}
