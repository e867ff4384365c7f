import { closeModal, showModal } from '@/db/core';
import { savingModal, showWhile } from '@/data/form';
import { Dialog } from '@/components/core';
import { accountForm } from '@/data/account';
import { logOut } from '@/data/logout';
import { useT } from '@/locales/core';

const logoutModal = 'logout';

/** What they have just changed about themselves is saved first. */
const saveAndLogOut = () => void showWhile(savingModal, accountForm.save()).then(logOut);

export const showLogoutModal = () => showModal(logoutModal);

/** Asks before the person is signed out. */
export function LogoutModal() {
  const t = useT();
  return (
    <Dialog
      id={logoutModal}
      title={t('log-out')}
      buttons={[
        { label: t('log-out'), onPress: saveAndLogOut },
        { label: t('cancel'), look: 'main', onPress: closeModal },
      ]}
    >
      {t('modals.logout-modal.do-you-really-want-to-log-out?')}
    </Dialog>
  );
}
